import { File, Paths } from "expo-file-system";
import { Linking } from "react-native";

import { settings } from "@/api/settings";
import { geofences } from "@/platform/geofences";
import { RouteBAuthStore } from "@/platform/routeBStore";
import { secureStorage } from "@/platform/secureStorage";

import {
  answer,
  device,
  emit,
  fill,
  launch,
  native,
  os,
  panel,
  press,
  requests,
  settle,
  signIn,
  told,
  until,
} from "./support";

/** Gives the copy of the account that widgets and the watch read. */
const mirrored = () => new File(Object.values(Paths.appleSharedContainers)[0]!, "account.json").text();

it("signs in by mail and runs the air conditioner", async () => {
  const household = await panel("world", { name: "family" });
  launch();
  await press("Login");
  // Keyboards put a blank behind the address that they suggest.
  await fill("Email", `${household.email} `);
  await press("Next");
  await told("Check your email");

  await press(/Open.*mail/i);
  if (os === "ios") {
    const { buttons } = await answer("Mail");
    expect(buttons.map(({ text }) => text)).toEqual(["Mail", "Cancel"]);
  }
  const [mail] = await panel("mails");
  await signIn(mail.link);
  if (os === "ios") expect(Linking.openURL).toHaveBeenCalledWith("message://");
  else expect(native("ExpoIntentLauncher", "startActivity")).toHaveBeenCalledTimes(1);

  await press(/^Air conditioner/);
  await press("Cool", "tab");
  await told("Successfully Sent");
  expect(await requests("/aircon_settings")).toMatchObject([
    { body: { operation_mode: "cool" }, status: 200, headers: { "x-client-type": os } },
  ]);

  // A geofence starts the application in the pocket, too.
  device.isLocked = true;
  const login = await secureStorage.getItem("auth", { service: settings.secureStoreService });
  expect(login).toContain(household.email);
  device.isLocked = false;
});

it("keeps nothing acting for the user after the logout, and the Route B pairs for the next login", async () => {
  const pair = { id: "id", password: "secret" };
  await RouteBAuthStore.setValue(pair, "1", "user-haruka");
  const deleteToken = native("NativeRNFBTurboMessaging", "deleteToken");
  const before = deleteToken.mock.calls.length;
  await until(async () => (await geofences.getGeofences()).length);
  if (os === "ios") {
    emit("AppState", "appStateDidChange", { app_state: "inactive" });
    await settle();
    emit("AppState", "appStateDidChange", { app_state: "active" });
    expect(await mirrored()).toContain("Haruka");
  }
  await press("Close");
  await press("Settings");
  await press(/^Haruka/);
  await press("Logout");
  await until(() => deleteToken.mock.calls.length > before);
  expect(await geofences.getGeofences()).toEqual([]);
  if (os === "ios") {
    const toldWatch = () => native("RNWatch", "sendMessage").mock.lastCall?.[0].accessToken;
    await until(() => toldWatch() === "");
    expect(await mirrored()).not.toContain("Haruka");
  }
  expect(await RouteBAuthStore.entries("user-haruka")).toEqual({ 1: pair });
  await RouteBAuthStore.removeAll("user-haruka");
  expect(await RouteBAuthStore.entries("user-haruka")).toEqual({});
});
