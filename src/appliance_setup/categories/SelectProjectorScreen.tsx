import { client } from "@/api/client";
import { i18n } from "@/i18n";
import type { ApplianceModel } from "@/model/appliance";
import { DeviceCapability } from "@/model/device";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch } from "@/store/hooks";
import { useLoad } from "@/ui/bound";

import { SelectApplianceUnderCategoryView } from "../shared/SelectApplianceUnderCategoryView";
import { checkApplianceDevice, init } from "../state/actions";

export function SelectProjectorScreen({ navigation }: ScreenProps<"SelectProjectorScreen">) {
  const dispatch = useAppDispatch();
  const { data: models = [], isLoading } = useLoad(() => client.GetLightProjectorModels(), {
    onFailure(failure) {
      if (navigation.isFocused()) showAPIAlert(failure, { onOKButtonPress: () => leaveOnce(navigation) });
    },
  });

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

  const items = models.map((model) => ({
    label: `${model.manufacturer} ${model.name}`,
    onPress: () => chooseHub(model),
  }));
  return <SelectApplianceUnderCategoryView items={items} loading={isLoading} onPressManual={learn} />;
}
