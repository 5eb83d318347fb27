/*
 * Draws a list of hubs as cells, either for a single tap or as a choice with the current one
 * marked, and leaves the reaction to onPress.
 */
import { GAScreenItemID } from "@/api/analytics";
import type { Device } from "@/model/device";
import { CellGroup, ChoiceCell, OneLineTouchableCell } from "@/ui/cells";
import { DeviceIcon } from "@/ui/icons";
import { Screen } from "@/ui/screen";

interface SelectOvraListProps {
  devices: Device[];
  selectedDevice?: Device;
  note?: string;
  onPress: (device: Device) => void;
}

export const SelectOvraList = ({ devices, selectedDevice, note, onPress }: SelectOvraListProps) => (
  <Screen>
    <CellGroup note={note} style={{ marginTop: 24 }}>
      {devices.map((device) => {
        const cell = {
          itemId: GAScreenItemID.SelectOvra_Device_Cell,
          label: device.name,
          leftElement: <DeviceIcon device={device} iconSize={30} />,
          onPress: () => onPress(device),
        };
        // Passing selectedDevice is what turns the list into a choice. Hubs are compared by id, so
        // another object for the same hub still counts as selected.
        return selectedDevice ? (
          <ChoiceCell key={device.id} {...cell} isSelected={device.id === selectedDevice.id} />
        ) : (
          <OneLineTouchableCell key={device.id} {...cell} />
        );
      })}
    </CellGroup>
  </Screen>
);
