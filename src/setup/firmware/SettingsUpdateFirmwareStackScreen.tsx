/*
 * Updates the firmware of an installed hub through the cloud and shows how far it has come. The
 * flow decides on the steps, while the handler here makes the requests and shows the dialogs, and
 * sends the outcomes back as events. The percentage is read from the store, apart from the flow.
 * The header button and the closing dialogs all leave through the same function.
 */
import { client } from "@/api/client";
import { i18n } from "@/i18n";
import type { Device } from "@/model/device";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { Actions } from "@/store/action";
import { fetchDashboard } from "@/store/actions/fetching";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useFlow } from "@/store/flow";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { tell } from "@/ui/dialogs";
import { UnderArrowButton } from "@/ui/header";
import { useKeepAwake, useOnForeground } from "@/ui/hooks";
import { LoadingOverlay } from "@/ui/sheets";
import { createStack, useHeader } from "@/ui/stack";

import { HubPicture } from "../kit/HubPicture";
import { hubTimeout } from "../kit/hubTimeout";
import { logged } from "../kit/logged";
import { SetupPage } from "../shared/SetupPage";
import { askCloud } from "../state/askCloud";
import { cloudUpdateFlow } from "./cloudUpdateFlow";

function UpdateFirmwareWithStreamScreen({ params, navigation }: ScreenProps<"UpdateFirmwareWithStream">) {
  // The params arrive either directly or wrapped as `{ screen, params }`, when the stack is opened
  // with its inner screen named.
  const { device, onDismissed } = "screen" in params ? params.params : params;
  const dispatch = useAppDispatch();
  const progress = useAppSelector(({ homeSetting }) => homeSetting.streamFotaProgress?.progress ?? 0);
  // Several dialogs and the header button may ask to leave, hence the guard against leaving twice.
  const close = () => leaveOnce(navigation);
  useHeader({ left: <UnderArrowButton onPress={close} /> });
  useKeepAwake();

  const [step, send] = useFlow(cloudUpdateFlow, "Wait", async (effect, send) => {
    switch (effect.type) {
      case "start":
        // This comes before the request, so that initializing cannot overwrite progress which the
        // request has already brought in.
        dispatch(Actions.StreamFotaInitialize({ device }));
        return client.ExecuteStreamFotaToLatest(device).then(
          () => send({ type: "started" }),
          (error: unknown) => send({ type: "refused", error }),
        );
      case "tellRefusal":
        return showAPIAlert(effect.error, { onOKButtonPress: close });
      case "askCloud": {
        // The hub in the params still has the version from before the update, so any other version
        // under the same id counts as done. From 1.0, both 1.1 and 0.9 would count.
        const isUpdated = ({ id, firmware_version }: Device) =>
          id === device.id && firmware_version !== device.firmware_version;
        return send(await dispatch(askCloud(isUpdated)));
      }
      case "tellTimeout":
        return tell(hubTimeout(), close);
      case "tellSuccess":
        // The refresh is awaited before the dialog, so the request has ended by the time the user
        // closes it and returns to other screens.
        await logged(dispatch(fetchDashboard()), "the refresh after the update");
        return tell(i18n.t("Software has been updated successfully."), close);
      case "dismissed":
        return onDismissed?.(effect.reason);
    }
  });
  // Events on the stream may have been missed in the background, so the flow is prompted to ask
  // the cloud on return.
  useOnForeground(() => send({ type: "foregrounded" }));

  // The overlay is hidden in the two final steps, when a dialog tells the result, and in `Wait`,
  // before the cloud has accepted the request.
  const isDownloading = step === "FotaProgress";
  return (
    <SetupPage
      picture={<HubPicture color={device.color()} model={device.model()} state="updating" />}
      title={i18n.t("Updating")}
    >
      <LoadingOverlay
        caption={
          isDownloading
            ? i18n.t("Downloading {{progress}}%", { progress })
            : i18n.t("Updating to the latest version")
        }
        visible={isDownloading || step === "WaitFirmwareUpdate" || step === "AskingCloud"}
      />
    </SetupPage>
  );
}

export default createStack({ UpdateFirmwareWithStream: { screen: UpdateFirmwareWithStreamScreen } });
