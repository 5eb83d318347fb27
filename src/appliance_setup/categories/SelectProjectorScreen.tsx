import { client } from "@/api/client";
import { i18n } from "@/i18n";
import type { ApplianceModel } from "@/model/appliance";
import { DeviceCapability } from "@/model/device";
import type { ScreenProps } from "@/navigation/params";
import { useAppDispatch } from "@/store/hooks";
import { useLoad } from "@/ui/bound";

import { SelectApplianceUnderCategoryView } from "../shared/SelectApplianceUnderCategoryView";
import { checkApplianceDevice, init } from "../state/actions";

export function SelectProjectorScreen({ navigation }: ScreenProps<"SelectProjectorScreen">) {
  const dispatch = useAppDispatch();
  const load = useLoad(() => client.GetLightProjectorModels());

  const chooseHub = (model: ApplianceModel) =>
    navigation.navigate("SelectDevice", {
      isRoot: false,
      filterPredicate: (hub) => hub.capabilityIncludes(DeviceCapability.CanAddIRAppliance),
      onPressed(hub) {
        dispatch(init("LIGHT_PROJECTOR", "ico_light_projector"));
        dispatch(checkApplianceDevice(hub));
        navigation.navigate("CheckLightProjectorAppliance", { model });
      },
    });

  const learn = () =>
    navigation.navigate("DetectAppliance", {
      detectionMode: "appliance",
      type: "IR",
      icon: "ico_projector",
      name: i18n.t("Projector"),
    });

  const items = (load.data ?? []).map((model) => ({
    label: `${model.manufacturer} ${model.name}`,
    onPress: () => chooseHub(model),
  }));
  return <SelectApplianceUnderCategoryView items={items} load={load} onPressManual={learn} />;
}
