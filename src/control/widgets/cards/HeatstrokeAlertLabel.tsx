import type { ReactNode } from "react";
import { View } from "react-native";

import { i18n } from "@/i18n";
import { tell } from "@/ui/dialogs";
import { Icon } from "@/ui/icons";
import { Touchable } from "@/ui/press";
import { Caption2Text } from "@/ui/text";
import { LightColors } from "@/ui/theme";

import { alertLook } from "./alertLevels";

interface RoundedTextProps {
  title: string;
  leftElement: ReactNode;
  backgroundColor: string;
}

const RoundedText = ({ title, leftElement, backgroundColor }: RoundedTextProps) => (
  <View
    style={{
      flexDirection: "row",
      alignItems: "center",
      height: 16,
      paddingHorizontal: 2,
      borderRadius: 8,
      backgroundColor,
    }}
  >
    {leftElement}
    <Caption2Text
      numberOfLines={1}
      style={{ marginLeft: 2, marginRight: 3, color: LightColors.elements.primary.mediumEmphasis }}
    >
      {title}
    </Caption2Text>
  </View>
);

const explain = () =>
  tell(
    i18n.t(
      "It refers to the heat index (WBGT) estimated based on the temperature and humidity sensors of Tavelo Ovra Tivan. Based on the heat index, three levels of notification are provided: warning, high alert and danger.",
    ),
  );

export function HeatstrokeAlertLabel({ level }: { level: unknown }) {
  const look = alertLook(level);
  if (!look) return null;
  return (
    <Touchable aria-label={i18n.t(look.title)} hitSlop={14} onPress={explain} pressedOpacity={0.5}>
      <RoundedText
        backgroundColor={look.backgroundColor}
        leftElement={<Icon color={look.glyphColor} name={look.glyph} size={14} />}
        title={i18n.t(look.title)}
      />
    </Touchable>
  );
}
