/*
 * Renders a compact column for one hub: its name on a single line, then a row with temperature and
 * humidity. The device comes from the account dashboard in the store, and its capabilities decide
 * which of the two readings appear. A sensor that exists but has no temperature yet still gets its
 * place in the row.
 */
import { StyleSheet, View } from "react-native";

import { DeviceCapability } from "@/model/device";
import { IconName } from "@/model/iconNames";
import { formatHumidity, TempUnit } from "@/model/values";
import { useAppSelector } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";
import { Icon } from "@/ui/icons";
import { BodyText, SubheadlineText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

/** Shows the hub's name and sensor readings, or nothing if the hub is not in the current home. */
export function HubReadings({ deviceId }: { deviceId: string }) {
  // The search yields undefined when no device of the dashboard has this id.
  const device = useAppSelector((state) =>
    getAccountDashboard(state).devices.find(({ id }) => id === deviceId),
  );
  if (!device) return null;
  // Undefined means that there is no reading, which shows as "--"; a reading of 0 is a real value
  // and shows as "0.0" plus the unit. 21.46 becomes "21.5".
  const temperature = device.newestTemperature();
  return (
    <View style={styles.column}>
      <SubheadlineText numberOfLines={1} tone="secondary">
        {device.name}
      </SubheadlineText>
      <View style={styles.row}>
        {device.capabilityIncludes(DeviceCapability.HasTemperatureSensor) && (
          <Reading
            icon={IconName.Temp}
            text={temperature === undefined ? "--" : temperature.toFixed(1) + TempUnit}
          />
        )}
        {device.capabilityIncludes(DeviceCapability.HasHumiditySensor) && (
          <Reading icon={IconName.HumidityHigh} text={formatHumidity(device.newestHumidity())} />
        )}
      </View>
    </View>
  );
}

function Reading({ icon, text }: { icon: IconName; text: string }) {
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  return (
    <View style={styles.reading}>
      <Icon color={highEmphasis} name={icon} size={16} />
      <BodyText>{text}</BodyText>
    </View>
  );
}

/**
 * The width limit and the side padding make a long name end within the parent instead of pushing
 * past it.
 */
const styles = StyleSheet.create({
  column: { maxWidth: "100%", alignItems: "center", paddingHorizontal: 16 },
  row: { flexDirection: "row", gap: 16, marginTop: 4 },
  reading: { flexDirection: "row", alignItems: "center", gap: 4 },
});
