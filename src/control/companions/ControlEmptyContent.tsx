/*
 * Fills the control screen with a welcome message while the home has no device, and puts two ways
 * forward in the footer. The button only calls openSelectOvraModal, so the caller owns that modal,
 * while the store link opens the shop's address itself.
 */
import { CountryLinking, URLs } from "@/api/links";
import { i18n } from "@/i18n";
import { Button } from "@/ui/buttons";
import { TaveloStoreLink } from "@/ui/links/TaveloStoreLink";
import { Screen } from "@/ui/screen";
import { CommonColors } from "@/ui/theme";

import { Content } from "../shared/Content";

export function ControlEmptyContent({ openSelectOvraModal }: { openSelectOvraModal: () => void }) {
  const footer = (
    <>
      <Button itemId="Control_AddOvra_Button" label={i18n.t("Add a Ovra")} onPress={openSelectOvraModal} />
      <TaveloStoreLink
        color={CommonColors.blue.blue800}
        onPress={() => CountryLinking.openURL(URLs.TaveloStoreShopify)}
        style={{ marginTop: 12, marginBottom: 8 }}
      />
    </>
  );
  return (
    <Screen background="sand" footer={footer} margin={0}>
      <Content message={i18n.t("Whenever you’re ready lets add your first Ovra device to this home.")} />
    </Screen>
  );
}
