/*
 * Two introductory steps share one layout of title, text, picture and Next button, and differ in
 * their content and in where Next leads. The first hands its own params on to the second, so
 * isZeUser picks the wording in both. The second ends in the signal detection with fixed values
 * for an air conditioner.
 */
import type { ReactNode } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { LivingroomPicture } from "@/assets/pictures";
import { i18n, type TextKey } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { Button } from "@/ui/buttons";
import { SMALL_SCREEN_WIDTH, useSizeClasses } from "@/ui/layout";
import { Screen, ScreenPicture } from "@/ui/screen";
import { RestoreAnimation } from "@/ui/sheets";
import { BodyText, LargeTitleBoldText, Title1BoldText } from "@/ui/text";

import { placementAnimation } from "./placementAnimation";

// After a hub's set-up, two steps lead to the first air conditioner. The retailer's customers start in the living room.

interface StepProps {
  /**
   * Title and body are translation keys. Step translates them itself, so callers pass the key and
   * not a text that is already translated.
   */
  title: TextKey;
  body: TextKey;
  onNext: () => void;
  children: ReactNode;
}

function Step({ title, body, onNext, children }: StepProps) {
  // A window of exactly SMALL_SCREEN_WIDTH still gets the smaller title, as the comparison is
  // strict.
  const Title = useSizeClasses().window.width > SMALL_SCREEN_WIDTH ? LargeTitleBoldText : Title1BoldText;
  return (
    <Screen
      background="sand"
      footer={
        <Button itemId={GAScreenItemID.ACRegistration_Next_Button} label={i18n.t("Next")} onPress={onNext} />
      }
      margin={32}
    >
      <Title role="heading" style={{ marginTop: 16 }}>
        {i18n.t(title)}
      </Title>
      <BodyText style={{ marginVertical: 24 }}>{i18n.t(body)}</BodyText>
      {children}
    </Screen>
  );
}

export function ACRegistrationStepFirstScreen({
  params,
  navigation,
}: ScreenProps<"ACRegistrationStepFirst">) {
  const { isTablet } = useSizeClasses();
  return (
    <Step
      body={
        params.isZeUser
          ? "Let's start by registering the AC in the living room."
          : "Let's start by registering the AC."
      }
      onNext={() => navigation.navigate("ACRegistrationStepSecond", params)}
      title="Welcome to life with Tavelo Ovra"
    >
      <ScreenPicture height={220} width={isTablet ? 640 : 340}>
        <LivingroomPicture isTablet={isTablet} theme="light" />
      </ScreenPicture>
    </Step>
  );
}

export function ACRegistrationStepSecondScreen({
  params,
  navigation,
}: ScreenProps<"ACRegistrationStepSecond">) {
  // The height below is 0.75 of this width, so the picture is 480 by 360 or 320 by 240 and keeps
  // the 4:3 shape of placementAnimation.
  const width = useSizeClasses().isTablet ? 480 : 320;
  // The mode "appliance" asks for a new appliance, not for a further button on an existing one,
  // and the type "AC" lets the detection try to identify the model. The name is translated here
  // because the detection screen passes it on as it stands.
  const detect = () =>
    navigation.navigate("DetectAppliance", {
      detectionMode: "appliance",
      type: "AC",
      icon: "ico_ac_1",
      name: i18n.t("Split AC"),
    });
  return (
    <Step
      body="Place the Tavelo Ovra in a location with a clear line of sight to your appliances. Make sure it's within range of the appliances' infrared signals."
      onNext={detect}
      title={
        params.isZeUser ? "Place the Tavelo Ovra in the living room" : "Place the Tavelo Ovra in the room"
      }
    >
      <ScreenPicture height={0.75 * width} width={width}>
        <RestoreAnimation autoPlay source={placementAnimation} />
      </ScreenPicture>
    </Step>
  );
}
