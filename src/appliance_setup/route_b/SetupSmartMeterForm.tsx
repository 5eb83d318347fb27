/*
 * Collects the Route B ID and password, checks them and hands them to the caller together with the
 * choice to save them. Both codes live as arrays of boxes in one state and are joined to strings
 * when the user goes on. When the first ID box gains the focus while the ID is still empty, stored
 * pairs are looked up and offered in a sheet; a chosen pair fills both codes at once.
 */
import { useState } from "react";
import { Keyboard } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import type { RouteBCredential } from "@/platform/routeBStore";
import { useAppDispatch } from "@/store/hooks";
import { Button } from "@/ui/buttons";
import { Screen } from "@/ui/screen";
import { BodyText, Title1BoldText } from "@/ui/text";

import { CredentialBoxes } from "./CredentialBoxes";
import { findMistake, type Mistake, toBoxes } from "./routeBPair";
import { SaveIdPassArea } from "./SaveIdPassArea";
import { listPairs, type StoredPair } from "./storedPairs";
import { StoredPairsSheet } from "./StoredPairsSheet";

/** An entry holds the ID and password exactly as they were typed. */
export type RouteBEntry = RouteBCredential & { needToSave: boolean };

interface SetupSmartMeterFormProps {
  initialValues: RouteBEntry;
  onError: (mistake: Mistake) => void;
  onSubmit: (entry: RouteBEntry) => void;
}

export function SetupSmartMeterForm({ initialValues, onError, onSubmit }: SetupSmartMeterFormProps) {
  const dispatch = useAppDispatch();
  // The initial values are split into boxes on the first render; later changes of the prop do not
  // overwrite what the user has typed.
  const [{ ids, passwords }, setBoxes] = useState(() => toBoxes(initialValues));
  const [needToSave, setNeedToSave] = useState(initialValues.needToSave);
  const [offer, setOffer] = useState({ isOpen: false, pairs: [] as StoredPair[] });
  // Leaves the pairs in place, so the sheet's list does not empty as it closes.
  const closeOffer = () => setOffer({ ...offer, isOpen: false });

  const fill = (pair: RouteBCredential) => {
    setBoxes(toBoxes(pair));
    closeOffer();
    Keyboard.dismiss();
  };

  async function offerStoredPairs() {
    // One filled ID box is enough to suppress the offer, so it does not interrupt an ID that is
    // being typed; the password boxes do not count.
    if (ids.some(Boolean)) return;
    const pairs = await dispatch(listPairs());
    if (pairs.length === 0) return;
    // The box lets go of the focus, or it would get it back when the sheet closes and open the sheet again.
    Keyboard.dismiss();
    setOffer({ isOpen: true, pairs });
  }

  // The button works as soon as no box is empty, so a box may still be short: 12AB and 3 join to
  // 12AB3, and findMistake judges the joined strings. Either onError or onSubmit runs, not both.
  const next = () => {
    const pair = { id: ids.join(""), password: passwords.join("") };
    const mistake = findMistake(pair);
    if (mistake) onError(mistake);
    else onSubmit({ ...pair, needToSave });
  };

  return (
    <Screen
      footer={
        <Button
          disabled={[...ids, ...passwords].includes("")}
          itemId={GAScreenItemID.SetupSmartMeter_Next_Button}
          label={i18n.t("Next")}
          onPress={next}
        />
      }
    >
      <Title1BoldText role="heading" style={{ margin: 8 }}>
        {i18n.t("Connect to smart meter")}
      </Title1BoldText>
      <BodyText style={{ margin: 8 }} tone="secondary">
        {i18n.t("Please input the Route B Auth. ID and its password.")}
      </BodyText>
      <CredentialBoxes
        boxes={ids}
        note={i18n.t("32 characters")}
        onChange={(boxes) => setBoxes((now) => ({ ...now, ids: boxes }))}
        onFirstFocus={offerStoredPairs}
        title={i18n.t("Route B Auth. ID")}
      />
      <CredentialBoxes
        boxes={passwords}
        note={i18n.t("12 characters")}
        onChange={(boxes) => setBoxes((now) => ({ ...now, passwords: boxes }))}
        title={i18n.t("Password")}
      />
      <SaveIdPassArea needToSave={needToSave} onToggle={setNeedToSave} />
      <StoredPairsSheet isVisible={offer.isOpen} onChosen={fill} onClose={closeOffer} pairs={offer.pairs} />
    </Screen>
  );
}
