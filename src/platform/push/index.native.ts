import * as Notifications from "expo-notifications";

import { permissions } from "../permissions";
import { phone } from "../phone";
import type { Push } from "./contract";
import { makeRequest, needsPermission } from "./requestNotificationPermission";

const native: Omit<Push, "requestNotificationPermission"> = {
  async getToken() {
    const { data } = await Notifications.getDevicePushTokenAsync();
    return String(data);
  },
  onTokenRefresh(listener) {
    const subscription = Notifications.addPushTokenListener(({ data }) => listener(String(data)));
    return () => subscription.remove();
  },
  onMessage(listener) {
    const subscription = Notifications.addNotificationReceivedListener(({ request }) => {
      const { data } = request.content;
      listener(data?.message ?? data);
    });
    return () => subscription.remove();
  },
  async permissionStatus() {
    const { status } = await Notifications.getPermissionsAsync();
    return status;
  },
  async requestPermission(rationale) {
    if (!needsPermission) return true;
    if (phone.os === "ios") return (await Notifications.requestPermissionsAsync()).granted;
    return (await permissions.request("POST_NOTIFICATIONS", rationale)) === "granted";
  },
};

export const push: Push = { ...native, requestNotificationPermission: makeRequest(native) };
