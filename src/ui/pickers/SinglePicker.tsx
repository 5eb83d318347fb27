import { type StyleProp, View, type ViewStyle } from "react-native";

import { phone } from "@/platform/phone";
import { type ReportedIds, useInteractionReport } from "@/ui/press";

import { Drum } from "./drum/Drum";

export const HEIGHT = 175;

export interface PickerItem {
  label: string;
  value: number | string;
}

export interface SinglePickerProps extends ReportedIds {
  items: PickerItem[];
  index: number;
  /** This receives the chosen row's index, never the item's value. */
  onIndex: (index: number) => void;
  /** With this, the rows that the wheel passes don't count, for a choice that is saved at once. */
  waitsForRest?: boolean;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

function useReports({ onIndex, waitsForRest, ...ids }: SinglePickerProps) {
  const report = useInteractionReport("drum", ids);
  return {
    onIndex: waitsForRest ? () => {} : onIndex,
    onRest(index: number) {
      report(String(index));
      if (waitsForRest) onIndex(index);
    },
  };
}

function IOSPicker(props: SinglePickerProps) {
  const reports = useReports(props);
  return (
    <View style={[{ height: HEIGHT, justifyContent: "center" }, props.style]}>
      <Drum
        {...reports}
        accessibilityLabel={props.accessibilityLabel}
        followsIndex
        index={props.index}
        labels={props.items.map(({ label }) => label)}
        rowHeight={35}
        visibleRows={5}
      />
    </View>
  );
}

/** Later changes of `index` do not move the wheel. */
export function AndroidPicker(props: SinglePickerProps) {
  const reports = useReports(props);
  // Rows of words need more room than numbers, or a small phone cuts them.
  const width = props.items.some(({ label }) => label.length > 8) ? "90%" : "70%";
  return (
    <View
      style={[props.style, { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "center" }]}
    >
      <View style={{ width, height: 110, marginVertical: 10, justifyContent: "center" }}>
        <Drum
          {...reports}
          accessibilityLabel={props.accessibilityLabel}
          index={props.index}
          isLined
          labels={props.items.map(({ label }) => label)}
          rowHeight={36}
          visibleRows={3}
        />
      </View>
    </View>
  );
}

const bySystem: Record<string, typeof IOSPicker | undefined> = { ios: IOSPicker, android: AndroidPicker };

export function SinglePicker(props: SinglePickerProps) {
  const SystemPicker = bySystem[phone.os];
  if (!SystemPicker) throw new Error("not support platform");
  return <SystemPicker {...props} />;
}
