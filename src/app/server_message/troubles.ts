import type { TextKey } from "@/i18n";

interface Trouble {
  title: TextKey;
  body: TextKey;
  /** This is shown when a reload finds the same trouble. */
  reloadMessage: TextKey;
}

const MAINTENANCE: Trouble = {
  title: "Under maintenance",
  body: "Tavelo Home is temporarily unavailable.\nWe apologize for the inconvenience.\nWe will be back as soon as the work is done.\n\nYou do not need to reset your Tavelo devices or reinstall the application.\nPlease wait a while and check the status page for updates.",
  reloadMessage: "We are currently under maintenance.",
};

const OUTAGE: Trouble = {
  title: "Server is down",
  body: "Tavelo Home is temporarily unavailable.\nWe apologize for the inconvenience.\nWe are restoring the service.\n\nYou do not need to reset your Tavelo devices or reinstall the application.\nPlease wait a while and check the status page for updates.",
  reloadMessage: "We are currently working to restore the service.",
};

export const isOperational = (status: string): boolean => status === "operational";

/** The status page has many words for degrees of an outage, and all of them get the same message. */
export const troubleOf = (status: string): Trouble => (status === "under_maintenance" ? MAINTENANCE : OUTAGE);
