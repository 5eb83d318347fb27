/*
 * Offers to send a link code that the user has copied in the partner's application. While switched
 * on, it looks at once, on each focus of the screen and whenever the application becomes active.
 * The caller gets the text after it has passed the format check and the user has agreed.
 */
import { useEffect, useRef } from "react";

import { i18n } from "@/i18n";
import { useScreenNavigation } from "@/navigation/go";
import { appState } from "@/platform/appState";
import { clipboard } from "@/platform/clipboard";
import { ask } from "@/ui/dialogs";
import { useLatest } from "@/ui/hooks";

import { isLinkCode } from "./linkCode";

const askToSend = () =>
  ask(
    {
      title: i18n.t("Send link code"),
      message: i18n.t("Send the clipboard letters. Please be sure to close the mornin' plus app."),
    },
    "destructive",
  );

/** Looks into the clipboard whenever the user comes to the screen, or back to the application. */
export function useLinkCodeOffer(isOn: boolean, onAccepted: (code: string) => void): void {
  const navigation = useScreenNavigation();
  const isOffering = useRef(false);

  const offer = useLatest(async () => {
    // Focus and activation can come close together. The flag drops the second while the first
    // still reads or asks, so two dialogs never stand together.
    if (isOffering.current || !navigation.isFocused()) return;
    isOffering.current = true;
    const text = await clipboard.getString();
    // The focus is checked again because the user may have left during the read. The question
    // comes last, so other clipboard texts don't raise it.
    const isAccepted = isLinkCode(text) && navigation.isFocused() && (await askToSend());
    isOffering.current = false;
    if (isAccepted) onAccepted(text);
  });

  useEffect(() => {
    if (!isOn) return;
    void offer();
    const subscriptions = [
      navigation.addListener("focus", () => void offer()),
      appState.subscribe((state) => state === "active" && void offer()),
    ];
    return () => subscriptions.forEach((end) => end());
  }, [isOn, navigation, offer]);
}
