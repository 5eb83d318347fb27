import type { ReactNode } from "react";
import { View } from "react-native";

import { i18n, type TextKey } from "@/i18n";
import { useScreenNavigation } from "@/navigation/go";
import { useAppSelector } from "@/store/hooks";
import { areaName, DefaultElectricityArea, getHomeDashboard, useIsOwner } from "@/store/selectors";
import { HelpLink } from "@/tariffs/shared/HelpLink";
import { TouchableText } from "@/ui/buttons";
import { CellGroup, SwitchCell } from "@/ui/cells";
import { useLayout } from "@/ui/charts";
import { tell } from "@/ui/dialogs";
import { Caption1Text, Caption2Text, DescriptionText } from "@/ui/text";

/** Every editor keeps the same space between its groups. */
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

/** The chart is rendered once the card's width is known; until then its room is kept free. */
export function ChartRoom({ children }: { children: (width: number) => ReactNode }) {
  const [{ width }, onLayout] = useLayout();
  return (
    <View onLayout={onLayout} style={{ minHeight: 210, paddingHorizontal: 16, paddingVertical: 8 }}>
      {width > 0 && children(width)}
    </View>
  );
}

/** A home's market prices come from its supply area. */
export const useElectricityArea = (homeId: string): number =>
  useAppSelector((state) => getHomeDashboard(state, homeId).home.area || DefaultElectricityArea);

/** Names the home's supply area, and lets its owner change it. */
export function ElectricityAreaLinkText({ homeId }: { homeId: string }) {
  const navigation = useScreenNavigation();
  const area = useElectricityArea(homeId);
  const isOwner = useIsOwner(homeId);
  const change = () =>
    isOwner
      ? navigation.navigate("HomeElectricityArea", { homeId, selectedArea: area })
      : tell(i18n.t("Please ask owner to change this area."));
  return (
    <View style={{ flexDirection: "row", flexWrap: "wrap", marginTop: -8, marginHorizontal: 16 }}>
      <Caption2Text tone="secondary">{i18n.t("※ The current selected area is ")}</Caption2Text>
      <TouchableText hitSlop={15} onPress={change}>
        <Caption2Text tone="link">{areaName(area)}</Caption2Text>
      </TouchableText>
    </View>
  );
}
