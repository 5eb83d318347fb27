/*
 * Draws a one-line banner saying that linking is required, with a button that starts it. It keeps
 * no state, and both showing the banner and the linking itself are up to the caller.
 */
import { useWindowDimensions, View } from "react-native";

import { ZeDenkiPicture } from "@/assets/pictures";
import { i18n } from "@/i18n";
import { SMALL_SCREEN_WIDTH } from "@/ui/layout";
import { Touchable } from "@/ui/press";
import { DescriptionText, SubheadlineText } from "@/ui/text";
import { CommonColors, LightColors } from "@/ui/theme";

const { taveloBlue100, taveloBlue900 } = CommonColors.taveloBlue;

export function ZeelLinkingBanner({ onZeelBannerPressed }: { onZeelBannerPressed: () => void }) {
  // The window width is read through a hook, so the text size follows a rotation or a resized
  // window.
  const isNarrow = useWindowDimensions().width <= SMALL_SCREEN_WIDTH;
  // The height is fixed, so a long translation is cut with an ellipsis instead of wrapping. The
  // button is 32 high, and its hitSlop of 8 above and below extends the touch area to the banner's
  // full 48.
  return (
    <View
      style={{
        flexDirection: "row",
        alignItems: "center",
        gap: 8,
        height: 48,
        marginHorizontal: 8,
        marginBottom: 8,
        paddingLeft: 4,
        paddingRight: 8,
        borderRadius: 10,
        backgroundColor: taveloBlue100,
      }}
    >
      <ZeDenkiPicture />
      <SubheadlineText
        ellipsizeMode="tail"
        numberOfLines={1}
        style={[{ flex: 1, color: taveloBlue900 }, isNarrow && { fontSize: 13 }]}
      >
        {i18n.t("Requires linking with ze Denki")}
      </SubheadlineText>
      <Touchable
        hitSlop={8}
        onPress={onZeelBannerPressed}
        style={{
          height: 32,
          paddingHorizontal: 12,
          borderRadius: 36,
          justifyContent: "center",
          backgroundColor: LightColors.elements.secondary.highEmphasis,
        }}
        underlayColor={LightColors.surface.pressed}
      >
        <DescriptionText style={{ color: taveloBlue900 }}>{i18n.t("Link")}</DescriptionText>
      </Touchable>
    </View>
  );
}
