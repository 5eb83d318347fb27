/*
 * Renders a power test for one preset: a press on the control sends a signal through the hub held
 * in the store, and a send that succeeds brings up the two answers in the footer. CheckAppliance
 * owns the on/off state and the sent flag, while the caller supplies the request, so the same
 * screen serves several kinds of appliance. Answers then leads either to the help screen, with the
 * model as a parameter, or to confirmation, with the model put into the store first.
 */
import { useEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import type { ApplianceModel } from "@/model/appliance";
import type { Device } from "@/model/device";
import { useScreenNavigation } from "@/navigation/go";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { Button, BUTTON_HEIGHT } from "@/ui/buttons";
import { ApplianceIconView } from "@/ui/icons";
import { SignalIconView } from "@/ui/icons/signals";
import { nativeDriver, Touchable } from "@/ui/press";
import { Screen } from "@/ui/screen";
import { CalloutText, Caption2Text, Title2BoldText } from "@/ui/text";
import { useTheme } from "@/ui/theme";
import { hapticFeedback } from "@/ui/utils";

import { selectAppliance } from "../state/actions";
import { SwitchCircleButton } from "./SwitchCircleButton";

interface CheckApplianceProps {
  model: ApplianceModel;
  header: string;
  /** A switch is for remotes with separate signals for on and off. */
  control: "switch" | "button";
  /**
   * Receives the state that the press leads to, not the one before it; a caller with a single
   * power signal can ignore it.
   */
  send: (hub: Device, isOn: boolean) => Promise<unknown>;
}

/** Lets the hub send a model's power signal, and then asks whether the appliance has followed it. */
export function CheckAppliance({ model, header, control, send }: CheckApplianceProps) {
  const hub = useAppSelector(({ addAppliance }) => addAppliance.device);
  const { run } = useRequest({ alertTitle: i18n.t("Failed to send") });
  const [isOn, setOn] = useState(false);
  // Stays true once it is set, so the answers remain while the user presses again, even if a later
  // send fails.
  const [hasSent, setHasSent] = useState(false);

  // The closure keeps the old isOn until the next render, so both uses of !isOn mean the same
  // target: the first press goes from false to true and sends true. Without a hub nothing is sent
  // and the answers do not appear.
  const press = async () => {
    setOn(!isOn);
    if (hub && (await run({ write: () => send(hub, !isOn) }))) setHasSent(true);
  };

  return (
    <Screen
      contentStyle={styles.page}
      footer={<View style={styles.footer}>{hasSent && <Answers model={model} />}</View>}
    >
      <ApplianceIconView name={model.image} size={48} />
      <Title2BoldText role="heading" style={styles.text}>
        {header}
      </Title2BoldText>
      <CalloutText style={styles.text} tone="secondary">
        {i18n.t("Press the following power button and check if appliance is working.")}
      </CalloutText>
      <View style={styles.control}>
        {control === "switch" ? (
          <SwitchCircleButton accessibilityLabel={i18n.t("Power")} onValueChange={press} value={isOn} />
        ) : (
          <PowerButton onPress={press} />
        )}
        <Caption2Text aria-hidden tone="secondary">
          {i18n.t("Power")}
        </Caption2Text>
      </View>
    </Screen>
  );
}

function PowerButton({ onPress }: { onPress: () => void }) {
  const { card } = useTheme().themeColors.surface;
  const press = () => {
    hapticFeedback("impactMedium");
    onPress();
  };
  return (
    <Touchable
      aria-label={i18n.t("Power")}
      onPress={press}
      style={[styles.power, { backgroundColor: card.default }]}
      underlayColor={card.pressed}
    >
      <SignalIconView name="ico_io" size={64 / 2.5} />
    </Touchable>
  );
}

/** The two answers slide in from below the screen's edge. */
function Answers({ model }: { model: ApplianceModel }) {
  const navigation = useScreenNavigation();
  const dispatch = useAppDispatch();
  // Created once per mount, because the effect depends on it and a new value on each render would
  // start the slide again.
  const [translateY] = useState(() => new Animated.Value(2 * BUTTON_HEIGHT));
  useEffect(() => {
    const slide = Animated.timing(translateY, { toValue: 0, duration: 500, useNativeDriver: nativeDriver });
    slide.start();
    return () => slide.stop();
  }, [translateY]);

  // The confirmation screen takes no parameters, so the model has to be in the store before the
  // navigation.
  const accept = () => {
    dispatch(selectAppliance(model));
    navigation.navigate("ConfirmAppliance");
  };
  return (
    <Animated.View style={[styles.answers, { transform: [{ translateY }] }]}>
      <Button
        flex
        itemId={GAScreenItemID.CheckAppliance_NotWorking_Button}
        label={i18n.t("Not working")}
        onPress={() => navigation.navigate("CheckApplianceHelp", { model })}
        outlined
      />
      <Button
        flex
        itemId={GAScreenItemID.CheckAppliance_Working_Button}
        label={i18n.t("Working")}
        onPress={accept}
      />
    </Animated.View>
  );
}

/**
 * The footer has a fixed height even while it is empty, so its size does not change when the
 * answers appear.
 */
const styles = StyleSheet.create({
  page: { alignItems: "center", paddingTop: 48, gap: 16 },
  text: { textAlign: "center" },
  control: { alignItems: "center", gap: 8, marginTop: 32 },
  power: { width: 64, height: 64, borderRadius: 32, alignItems: "center", justifyContent: "center" },
  footer: { height: BUTTON_HEIGHT },
  answers: { flexDirection: "row", gap: 16 },
});
