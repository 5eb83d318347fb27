import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { URLs, useOpenSupportURLWithCountry } from "@/api/links";
import { i18n } from "@/i18n";
import { type Device, ExpectedDeviceVersion, getDeviceSupportStatus } from "@/model/device";
import type { ScreenProps } from "@/navigation/params";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import type { DetectApplianceAndScanResponse as Candidate } from "@/store/rootState";
import { filterAppliances, getAccountDashboard } from "@/store/selectors";
import { CellGroup, SectionTitle } from "@/ui/cells";
import { tell } from "@/ui/dialogs";
import { HelpButton } from "@/ui/header";
import { Notice, Screen } from "@/ui/screen";
import { useActionSheet } from "@/ui/sheets";
import { useHeader } from "@/ui/stack";

import { askToRegisterAgain } from "../shared/askToRegisterAgain";
import { ChosenCountButton, FoundApplianceCell } from "../shared/confirm/ChosenAppliances";
import { ListSpinner } from "../shared/ListSpinner";
import { selectedEchonetLiteDetectApplianceAndScanResponseList } from "../state/echonetLite";
import { echonetliteApplianceTypeImage, isEliiyPower } from "../state/echonetLiteTypes";
import { isScanning, isScanSameToEchonetlite, isSearchOver, keyOf } from "./candidates";
import { useNetworkScan } from "./useNetworkScan";

/** Answers whether the hub's firmware can drive the candidate, and tells the user where an update would help. */
function checkEliiyPower({ detectResponse }: Candidate, hub: Device): boolean {
  if (
    detectResponse.type !== "EchonetLiteAppliance" ||
    !isEliiyPower(detectResponse.modelType, detectResponse.model)
  )
    return true;
  const status = getDeviceSupportStatus(hub, ExpectedDeviceVersion.toAddEliiyPower);
  if (status.type === "not_supported") {
    tell(
      i18n.t(
        'To add {{type}}, Tavelo Ovra device software version has to be {{expectedVersion}} or above. Please select your Tavelo Ovra from the "Settings" and perform a software update.',
        { type: i18n.t("ELIIY Power Battery"), expectedVersion: status.expectedVersion },
      ),
    );
  }
  return status.type === "supported";
}

export function SelectEchonetLiteApplianceScreen({
  params: { device },
  navigation,
}: ScreenProps<"SelectEchonetLiteAppliance">) {
  const dispatch = useAppDispatch();
  const found = useAppSelector(
    ({ addAppliance }) => addAppliance.detectedEchonetLiteDetectApplianceAndScanResponseList,
  );
  const isRunning = useAppSelector(({ addAppliance }) => isScanning(addAppliance.elScanProgress));
  const isOver = useAppSelector(({ addAppliance }) => isSearchOver(addAppliance));
  const controls = useAppSelector((state) => getAccountDashboard(state).controls);
  const { limitNextScanTo } = useNetworkScan(device);
  const [chosenKeys, setChosenKeys] = useState<string[]>([]);
  const chosen = found.filter((candidate) => chosenKeys.includes(keyOf(candidate)));

  const { showActionSheetWithOptions } = useActionSheet();
  const openHelpCenter = useOpenSupportURLWithCountry(URLs.HelpCenterOvra_ja, URLs.HelpCenterOvra_en);
  const offerHelp = () =>
    showActionSheetWithOptions(
      {
        options: [i18n.t("Add by specifying IP address"), i18n.t("Help Center"), i18n.t("Cancel")],
        cancelButtonIndex: 2,
      },
      (index) => {
        if (index === 0) navigation.navigate("EchonetliteScanIP", { onEntered: limitNextScanTo });
        if (index === 1) openHelpCenter();
      },
    );
  useHeader({ right: <HelpButton onPress={offerHelp} /> });

  const toggle = async (candidate: Candidate) => {
    const key = keyOf(candidate);
    if (chosenKeys.includes(key)) return setChosenKeys(chosenKeys.filter((other) => other !== key));
    if (!candidate.detectResponse.isSupported() || !checkEliiyPower(candidate, device)) return;
    const isRegistered = filterAppliances(controls).some((appliance) =>
      isScanSameToEchonetlite(candidate, appliance),
    );
    if (!isRegistered || (await askToRegisterAgain())) setChosenKeys((keys) => [...keys, key]);
  };

  const next = () => {
    dispatch(selectedEchonetLiteDetectApplianceAndScanResponseList(chosen));
    navigation.navigate("ConfirmEchonetLiteApplianceList", {
      ovrae: device,
      onBackPressed: () => setChosenKeys([]),
    });
  };

  return (
    <Screen
      footer={
        <ChosenCountButton
          count={chosen.length}
          itemId={GAScreenItemID.SelectEchonetLiteAppliance_Next_Button}
          onPress={next}
        />
      }
    >
      <SectionTitle label={i18n.t("ECHONETLITE APPLIANCES")} />
      <CellGroup>
        {found.map((candidate) => (
          <FoundApplianceCell
            emphasis={candidate.detectResponse.isSupported() ? "highEmphasis" : "disabled"}
            glyph={echonetliteApplianceTypeImage(candidate.detectResponse.modelType)}
            isChosen={chosen.includes(candidate)}
            itemId={GAScreenItemID.EchonetLiteAppliance_Item_Cell}
            key={keyOf(candidate)}
            label={candidate.setupName}
            onPress={() => void toggle(candidate)}
          />
        ))}
      </CellGroup>
      {isRunning && <ListSpinner />}
      {found.length === 0 && !isRunning && (
        <Notice text={i18n.t(isOver ? "Nothing was found." : "Looking for appliances")} />
      )}
    </Screen>
  );
}
