/*
 * Checks how a hub's status is read, compared and put into words, starting from one valid status
 * and changing single members.
 */
import { expect, it, vi } from "vitest";

import { OvraStatus, provisioningFailureDescription } from "./ovraStatus";

const json = {
  state: 4,
  reason: 0,
  device_code: 1,
  device_token: 0,
  mac: "10:52:1c:3b:4c:5d",
  rev: "Ovra-mini/2.0.1",
};

it("takes only the number 1 for a held code", () => {
  const codes = [1, 2, "1", true, undefined].map(
    (device_code) => new OvraStatus({ ...json, device_code }).deviceCode,
  );
  // The number 2, the text "1" and true all count as no code.
  expect(codes).toEqual([true, false, false, false, false]);
});

it("notices a change in any member", () => {
  const status = new OvraStatus(json);
  expect(status.equals(new OvraStatus(json))).toBe(true);
  expect(status.equals(undefined)).toBe(false);
  // Each entry differs from the base in one member, so a member that equals forgot would give true
  // here.
  const changes = [
    { state: 5 },
    { reason: 15 },
    { device_code: 0 },
    { device_token: 1 },
    { mac: "" },
    { rev: "Ovra/1" },
  ];
  expect(changes.map((change) => status.equals(new OvraStatus({ ...json, ...change })))).not.toContain(true);
});

it("names the hub by its server", () => {
  // An unknown or empty server name falls back to the plain hub name.
  const names = ["Ovra-mini/2.0.1", "Ovra/2.0.1", "nginx", ""].map((rev) =>
    new OvraStatus({ ...json, rev }).deviceDisplayName(),
  );
  expect(names).toEqual(["Tavelo Ovra mini", "Tavelo Ovra", "Tavelo Ovra", "Tavelo Ovra"]);
});

it("puts a failure in the words that set-up looks for", () => {
  const log = vi.spyOn(console, "log").mockReturnValue();
  expect([15, 202, 252, 300, 301].map(provisioningFailureDescription)).toEqual([
    "Password incorrect",
    "Password incorrect",
    "Please try again",
    "Disconnected from Ovra's Wi-Fi network",
    "Failed to connect to Wi-Fi",
  ]);
  // The five reasons above have their own messages. Reason 201 has none, so it gives the general
  // text and is logged once.
  expect(log).not.toHaveBeenCalled();
  expect(provisioningFailureDescription(201)).toBe("Failed to connect to Wi-Fi");
  expect(log).toHaveBeenCalledOnce();
  // The base has reason 0, which is no failure and gives an empty text.
  expect(new OvraStatus(json).errorDescription()).toBe("");
});
