import { GAScreenItemID } from "@/api/analytics";
import {
  blufiBluetoothWillConnect2,
  blufiBluetoothWillDisconnect2,
  filterSetupEnableDevice,
} from "@/blufi/shared";
import { i18n } from "@/i18n";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import type { DiscoveredPeripheral } from "@/store/slices/blufi";
import { OvraESetupConnectingStep } from "@/store/slices/setup";
import { useRequest } from "@/ui/bound";
import { CellGroup, ChoiceCell } from "@/ui/cells";
import { DeviceIcon } from "@/ui/icons";
import { Screen } from "@/ui/screen";

import { toUpperHex } from "../kit/toUpperHex";
import { ovraESetupConnectingStep } from "../state/actions";

function labelOf({ name, advertising: { parsedData } }: DiscoveredPeripheral): string {
  if (name) return name;
  return parsedData?.type === "matter" ? `Ovra-${toUpperHex(parsedData.discriminator)}` : "";
}

export function ScanOvraEListScreen({ navigation }: ScreenProps<"ScanOvraEList">) {
  const dispatch = useAppDispatch();
  const { peripherals, connectPeripheralID } = useAppSelector(({ blufi }) => blufi);
  const model = useAppSelector(({ setup }) => setup.selectDeviceModel);
  const { run } = useRequest();

  // There is one connection at a time, so the old one has to end first.
  const switchTo = async (id: string) => {
    await dispatch(blufiBluetoothWillDisconnect2(connectPeripheralID));
    dispatch(ovraESetupConnectingStep(OvraESetupConnectingStep.Connecting));
    void dispatch(blufiBluetoothWillConnect2(id));
  };
  const choose = (id: string) =>
    id === connectPeripheralID ? leaveOnce(navigation) : void run({ write: () => switchTo(id), leave: true });

  return (
    <Screen>
      <CellGroup title={i18n.t("DEVICES")}>
        {filterSetupEnableDevice(peripherals).map((peripheral) => (
          <ChoiceCell
            isSelected={peripheral.id === connectPeripheralID}
            itemId={GAScreenItemID.ScanOvraE_Item_Cell}
            key={peripheral.id}
            label={labelOf(peripheral)}
            leftElement={<DeviceIcon selectDeviceModel={model} />}
            onPress={() => choose(peripheral.id)}
          />
        ))}
      </CellGroup>
    </Screen>
  );
}
