/*
 * Ends the Sesame setup by registering the scanned device as an appliance under the name and
 * picture that the user picks. Both screens take the hub, the parsed QR code and the Bluetooth
 * address from the route's params, and rebuild the key in the field names of the request.
 * ConfirmApplianceView calls save, which gives useCreation a write function that dispatches the
 * create request.
 */
import { client } from "@/api/client";
import { ConfirmApplianceView } from "@/appliance_setup/shared/confirm/ConfirmApplianceView";
import { useCreation } from "@/appliance_setup/shared/confirm/useCreation";
import { applianceOnceFor } from "@/appliance_setup/state/registrations";
import { Sesame5ApplianceType, SesameBotApplianceType } from "@/model/appliance";
import type { ScreenProps } from "@/navigation/params";
import { useAppDispatch } from "@/store/hooks";

/** The cloud knows the two models by these ids. */
const BOT_MODEL = "e062888b-c83a-4ff7-99ff-82d9b0e8831a";
const LOCK_MODEL = "c8932d51-aae4-46d8-b01a-31c42bc62e6b";

export function ConfirmApplianceSesameBotScreen({
  params,
  navigation,
}: ScreenProps<"ConfirmApplianceSesameBot">) {
  const { device, qrcode, addr } = params.sesameBot;
  const { sk, keyLevel, productName } = qrcode;
  const dispatch = useAppDispatch();
  const create = useCreation();
  const sesame = {
    device_type: "bot",
    key_level: keyLevel === 0 ? "owner" : "manager",
    public_key: sk.publicKey,
    secret: sk.secretKey,
    user_index: sk.userIndex,
    uuid: sk.productUuid,
  };
  const save = (nickname: string, image: string) =>
    create({
      write: () => {
        // The request passes through the function obtained for this qrcode instead of going
        // straight to dispatch, so the parsed code must be handed over as it came in the params.
        const once = applianceOnceFor(qrcode);
        const body = { ble: { addr, sesame }, device: device.id, nickname, image, model: BOT_MODEL };
        return dispatch(once({ ...body, model_type: SesameBotApplianceType }, client.CreateBleAppliance));
      },
      // The bot's screen names its own way out, back to the first screen of its stack; the lock's
      // screen passes no leave.
      leave: () => navigation.popToTop(),
    });
  return (
    <ConfirmApplianceView applianceType={SesameBotApplianceType} initialName={productName} onSave={save} />
  );
}

export function ConfirmApplianceSesame5Screen({ params }: ScreenProps<"ConfirmApplianceSesame5">) {
  const { device, qrcode, addr } = params.sesame5;
  const { sk, keyLevel, productName } = qrcode;
  const dispatch = useAppDispatch();
  const create = useCreation();
  const shared_key = {
    product: sk.productType,
    secret: sk.secretKey,
    server_secret: sk.serverSecret,
    key_index: sk.keyIndex,
    uuid: sk.productUuid,
  };
  // The lock's key level travels as the number 0 or 1, beside the key, where the bot sends a word
  // within it.
  const ble = { addr, sesame5: { shared_key, level: keyLevel } };
  const save = (nickname: string, image: string) =>
    create({
      write: () => {
        const once = applianceOnceFor(qrcode);
        const body = { ble, device: device.id, nickname, image, model: LOCK_MODEL };
        return dispatch(once({ ...body, model_type: Sesame5ApplianceType }, client.CreateBleAppliance));
      },
    });
  return (
    <ConfirmApplianceView applianceType={Sesame5ApplianceType} initialName={productName} onSave={save} />
  );
}
