import type { ReactNode } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";

import { type EnergyRecord, refreshAfter, writeEnergyAutomation } from "@/energy_automation/state";
import { i18n, type TextKey } from "@/i18n";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch } from "@/store/hooks";
import { LiveSwitch } from "@/ui/bound";
import { CellGroup, CellSeparator, TouchableCell } from "@/ui/cells";
import { BodyText, DescriptionText } from "@/ui/text";

interface BlockProps {
  icon?: ReactNode;
  title: string;
  toggle?: ReactNode;
  itemId: string;
  onPress: () => void;
  children?: ReactNode;
}

/** The switch lies over the title row and not inside it, or a screen reader could not reach it. */
export const Block = ({ icon, title, toggle, itemId, onPress, children }: BlockProps) => (
  <View>
    <TouchableCell itemId={itemId} onPress={onPress}>
      <View style={[styles.header, toggle ? { paddingRight: 76 } : undefined]}>
        {icon}
        <BodyText numberOfLines={3} style={{ flex: 1, marginVertical: 8 }}>
          {title}
        </BodyText>
      </View>
      {children}
    </TouchableCell>
    {toggle && <View style={styles.toggle}>{toggle}</View>}
  </View>
);

export const SummaryCell = ({ children, ...block }: BlockProps) => (
  <CellGroup>
    <Block {...block}>
      <CellSeparator />
      <Facts style={{ paddingTop: 16 }}>{children}</Facts>
    </Block>
  </CellGroup>
);

export const Facts = ({ style, children }: { style?: ViewStyle; children: ReactNode }) => (
  <View style={[styles.facts, style]}>{children}</View>
);

export const Fact = ({ label, value }: { label: string; value: string | number | undefined }) => (
  <View style={styles.fact}>
    <DescriptionText style={{ flexShrink: 1 }} tone="secondary">
      {label}
    </DescriptionText>
    <DescriptionText style={styles.value}>{value}</DescriptionText>
  </View>
);

interface ActiveSwitchProps {
  label: string;
  isActive: boolean | undefined;
  switched: (isActive: boolean) => EnergyRecord;
  failureTitle: TextKey;
}

export function ActiveSwitch({ label, isActive, switched, failureTitle }: ActiveSwitchProps) {
  const dispatch = useAppDispatch();
  const write = async (wanted: boolean) => {
    const edit = { opened: switched(!wanted), edited: switched(wanted) };
    await dispatch(writeEnergyAutomation(edit));
    await dispatch(refreshAfter(edit.edited)).catch((failure) => showAPIAlert(failure));
  };
  return (
    <LiveSwitch
      aria-label={label}
      request={{ alertTitle: i18n.t(failureTitle) }}
      value={isActive === true}
      write={write}
    />
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", minHeight: 64, paddingHorizontal: 16, gap: 12 },
  toggle: { position: "absolute", right: 16, height: 64, justifyContent: "center" },
  facts: { paddingHorizontal: 16, paddingBottom: 16, gap: 10 },
  fact: { flexDirection: "row", gap: 16 },
  value: { flexGrow: 1, flexShrink: 1, textAlign: "right" },
});
