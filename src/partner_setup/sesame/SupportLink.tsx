/*
 * Gives access to the Sesame help page, as a hook that returns the opening function and as a
 * finished link that calls it when pressed.
 */
import { URLs, useOpenSupportURLWithCountry } from "@/api/links";
import { i18n } from "@/i18n";
import { OutsideLink } from "@/ui/links/OutsideLink";
import { CommonColors } from "@/ui/theme";

export const useOpenSesameHelp = () => useOpenSupportURLWithCountry(URLs.SesameBotSetupHelp);

export function SupportLink() {
  const open = useOpenSesameHelp();
  return (
    <OutsideLink
      color={CommonColors.action}
      label={i18n.t("Support")}
      onPress={open}
      style={{ marginVertical: 6 }}
    />
  );
}
