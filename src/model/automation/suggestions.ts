import { type JsonObject, type JsonOf, omitAbsent, toObject } from "../json";
import { Automation } from "./Automation";

/** The cloud composes this event, and it is logged unchanged. */
type ServerAnalyticsEvent = {
  name: string;
  parameters?: JsonObject;
};

export type SharedAutomationWarnings = {
  trigger?: string;
  action?: string;
  home_filter?: string;
};

/** The cloud sends this when the user opens the link of an automation that somebody shared. */
export class AutomationSharedResponse {
  readonly automation: Automation;
  /** Each section has one warning text, which is empty when all is well. */
  readonly warnings?: SharedAutomationWarnings;
  readonly view_analytics_event?: ServerAnalyticsEvent;
  readonly summary?: string;

  constructor(json: JsonObject) {
    this.automation = new Automation(toObject(json.automation, "automation"));
    this.warnings = json.warnings as SharedAutomationWarnings | undefined;
    this.view_analytics_event = json.view_analytics_event as ServerAnalyticsEvent | undefined;
    this.summary = json.summary as string | undefined;
  }

  toJson(): JsonOf<AutomationSharedResponse> {
    const { automation, warnings, view_analytics_event, summary } = this;
    return omitAbsent({
      automation: automation.toJson(),
      warnings,
      view_analytics_event,
      summary,
    });
  }
}

type RecommendationImage = {
  url?: string;
  width?: number;
  height?: number;
  background_color?: string;
  underlay_color?: string;
};

/** A recommendation is shown as a card that suggests a shared automation. */
export class AutomationRecommendation {
  readonly id?: string;
  readonly type?: string;
  readonly shared_automation_id?: string;
  readonly title?: string;
  readonly image?: RecommendationImage;
  readonly click_analytics_event?: ServerAnalyticsEvent;

  constructor(json: JsonObject) {
    const held = json as Partial<AutomationRecommendation>;
    this.id = held.id;
    this.type = held.type;
    this.shared_automation_id = held.shared_automation_id;
    this.title = held.title;
    this.image = held.image;
    this.click_analytics_event = held.click_analytics_event;
  }

  toJson(): JsonOf<AutomationRecommendation> {
    const { id, type, shared_automation_id, title, image, click_analytics_event } = this;
    return omitAbsent({ id, type, shared_automation_id, title, image, click_analytics_event });
  }
}
