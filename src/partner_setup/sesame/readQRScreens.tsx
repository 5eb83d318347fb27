/*
 * Reads a Sesame key from a picture in the photo library and passes it to the scan screen. The
 * shared view picks a photo, searches it for codes and hands the text to the parser of the device
 * family. Outcomes take separate ways: a good key goes to onRead, a refused one gets a dialog that
 * fits the reason, and a thrown error ends in the decode failure alert. The user stays on the
 * screen after a failure and can choose another picture.
 */
import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { crashReporter } from "@/platform/crashReporter";
import { photoPicker, type PickedPhoto } from "@/platform/photoPicker";
import { qrReader } from "@/platform/qrReader";
import { useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { tell } from "@/ui/dialogs";

import { Introduction } from "../guides/Introduction";
import { SampleQRCode } from "../guides/SampleQRCode";
import {
  type ParseResult,
  readSesame5QRCodeAndGetInformation,
  readSesameBotQRCodeAndGetInformation,
} from "./sesameKey";
import { SupportLink } from "./SupportLink";

function showImageReadFailureAlert({ errorCode, errorMessage }: Extract<PickedPhoto, { type: "failed" }>) {
  // The report takes the raw values, even when they are missing; the word for an unknown value is
  // put in for the dialog alone.
  crashReporter.captureMessage(`showImageReadFailureAlert: errorCode: ${errorCode}. reason: ${errorMessage}`);
  const unknown = i18n.t("Unknown");
  const details = { errorCode: errorCode ?? unknown, reason: errorMessage ?? unknown };
  tell({
    title: i18n.t("Image read failure"),
    message: i18n.t("We were unable to read the image. code: {{errorCode}}. reason: {{reason}}", details),
  });
}

/**
 * Covers a picture with no code or with several, and also a code that lacks a value or whose key
 * is too short.
 */
function showQRCodeReadFailureAlert() {
  tell({
    title: i18n.t("QR code read failure"),
    message: i18n.t(
      "We were unable to read the QR code. Please check that the selected image is the SESAME QR code and try to read it again.",
    ),
  });
}

/**
 * Receives what the write step below throws. The message goes to the crash reporter and onto the
 * screen, so an error raised there must not contain any part of the key.
 */
function showQRCodeDecodeFailureAlert(failure: unknown) {
  crashReporter.captureMessage(`showQRCodeDecodeFailureAlert: ${String(failure)}`);
  crashReporter.captureException(failure);
  tell({
    title: i18n.t("QR code decode failure"),
    message: i18n.t("We were unable to decode the QR code. reason: {{reason}}", {
      reason: (failure as Error).message,
    }),
  });
}

/** The reader's own error may quote the picture, and with it the key, so it is replaced by a neutral one. */
const readCodes = (base64: string) =>
  qrReader.read(base64).catch(() => Promise.reject(new Error("The picture could not be searched for codes")));

interface ReadQRViewProps<Code> {
  /**
   * A refusal comes back as a result and is judged below; a key that is not base64 makes the
   * parser throw instead.
   */
  parse: (text: string) => ParseResult<Code>;
  /** The user sees this message for the key of another kind of device. */
  otherProductMessage?: string;
  /**
   * Called for a successful parse, so the receiver can rely on a complete key.
   */
  onRead: (qrcode: Code) => void;
}

function SesameDeviceReadQRView<Code>({ parse, otherProductMessage = "", onRead }: ReadQRViewProps<Code>) {
  const { run } = useRequest({ onFailure: showQRCodeDecodeFailureAlert });

  // Undefined means that the picture did not hold exactly one code. It falls through to the last
  // branch, together with the refusals that have no message of their own.
  const judge = (parsed: ParseResult<Code> | undefined) => {
    const title = i18n.t("QR code is incorrect");
    if (parsed?.result === "success") onRead(parsed.qrcode);
    else if (parsed?.result === "product type not match") tell({ title, message: otherProductMessage });
    else if (parsed?.result === "key level not owner or manager")
      tell({ title, message: i18n.t("Only QR codes for owner or manager keys can be used.") });
    else showQRCodeReadFailureAlert();
  };

  const read = async () => {
    const photo = await photoPicker.pick();
    if (photo.type === "failed") showImageReadFailureAlert(photo);
    // Closing the picker without a choice ends here in silence, and a failed pick has had its
    // alert by now.
    if (photo.type !== "picked") return;
    await run({
      async write() {
        // One code is required, since with two there is no telling which is the key: ["A", "B"]
        // leaves "B" in others and gives undefined, as does an empty list.
        const [text, ...others] = await readCodes(photo.base64);
        return text === undefined || others.length > 0 ? undefined : parse(text);
      },
      leave: judge,
    });
  };

  return (
    <Introduction
      footer={
        <>
          <Button
            itemId={GAScreenItemID.SesameSetupReadQR_ReadQRCode_Button}
            label={i18n.t("Read QR code")}
            onPress={read}
          />
          <SupportLink />
        </>
      }
      picture={<SampleQRCode size={176} />}
      pictureSize={[176, 176]}
      text={i18n.t("Choose the QR code from your photo library that you obtained from the SESAME app.")}
      title={i18n.t("Read QR code")}
    />
  );
}

/**
 * The type of the code follows from the parser, so a parser of the wrong family would not fit the
 * params of the scan screen.
 */
export const SesameBotSetupReadQRScreen = ({
  params: { device },
  navigation,
}: ScreenProps<"SesameBotSetupReadQR">) => (
  <SesameDeviceReadQRView
    onRead={(qrcode) => navigation.navigate("SesameBotSetupScan", { device, qrcode })}
    otherProductMessage={i18n.t("Only QR codes for SESAME bot can be used.")}
    parse={readSesameBotQRCodeAndGetInformation}
  />
);

export const Sesame5SetupReadQRScreen = ({
  params: { device },
  navigation,
}: ScreenProps<"Sesame5SetupReadQR">) => (
  <SesameDeviceReadQRView
    onRead={(qrcode) => navigation.navigate("Sesame5SetupScan", { device, qrcode })}
    parse={readSesame5QRCodeAndGetInformation}
  />
);
