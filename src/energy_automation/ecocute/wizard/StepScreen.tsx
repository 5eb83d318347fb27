/*
 * Leads through the water heater settings one step at a time, on a copy that starts from the
 * automation in the route params. The pages all edit this copy, and nothing is sent until Save on
 * the step before the last. A finished save moves on to the closing step, from which the only way
 * is out of the whole flow.
 */
import { useState } from "react";

import { saveEnergyAutomation } from "@/energy_automation/state";
import { i18n } from "@/i18n";
import { closeFlow, leaveUnasked } from "@/navigation/go";
import type { Navigation, ScreenProps } from "@/navigation/params";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { Button, TouchableText } from "@/ui/buttons";
import { BackButton } from "@/ui/header";
import { askToLeave, useBackGuard, useOnChange } from "@/ui/hooks";
import { guardLastTap } from "@/ui/press";
import { Screen, ScreenPicture } from "@/ui/screen";
import { useHeader } from "@/ui/stack";
import { BodyText, LargeTitleBoldText } from "@/ui/text";

import { withParams } from "../settings";
import { EcoCuteStepItems } from "./steps";

/**
 * The closing step, with Save one before it. With four items, `LAST` is 3, Save is on step 2, and
 * steps 0 and 1 have Next.
 */
const LAST = EcoCuteStepItems.length - 1;

/** The editors below still hold the old settings, so they close with the wizard. */
const close = (navigation: Navigation) => leaveUnasked(() => closeFlow(navigation));

export function StepScreen({ params, navigation }: ScreenProps<"AutomationEcoCuteStep">) {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  const [automation, setAutomation] = useState(params.automationEcoCute);
  const [step, setStep] = useState(0);
  const isComplete = step === LAST;
  // Runs only between the first and the closing step, so the number never falls below 0.
  const goBack = () => setStep(step - 1);
  // Next and Save take the same place in the footer, so a quick second tap could land on a
  // different button.
  useOnChange(step, guardLastTap);
  useHeader({ left: step === 0 || isComplete ? "none" : <BackButton onPress={goBack} /> });

  // After the save, Android's back key must not lead to an editor that would send the old settings again.
  useBackGuard(step > 0, isComplete ? () => close(navigation) : goBack);

  // The closing step comes only after the awaited dispatch; if that rejects, the wizard stays on
  // Save with its edits intact.
  const write = async () => {
    await dispatch(
      saveEnergyAutomation({ opened: { ecocute: params.opened }, edited: { ecocute: automation } }),
    );
    setStep(LAST);
  };
  const setUpLater = () =>
    askToLeave(() => close(navigation), {
      title: i18n.t("Discard Settings"),
      message: i18n.t("Are you sure you want to discard this settings?"),
      leaveLabel: i18n.t("Discard"),
      stayLabel: i18n.t("Keep settings"),
    });

  const footer = isComplete ? (
    <Button itemId="EcoCuteStep_Close_Button" label={i18n.t("Close")} onPress={() => close(navigation)} />
  ) : (
    <>
      {step === LAST - 1 ? (
        <Button itemId="EcoCuteStep_Save_Button" label={i18n.t("Save")} onPress={() => void run({ write })} />
      ) : (
        <Button itemId="EcoCuteStep_Next_Button" label={i18n.t("Next")} onPress={() => setStep(step + 1)} />
      )}
      <TouchableText onPress={setUpLater} style={{ alignSelf: "center", padding: 10 }}>
        <BodyText>{i18n.t("Set up later")}</BodyText>
      </TouchableText>
    </>
  );

  // The fallback to the first item covers an index outside the list.
  const { title, body, Picture, Page } = EcoCuteStepItems[step] ?? EcoCuteStepItems[0];
  return (
    <Screen background="sand" contentStyle={{ gap: 16 }} footer={footer}>
      <ScreenPicture height={140} minHeight={64} width={220}>
        <Picture />
      </ScreenPicture>
      <LargeTitleBoldText style={{ textAlign: "center" }}>{i18n.t(title)}</LargeTitleBoldText>
      <BodyText style={{ textAlign: "center" }}>{i18n.t(body)}</BodyText>
      <Page
        change={(changes) => setAutomation(withParams(automation, changes))}
        ecocute={automation.params}
      />
    </Screen>
  );
}
