/*
 * Ends a set-up: it shows the connected hub, takes a name for it, saves that name and leaves. The
 * name being edited lives in the route params, where the name screen puts it, and is sent only
 * when the button is pressed. Saving goes in a fixed order: first the name, then a fresh
 * dashboard, then the follow-up that chooses the next screen.
 */
import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { DeviceCapability } from "@/model/device";
import type { ScreenProps } from "@/navigation/params";
import { backKey } from "@/platform/backKey";
import { fetchDashboard } from "@/store/actions/fetching";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { CellGroup, OneLineTouchableCell } from "@/ui/cells";
import { useWhileFocused } from "@/ui/hooks";
import { ChevronIcon } from "@/ui/icons";
import { BodyText } from "@/ui/text";
import { getTestID } from "@/ui/utils";

import { HubPicture } from "../kit/HubPicture";
import { SetupNotice } from "../kit/texts";
import { SetupPage } from "../shared/SetupPage";
import { updateOvraName } from "../state/requests";
import { namePlaceholder } from "./names";
import { useFollowUp } from "./useFollowUp";

export function SetupCompleteScreen({
  params: { home, device, formName },
  navigation,
}: ScreenProps<"SetupComplete">) {
  const dispatch = useAppDispatch();
  const { ovraSetupType, deviceDisplayName } = useAppSelector(({ setup }) => setup);
  // Only a missing `formName` falls back, so an empty string from the name screen is kept as the
  // user's answer. A hub that was reset starts with its present name, and otherwise the field
  // starts empty.
  const name = formName ?? (ovraSetupType === "reset" ? device.name : "");
  const followUp = useFollowUp(home, device);
  const { run } = useRequest();
  // The back key is blocked, because the screens below belong to a set-up that is over.
  useWhileFocused(() => backKey.subscribe(() => true));

  const save = async () => {
    // An empty name sends the hub's present name again, so neither an empty string nor the
    // placeholder is written. If the write does not succeed, the user stays on this page and can
    // press the button again.
    const isNamed = await run({ write: () => dispatch(updateOvraName(device, name || device.name)) });
    if (!isNamed) return;
    // The name is already saved at this point, so a failed fetch must not hold the user here.
    // After the alert the follow-up runs with `undefined`, in which no unlinked hub can be found,
    // so it leads either to the smart meter or to the tabs.
    void run({
      write: () => dispatch(fetchDashboard()),
      onFailure: (failure) => showAPIAlert(failure, { onOKButtonPress: () => followUp(undefined) }),
      leave: followUp,
    });
  };

  const footer = (
    <Button
      itemId={GAScreenItemID.SetupComplete_SaveAndFinishSetup_Button}
      label={i18n.t("Save and finish Setup")}
      onPress={() => void save()}
      testID={getTestID("SetupCompleteScreen_NextButton")}
    />
  );
  // An empty name shows the placeholder in the secondary tone, so that it reads as a hint. The
  // cell passes the current name along, so the name screen opens with what was entered before.
  return (
    <SetupPage
      description={i18n.t("{{device}} is connected. Please name the location and tap the save button.", {
        device: deviceDisplayName,
      })}
      footer={footer}
      picture={<HubPicture color={device.color()} model={device.model()} state="complete" />}
      testID="SetupCompleteScreen_HeaderLabel"
      title={i18n.t("Congratulations!")}
    >
      <SetupNotice style={{ marginTop: 24 }}>
        {i18n.t("The device name is used to distinguish multiple devices you own.")}
      </SetupNotice>
      <CellGroup
        note={
          device.capabilityIncludes(DeviceCapability.CanAddAppliance) && i18n.t("ex. Living Room, Bedroom...")
        }
        title={i18n.t("Name")}
      >
        <OneLineTouchableCell
          itemId={GAScreenItemID.SetupComplete_Device_Cell}
          label={name || <BodyText tone="secondary">{namePlaceholder(device)}</BodyText>}
          onPress={() => navigation.navigate("SetupOvraName", { home, device, formName: name })}
          rightElement={<ChevronIcon />}
        />
      </CellGroup>
    </SetupPage>
  );
}
