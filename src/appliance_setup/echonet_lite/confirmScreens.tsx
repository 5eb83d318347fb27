import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { refreshed } from "@/store/actions/failures";
import { fetchDashboard } from "@/store/actions/fetching";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import type { DetectApplianceAndScanResponse as Candidate } from "@/store/rootState";
import { Button } from "@/ui/buttons";
import { CellGroup } from "@/ui/cells";
import { BackButton } from "@/ui/header";
import { Screen } from "@/ui/screen";
import { useHeader } from "@/ui/stack";

import { ChosenApplianceCell } from "../shared/confirm/ChosenAppliances";
import { ConfirmApplianceView } from "../shared/confirm/ConfirmApplianceView";
import { useCreation } from "../shared/confirm/useCreation";
import { selectApplianceIcon } from "../state/actions";
import {
  createCandidate,
  updateSelectedEchonetLiteDetectApplianceAndScanResponseAction,
} from "../state/echonetLite";
import { keyOf } from "./candidates";

export function ConfirmEchonetLiteApplianceListScreen({
  params,
  navigation,
}: ScreenProps<"ConfirmEchonetLiteApplianceList">) {
  const { ovrae, onBackPressed } = params;
  const dispatch = useAppDispatch();
  const selected = useAppSelector(
    ({ addAppliance }) => addAppliance.selectedEchonetLiteDetectApplianceAndScanResponseList,
  );
  const [createdKeys, setCreatedKeys] = useState<string[]>([]);
  const isCreated = (candidate: Candidate) => createdKeys.includes(keyOf(candidate));
  const create = useCreation();

  const goBack = () => {
    onBackPressed?.();
    leaveOnce(navigation);
  };
  useHeader({ left: <BackButton onPress={goBack} /> });

  /** After a failure the list ticks what has been created, and "Done" sends only the rest. */
  async function createAll() {
    const waiting = selected.filter((candidate) => !isCreated(candidate));
    const outcomes = await Promise.allSettled(
      waiting.map((candidate) => dispatch(createCandidate(candidate, ovrae, "udp"))),
    );
    const failure = outcomes.find((outcome) => outcome.status === "rejected");
    if (!failure) return;
    const created = waiting.filter((_, index) => outcomes[index]?.status === "fulfilled");
    if (created.length > 0) {
      setCreatedKeys([...createdKeys, ...created.map(keyOf)]);
      // Unlike the header's button, the back key doesn't clear the choice, which now holds registered appliances.
      onBackPressed?.();
      await refreshed(dispatch(fetchDashboard()), "failed to fetch dashboard:");
    }
    throw failure.reason;
  }

  const edit = (detectAndScan: Candidate) => {
    // A quick press on a second row would give its appliance the name of the first.
    if (!navigation.isFocused()) return;
    dispatch(selectApplianceIcon(detectAndScan.setupImage));
    navigation.navigate("UpdateEchonetLiteApplianceIconAndName", { detectAndScan });
  };

  return (
    <Screen
      footer={
        <Button
          itemId={GAScreenItemID.ConfirmEchonetLiteAppliance_Done_Button}
          label={i18n.t("Done")}
          onPress={() => create({ write: createAll })}
        />
      }
    >
      <CellGroup title={i18n.t("ECHONETLITE APPLIANCES")}>
        {selected.map((candidate) => (
          <ChosenApplianceCell
            icon={candidate.setupImage}
            isCreated={isCreated(candidate)}
            itemId={GAScreenItemID.EchonetLiteAppliance_Cell}
            key={keyOf(candidate)}
            name={candidate.setupName}
            onPress={() => edit(candidate)}
          />
        ))}
      </CellGroup>
    </Screen>
  );
}

export function UpdateEchonetLiteApplianceIconAndNameScreen({
  params: { detectAndScan },
  navigation,
}: ScreenProps<"UpdateEchonetLiteApplianceIconAndName">) {
  const dispatch = useAppDispatch();
  const type = useAppSelector(({ addAppliance }) => addAppliance.type);
  const save = (setupName: string, setupImage: string) => {
    dispatch(
      updateSelectedEchonetLiteDetectApplianceAndScanResponseAction({
        ...detectAndScan,
        setupName,
        setupImage,
      }),
    );
    leaveOnce(navigation);
  };
  return (
    <ConfirmApplianceView
      applianceType={type}
      emptyNameIn="message"
      initialName={detectAndScan.setupName}
      onSave={save}
    />
  );
}
