const brand = {
  blue: {
    blue100: "#C9FDFF",
    blue300: "#5CD5D9",
    blue500: "#237D99",
    blue700: "#285768",
    blue900: "#011C29",
  },
  grey: {
    grey50: "#FBFBFB",
    grey200: "#EDEEEF",
    grey500: "#AAAAA9",
    grey700: "#818080",
    grey900: "#3A3A3A",
  },
  green: {
    green100: "#D9F4E6",
    green300: "#90EABA",
    green500: "#48C984",
    green700: "#389463",
    green900: "#1B4931",
  },
  sand: {
    sand50: "#FFF5E9",
    sand100: "#FFEED9",
    sand500: "#FFB782",
    sand700: "#DCAD72",
    sand900: "#584630",
  },
  red: {
    red50: "#FFDDDD",
    red100: "#FFAEAE",
    red200: "#FF7575",
    red300: "#B15353",
    red400: "#542828",
  },
};

export const LightColors = {
  elements: {
    primary: {
      highEmphasis: "#011C29",
      mediumEmphasis: "#011C2999",
      disabled: "#011C2961",
    },
    secondary: {
      highEmphasis: "#FFFFFF",
      mediumEmphasis: "#FFFFFF99",
      lowEmphasis: "#FFFFFF61",
    },
    sand: {
      highEmphasis: "#E5D7C2",
      mediumEmphasis: "#E5D7C299",
      lowEmphasis: "#E5D7C261",
    },
    disabled: {
      onDark: "#FFFFFF61",
      onLight: "#011C2961",
    },
    divider: "#AAAAA933",
    link: "#32AFD7",
  },
  surface: {
    card: {
      default: "#FFFFFF",
      pressed: "#F2F2F2",
    },
    default: "#FFFFFF",
    pressed: "#F2F2F2",
    disabled: "#E2E2E3",
    container: "#F6F6F7",
    background: "#F6F6F7",
  },
  overlay: {
    overlay50: "#0000000D",
    overlay100: "#0000001A",
    overlay150: "#00000026",
    overlay250: "#00000040",
    overlay800: "#F6F6F7CC",
  },
  foreground: {
    primary: "#FFFFFF",
    secondary: "#F6F6F7",
    tertiary: "#E8E8E8",
  },
  branding: {
    highEmphasis: "#011C29",
    disabled: "#011C2961",
  },
  brand,
};

export type Palette = typeof LightColors;

export const DarkColors: Palette = {
  elements: {
    primary: {
      highEmphasis: "#FFFFFF",
      mediumEmphasis: "#FFFFFF99",
      disabled: "#FFFFFF61",
    },
    secondary: {
      highEmphasis: "#011C29",
      mediumEmphasis: "#011C2999",
      lowEmphasis: "#011C2961",
    },
    sand: {
      highEmphasis: "#E5D7C2",
      mediumEmphasis: "#E5D7C299",
      lowEmphasis: "#E5D7C261",
    },
    disabled: {
      onDark: "#FFFFFF61",
      onLight: "#011C2961",
    },
    divider: "#AAAAA933",
    link: "#32AFD7",
  },
  surface: {
    card: {
      default: "#2C2C2E",
      pressed: "#373738",
    },
    default: "#2C2C2E",
    pressed: "#373738",
    disabled: "#2E2E2F",
    container: "#3A3A3A",
    background: "#1C1C1E",
  },
  overlay: {
    overlay50: "#FFFFFF0D",
    overlay100: "#FFFFFF1A",
    overlay150: "#FFFFFF26",
    overlay250: "#FFFFFF40",
    overlay800: "#1C1C1ECC",
  },
  foreground: {
    primary: "#373738",
    secondary: "#3A3A3A",
    tertiary: "#585858",
  },
  branding: {
    highEmphasis: "#E5D7C2",
    disabled: "#E5D7C261",
  },
  brand,
};
