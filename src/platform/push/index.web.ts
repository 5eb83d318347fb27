/*
 * Simulates push messaging in the browser: messages come from the recorder's "push" events, and
 * the permission is the simulated one.
 */
import { permissions } from "../permissions";
import { onSend, perform } from "../recorder";
import type { Push } from "./contract";
import { makeRequest, needsPermission } from "./requestNotificationPermission";

const simulated: Omit<Push, "requestNotificationPermission"> = {
  start() {},
  getToken: async () => "push-token-of-this-browser",
  // This rejects when the panel lists "push" under `refusals`.
  deleteToken: () => perform("push", "deleteToken"),
  // The token never changes here.
  onTokenRefresh: () => () => {},
  onMessage: (listener) => onSend("push", listener),
  permissionStatus: () => permissions.check("POST_NOTIFICATIONS"),
  async requestPermission(rationale) {
    // Simulated Android below level 33 answers true without recording a request.
    return !needsPermission || (await permissions.request("POST_NOTIFICATIONS", rationale)) === "granted";
  },
};

export const push: Push = { ...simulated, requestNotificationPermission: makeRequest(simulated) };
