import { CommonActions } from "@react-navigation/native";

import { client } from "@/api/client";
import { describeError, MyError } from "@/api/errors";
import { openSupportURLWithCountry, URLs } from "@/api/links";
import { settings } from "@/api/settings";
import { i18n, type TextKey } from "@/i18n";
import { GlobalNav } from "@/navigation/globalNav";
import { goOnFromTabs } from "@/navigation/go";
import { RouteName } from "@/navigation/routeNames";
import { phone } from "@/platform/phone";
import { Actions } from "@/store/action";
import { refreshed } from "@/store/actions/failures";
import { switchHome } from "@/store/actions/fetching";
import {
  createAccountWithMagicLink,
  ensureUserAndSessionExists,
  setHomeInvite,
  updateEmailWithMagicLink,
} from "@/store/actions/sign_in/session";
import { getUserCountry } from "@/store/selectors";
import { services } from "@/store/services";
import { store } from "@/store/store";

import { tellRefusal } from "../email/tellFailure";
import { isLoggedIn } from "../router/authState";
import { getBottomTabState } from "../tabs/bottomTabs";
import { type AlexaLinkRequest, type LinkIntent, parseLink } from "./parseLink";

/** A sign-in screen opens on top of the welcome screen, so that "back" leads somewhere. */
const open = (route: string, screen?: string, params?: object) =>
  GlobalNav.dispatch(
    CommonActions.navigate(route, screen ? { screen, params, initial: route !== "SetupRoot" } : undefined),
  );

const isInFront = (name: string) => GlobalNav.getCurrentRouteName() === name;
const loggedIn = () => isLoggedIn(store.getState());

function showRefusal(error: unknown, fallback: TextKey): void {
  console.warn("a mailed link was refused:", describeError(error));
  tellRefusal(error, error instanceof MyError ? error.message : i18n.t(fallback));
}

async function createAccount(code: string): Promise<void> {
  const { email, sentEmail } = store.getState().auth;
  if (email || !code) return;
  if (!isInFront(RouteName.CreateAccountEmailSent))
    open("SetupRoot", RouteName.CreateAccountEmailSent, { email: sentEmail });
  try {
    await store.dispatch(createAccountWithMagicLink(code));
  } catch (error) {
    return showRefusal(error, "create account failed");
  }
  // The start-up fetched nothing, since nobody was logged in yet.
  await services().prepareAccountData();
}

async function updateEmail(code: string): Promise<void> {
  if (!code) return;
  if (loggedIn() && !isInFront(RouteName.UpdateEmailSent))
    GlobalNav.dispatch(
      CommonActions.navigate(RouteName.UpdateEmailSent, { email: store.getState().auth.sentEmail }),
    );
  await store
    .dispatch(updateEmailWithMagicLink(code))
    .catch((error: unknown) => showRefusal(error, "update email failed"));
}

async function showEnergySaving(serialNumber: string): Promise<void> {
  const { homes, home } = store.getState().account;
  const found = homes.find(({ dashboard }) =>
    dashboard.devices.some((device) => device.serial_number === serialNumber),
  );
  if (!found) return;
  const showTab = () => {
    if (getBottomTabState(found.home, found.dashboard.devices).showEnergyTab === "all")
      open("RootTab", "BottomTabEnergyThumbnailList");
  };
  if (found.home.id === home?.id) showTab();
  else
    await goOnFromTabs(() =>
      refreshed(store.dispatch(switchHome(found.home)), "failed to refresh the home:").then(showTab),
    );
}

async function showSharedAutomation(id: string): Promise<void> {
  const home = store.getState().account.home?.id;
  if (!loggedIn() || !home || isInFront(RouteName.AutomationSharedLanding)) return;
  try {
    const automationShared = await client.GetAutomationShared(id, home);
    open("RootAutomationSharedLanding", RouteName.AutomationSharedLanding, { automationShared });
  } catch {
    open(RouteName.InvalidLink);
  }
}

async function receiveInvitation(token: string): Promise<void> {
  // The cloud shows an invitation only to a phone that it knows, and the invitee's may be new.
  await store.dispatch(ensureUserAndSessionExists()).catch(() => {});
  // The invitation screen opens either way and reports a failure itself.
  await store.dispatch(setHomeInvite(token)).catch(() => {});
}

/** A screen that is open already comes to the front, and is not opened a second time. */
const returnTo = (route: string, screen: string, params?: object) =>
  GlobalNav.dispatch(CommonActions.navigate(route, { screen, params, pop: true }, { pop: true }));

function linkFromAlexa(request: AlexaLinkRequest): void {
  if (loggedIn())
    returnTo("RootAlexaAppToTaveloAppLinking", RouteName.SelectAlexaHomes, {
      isFromAlexaApp: true,
      ...request,
    });
}

function finishAlexaLink(code: string, state: string): void {
  if (!loggedIn()) return;
  store.dispatch(Actions.AppLinkingCodeAndState({ code, state }));
  returnTo("RootVoiceAssistant", RouteName.AmazonAlexaLink);
}

function linkPartnerRetailer(token: string): void {
  if (!loggedIn() || !token) return;
  if (!isInFront(RouteName.ZeelLinking))
    open("RootZeelLinking", RouteName.ZeelLinking, { isRoot: true, fromDeviceSetup: false });
  store.dispatch(Actions.ZeelLinkingSetToken({ token }));
}

function explainForecastWidget(): Promise<unknown> {
  const system = phone.os === "ios" ? "iOS" : "Android";
  return openSupportURLWithCountry(
    getUserCountry(store.getState().account),
    URLs[`${system}WidgetElectricityForecast_ja`],
    URLs[`${system}WidgetElectricityForecast_en`],
  );
}

const HANDLERS: {
  [Kind in LinkIntent["kind"]]: (intent: Extract<LinkIntent, { kind: Kind }>) => unknown;
} = {
  login: ({ token }) => !loggedIn() && open("SetupRoot", RouteName.LoginEmailSent, { token }),
  energySavingResult: ({ serialNumber }) => showEnergySaving(serialNumber),
  createAccount: ({ code }) => createAccount(code),
  updateEmail: ({ code }) => updateEmail(code),
  alexaLink: ({ code, state }) => finishAlexaLink(code, state),
  qrioAuth: ({ code, state }) => store.dispatch(Actions.QrioAuthCode({ code, state })),
  electricityForecast: explainForecastWidget,
  joinHome: ({ token }) => receiveInvitation(token),
  sharedAutomation: ({ id }) => showSharedAutomation(id),
  zeelLink: ({ token }) => linkPartnerRetailer(token),
  alexaToTavelo: ({ request }) => linkFromAlexa(request),
};

/** A phone can report one tap on a link twice, but most links can be spent only once. */
const underWay = new Set<string>();

/** Does what a link asks; a link of no known form is ignored. */
export async function handleOpenUrl({ url }: { url: string }): Promise<void> {
  const intent = parseLink(url, settings.hosts.appLink);
  if (!intent || underWay.has(url)) return;
  console.log(`handleUrl ${intent.kind}`);
  underWay.add(url);
  try {
    await (HANDLERS[intent.kind] as (intent: LinkIntent) => unknown)(intent);
  } finally {
    underWay.delete(url);
  }
}
