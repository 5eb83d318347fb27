/** This older set is for icons, switches and check marks whose colour is the same in both themes. */
export const colors = {
  white: "#ffffff",
  azure: "#10b2e7",
  dark: "#1d2432",
  robinSEgg: "#4fceff",
  charcoalGrey: "#434955",
  pinkyRed: "#ff1948",
  slateGrey: "#696d76",
  orangeish: "#ff8840",
  coolGrey: "#8e9299",
  sunflower: "#ffc20d",
  coolGreyTwo: "#b4b6ba",
  amber: "#ffbd09",
  silver: "#d9dadd",
  lightishGreen: "#44db5e",
  silverTwo: "#edeeef",
  cornflower: "#5d70f1",
  tangerine: "#FFAA23",
  shockingPink: "#fe0b9f",
  elephant: "#273444",
  typography: {
    oceanBlue: {
      mediumEmphasis: "#1523329A",
    },
  },
  brand: {
    oceanBlue900: "#152332",
    skyBlue100: "#B9E5F3",
    skyBlue300: "#6CC2E2",
    skyBlue400: "#59B5DD",
  },
  elements: {
    disabled: {
      onDark: "#FFFFFF61",
      onLight: "#011C2961",
    },
  },
  surface: {
    card: "#FFFFFF",
    background: "#F6F6F7",
  },
} as const;

export const textStyle = {
  description: { color: colors.coolGrey },
  buttonLabel: { color: colors.coolGrey },
  disabled: { color: colors.coolGreyTwo },
} as const;
