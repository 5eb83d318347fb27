/*
 * Asks whether to register an appliance that is already registered.
 */
import { i18n } from "@/i18n";
import { ask } from "@/ui/dialogs";

export const askToRegisterAgain = () =>
  ask(i18n.t("This appliance is already registered. Do you want to register again?"));
