import { useEffect } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { isOvraESeries } from "@/model/device";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { Alert } from "@/platform/alert";
import { Actions } from "@/store/action";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { mayUseBluetooth } from "@/store/permissions";
import { useCountry } from "@/store/selectors";
import { useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { getTestID } from "@/ui/utils";

import { ChosenHub } from "../kit/ChosenHub";
import { HelpTextButtonContainer } from "../kit/help";
import { ResetView } from "../kit/ResetView";
import { SetupNotice } from "../kit/texts";
import { SetupPage } from "../shared/SetupPage";
import { setOvraSetupType } from "../state/actions";

function NewOvraE({ isEnergy, onNext }: { isEnergy: boolean; onNext: () => void }) {
  const footer = (
    <>
      <Button
        itemId={GAScreenItemID.SetupOvraEConnectPower_NewOvraENext_Button}
        label={i18n.t("Next")}
        onPress={onNext}
        testID={getTestID("SetupOvraEConnectPowerScreen_NextButton")}
      />
      <HelpTextButtonContainer isEnergy={isEnergy} />
    </>
  );
  return (
    <SetupPage
      description={i18n.t("The light blinks yellow slowly.\nSetup takes about 15 minutes.")}
      footer={footer}
      picture={<ChosenHub state="setup" />}
      title={i18n.t("Is the light blinking?")}
    >
      <SetupNotice style={{ marginTop: 24 }}>
        {i18n.t(
          "If the light is not visible, unplug and re-plug the power supply. If the light is not blinking yellow, it will not be detected. If the blinking is fast or the color is different, please refer to the help.",
        )}
      </SetupNotice>
    </SetupPage>
  );
}

const ResetOvraE = ({ onNext }: { onNext: () => void }) => (
  <SetupPage
    description={i18n.t(
      "Press the reset button for 5 seconds to renew Wi-Fi setting. You will need to re-verify your smart meter after resetting.",
    )}
    footer={
      <Button
        itemId={GAScreenItemID.SetupOvraEConnectPower_Next_Button}
        label={i18n.t("Next")}
        onPress={onNext}
      />
    }
    picture={<ChosenHub state="reset" />}
    title={i18n.t("Reset device")}
  />
);

export function SetupOvraEConnectPowerScreen({ params, navigation }: ScreenProps<"SetupOvraEConnectPower">) {
  const { type = "new", home, device } = params;
  const dispatch = useAppDispatch();
  const country = useCountry();
  const isEnergy = useAppSelector(({ setup }) => isOvraESeries(setup.selectDeviceModel));
  const isPaired = Boolean(device?.commissionee_fabrics?.length);
  const { run } = useRequest({ overlay: "none" });

  useEffect(() => {
    dispatch(setOvraSetupType(type));
    if (!isPaired) return;
    Alert.alert(
      "",
      i18n.t("If you update the wireless LAN, you will have to pair again, do you want to continue?"),
      [
        { text: i18n.t("Cancel"), style: "cancel", onPress: () => leaveOnce(navigation) },
        { text: i18n.t("Continue") },
      ],
    );
  }, [dispatch, type, isPaired, navigation]);

  const search = (isAllowed: boolean) => {
    if (!isAllowed) return;
    if (type === "new") dispatch(Actions.ActivityLogIncrementTryToSetupOvraCount());
    navigation.navigate("ScanOvraE", { home });
  };
  const onNext = () => void run({ write: () => mayUseBluetooth(country), leave: search });

  if (params.type !== "reset") return <NewOvraE isEnergy={isEnergy} onNext={onNext} />;
  return isEnergy ? <ResetOvraE onNext={onNext} /> : <ResetView device={params.device} onNext={onNext} />;
}
