import type { StyleProp, TextStyle } from "react-native";

import { phone } from "@/platform/phone";
import { Caption1Text } from "@/ui/text";
import { colors } from "@/ui/theme";

import { getAppVersionNumberOnly } from "./getAppVersionNumberOnly";

export const AppVersionText = ({ textStyle }: { textStyle?: StyleProp<TextStyle> }) => (
  <Caption1Text style={textStyle ?? { textAlign: "center", color: colors.coolGreyTwo }}>
    {`${getAppVersionNumberOnly(phone.appVersion)}(${phone.buildNumber})`}
  </Caption1Text>
);
