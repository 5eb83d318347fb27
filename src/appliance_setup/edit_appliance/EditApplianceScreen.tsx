import { useLayoutEffect, useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { whichApplianceOrApplianceGroup } from "@/model/appliance";
import { closeFlow } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { updateAppliance } from "@/store/actions/editing";
import { fetchDashboard } from "@/store/actions/fetching";
import { onNewest } from "@/store/actions/onNewest";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { applianceTypeCapabilityDevices } from "@/store/selectors";
import { useRequest } from "@/ui/bound";
import { OutlinedButton } from "@/ui/buttons";
import { CellGroup } from "@/ui/cells";
import { tell } from "@/ui/dialogs";
import { SaveButton } from "@/ui/header";
import { useOnChange, useWhileFocused } from "@/ui/hooks";
import { Screen } from "@/ui/screen";
import { useHeader } from "@/ui/stack";

import { ApplianceModelViewWithAppliance } from "../shared/confirm/ApplianceModelView";
import { knownApplianceIcon, NameAndIcon, useFlowIcon } from "../shared/confirm/NameAndIcon";
import { confirmDeletion, removeAppliance } from "../shared/deleteAppliance";
import { SelectDevice } from "../shared/hubs/SelectDevice";
import { init } from "../state/actions";
import { selectStoredAppliance, useStoredAppliance } from "./useStoredAppliance";

export function EditApplianceScreen({ params, navigation }: ScreenProps<"EditAppliance">) {
  const dispatch = useAppDispatch();
  const appliance = useStoredAppliance(params.applianceId);
  const [opened] = useState(appliance);
  const [typed, setTyped] = useState<string>();
  const name = typed ?? opened?.nickname ?? "";
  const icon = useFlowIcon().name;
  // The stored icon may already be an earlier choice, if the answer to its save was lost.
  const [imageBefore, setImageBefore] = useState(opened?.image);
  useOnChange(icon, () => setImageBefore(appliance?.image));
  const canTransfer = useAppSelector(
    (state) =>
      !!opened &&
      // The cloud has no request that moves a group.
      whichApplianceOrApplianceGroup(opened) === "appliance" &&
      applianceTypeCapabilityDevices(state, opened.type, state.account.home?.id).length > 1,
  );
  const { run, busy } = useRequest();
  const close = () => closeFlow(navigation);

  useLayoutEffect(() => {
    if (opened) dispatch(init(opened.type, knownApplianceIcon(opened.image).name));
  }, [opened, dispatch]);
  // Somebody else may remove the appliance. The user's own removal closes the editor when it has ended.
  const isGone = !appliance && !busy;
  useWhileFocused(() => {
    if (isGone) close();
  }, isGone);

  const save = () => {
    if (!appliance) return;
    const isPicked = icon !== imageBefore;
    const write = () =>
      dispatch(
        onNewest(fetchDashboard, (state) => {
          const { nickname, image = icon } = selectStoredAppliance(state, appliance.id) ?? appliance;
          return updateAppliance(appliance, typed ?? nickname, isPicked ? icon : image);
        }),
      );
    if (!name) tell(i18n.t("Name is empty"));
    else if ((typed ?? appliance.nickname) === appliance.nickname && !isPicked) close();
    else void run({ write, leave: close });
  };
  useHeader({ right: <SaveButton onPress={save} /> });

  if (!appliance) return <Screen />;

  const remove = () => void run({ write: () => dispatch(removeAppliance(appliance)), leave: close });
  return (
    <Screen>
      <NameAndIcon
        iconItemId={GAScreenItemID.EditAppliance_SelectIcon_Cell}
        name={name}
        onNameChanged={setTyped}
        placeholder={appliance.nickname}
      />
      <ApplianceModelViewWithAppliance appliance={appliance} />
      <CellGroup title={i18n.t("DEVICES")}>
        <SelectDevice
          appliance={appliance}
          canTransfer={canTransfer}
          onSelectDevicePressed={() => navigation.navigate("EditApplianceDevice", { current: appliance })}
        />
      </CellGroup>
      <OutlinedButton
        itemId={GAScreenItemID.EditAppliance_Remove_Button}
        label={i18n.t("Remove")}
        onPress={() => confirmDeletion(appliance, remove)}
        style={{ marginTop: 32 }}
        variant="danger"
      />
    </Screen>
  );
}
