import { describe, expect, it } from "vitest";

import { parseLink } from "./parseLink";

const HOST = "https://link.example";

describe("parseLink", () => {
  it.each([
    ["tavelo-ovra://app/2/accounts/emails/abc1", { kind: "createAccount", code: "abc1" }],
    ["tavelo-ovra-dev://app/2/accounts/emails/abc1", undefined],
    [`${HOST}/app/2/accounts/emails?code=abc1`, { kind: "createAccount", code: "abc1" }],
    [`${HOST}/app/2/accounts/emails?code=ab-c1`, undefined],
    [`${HOST}.evil.example/app/2/accounts/emails?code=abc1`, undefined],
    [`${HOST}/app/2/accounts/me/emails?code=x`, { kind: "updateEmail", code: "x" }],
    [`${HOST}/alexa/link?code=a&state=b%20c`, { kind: "alexaLink", code: "a", state: "b c" }],
    [`${HOST}/alexa/link?code=a`, undefined],
    [`${HOST}/alexa/link?code=a&code=b&state=c`, undefined],
    ["tavelo-ovra-dev://app/1/qrio?code=a", { kind: "qrioAuth", code: "a", state: "" }],
    ["tavelo-ovra://app/1/invites?token=T1", { kind: "joinHome", token: "T1" }],
    [`${HOST}/app/1/shared_automations?id=a-1`, { kind: "sharedAutomation", id: "a-1" }],
    [`${HOST}/zeel/link?token=a-1`, { kind: "zeelLink", token: "a-1" }],
    [`${HOST}/launch/energy_saving_result?sn=1W1`, { kind: "energySavingResult", serialNumber: "1W1" }],
    [`${HOST}/launch`, undefined],
    [`${HOST}/app/1/emails/to%2Fken`, { kind: "login", token: "to/ken" }],
    ["tavelo-ovra://app/1/emails/token", { kind: "login", token: "token" }],
    [`${HOST}/app/1/emails/%E0%A4%A`, undefined],
    ["not a link", undefined],
  ])("%s", (url, intent) => {
    expect(parseLink(url, HOST)).toEqual(intent);
  });
});
