import { client } from "@/api/client";
import { BlufiFrameDataDecoderUpdateResult as Result } from "@/blufi/shared/frames/decoder";
import { BlufiControlSubType, BlufiType } from "@/blufi/shared/frames/frame";
import type { HubMessage } from "@/blufi/shared/frames/messages";
import type { BlufiSession } from "@/blufi/shared/session/BlufiSession";
import {
  blufiBluetoothDidConnect,
  blufiBluetoothWiFiScanning,
  blufiReceiveDeviceCodeResponse,
  blufiStatusResponse,
} from "@/blufi/state/actions";
import { DeviceCodeResponse, BlufiStateOnErrorReason as Reason } from "@/blufi/state/codes";
import { crashReporter } from "@/platform/crashReporter";
import { Actions } from "@/store/action";

import type { ChannelStore } from "./store";

/** The notification handlers see this much of a connection. */
interface Link extends Pick<ChannelStore, "dispatch" | "getState"> {
  id: string;
  session: BlufiSession;
  fail: (reason: Reason) => void;
  isOpen: () => boolean;
}

const DECODER_FAILURES = {
  [Result.Empty]: Reason.BlufiFrameDataDecoderUpdateResultEmpty,
  [Result.TypeMismatch]: Reason.BlufiFrameDataDecoderUpdateResultTypeMismatch,
  [Result.SubtypeMismatch]: Reason.BlufiFrameDataDecoderUpdateResultSubtypeMismatch,
  [Result.DataDirectionMismatch]: Reason.BlufiFrameDataDecoderUpdateResultDataDirectionMismatch,
  [Result.SequenceNumberSkipped]: Reason.BlufiFrameDataDecoderUpdateResultSequenceNumberSkipped,
  [Result.InvalidContentLength]: Reason.BlufiFrameDataDecoderUpdateResultInvalidContentLength,
};

function failAndReport({ fail }: Link, reason: Reason) {
  crashReporter.captureMessage(`BlufiStateOnErrorReason.${Reason[reason]}`);
  fail(reason);
}

/** An installed hub obeys only a phone that shows it a token from the cloud. It does not answer the token. */
async function authenticate({ session }: Link, deviceId: string): Promise<Reason | undefined> {
  const answer = await client.GetBLEAuthToken(deviceId).catch(() => undefined);
  if (!answer) return Reason.BLEAuthTokenGetFail;
  try {
    session.postBLEAuthToken(answer.token);
    return undefined;
  } catch {
    return Reason.PostBLEAuthTokenFail;
  }
}

/** The acknowledgement of the operating mode is the last step of the handshake. */
async function completeConnection(link: Link, ack: { requestSequence: number }) {
  const { session, fail, dispatch } = link;
  const acknowledged = session.checkAck(ack);
  if (!acknowledged) return fail(Reason.SessionCheckAckResultIsUndefined);
  const subType: BlufiControlSubType = acknowledged.subType;
  if (acknowledged.type !== BlufiType.Control || subType !== BlufiControlSubType.SetTheOpmodeOfWiFi)
    return fail(Reason.SessionCheckAckResultIsInvalid);

  const { peripherals, scanDeviceId } = link.getState().blufi;
  const parsed = peripherals.find(({ id }) => id === link.id)?.advertising.parsedData;
  if (parsed?.type === "ovra_blufi" && parsed.needAuth && scanDeviceId) {
    const failure = await authenticate(link, scanDeviceId);
    if (failure !== undefined) return fail(failure);
    if (!link.isOpen()) return;
  }
  dispatch(blufiBluetoothDidConnect());
  if (parsed) dispatch(Actions.SetupAdvertisingParsedData({ advertisingParsedData: parsed }));
}

function completeKeyExchange({ session, fail }: Link, hubKey: Uint8Array) {
  try {
    session.setEsp32PublicKey(hubKey);
    session.postSetESP32ToTheSecurityMode();
    session.postSetTheOpmodeOfWiFi();
  } catch {
    fail(Reason.SendTheNegotiationDataFail);
  }
}

function act(link: Link, message: HubMessage) {
  const { dispatch, fail } = link;
  switch (message.type) {
    case "AckData":
      return void completeConnection(link, message);
    case "SendTheNegotiationData":
      return completeKeyExchange(link, message.esp32PublicKey);
    case "WiFiListData":
      if (message.list[0]) dispatch(Actions.SelectNetwork({ ssid: message.list[0].ssid }));
      dispatch(
        Actions.ScanNetworks({ networks: message.list.map((network) => ({ ...network, isOther: false })) }),
      );
      return void dispatch(blufiBluetoothWiFiScanning(false));
    case "device_code": {
      const { error, result } = message.response;
      if (!error && result !== "ok") return fail(Reason.DeviceCodeFail);
      return void dispatch(blufiReceiveDeviceCodeResponse(error ?? DeviceCodeResponse.CMD_DEVICE_CODE_OK));
    }
    case "status":
      if (message.response.result) dispatch(blufiStatusResponse(message.response.result));
  }
}

export function handleNotification(link: Link, bytes: Uint8Array): void {
  const result = link.session.update(bytes);
  if (result === undefined) return failAndReport(link, Reason.BlufiSessionUpdateResultUndefined);
  if (result === Result.NeedMoreFrame) return;
  if (result !== Result.ReadyToDecode) return link.fail(DECODER_FAILURES[result]);
  const message = link.session.decode();
  if (message) act(link, message);
  else failAndReport(link, Reason.SessionDecodeResultIsNotExist);
}
