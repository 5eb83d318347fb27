import { useEffect, useState } from "react";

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
import { Screen } from "@/ui/screen";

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
  const waiting = selected.filter((candidate) => !createdKeys.includes(keyOf(candidate)));
  const create = useCreation();

  // A choice that outlived this screen would pass by the question about appliances that are registered by now.
  useEffect(
    () => navigation.addListener("beforeRemove", () => onBackPressed?.()),
    [navigation, onBackPressed],
  );

  /** After a failure the list shows what is still missing, and "Done" sends only that. */
  async function createAll() {
    const outcomes = await Promise.allSettled(
      waiting.map((candidate) => dispatch(createCandidate(candidate, ovrae, "udp"))),
    );
    const failure = outcomes.find((outcome) => outcome.status === "rejected");
    if (!failure) return;
    const created = waiting.filter((_, index) => outcomes[index]?.status === "fulfilled");
    setCreatedKeys([...createdKeys, ...created.map(keyOf)]);
    if (created.length > 0) await refreshed(dispatch(fetchDashboard()), "failed to fetch dashboard:");
    throw failure.reason;
  }

  const edit = (detectAndScan: Candidate) => {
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
        {waiting.map((candidate) => (
          <ChosenApplianceCell
            icon={candidate.setupImage}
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
