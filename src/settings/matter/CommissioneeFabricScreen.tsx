/*
 * Shows the manufacturer and the name of one Matter pairing of a hub. The note below them carries
 * a link to the screen that deletes the pairing.
 */
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { CellGroup, OneLineWithRightTextCell } from "@/ui/cells";
import { Screen } from "@/ui/screen";
import { Caption1Text, InlineLinkText } from "@/ui/text";

export function CommissioneeFabricScreen({ params, navigation }: ScreenProps<"CommissioneeFabric">) {
  const { vendor_name, label } = params.commissioneeFabric;
  // The link is an element that `i18n.tt` puts in place of {{here}}, so translations can move it.
  // It hands on the params unchanged, as both screens take the same hub and pairing.
  const here = (
    <InlineLinkText
      onPress={() => navigation.navigate("ConfirmDeleteCommissioneeFabric", params)}
      textElement={Caption1Text}
    >
      {i18n.t("here")}
    </InlineLinkText>
  );
  return (
    <Screen>
      <CellGroup note={i18n.tt("Click {{here}} to delete.", { here })} style={{ marginTop: 32 }}>
        <OneLineWithRightTextCell label={i18n.t("Manufacturer")} rightText={vendor_name} />
        <OneLineWithRightTextCell label={i18n.t("Name")} rightText={label} />
      </CellGroup>
    </Screen>
  );
}
