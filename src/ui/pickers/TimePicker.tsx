import { type StyleProp, View, type ViewStyle } from "react-native";

import { i18n } from "@/i18n";
import { twoDigits } from "@/model/values";
import { phone } from "@/platform/phone";
import { useInteractionReport } from "@/ui/press";

import { Drum } from "./drum/Drum";
import { AndroidPicker, HEIGHT } from "./SinglePicker";
import { range, withHour, withMinute } from "./times";
import { useJointChange } from "./useJointChange";

interface TimePickerProps {
  /** The picker shows this date's time of day, and its results keep the same day. */
  initialDate: Date;
  onChange: (date: Date) => void;
  style?: StyleProp<ViewStyle>;
  hourItemId?: string;
  minuteItemId?: string;
  applianceId?: string;
}

const hours = range(0, 23, 1).map(twoDigits);
const minutes = range(0, 59, 1).map(twoDigits);
const toItems = (labels: string[]) => labels.map((label, value) => ({ value, label }));

/** iOS has one spinner for hours and minutes, so every change is logged under the hour's id. */
function TimePickerIOS({ initialDate, onChange, style, hourItemId, applianceId }: TimePickerProps) {
  const report = useInteractionReport("drum", { itemId: hourItemId, applianceId });
  const reportTime = (date: Date) => report(date.toString().replace(/ \(.*/, ""));
  const choose = useJointChange(initialDate, onChange);
  const drum = { followsIndex: true, rowHeight: 35, visibleRows: 5 } as const;
  return (
    <View
      style={[
        { flexDirection: "row", alignItems: "center", justifyContent: "center", height: HEIGHT },
        style,
      ]}
    >
      <View style={{ width: 88 }}>
        <Drum
          {...drum}
          accessibilityLabel={i18n.t("Hour")}
          index={initialDate.getHours()}
          labels={hours}
          onIndex={(hour) => choose((date) => withHour(date, hour))}
          onRest={(hour) => reportTime(withHour(initialDate, hour))}
        />
      </View>
      <View style={{ width: 88 }}>
        <Drum
          {...drum}
          accessibilityLabel={i18n.t("Minute")}
          index={initialDate.getMinutes()}
          labels={minutes}
          onIndex={(minute) => choose((date) => withMinute(date, minute))}
          onRest={(minute) => reportTime(withMinute(initialDate, minute))}
        />
      </View>
    </View>
  );
}

function TimePickerAndroidView({
  initialDate,
  onChange,
  style,
  hourItemId,
  minuteItemId,
  applianceId,
}: TimePickerProps) {
  const choose = useJointChange(initialDate, onChange);
  return (
    <View style={[{ flexGrow: 1, height: HEIGHT, alignItems: "center", justifyContent: "center" }, style]}>
      <View style={{ flexDirection: "row", width: "50%", height: 130 }}>
        <AndroidPicker
          accessibilityLabel={i18n.t("Hour")}
          applianceId={applianceId}
          index={initialDate.getHours()}
          itemId={hourItemId}
          items={toItems(hours)}
          onIndex={(hour) => choose((date) => withHour(date, hour))}
        />
        <AndroidPicker
          accessibilityLabel={i18n.t("Minute")}
          applianceId={applianceId}
          index={initialDate.getMinutes()}
          itemId={minuteItemId}
          items={toItems(minutes)}
          onIndex={(minute) => choose((date) => withMinute(date, minute))}
        />
      </View>
    </View>
  );
}

const bySystem: Record<string, typeof TimePickerIOS | undefined> = {
  ios: TimePickerIOS,
  android: TimePickerAndroidView,
};

export function TimePicker(props: TimePickerProps) {
  const SystemPicker = bySystem[phone.os];
  return SystemPicker ? <SystemPicker {...props} /> : null;
}
