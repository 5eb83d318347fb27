import { shallowEqual } from "react-redux";

import { client } from "@/api/client";
import { i18n } from "@/i18n";
import type { Device } from "@/model/device";
import { backTo } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { fetchDashboard } from "@/store/actions/fetching";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { applianceTypeCapabilityDevices } from "@/store/selectors";
import { useRequest } from "@/ui/bound";
import { ask } from "@/ui/dialogs";

import { SelectOvraList } from "../categories/SelectOvraList";
import { useMatterOffer } from "../matter/useMatterOffer";
import { transferWarning } from "./transferWarning";
import { useStoredAppliance } from "./useStoredAppliance";

export function EditApplianceDevicesScreen({ params, navigation }: ScreenProps<"EditApplianceDevice">) {
  const dispatch = useAppDispatch();
  const appliance = useStoredAppliance(params.current.id) ?? params.current;
  const hubs = useAppSelector(
    (state) => applianceTypeCapabilityDevices(state, appliance.type, state.account.home?.id),
    shallowEqual,
  );
  const { run } = useRequest();
  const prepareMatterOffer = useMatterOffer();

  const moveTo = async (hub: Device) => {
    const warning = transferWarning(appliance);
    if (warning && !(await ask({ message: warning, label: i18n.t("Continue") }))) return;
    await run({
      write: () => client.ApplianceTransferDevice(appliance.id, hub.id),
      refresh: () => dispatch(fetchDashboard()),
      leave: prepareMatterOffer(hub, () => backTo(navigation, "EditAppliance")),
    });
  };

  return <SelectOvraList devices={hubs} onPress={moveTo} selectedDevice={appliance.device} />;
}
