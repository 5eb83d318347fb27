import { Linking } from "react-native";

import { answer, fill, launch, native, os, panel, press, requests, signIn, told } from "./support";

it("signs in by mail and runs the air conditioner", async () => {
  const household = await panel("world", { name: "family" });
  launch();
  await press("Login");
  await fill("Email", household.email);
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
});
