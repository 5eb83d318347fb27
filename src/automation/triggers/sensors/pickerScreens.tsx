/*
 * Shows a list of hubs or of smart meters from which the user picks one. Both screens take their
 * items, the current selection and a callback from the navigation parameters, and give them to the
 * same Picker. The choice goes back through that callback, not through the store.
 */
import type { ReactNode } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { leaveOnce, useScreenNavigation } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { ChoiceCell } from "@/ui/cells";
import { DeviceIcon, Icon, IconName } from "@/ui/icons";
import { Screen } from "@/ui/screen";
import { useTheme } from "@/ui/theme";

import { Group } from "../editorParts";

interface PickerProps<Item> {
  items: Item[];
  selected: Item;
  itemId: string;
  /**
   * The look is worked out for each row, so the Picker needs nothing from an item but its id.
   */
  lookOf: (item: Item) => { label: string; leftElement: ReactNode };
  onPick: (item: Item) => void;
}

/**
 * Rows are matched by id, so another object for the same hub is still marked. If the selected id
 * isn't in the list, no row is marked.
 */
function Picker<Item extends { id: string }>({ items, selected, itemId, lookOf, onPick }: PickerProps<Item>) {
  const navigation = useScreenNavigation();
  const pick = (item: Item) => {
    // The caller gets the item before the screen is left.
    onPick(item);
    leaveOnce(navigation);
  };
  return (
    <Screen>
      <Group>
        {items.map((item) => (
          <ChoiceCell
            {...lookOf(item)}
            isSelected={item.id === selected.id}
            itemId={itemId}
            key={item.id}
            onPress={() => pick(item)}
          />
        ))}
      </Group>
    </Screen>
  );
}

export const AutomationSelectOvraListScreen = ({ params }: ScreenProps<"AutomationSelectOvraList">) => (
  <Picker
    itemId={GAScreenItemID.Device_Cell}
    items={params.devices}
    lookOf={(device) => ({ label: device.name, leftElement: <DeviceIcon device={device} /> })}
    onPick={params.onDevicePressed}
    selected={params.selectedDevice}
  />
);

export function AutomationSelectSmartMeterListScreen({
  params,
}: ScreenProps<"AutomationSelectSmartMeterList">) {
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  const leftElement = <Icon color={highEmphasis} name={IconName.ApplianceSmartMeter} size={24} />;
  return (
    <Picker
      itemId={GAScreenItemID.SmartMeter_Cell}
      items={params.smartMeters}
      lookOf={({ nickname }) => ({ label: nickname, leftElement })}
      onPick={params.onSmartMeterPressed}
      selected={params.selectedSmartMeter}
    />
  );
}
