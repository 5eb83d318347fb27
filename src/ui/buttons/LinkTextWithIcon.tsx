import { View } from "react-native";

import { IconName } from "@/model/iconNames";
import { Icon } from "@/ui/icons";
import { InlineSupportLinkText, type TextView } from "@/ui/text";
import { CommonColors } from "@/ui/theme";

interface LinkTextWithIconProps {
  text?: string;
  /** The link's text is drawn with this view of the type scale. */
  TextComponent: TextView;
  jaURL: string;
  otherURL?: string;
}

export const LinkTextWithIcon = ({ text, TextComponent, jaURL, otherURL }: LinkTextWithIconProps) => (
  <InlineSupportLinkText jaURL={jaURL} otherURL={otherURL} textElement={TextComponent}>
    <View style={{ flexDirection: "row", marginTop: 2 }}>
      <Icon color={CommonColors.action} name={IconName.OpenInNew} size={16} style={{ marginTop: 5 }} />
      <TextComponent
        style={{ marginLeft: 2, color: CommonColors.action, textDecorationColor: CommonColors.action }}
      >
        {text}
      </TextComponent>
    </View>
  </InlineSupportLinkText>
);
