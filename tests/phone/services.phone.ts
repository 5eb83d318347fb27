import AsyncStorage from "@react-native-async-storage/async-storage";
import { File, Paths } from "expo-file-system";
import { Image } from "expo-image";
import { AppRegistry } from "react-native";

import { analytics } from "@/platform/analytics";
import { clock } from "@/platform/clock";
import { crashReporter } from "@/platform/crashReporter";
import { geofences } from "@/platform/geofences";
import { network } from "@/platform/network";
import { permissions } from "@/platform/permissions";
import { storage } from "@/platform/storage";

import {
  comeBack,
  device,
  emit,
  gone,
  leave,
  losePosition,
  moveTo,
  native,
  openTab,
  os,
  panel,
  press,
  pressBackKey,
  reportAllSides,
  requests,
  screen,
  sent,
  settle,
  start,
  told,
  until,
} from "./support";
import { faults } from "./support/faults";

const onIos = os === "ios" ? it : () => {};
const onAndroid = os === "android" ? it : () => {};

const registerTask = jest.spyOn(AppRegistry, "registerHeadlessTask");
let token = "";

beforeAll(async () => {
  process.env.EXPO_PUBLIC_CRASH_REPORTER_DSN = "https://key@reports.example/1";
  device.permissions.notifications = "undetermined";
  // The toolkit's own handler would end the process.
  ErrorUtils.setGlobalHandler(() => {});
  ({ token } = await start());
});

const fromFirebase = (event: string, body: object) => emit("NativeRNFBTurboApp", `rnfb_${event}`, body);

it("asks for notifications and gives the cloud each push token", async () => {
  await sent("/1/fcm_tokens");
  fromFirebase("messaging_token_refresh", { token: "second-token" });
  await until(async () => (await requests("/1/fcm_tokens")).length === 2);
  const [first, second] = (await requests("/1/fcm_tokens")).map(({ body }) => JSON.stringify(body));
  expect(first).toContain("push-token-of-this-phone");
  expect(second).toContain("second-token");
  expect(device.permissions.notifications).toBe("granted");

  // The cloud can't reach the phone until it has the newest token.
  await panel("faults", { method: "POST", path: "/1/fcm_tokens", status: 503 });
  fromFirebase("messaging_token_refresh", { token: "third-token" });
  await until(async () => (await requests("/1/fcm_tokens")).length === 3);
  await settle();
  leave();
  comeBack();
  await until(async () => (await requests("/1/fcm_tokens")).length === 4);
  expect(JSON.stringify((await requests("/1/fcm_tokens"))[3])).toContain("third-token");
});

function inBackground(message: object) {
  if (os === "ios") return fromFirebase("messaging_message_received_background", message);
  const [, getTask] = registerTask.mock.calls.find(([name]) => name.includes("Firebase"))!;
  void getTask()(message);
}

it.each([
  ["in front", (message: object) => fromFirebase("messaging_message_received", message)],
  ["in the background", inBackground],
])('fetches the account again at the message "update" alone, %s', async (_, receive) => {
  await settle();
  const before = (await requests()).length;
  receive({ data: { message: "hello" } });
  await settle();
  expect(await requests()).toHaveLength(before);
  receive({ data: { message: "update" } });
  await until(async () => (await requests()).length > before);
});

it("logs events for the user, with values that the service takes", async () => {
  await analytics.logEvent("saved", { count: 2, days: ["mon"], isOn: true, absent: undefined });
  const logEvent = native("NativeRNFBTurboAnalytics", "logEvent");
  expect(logEvent).toHaveBeenCalledWith("saved", { count: 2, days: '["mon"]', isOn: "true" });
  expect(native("NativeRNFBTurboAnalytics", "setUserId")).toHaveBeenLastCalledWith(expect.any(String));
});

it("reports uncaught errors too, and none with what it carries along or quotes", async () => {
  const reports = () =>
    native("RNSentry", "captureEnvelope").mock.calls.map(([envelope]) =>
      JSON.parse(atob(envelope).split("\n")[2]!),
    );
  console.log("a secret in the log");
  crashReporter.addBreadcrumb({ message: "starting" });
  const uncaught = Object.assign(new Error("refused", { cause: new Error("secret") }), { token: "secret" });
  ErrorUtils.getGlobalHandler()(uncaught, true);
  await until(() => reports().length === 1);
  for (const failure of [new SyntaxError("secret"), "secret", { token: "secret" }])
    crashReporter.captureException(failure);
  crashReporter.captureMessage("told");
  await until(() => reports().length === 5);

  expect(JSON.stringify(reports()).match(/.{60}secret/g)).toBeNull();
  expect(reports()[0]).toMatchObject({
    level: "fatal",
    user: { id: crashReporter.getUserId() },
    exception: { values: [{ type: "Error", value: "refused", stacktrace: { frames: expect.any(Array) } }] },
    breadcrumbs: expect.arrayContaining([expect.objectContaining({ message: "starting" })]),
  });
  expect(JSON.stringify(reports().map(({ message }) => message))).toContain("told");
});

it("tells the cloud of crossings, and not of a side that the system only repeats", async () => {
  await settle();
  const home = { latitude: 35.6466, longitude: 139.6532 };
  const crossings = async () =>
    (await requests()).flatMap(({ path }) => /location_(entered|exited)$/.exec(path)?.[1] ?? []);
  const before = (await crossings()).length;
  const circle = { ...home, identifier: "home-tokyo", radius: 200, notifyOnEntry: true, notifyOnExit: true };
  await geofences.addGeofenceList([circle]);
  await reportAllSides();
  await moveTo(home);
  await reportAllSides();
  await losePosition();
  expect((await crossings()).slice(before)).toEqual(["entered"]);
  await moveTo({ ...home, latitude: 35.66 });
  await geofences.addGeofenceList([{ ...circle, notifyOnEntry: false }]);
  await moveTo(home);
  await moveTo({ ...home, latitude: 35.66 });
  expect((await crossings()).slice(before)).toEqual(["entered", "exited", "exited"]);

  // What the cloud could not take is told when the application is opened, and only once. After a 404 the home is read
  // anew, and Android registers its geofence again.
  await geofences.addGeofenceList([circle]);
  await panel("faults", { method: "POST", path: "/1/homes/home-tokyo/location_entered", status: 404 });
  await moveTo(home);
  await settle();
  expect((await crossings()).slice(before + 3)).toEqual(["entered"]);
  leave();
  comeBack();
  await until(async () => (await crossings()).length === before + 5);
  await Promise.all([reportAllSides(), reportAllSides()]);
  await settle();
  expect((await crossings()).slice(before + 3)).toEqual(["entered", "entered"]);

  // The phone has slept for an hour over this request, which fails after the return.
  const path = "/1/homes/home-tokyo/location_exited";
  await panel("faults", { method: "POST", path, status: 503, delay: 1000 });
  const leaving = moveTo({ ...home, latitude: 35.66 });
  await until(async () => (await crossings()).length === before + 6);
  leave();
  const now = jest.spyOn(clock, "now").mockImplementation(() => Date.now() + 3_600_000);
  comeBack();
  await until(async () => (await crossings()).length === before + 7);
  await leaving;
  now.mockRestore();
  faults.clear();

  // The user can take the permission back at any time, and then leave the home's location.
  const { backgroundLocation } = device.permissions;
  device.permissions.backgroundLocation = "denied";
  for (const { identifier } of await geofences.getGeofences())
    await geofences.removeGeofenceList([identifier]);
  expect(await geofences.getGeofences()).toEqual([]);
  device.permissions.backgroundLocation = backgroundLocation;
});

onIos("asks for the location in the background only once, and not at each launch", async () => {
  const { backgroundLocation } = device.permissions;
  // The library tells this at each launch, whatever the user has answered.
  device.permissions.backgroundLocation = "undetermined";
  const ask = native("ExpoLocation", "requestBackgroundPermissionsAsync");
  ask.mockClear().mockResolvedValue({ granted: false, canAskAgain: false });
  expect(await permissions.check("LOCATION_ALWAYS")).toBe("denied");
  for (let launch = 0; launch < 2; launch += 1)
    expect(await permissions.request("LOCATION_ALWAYS")).toBe("blocked");
  expect(await permissions.check("LOCATION_ALWAYS")).toBe("blocked");
  expect(ask).toHaveBeenCalledTimes(1);
  device.permissions.backgroundLocation = backgroundLocation;
});

it("hears when the network changes, and not when only its signal does", () => {
  const heard: string[] = [];
  const report = (type: string) =>
    emit("ExpoNetwork", "onNetworkStateChanged", { type, isConnected: true, isInternetReachable: true });
  report("WIFI");
  const unsubscribe = network.subscribe(({ type }) => heard.push(type));
  for (const type of ["WIFI", "CELLULAR", "CELLULAR", "WIFI"]) report(type);
  unsubscribe();
  report("CELLULAR");
  expect(heard).toEqual(["cellular", "wifi"]);
});

onIos("keeps the watch and the widgets informed", async () => {
  const info = { accessToken: token, tempUnit: "c", selectedHomeId: "home-tokyo" };
  expect(native("RNWatch", "sendMessage").mock.lastCall?.[0]).toEqual(info);
  emit("RNWatch", "WatchReceiveMessage", { id: "question", message: "appRequestInfo" });
  const reply = native("RNWatch", "replyToMessageWithId");
  await until(() => reply.mock.calls.length);
  expect(reply).toHaveBeenCalledWith("question", info);

  emit("AppState", "appStateDidChange", { app_state: "inactive" });
  await settle();
  emit("AppState", "appStateDidChange", { app_state: "active" });
  const [shared] = Object.values(Paths.appleSharedContainers);
  expect(JSON.parse(await new File(shared!, "account.json").text()).home.id).toBe("home-tokyo");
});

onAndroid("stores records of any size, and keeps the old one until the new one is complete", async () => {
  await AsyncStorage.setItem("album", "from an earlier release");
  expect(await storage.getItem("album")).toBe("from an earlier release");
  const large = "x".repeat(3_000_000);
  await storage.setItem("album", large);
  expect(await AsyncStorage.getItem("album")).toBeNull();

  const write = native("ExponentFileSystem", "writeAsStringAsync");
  const complete = write.getMockImplementation()!;
  write.mockImplementationOnce(async (uri: string, text: string) => {
    await complete(uri, text.slice(0, 5));
    throw new Error("the process died");
  });
  await expect(storage.setItem("album", "too short")).rejects.toThrow("died");
  expect(await storage.getItem("album")).toBe(large);
  await storage.removeItem("album");
  expect(await storage.getItem("album")).toBeNull();
});

onAndroid("closes an action sheet with the back key", async () => {
  await press("Switch Home");
  await told("Cancel");
  pressBackKey();
  await gone("Cancel");
});

it("asks for a review in the store when the look was changed", async () => {
  await press("Settings");
  await press(/^Mode/);
  await press("Dark", "radio");
  await press("Back");
  await until(() => native("ExpoStoreReview", "requestReview").mock.calls.length);
  await press("Close");
});

it("shows the pictures of the Discover tab", async () => {
  await openTab("Discover");
  await until(() =>
    screen.UNSAFE_queryAllByType(Image).some(({ props }) => props.source.uri.endsWith(".svg")),
  );
});
