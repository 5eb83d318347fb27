import { useEffect, useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { Actions } from "@/store/action";
import { useAppDispatch } from "@/store/hooks";
import { useCountry } from "@/store/selectors";
import { useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";

import { checkLocationPermissionForSetup } from "../kit/permissions";
import { ResetView } from "../kit/ResetView";
import { SetupPowerImage } from "../kit/scenes";
import { SetupNotice } from "../kit/texts";
import { SetupPage } from "../shared/SetupPage";
import { setOvraSetupType } from "../state/actions";
import { createDeviceCode } from "../state/requests";
import { looksLikeConnectedToOvra } from "./ConnectivityManager";
import { askForHomeWifi } from "./dialogs";
import { createPoll } from "./poll";

const NewSetupView = ({ onNext }: { onNext: () => void }) => (
  <SetupPage
    footer={
      <Button itemId={GAScreenItemID.SetupConnectPower_Next_Button} label={i18n.t("Next")} onPress={onNext} />
    }
    picture={<SetupPowerImage />}
    title={i18n.t("Plug In")}
  >
    <SetupNotice style={{ marginTop: 24 }}>
      {i18n.t(
        "Please plug in your Ovra.\nFor the initial setup we recommend that\nyou place the Ovra near your Wi-Fi router.\n(You can relocate your Ovra after the setup process)",
      )}
    </SetupNotice>
  </SetupPage>
);

/** This screen stays under the later ones, and its poll serves them all. */
export function SetupConnectPowerScreen({ params, navigation }: ScreenProps<"SetupConnectPower">) {
  const { type = "new", home } = params;
  const dispatch = useAppDispatch();
  const country = useCountry();
  const [poll] = useState(() => createPoll(dispatch));
  const permission = useRequest({ overlay: "none" });
  const request = useRequest();

  useEffect(() => {
    dispatch(setOvraSetupType(type));
    return () => poll.stop();
  }, [dispatch, type, poll]);

  // The device code comes from the cloud, which the hub's access point does not reach.
  const fetchCode = async () => {
    await poll.start();
    return (await looksLikeConnectedToOvra()) ? undefined : dispatch(createDeviceCode(home));
  };
  const goOn = (code: unknown) => {
    if (!code) return askForHomeWifi();
    if (type === "new") dispatch(Actions.ActivityLogIncrementTryToSetupOvraCount());
    navigation.navigate("SetupConnectWifi", { home });
  };
  const onNext = () =>
    void permission.run({
      write: () => checkLocationPermissionForSetup(country),
      leave: (isAllowed) => isAllowed && void request.run({ write: fetchCode, leave: goOn }),
    });

  return params.type === "reset" ? (
    <ResetView device={params.device} onNext={onNext} />
  ) : (
    <NewSetupView onNext={onNext} />
  );
}
