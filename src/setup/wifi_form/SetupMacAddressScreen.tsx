import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";
import { CellGroup, OneLineCell } from "@/ui/cells";
import { Screen } from "@/ui/screen";
import { BodyText } from "@/ui/text";

export const toMacText = (address: Uint8Array) =>
  Array.from(address, (byte) => byte.toString(16).padStart(2, "0")).join(":");

export const useMacAddress = (isOldOvra: boolean): string | undefined =>
  useAppSelector(({ setup, blufi: { status } }) =>
    isOldOvra ? setup.ovraStatus?.mac : status?.address && toMacText(status.address),
  );

export function SetupMacAddressScreen({ params }: ScreenProps<"SetupMacAddress">) {
  const address = useMacAddress(params.isOldOvra);
  return (
    <Screen>
      <BodyText style={{ marginTop: 24 }} tone="secondary">
        {i18n.t(
          "If you have MAC address filtering enabled on your Wi-Fi router, you will need to allow Tavelo Ovra device's MAC address to connect to your Wi-Fi router.",
        )}
      </BodyText>
      <CellGroup title={i18n.t("MAC ADDRESS")}>
        <OneLineCell
          label={<BodyText selectable>{address || i18n.t("Unable to communicate with the device")}</BodyText>}
        />
      </CellGroup>
    </Screen>
  );
}
