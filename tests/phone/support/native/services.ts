// These stand-ins play push messages, analytics, crash reports and the watch.
import { ask, device, os, type Permission } from "../device";
import { done, playNativeModule } from "../play";

const FIREBASE_APP = { appConfig: { name: "[DEFAULT]" }, options: { messagingSenderId: "1" } };
const AUTHORIZATION: Record<Permission, number> = { undetermined: -1, denied: 0, granted: 1 };

playNativeModule("NativeRNFBTurboApp", {
  getConstants: () => ({
    NATIVE_FIREBASE_APPS: device.hasFirebase ? [FIREBASE_APP] : [],
    FIREBASE_RAW_JSON: "{}",
  }),
  eventsNotifyReady() {},
  eventsAddListener() {},
  eventsRemoveListener() {},
});
playNativeModule("NativeRNFBTurboUtils", {});
playNativeModule("NativeRNFBTurboMessaging", {
  getToken: async () => "push-token-of-this-phone",
  deleteToken: done,
  hasPermission: async () => AUTHORIZATION[device.permissions.notifications],
  requestPermission: async () => AUTHORIZATION[ask("notifications")],
  signalBackgroundMessageHandlerSet() {},
  completeNotificationProcessing() {},
});
playNativeModule("NativeRNFBTurboAnalytics", { logEvent: done, setUserId: done });

playNativeModule("RNSentry", {
  initNativeSdk: async () => true,
  captureEnvelope: async () => true,
  fetchNativeRelease: async () => ({ id: "com.tavelo.ovra", version: "1.0.0", build: "1" }),
  fetchNativeSdkInfo: async () => null,
  fetchNativeDeviceContexts: async () => ({
    breadcrumbs: [{ category: "http", data: { url: "https://cloud.example/1/emails/secret" } }],
  }),
  fetchModules: async () => null,
  disableNativeFramesTracking() {},
  setUser() {},
  setTag() {},
  setContext() {},
  addBreadcrumb() {},
});

if (os === "ios")
  playNativeModule("RNWatch", {
    getReachability: async () => true,
    sendMessage() {},
    replyToMessageWithId() {},
  });
