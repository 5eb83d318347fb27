import { i18n } from "@/i18n";
import type { Words } from "@/ui/dialogs";

export const hubTimeout = (): Words => ({
  title: i18n.t("Timeout"),
  message: i18n.t("Please restart Tavelo Ovra and the app and try again"),
});
