/*
 * Shows the user how to get the key's QR code out of the SESAME app and opens that app on request.
 * The two exported screens differ in the device name and in the reader screen that follows. The
 * shared view turns the name into a numbered list of sketched steps, and its button launches the
 * app. A successful launch moves on to the reader; a failed one leaves the user on this screen
 * with a message.
 */
import type { ReactNode } from "react";
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { Linking } from "@/api/links";
import { settings } from "@/api/settings";
import { i18n, type TextKey } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { intents } from "@/platform/intents";
import { phone } from "@/platform/phone";
import { Button } from "@/ui/buttons";
import { tell } from "@/ui/dialogs";
import { Screen } from "@/ui/screen";
import { BodyBoldText, BodyText, HeadlineText } from "@/ui/text";

import { AppSketch } from "../guides/AppSketch";
import { SampleQRCode } from "../guides/SampleQRCode";

/**
 * The name is shown in the steps and as a title of the sketches, and it also decides which steps
 * there are, so a change of spelling must reach the comparison in stepsOf.
 */
type SesameName = "SESAME bot" | "SESAME5";

/**
 * The result is an element, not a string, so it has to go through i18n.tt, which puts it in the
 * middle of a translated sentence.
 */
const bold = (text: TextKey) => <BodyBoldText>{i18n.t(text)}</BodyBoldText>;

function stepsOf(sesameDeviceName: SesameName): { text: ReactNode; picture: ReactNode }[] {
  // Marks a row of a sketch that needs no label: in the first step the device stands between two
  // of them.
  const other = undefined;
  // This step is for SESAME5 alone, which makes five steps; the bot has four.
  const menu = {
    text: i18n.t("Tap the menu in the top right corner"),
    picture: <AppSketch menu="right" rows={[other, other, other]} title={sesameDeviceName} />,
  };
  // The view numbers the steps by their place in this array. Sharing the key is therefore step 2
  // for the bot and step 3 for SESAME5, and no number is skipped when the menu step is absent.
  return [
    {
      text: i18n.t("Open the SESAME app and tap the {{sesameDeviceName}} you want to set up.", {
        sesameDeviceName,
      }),
      picture: <AppSketch rows={[other, sesameDeviceName, other]} title="SESAME" />,
    },
    ...(sesameDeviceName === "SESAME5" ? [menu] : []),
    {
      text: i18n.tt("Tap {{shareSesameKey}}", { shareSesameKey: bold("Share the key of the Sesame") }),
      picture: (
        <AppSketch
          rows={[other, other, i18n.t("Share the key of the Sesame"), other]}
          title={sesameDeviceName}
        />
      ),
    },
    {
      text: i18n.tt("Select {{ownerKey}} or {{managerKey}}", {
        ownerKey: bold("Owner Key"),
        managerKey: bold("Manager Key"),
      }),
      picture: (
        <AppSketch rows={[i18n.t("Owner Key"), i18n.t("Manager Key"), other]} title={sesameDeviceName} />
      ),
    },
    {
      text: i18n.t("A QR code will appear, tap the share button and save the image in your photo library."),
      picture: (
        <AppSketch button={i18n.t("Share")} title={sesameDeviceName}>
          <View style={{ alignItems: "center" }}>
            <SampleQRCode size={168} />
          </View>
        </AppSketch>
      ),
    },
  ];
}

/**
 * Resolves once the launch has gone through and rejects otherwise. The caller relies on that
 * difference to choose between the next step and the message.
 */
async function launchSesameApp(): Promise<void> {
  const { packageId, activityName, iosLink } = settings.partnerApps.sesame;
  // Android starts the app by package and activity, and the return keeps it away from the iOS link
  // below.
  if (phone.os === "android") return intents.launchOtherApplication(packageId, activityName);
  // The text of this error does not reach the user, since the caller discards the reason and shows
  // its own words.
  if (!(await Linking.canOpenURL(iosLink))) throw new Error("The SESAME app is not installed");
  await Linking.openURL(iosLink);
}

/** `onOpened` goes to the next step, so that it is waiting when the user returns with the picture. */
function SesameDeviceGetQRGuidanceView({ name, onOpened }: { name: SesameName; onOpened: () => void }) {
  // The failure handler is the second argument of then, not a catch behind it, so an error thrown
  // by onOpened would not be reported as a failed launch.
  const open = () =>
    launchSesameApp().then(onOpened, () =>
      tell({
        title: i18n.t("Couldn't open the SESAME app"),
        message: i18n.t("Please open the SESAME app manually."),
      }),
    );
  return (
    <Screen
      footer={
        <Button
          itemId={GAScreenItemID.SesameSetupGetQRGuidance_OpenSesameApp_Button}
          label={i18n.t("Open the SESAME app")}
          onPress={open}
        />
      }
    >
      <HeadlineText role="heading" style={{ marginTop: 24 }}>
        {i18n.t("How to get the QR code on the SESAME app")}
      </HeadlineText>
      {stepsOf(name).map(({ text, picture }, index) => (
        <View key={index} style={{ marginTop: 24, gap: 12 }}>
          <View style={{ flexDirection: "row", gap: 6 }}>
            <BodyText>{`${index + 1}.`}</BodyText>
            <BodyText style={{ flex: 1 }}>{text}</BodyText>
          </View>
          {picture}
        </View>
      ))}
    </Screen>
  );
}

/**
 * The params go on unchanged, because the reader screen still needs the device in them.
 */
export const SesameBotSetupGetQRGuidanceScreen = ({
  params,
  navigation,
}: ScreenProps<"SesameBotSetupGetQRGuidance">) => (
  <SesameDeviceGetQRGuidanceView
    name="SESAME bot"
    onOpened={() => navigation.navigate("SesameBotSetupReadQR", params)}
  />
);

export const Sesame5SetupGetQRGuidanceScreen = ({
  params,
  navigation,
}: ScreenProps<"Sesame5SetupGetQRGuidance">) => (
  <SesameDeviceGetQRGuidanceView
    name="SESAME5"
    onOpened={() => navigation.navigate("Sesame5SetupReadQR", params)}
  />
);
