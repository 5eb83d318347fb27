import { i18n } from "@/i18n";

/** The user is asked this on leaving an automation that is not saved. */
export const discardQuestion = () => ({
  title: i18n.t("Discard Editing"),
  message: i18n.t("Are you sure you want to discard this automation?"),
  leaveLabel: i18n.t("Discard"),
});
