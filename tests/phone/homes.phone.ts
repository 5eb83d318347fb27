import { requireNativeModule } from "expo";
import { Linking } from "react-native";

import {
  answer,
  comeBack,
  leave,
  leftFor,
  native,
  openLink,
  panel,
  press,
  sent,
  start,
  told,
} from "./support";

beforeAll(() => start());

it("joins a home by an invitation link", async () => {
  const { invitation } = await panel("household", { invitation: "Beach house" });
  openLink(invitation);
  await told(/invited to join “Beach house” by Sora/);
  await press("Join");
  await told("Welcome to Beach house");
  expect(await sent(`/1/invites/${invitation.split("=")[1]}`)).toMatchObject({ status: 200 });
  await press("Get started");
  await press("Settings");
  await press(/^Beach house/);
  await told("Leave Home");
  await press("Back");
});

it("links Alexa by the login in the browser when its application is missing", async () => {
  await press(/^Amazon Alexa/);
  await press("Next");
  await press("Set Up");
  await leftFor("/panel/partner?partner=Amazon+Alexa");
  const [page] = jest.mocked(Linking.openURL).mock.lastCall!;
  openLink(new URL(page).searchParams.get("back")!);
  await told("Congratulations!");
  await press("Done");
});

it("widens a home's circle on the phone's map", async () => {
  await press("Settings");
  await press("Owner / 3 members");
  await press("Tokyo's location");
  await press("Zoom out");
  await press("Save");
  expect(await sent("/home-tokyo/location")).toMatchObject({ body: { radius: "300" }, status: 200 });
});

it("copies a hub's serial number, and opens it to Matter under the phone's video player", async () => {
  await press(/^Entrance/);
  await press("Copy serial number");
  await answer("OK");
  expect(native("ExpoClipboard", "setStringAsync")).toHaveBeenCalledWith("0W125030002956", {});
  await press("Pairing");
  const play = jest.spyOn(requireNativeModule("ExpoVideo").VideoPlayer.prototype, "play");
  leave();
  comeBack();
  expect(play).toHaveBeenCalledTimes(1);
  await press("Start pairing");
  expect((await answer("OK")).message).toMatch(/^Your device is ready/);
});
