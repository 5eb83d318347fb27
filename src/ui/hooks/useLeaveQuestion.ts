import { type NavigationAction, useNavigation } from "@react-navigation/native";
import { useEffect } from "react";

import { i18n } from "@/i18n";
import { isLeavingUnasked, leaveUnasked, takeSequel } from "@/navigation/go";
import { Alert } from "@/platform/alert";
import { callOffQuestion } from "@/ui/dialogs";

import { useLatest } from "./useLatest";

interface LeaveQuestion {
  title?: string;
  message?: string;
  leaveLabel?: string;
  stayLabel?: string;
  /** This runs when the user discards the changes. */
  onLeave?: () => void;
}

/** Asks whether to discard the changes, and calls `leave` if the user agrees. */
export function askToLeave(leave: () => void, question: LeaveQuestion = {}): void {
  const giveUp = () => {
    question.onLeave?.();
    leaveUnasked(leave);
  };
  callOffQuestion();
  Alert.alert(
    question.title ?? i18n.t("Unsaved Changes"),
    question.message ?? i18n.t("If you leave before saving, the changes you made will be lost."),
    [
      { text: question.leaveLabel ?? i18n.t("Leave"), style: "destructive", onPress: giveUp },
      { text: question.stayLabel ?? i18n.t("Keep editing") },
    ],
  );
}

const BACKWARDS = new Set(["GO_BACK", "POP", "POP_TO", "POP_TO_TOP"]);

/**
 * While there are changes, the header's button, the back key and the swipe ask before they leave the screen. So does a
 * link that closes it, also from a screen that the form has opened.
 */
export function useLeaveQuestion(isChanged: boolean, question: LeaveQuestion = {}): void {
  const navigation = useNavigation();
  const ask = useLatest((action: NavigationAction) => {
    const goOn = takeSequel();
    const leave = () => {
      navigation.dispatch(action);
      goOn?.();
    };
    askToLeave(leave, question);
  });
  useEffect(() => {
    if (!isChanged) return;
    return navigation.addListener("beforeRemove", (event) => {
      const { action } = event.data;
      const isAsked = action.type === "NAVIGATE" || (navigation.isFocused() && BACKWARDS.has(action.type));
      if (isLeavingUnasked() || !isAsked) return;
      event.preventDefault();
      ask(action);
    });
  }, [navigation, isChanged, ask]);
}
