import { View } from "react-native";

import { URLs } from "@/api/links";
import { i18n } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { Icon } from "@/ui/icons";
import { Caption1Text, Caption2Text, InlineSupportLinkText } from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";

import { Card, type CardSize } from "./Card";
import { CARD_PADDING } from "./cardSizes";

export function OfflineCard({ name, ...size }: CardSize & { name: string }) {
  const { primary } = useTheme().themeColors.elements;
  return (
    <Card {...size} label={name}>
      <Caption1Text numberOfLines={1} style={{ margin: CARD_PADDING, marginBottom: 0 }} tone="secondary">
        {name}
      </Caption1Text>
      <View style={{ flex: 1, alignItems: "center", justifyContent: "center", gap: 8, paddingHorizontal: 8 }}>
        <View>
          <Icon color={primary.disabled} name={IconName.ApplianceOvra} size={32} />
          <Icon
            color={CommonColors.amber.amber500}
            name={IconName.Warning}
            size={24}
            style={{ position: "absolute", top: -12, right: -10 }}
          />
        </View>
        <Caption1Text style={{ textAlign: "center" }} tone="secondary">
          {i18n.t("Device is offline\nData cannot be displayed")}
        </Caption1Text>
        <InlineSupportLinkText jaURL={URLs.OfflineDevice} textElement={Caption2Text}>
          {i18n.t("Help")}
        </InlineSupportLinkText>
      </View>
    </Card>
  );
}
