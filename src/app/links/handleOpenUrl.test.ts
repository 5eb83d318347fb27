import { beforeEach, describe, expect, it, vi } from "vitest";

import { client } from "@/api/client";
import { APIClientUnsuccessfulResponseError, HttpFailure } from "@/api/errors";
import { settings } from "@/api/settings";
import { GlobalNav } from "@/navigation/globalNav";
import { takeSequel } from "@/navigation/go";
import { Alert } from "@/platform/alert";
import { ActionType } from "@/store/actionTypes";
import { type Services, setServices } from "@/store/services";
import { store } from "@/store/store";
import { deviceJson, homeDashboard, loginDone } from "@/store/testing";

import { handleOpenUrl } from "./handleOpenUrl";

vi.mock("@/platform/alert", () => ({ Alert: { alert: vi.fn() }, showAlertNow: vi.fn() }));
const prepareAccountData = vi.fn<Services["prepareAccountData"]>();

const navigate = vi.fn();
const inFront = vi.fn<() => string>();
const homes = ["one", "two"].map((id) =>
  homeDashboard(id, { devices: [deviceJson(id, { serial_number: id })] }),
);
const answer = { account: { email: "aki@example.com" }, session: { access_token: "new" }, dashboard: {} };

const open = (path: string) =>
  handleOpenUrl({ url: path.includes("://") ? path : settings.hosts.appLink + path });
const targets = () =>
  navigate.mock.calls.map(([{ payload }]) => [payload.name, payload.params?.screen, payload.params?.params]);
const signIn = (email?: string) => store.dispatch(loginDone("token", { email }));

beforeEach(() => {
  vi.restoreAllMocks();
  vi.mocked(Alert.alert).mockReset();
  prepareAccountData.mockReset().mockResolvedValue();
  navigate.mockReset();
  inFront.mockReset().mockReturnValue("Control");
  vi.spyOn(console, "log").mockImplementation(() => {});
  vi.spyOn(console, "warn").mockImplementation(() => {});
  setServices({ prepareAccountData } as Partial<Services> as Services);
  GlobalNav.makeReady();
  GlobalNav.navigationRef.current = {
    dispatch: navigate,
    getCurrentRoute: () => ({ name: inFront() }),
  } as never;
  store.dispatch({ type: ActionType.Reset });
  signIn();
});

const alexa = "/app/1/alexa/link_from_alexa?client_id=a&redirect_uri=b&scope=c&state=d&response_type=e";

describe.each([true, false])("signed in: %s", (isSignedIn) => {
  it.each<[string, unknown[] | undefined, unknown[] | undefined]>([
    ["/app/1/emails/token", undefined, ["SetupRoot", "LoginEmailSent", { token: "token" }]],
    ["/alexa/link?code=a&state=b", ["RootVoiceAssistant", "AmazonAlexaLink", undefined], undefined],
    [
      alexa,
      ["RootAlexaAppToTaveloAppLinking", "SelectAlexaHomes", expect.objectContaining({ clientId: "a" })],
      undefined,
    ],
    ["/zeel/link?token=t", ["RootZeelLinking", "ZeelLinking", expect.anything()], undefined],
    ["/zeel/link?token=", undefined, undefined],
    [
      "/launch/energy_saving_result?sn=one",
      ["RootTab", "BottomTabEnergyThumbnailList", undefined],
      undefined,
    ],
    ["/launch/energy_saving_result?sn=none", undefined, undefined],
    ["/unknown", undefined, undefined],
  ])("%s", async (link, signedIn, signedOut) => {
    if (isSignedIn) {
      signIn("aki@example.com");
      store.dispatch({ type: ActionType.Dashboard, dashboard: { homes, home: homes[0]!.home } });
    }
    await open(link);
    const target = isSignedIn ? signedIn : signedOut;
    expect(targets()).toEqual(target ? [target] : []);
  });
});

it("the result of another home's hub is shown in that home, and the tabs come to the front", async () => {
  signIn("aki@example.com");
  store.dispatch({ type: ActionType.Dashboard, dashboard: { homes, home: homes[0]!.home } });
  vi.spyOn(client, "GetDashboard").mockResolvedValue({ homes, home: homes[1]!.home } as never);
  vi.spyOn(client, "GetDiscover").mockRejectedValue(new Error("no network"));
  let goOn: ReturnType<typeof takeSequel>;
  navigate.mockImplementationOnce(() => (goOn = takeSequel()));
  await open("/launch/energy_saving_result?sn=two");
  expect(store.getState().account.home?.id).toBe("one");
  await goOn?.();
  expect(store.getState().account.home?.id).toBe("two");
  expect(navigate.mock.lastCall?.[0].payload).toMatchObject({ name: "RootTab", pop: true });
});

it("an invitation is kept until the login", async () => {
  vi.spyOn(client, "GetHomeInvite").mockRejectedValue(new Error("offline"));
  await open("tavelo-ovra://app/1/invites?token=T1");
  expect(store.getState().auth.homeInvite).toMatchObject({ token: "T1" });
});

it("a shared automation is opened, or called invalid, once", async () => {
  signIn("aki@example.com");
  store.dispatch({ type: ActionType.Dashboard, dashboard: { homes, home: homes[0]!.home } });
  const fetch = vi.spyOn(client, "GetAutomationShared").mockRejectedValueOnce(new Error("gone"));
  await open("/app/1/shared_automations?id=a-1");
  fetch.mockResolvedValue({ id: "a-1" } as never);
  await open("/app/1/shared_automations?id=a-1");
  inFront.mockReturnValue("AutomationSharedLanding");
  await open("/app/1/shared_automations?id=a-1");
  expect(fetch.mock.calls).toEqual([
    ["a-1", "one"],
    ["a-1", "one"],
  ]);
  expect(targets()).toEqual([
    ["InvalidLink", undefined, undefined],
    ["RootAutomationSharedLanding", "AutomationSharedLanding", { automationShared: { id: "a-1" } }],
  ]);
});

describe("a confirmation code", () => {
  const created = "/app/2/accounts/emails?code=c1";
  const moved = "/app/2/accounts/me/emails?code=c1";
  const refused = new APIClientUnsuccessfulResponseError("", "Used already", 1, 401, "", "");

  it("signs a new user in, and fetches the account, also if the phone reports the link twice", async () => {
    const confirm = vi.spyOn(client, "CreateAccountWithMagicLink").mockResolvedValue(answer as never);
    await Promise.all([open(created), open(created)]);
    expect(targets()).toEqual([["SetupRoot", "CreateAccountEmailSent", { email: undefined }]]);
    expect(store.getState().auth).toMatchObject({ accessToken: "new", email: "aki@example.com" });
    expect(prepareAccountData).toHaveBeenCalledOnce();
    await open(created);
    expect(confirm).toHaveBeenCalledOnce();
  });

  it("changes the address, with its screen in front", async () => {
    signIn("aki@example.com");
    vi.spyOn(client, "UpdateEmailWithMagicLink").mockResolvedValue({ email: "new@example.com" });
    await open(moved);
    inFront.mockReturnValue("UpdateEmailSent");
    await open(moved);
    expect(targets()).toEqual([["RootSettings", "UpdateEmailSent", { email: undefined }]]);
    expect(store.getState().auth.email).toBe("new@example.com");
  });

  it.each([
    [created, refused, "Used already", true],
    [created, new HttpFailure("Network Error"), "create account failed", false],
    [moved, refused, "Used already", true],
    [moved, new HttpFailure("Network Error"), "update email failed", false],
  ])("%s is refused: %s", async (link, failure, title, endsLogin) => {
    vi.spyOn(client, "CreateAccountWithMagicLink").mockRejectedValue(failure);
    vi.spyOn(client, "UpdateEmailWithMagicLink").mockRejectedValue(failure);
    await open(link);
    const [shown, , buttons, options] = vi.mocked(Alert.alert).mock.lastCall!;
    expect([shown, options]).toEqual([title, { cancelable: false }]);
    buttons?.[0]?.onPress?.();
    expect(store.getState().logout.needLogout).toBe(endsLogin);
    expect(prepareAccountData).not.toHaveBeenCalled();
  });
});
