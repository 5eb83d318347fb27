import { NavigationContext } from "@react-navigation/native";
import { createContext, useContext } from "react";

import { logEvent } from "@/api/analytics";
import { logFailure } from "@/api/errors";
import { getRouteName } from "@/navigation/getRouteName";

/**
 * The context holds a function that reads the user's partner code at the moment of the press, so that no
 * control re-renders when the code changes. `ui/bound` fills it from the store.
 */
export const PartnerContext = createContext<() => string | undefined>(() => undefined);

const EVENT_NAMES = {
  button: "SELECT_CONTENT",
  clickable: "SELECT_CONTENT",
  slider: "ADJUST_VALUE",
  drum: "ADJUST_VALUE",
} as const;

export interface ReportedIds {
  /** The id is one of `GAScreenItemID`. */
  itemId?: string;
  applianceId?: string;
}

/** Tells analytics that a control was used. Nothing waits for it, and its failure never reaches the caller. */
export function useInteractionReport(
  contentType: keyof typeof EVENT_NAMES,
  { itemId, applianceId }: ReportedIds,
) {
  const navigation = useContext(NavigationContext);
  const partner = useContext(PartnerContext);

  return (value?: string): void => {
    const logUnreported = logFailure(`Failed to log the ${contentType} event: `, "warn");
    try {
      logEvent({
        name: EVENT_NAMES[contentType],
        parameters: {
          CONTENT_TYPE: contentType,
          ITEM_ID: itemId,
          ...(value !== undefined && { VALUE: value }),
          SCREEN_NAME: getRouteName(navigation?.getState()),
          APPLIANCE_ID: applianceId,
          PARTNER: partner(),
        },
      }).catch(logUnreported);
    } catch (error) {
      logUnreported(error);
    }
  };
}

interface ReportedPress<Event> extends ReportedIds {
  contentType: "button" | "clickable";
  onPress?: (event: Event) => void;
}

/** The press is reported first, then the action runs. Without an action there is nothing to report. */
export function useReportedPress<Event = void>({ contentType, onPress, ...ids }: ReportedPress<Event>) {
  const report = useInteractionReport(contentType, ids);
  return (event: Event): void => {
    if (!onPress) return;
    report();
    onPress(event);
  };
}
