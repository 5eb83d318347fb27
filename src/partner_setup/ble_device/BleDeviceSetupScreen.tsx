/*
 * Introduces the setup of a Bluetooth Low Energy device that is driven by macros, with a picture,
 * instructions and two links. Nothing is scanned or stored here: the footer button starts the
 * choice of a hub, and the chosen hub is handed to the scan screen as its `device` parameter. The
 * hub rules come from the shared choice, so this screen holds no checks of its own.
 */
import { View } from "react-native";
import { Circle, Path } from "react-native-svg";

import { GAScreenItemID } from "@/api/analytics";
import { URLs } from "@/api/links";
import { Glyph, Hub, usePictureColors } from "@/assets/furniture";
import { Canvas } from "@/assets/pictures";
import { i18n } from "@/i18n";
import { IconName } from "@/model/iconNames";
import type { ScreenProps } from "@/navigation/params";
import { Button, LinkTextWithIcon } from "@/ui/buttons";
import { Screen, ScreenPicture } from "@/ui/screen";
import { BodyText } from "@/ui/text";

import { FOR_MACROS, useHubChoice } from "../entry/useHubChoice";

function BluetoothPicture() {
  const colors = usePictureColors();
  // The canvas has the same 177-unit side as the frame around it. A radius of 88 about the centre
  // 88.5 leaves half a unit free at each edge, so the disc isn't clipped.
  return (
    <Canvas size={[177, 177]}>
      <Circle cx={88.5} cy={88.5} r={88} fill={colors.wall} />
      <Circle cx={88.5} cy={48} r={27} fill={colors.ink} />
      <Glyph x={70.5} y={30} size={36} name={IconName.ApplianceBLE} color={colors.wall} />
      <Hub x={66.5} y={106} scale={1.1} colors={colors} />
      <Path d="M50 153H127" stroke={colors.wood} strokeWidth={5} strokeLinecap="round" />
    </Canvas>
  );
}

export function BleDeviceSetupScreen({ navigation }: ScreenProps<"BleDeviceSetup">) {
  const chooseHub = useHubChoice();
  // The callback runs only once a hub with the macro capability and sufficient firmware has been
  // picked. Otherwise an alert appears or nothing happens, and the scan screen doesn't open. The
  // translated product name is needed for the alert about old firmware.
  const start = () =>
    chooseHub(i18n.t("Bluetooth® Low Energy Device"), FOR_MACROS, (device) =>
      navigation.navigate("BleDeviceSetupScan", { device }),
    );
  return (
    <Screen
      footer={
        <Button
          itemId={GAScreenItemID.BleDeviceSetup_StartConfiguration_Button}
          label={i18n.t("Start Configuration")}
          onPress={start}
        />
      }
      margin={24}
    >
      <ScreenPicture height={177} style={{ marginVertical: 24 }} width={177}>
        <BluetoothPicture />
      </ScreenPicture>
      <View style={{ gap: 16 }}>
        <BodyText>
          {i18n.t(
            "Use Tavelo Ovra's Device Extension Macro to configure Bluetooth® Low Energy devices. Please see the link below for detailed configuration instructions.",
          )}
        </BodyText>
        <BodyText>
          {i18n.t(
            "We also have a Tavelo developer community (Discord server) where developers can communicate with each other.",
          )}
        </BodyText>
        <LinkTextWithIcon
          TextComponent={BodyText}
          jaURL={URLs.HowToUseBleMacro}
          text={i18n.t("How to use Tavelo Ovra's Device Extension Macro")}
        />
        <LinkTextWithIcon
          TextComponent={BodyText}
          jaURL={URLs.DiscordCommunity}
          text={i18n.t("Tavelo Developer Community")}
        />
      </View>
    </Screen>
  );
}
