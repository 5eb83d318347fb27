import { useEffect } from "react";
import { AccessibilityInfo } from "react-native";

/** A phone's screen reader says this text as soon as it changes. A browser's knows that from the role "status". */
export function useSaid(text: string | undefined): void {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}
