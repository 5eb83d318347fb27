/*
 * Waits for a signal from a remote control, either for a new appliance or for a further button on
 * an existing one, as detectionMode tells. It sets up the flow's state when it opens and leaves
 * the reaction to signals to useSignalDetection. For a preset type it also offers a way without a
 * remote, by way of a hub and the list of manufacturers.
 */
import { useLayoutEffect } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";

import { i18n } from "@/i18n";
import { IrApplianceTypeHelper } from "@/model/appliance";
import { type Device, DeviceCapability } from "@/model/device";
import type { ScreenProps } from "@/navigation/params";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";
import { TouchableTextButton } from "@/ui/buttons";
import { useLatest, useSaid, useWhileFocused } from "@/ui/hooks";
import { Screen, ScreenPicture } from "@/ui/screen";
import { BodyText, CalloutText } from "@/ui/text";
import { CommonColors } from "@/ui/theme";

import { knownApplianceIcon } from "../shared/confirm/NameAndIcon";
import { checkApplianceDevice, init, initConfirmation, switchDetectIrApplianceType } from "../state/actions";
import { useSignalDetection } from "./useSignalDetection";
import { WaitingSignalImage } from "./WaitingSignalImage";

/**
 * Serves both the count of hubs here and the filter of the device screen, so the two agree on
 * which hubs qualify.
 */
const sendsInfrared = (hub: Device) => hub.capabilityIncludes(DeviceCapability.CanAddIRAppliance);

export function DetectApplianceScreen({ params, navigation }: ScreenProps<"DetectAppliance">) {
  const dispatch = useAppDispatch();
  // The filter stays outside the selector because it makes a new array each time; returned from
  // the selector, that array would look like a change after every action.
  const hubs = useAppSelector((state) => getAccountDashboard(state).devices).filter(sendsInfrared);
  const isNew = params.detectionMode === "appliance";
  const isPreset = isNew && IrApplianceTypeHelper.isPreset(params.type);
  const type = isNew ? params.type : params.appliance.type;

  // A new appliance brings its icon and name in the params. For an existing one they come from its
  // image and nickname.
  const startFlow = useLatest(() => {
    dispatch(init(type, isNew ? params.icon : knownApplianceIcon(params.appliance.image).name));
    dispatch(initConfirmation(isNew ? params.name : params.appliance.nickname));
  });
  // A layout effect runs before the screen is painted and before ordinary effects, so the flow is
  // set up by the time those run.
  useLayoutEffect(() => startFlow(), [startFlow]);
  // The user may come back from learning a remote that was not identified, and try a preset after all.
  useWhileFocused(() => void dispatch(switchDetectIrApplianceType(type)));
  useSignalDetection(params);
  const waiting = i18n.t("Waiting for a signal...");
  useSaid(waiting);

  // The manufacturer list is opened without params, so the hub has to be dispatched first.
  const listManufacturers = (hub: Device) => {
    dispatch(checkApplianceDevice(hub));
    navigation.navigate("ListAirconManufacturer");
  };
  // With exactly one suitable hub there is nothing to choose, and the device screen is skipped.
  // With none or with several it opens and calls listManufacturers with the hub that is pressed.
  const chooseByHand = () => {
    const [only] = hubs;
    if (only && hubs.length === 1) return listManufacturers(only);
    navigation.navigate("SelectDevice", {
      isRoot: false,
      filterPredicate: sendsInfrared,
      onPressed: listManufacturers,
    });
  };

  // For a preset the signal only serves to identify the model, so the text asks for no particular
  // button. Otherwise the signal itself is registered, and the text asks for the very button the
  // user wants. The link without a remote is then left out.
  return (
    <Screen
      footer={
        isPreset && (
          <TouchableTextButton
            label={i18n.t("Without a remote control")}
            onPress={chooseByHand}
            style={styles.link}
          />
        )
      }
    >
      <BodyText style={styles.description}>
        {i18n.t(
          isPreset
            ? "Hold the remote towards Ovra,\nand press shortly the remote’s button"
            : "Hold the remote towards Ovra,\nand press shortly the remote’s\nbutton you wish to register",
        )}
      </BodyText>
      <View role="status" style={styles.waiting}>
        <ActivityIndicator aria-hidden color={CommonColors.action} />
        <CalloutText tone="secondary">{waiting}</CalloutText>
      </View>
      <ScreenPicture height={180} width={300}>
        <WaitingSignalImage />
      </ScreenPicture>
    </Screen>
  );
}

const styles = StyleSheet.create({
  description: { marginTop: 48, textAlign: "center" },
  waiting: {
    flexDirection: "row",
    justifyContent: "center",
    alignItems: "center",
    gap: 8,
    marginVertical: 32,
  },
  link: { alignSelf: "center", padding: 12 },
});
