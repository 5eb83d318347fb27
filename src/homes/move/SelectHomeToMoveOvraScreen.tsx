/*
 * Second step of a move: the user picks one home as the target, and the choice is added to the
 * params of the previous step and passed on to the confirmation. Nothing is written here.
 */
import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import type { Home } from "@/model/home";
import type { ScreenProps } from "@/navigation/params";
import { CellGroup, TouchableCell, TwoLineCell } from "@/ui/cells";
import { Screen } from "@/ui/screen";

import { homeCellProps, Radio, StepButtons } from "./parts";
import { useHomesAtOpening } from "./useHomesAtOpening";

export function SelectHomeToMoveOvraScreen({ params, navigation }: ScreenProps<"SelectHomeToMoveOvra">) {
  // The home that the hubs leave can't be its own target. With no other home the list is empty and
  // the button stays disabled.
  const candidates = useHomesAtOpening().filter(({ home }) => home.id !== params.fromHome.id);
  const [toHome, setToHome] = useState<Home>();
  return (
    <Screen
      contentStyle={{ paddingTop: 24, gap: 8 }}
      footer={
        <StepButtons
          cancelItemId={GAScreenItemID.SelectHomeToMoveOvra_Cancel}
          disabled={!toHome}
          itemId={GAScreenItemID.SelectHomeToMoveOvra_NextConfirm_Button}
          label={i18n.t("Next: Confirm")}
          onPress={() => toHome && navigation.navigate("ConfirmMoveOvra", { ...params, toHome })}
        />
      }
    >
      {candidates.map((candidate) => {
        // Homes are compared by id, so the mark doesn't depend on the same object coming back.
        // Before the first choice the id is undefined and no home is marked.
        const isChosen = candidate.home.id === toHome?.id;
        return (
          <CellGroup key={candidate.home.id}>
            <TouchableCell
              aria-checked={isChosen}
              itemId={GAScreenItemID.ConfirmMoveOvra_Home_Cell}
              onPress={() => setToHome(candidate.home)}
              role="radio"
            >
              <TwoLineCell {...homeCellProps(candidate)} rightElement={<Radio checked={isChosen} />} />
            </TouchableCell>
          </CellGroup>
        );
      })}
    </Screen>
  );
}
