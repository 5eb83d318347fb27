import type { ReactNode } from "react";
import { View } from "react-native";

import { i18n, type TextKey } from "@/i18n";
import { useScreenNavigation } from "@/navigation/go";
import { Alert } from "@/platform/alert";
import { useAppSelector } from "@/store/hooks";
import { areaName, DefaultElectricityArea, getHomeDashboard, getLoginUserHomeRole } from "@/store/selectors";
import { HelpLink } from "@/tariffs/shared/HelpLink";
import { TouchableText } from "@/ui/buttons";
import { CellGroup, SwitchCell } from "@/ui/cells";
import { useLayout } from "@/ui/charts";
import { Caption1Text, Caption2Text, DescriptionText } from "@/ui/text";

/** The content of every editor: groups with the same space between them. */
export const editorPage = { paddingTop: 16, gap: 16 };

export const Explanation = ({ text, helpURL }: { text: TextKey; helpURL: string }) => (
  <View style={{ marginHorizontal: 16, gap: 8 }}>
    <DescriptionText>{i18n.t(text)}</DescriptionText>
    <Caption1Text tone="secondary">
      {i18n.tt("※ For more information, click {{here}}", { here: <HelpLink url={helpURL} /> })}
    </Caption1Text>
  </View>
);

export const EnableSwitch = ({ value, onChange }: { value?: boolean; onChange: (isOn: boolean) => void }) => (
  <CellGroup>
    <SwitchCell label={i18n.t("Enable this automation")} onValueChange={onChange} value={value === true} />
  </CellGroup>
);

interface NotificationSwitchProps {
  value: string | undefined;
  onChange: (notification: "always" | "never") => void;
  note?: string;
}

export const NotificationSwitch = ({ value, onChange, note }: NotificationSwitchProps) => (
  <CellGroup note={note}>
    <SwitchCell
      label={i18n.t("Notification")}
      onValueChange={(isOn) => onChange(isOn ? "always" : "never")}
      value={value === "always"}
    />
  </CellGroup>
);

/** The room for a chart in a card. The chart gets the card's width as soon as that is known. */
export function ChartRoom({ children }: { children: (width: number) => ReactNode }) {
  const [{ width }, onLayout] = useLayout();
  return (
    <View onLayout={onLayout} style={{ minHeight: 210, paddingHorizontal: 16, paddingVertical: 8 }}>
      {width > 0 && children(width)}
    </View>
  );
}

/** The supply area that a home's prices come from. */
export const useElectricityArea = (homeId: string): number =>
  useAppSelector((state) => getHomeDashboard(state, homeId).home.area || DefaultElectricityArea);

/** Names the home's supply area, and lets its owner change it. */
export function ElectricityAreaLinkText({ homeId }: { homeId: string }) {
  const navigation = useScreenNavigation();
  const area = useElectricityArea(homeId);
  const isOwner = useAppSelector(({ account }) => getLoginUserHomeRole(account, homeId) === "owner");
  const change = () =>
    isOwner
      ? navigation.navigate("HomeElectricityArea", { homeId, selectedArea: area })
      : Alert.alert("", i18n.t("Please ask owner to change this area."), [{ text: i18n.t("OK") }]);
  return (
    <View style={{ flexDirection: "row", flexWrap: "wrap", marginTop: -8, marginHorizontal: 16 }}>
      <Caption2Text tone="secondary">{i18n.t("※ The current selected area is ")}</Caption2Text>
      <TouchableText hitSlop={15} onPress={change}>
        <Caption2Text tone="link">{areaName(area)}</Caption2Text>
      </TouchableText>
    </View>
  );
}
