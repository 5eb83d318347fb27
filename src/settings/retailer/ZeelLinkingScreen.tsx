/*
 * Links a hub with a ze Denki account through the retailer's app. The user opens that app from
 * here, and the token it sends back arrives in the store, where an effect picks it up, asks for
 * consent if needed, and posts it. Once the post succeeds, the completed view replaces the
 * instructions, and closing it refreshes the dashboard before the flow ends. The token is cleared
 * after each attempt, so that the next one triggers the effect again.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { client } from "@/api/client";
import { ZeDenkiPicture } from "@/assets/pictures";
import { i18n } from "@/i18n";
import type { Device } from "@/model/device";
import { useSetupDeviceContext } from "@/navigation/contexts/SetupDeviceContext";
import { closeFlow, leaveOnce } from "@/navigation/go";
import type { Navigation, ScreenProps } from "@/navigation/params";
import { refreshed, unlessDone } from "@/store/actions/failures";
import { fetchDashboard } from "@/store/actions/fetching";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { type AppThunk, type RootState, useAppDispatch, useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { ask } from "@/ui/dialogs";
import { useBackGuard } from "@/ui/hooks";
import { Spacer } from "@/ui/layout";
import { Screen, ScreenPicture } from "@/ui/screen";
import { useHeader } from "@/ui/stack";
import { BodyText, DescriptionText, Title1BoldText, Title2BoldText } from "@/ui/text";

import { zeelLinkingInit } from "../state";
import { LinkedPicture } from "./LinkedPicture";
import { useRetailerApp } from "./useRetailerApp";

/** Any page can open the link that brings a token, and the token can be of a stranger's account. */
const askToLink = () =>
  ask({
    title: i18n.t("Linking with ze Denki"),
    message: i18n.t(
      "A link has asked to connect this app to a ze Denki account. Continue only if you have just started the linking yourself in the ze Denki app.",
    ),
    label: i18n.t("Continue"),
  });

/**
 * Counts over all homes, because the token doesn't tell the app which hub, and so which home, it
 * belongs to. A hub without zeel data counts as not linked.
 */
const countLinkedHubs = ({ account }: RootState): number =>
  account.homes.flatMap(({ dashboard }) => dashboard.devices).filter(({ zeel }) => zeel?.linked).length;

/** The token alone says which hub it is for. */
const linkHub =
  (token: string): AppThunk =>
  async (dispatch, getState) => {
    // The count must be taken before the post, or there would be nothing to compare the refreshed
    // dashboard with.
    const before = countLinkedHubs(getState());
    // The check looks for the link itself: it fetches the dashboard and compares the counts. From
    // 1 linked hub to 2 gives true, while 1 and still 1 gives false.
    await unlessDone(client.PostZeelLinkToken(token), async () => {
      await dispatch(fetchDashboard());
      return countLinkedHubs(getState()) > before;
    });
  };

/**
 * Posts the token that the retailer's app has sent back, and tells whether the cloud has taken one. The user is
 * asked first, unless the linking began on this screen.
 */
function useReturnedToken(hasBegun: boolean, afterRefusal: () => void): boolean {
  const dispatch = useAppDispatch();
  // A failed post shows an alert first, and afterRefusal waits for its OK button; a user who
  // declines the question gets afterRefusal at once.
  const { run } = useRequest({
    onFailure: (failure) => showAPIAlert(failure, { onOKButtonPress: afterRefusal }),
  });
  const token = useAppSelector(({ zeel }) => zeel.token);
  const [isCompleted, setIsCompleted] = useState(false);
  // An effect event reads the current hasBegun and afterRefusal without making them dependencies
  // of the effect below. As dependencies they would run the effect again and could post the same
  // token twice.
  const post = useEffectEvent(async (returned: string) => {
    // When hasBegun is true, the question is skipped by the short circuit.
    if (hasBegun || (await askToLink()))
      await run({ write: () => dispatch(linkHub(returned)).then(() => setIsCompleted(true)) });
    else afterRefusal();
    // Runs after consent and refusal alike. Without it the same token value arriving again would
    // not change the store, and the effect would stay silent.
    dispatch(zeelLinkingInit());
  });
  // Clearing the token runs this effect too, and the check for a value makes that run do nothing.
  useEffect(() => {
    if (token) void post(token);
  }, [token]);
  return isCompleted;
}

export function ZeelLinkingScreen({ params, navigation }: ScreenProps<"ZeelLinking">) {
  const { device, isRoot, fromDeviceSetup } = params;
  const { setDeviceHome } = useSetupDeviceContext();
  const homeId = useAppSelector(({ account }) => account.home?.id);
  // This screen stands in for the end of a hub's set-up, after which the Control tab offers the next step.
  useEffect(() => {
    // The home id can be undefined at first, so the effect waits for it and runs again when it
    // arrives.
    if (fromDeviceSetup && homeId) setDeviceHome(homeId);
  }, [fromDeviceSetup, homeId, setDeviceHome]);

  // Without a hub there is nothing to try again.
  const [hasBegun, setHasBegun] = useState(false);
  // With a device, a refusal leaves the user on the instructions, where the button can be pressed
  // again.
  const isCompleted = useReturnedToken(hasBegun, () => !device && leaveOnce(navigation));
  const leaving = isRoot ? "close" : "back";
  // The header loses its left button on completion, so that leaving goes through the completed
  // view's close, which refreshes first.
  useHeader({ left: isCompleted ? "none" : leaving });
  return isCompleted ? (
    <ZeelLinkingCompletedView navigation={navigation} />
  ) : (
    <ZeelLinkingView device={device} onBegin={() => setHasBegun(true)} />
  );
}

/**
 * Without a device the open button is disabled, but the installation button still works.
 */
function ZeelLinkingView({ device, onBegin }: { device: Device | undefined; onBegin: () => void }) {
  const { openApp, install } = useRetailerApp();
  const begin = () => {
    if (!device) return;
    // Marks the linking as begun before the app opens, so the returning token is posted without a
    // question.
    onBegin();
    openApp(device);
  };
  return (
    <Screen
      contentStyle={{ paddingTop: 32, gap: 16 }}
      footer={
        <>
          <Button
            disabled={!device}
            itemId={GAScreenItemID.ZeelLink_OpenZEDenkiApp_Button}
            label={i18n.t("Open ze Denki app")}
            onPress={begin}
          />
          <DescriptionText style={{ marginTop: 12, textAlign: "center" }} tone="secondary">
            {i18n.t("Users who haven't installed the ze Denki app yet")}
          </DescriptionText>
          <Button
            itemId={GAScreenItemID.ZeelLink_InstallZEDenkiApp_Button}
            label={i18n.t("Install ze Denki app")}
            onPress={install}
            outlined
          />
        </>
      }
    >
      <Title1BoldText role="heading">{i18n.t("Linking with ze Denki")}</Title1BoldText>
      <BodyText>
        {i18n.t(
          "Tap the button below to open the ze Denki app. Follow the on-screen instructions to complete the linking.",
        )}
      </BodyText>
      <DescriptionText tone="secondary">{i18n.t("* Linking requires ze ID login")}</DescriptionText>
      <Spacer />
      <ScreenPicture height={148} minHeight={74} width={160}>
        <View style={{ alignItems: "center", gap: 8 }}>
          <ZeDenkiPicture height={112} width={112} />
          <Title2BoldText>ze Denki</Title2BoldText>
        </View>
      </ScreenPicture>
      <Spacer />
    </Screen>
  );
}

function ZeelLinkingCompletedView({ navigation }: { navigation: Navigation }) {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  // The Close button and the back guard share this function, so both ways out fetch the dashboard
  // before closing the flow.
  const close = () =>
    void run({
      write: () => refreshed(dispatch(fetchDashboard()), "failed to fetch dashboard:"),
      leave: () => closeFlow(navigation),
    });
  // The screens below still offer the hub that has just been linked.
  useBackGuard(true, close);
  return (
    <Screen
      contentStyle={{ justifyContent: "center", gap: 32 }}
      footer={
        <Button itemId={GAScreenItemID.ZeelLink_Close_Button} label={i18n.t("Close")} onPress={close} />
      }
    >
      <ScreenPicture height={120} width={260}>
        <LinkedPicture />
      </ScreenPicture>
      <Title1BoldText role="heading" style={{ textAlign: "center" }}>
        {i18n.t("The integration is complete")}
      </Title1BoldText>
    </Screen>
  );
}
