/*
 * Offers ways forward when a preset did not operate the appliance, chosen by whether the store
 * holds both a hub and a captured signal. With both, the user can resend the raw signal, try other
 * candidates if there are some, or register the button by learning; otherwise the way leads to the
 * list of manufacturers. The model under test goes along to those lists as the current one. The
 * appliance type in the store is shared with other screens: learning switches it to IR, and
 * focusing this screen puts the earlier type back.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { client } from "@/api/client";
import { URLs, useOpenSupportURLWithCountry } from "@/api/links";
import { i18n, type TextKey } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { Button, TouchableText } from "@/ui/buttons";
import { useWhileFocused } from "@/ui/hooks";
import { Screen } from "@/ui/screen";
import { BodyText, CalloutText, HeadlineText, Title2BoldText } from "@/ui/text";
import { CommonColors } from "@/ui/theme";

import { switchDetectIrApplianceType } from "../state/actions";

export function CheckApplianceHelpScreen({ params, navigation }: ScreenProps<"CheckApplianceHelp">) {
  const dispatch = useAppDispatch();
  // An empty candidates list hides the link to similar remotes, while learning stays available.
  const { type, device, signal, candidates } = useAppSelector(({ addAppliance }) => addAppliance);
  const { run } = useRequest();
  const openHelpCenter = useOpenSupportURLWithCountry(URLs.HelpCenterOvra_ja, URLs.HelpCenterOvra_en);
  const current = params.model;

  // Learning the signal changes the flow's type, and the user may come back from there.
  const [presetType] = useState(type);
  // The state keeps the type of the first render, for example AC, even while the store says IR. On
  // return from learning, the focus dispatches AC again, so the model lists, which look up their
  // fetch action and test screen by this type, find their entry.
  useWhileFocused(() => void dispatch(switchDetectIrApplianceType(presetType)));
  // The type changes before the navigation, so IR is already in the store when the confirmation
  // screen opens; that screen takes no parameters.
  const learn = () => {
    dispatch(switchDetectIrApplianceType("IR"));
    navigation.navigate("ConfirmAppliance");
  };

  // Both values are needed because the resend addresses the hub by its id and passes the signal
  // itself.
  return (
    <Screen margin={24}>
      <Title2BoldText role="heading" style={{ marginTop: 24 }}>
        {i18n.t("Is the appliance not working?")}
      </Title2BoldText>
      {device && signal ? (
        <>
          <Topic heading="Sending the signal read by Tavelo Ovra">
            <Advice text='It appears that the preset you had the remote control loaded and detected did not operate your appliance. Press "Send" below and try to see if it responds with the signal from the remote control that was loaded when it was detected.' />
            <Button
              itemId={GAScreenItemID.CheckApplianceHelp_Send_Button}
              label={i18n.t("Send")}
              onPress={() => void run({ write: () => client.SendRawIR(device.id, signal) })}
            />
          </Topic>
          <Topic heading='"Send" did not respond'>
            <Advice text='If the appliance does not respond, please make sure that Tavelo Ovra can see through the appliance or there are no obstructions in between and try again by pressing "Send".' />
          </Topic>
          <Topic heading='"Send" respond'>
            {candidates.length > 0 && (
              <>
                <Advice text="If the appliance responds, it is possible that the correct candidate could not be detected. Please select from the other candidates detected and try again to see if it works." />
                <Link
                  label="Try Similar Remote Signals"
                  onPress={() => navigation.navigate("ListAirconModel", { models: candidates, current })}
                />
              </>
            )}
            <Advice text="If none of the detected candidates work, you can register the button on the remote control as it is." />
            <Link label="Register with the learning function" onPress={learn} />
          </Topic>
        </>
      ) : (
        <Topic heading="Try another candidate">
          <Advice text="If the appliance does not work properly, you can select from the manufacturer and try again." />
          <Link
            label="Select Appliance Manufacturer"
            onPress={() => navigation.navigate("ListAirconManufacturer", { current })}
          />
        </Topic>
      )}
      <Topic heading="If that doesn't solve the problem">
        <Advice text="Please check the Help Center or contact Tavelo Support for more information." />
        <Link label="Help Center/Contact Us" onPress={openHelpCenter} />
      </Topic>
    </Screen>
  );
}

/**
 * Translates the heading itself, so callers pass the key and not finished text; Advice and Link do
 * the same.
 */
const Topic = ({ heading, children }: { heading: TextKey; children: ReactNode }) => (
  <View style={styles.topic}>
    <HeadlineText aria-level={2} role="heading">
      {i18n.t(heading)}
    </HeadlineText>
    {children}
  </View>
);

const Advice = ({ text }: { text: TextKey }) => <CalloutText tone="secondary">{i18n.t(text)}</CalloutText>;

/**
 * The hit slop widens the touch area beyond the text, and the accessibility label leaves out the
 * arrow, which is meant for the eye.
 */
const Link = ({ label, onPress }: { label: TextKey; onPress: () => void }) => (
  <TouchableText aria-label={i18n.t(label)} hitSlop={12} onPress={onPress}>
    <BodyText tone="link">{`${i18n.t(label)} >`}</BodyText>
  </TouchableText>
);

const styles = StyleSheet.create({
  topic: { marginTop: 24, paddingTop: 24, gap: 14, borderTopWidth: 1, borderTopColor: CommonColors.divider },
});
