/*
 * Gets a link for a device from the cloud and opens the retailer's app with it, by a different
 * route on iOS and Android. When the app can't be opened, an alert offers the store page instead.
 */
import { GAScreenItemID } from "@/api/analytics";
import { client } from "@/api/client";
import { describeError } from "@/api/errors";
import { Linking, URLs } from "@/api/links";
import { i18n } from "@/i18n";
import type { Device } from "@/model/device";
import { Alert } from "@/platform/alert";
import { intents } from "@/platform/intents";
import { phone } from "@/platform/phone";
import { useAppDispatch } from "@/store/hooks";
import { useOpenLink, useRequest } from "@/ui/bound";

import { zeelLinkingInit } from "../state";

/**
 * The keys must match the values of phone.os, which picks the entry. Each store has two analytics
 * items, to tell the install button from the alert.
 */
const STORES = {
  ios: {
    page: URLs.ZeelStoreiOS,
    buttonItem: GAScreenItemID.ZeelIOSAppInstallLink,
    alertItem: GAScreenItemID.ZeelIOSStoreLink,
  },
  android: {
    page: URLs.ZeelStoreAndroid,
    buttonItem: GAScreenItemID.ZeelAndroidAppInstallLink,
    alertItem: GAScreenItemID.ZeelAndroidStoreLink,
  },
};

/** The hook opens the retailer's own app, or its page in the store. */
export function useRetailerApp() {
  const dispatch = useAppDispatch();
  const openLink = useOpenLink();
  const { run } = useRequest();
  const store = STORES[phone.os];

  const offerInstallation = () =>
    Alert.alert("", i18n.t("The latest ze Denki application is not installed."), [
      { text: i18n.t("OK") },
      { text: i18n.t("Install"), onPress: () => openLink(store.page, store.alertItem) },
    ]);

  // Asks before opening, so a missing app leads to the offer.
  const openOnIOS = async (url: string) => {
    if (await Linking.canOpenURL(url)) openLink(url, GAScreenItemID.ZeelIOSCanOpenLink);
    else offerInstallation();
  };
  // Android answers only after the other app has closed, when the new token may be here, so the old one is cleared
  // first.
  const openOnAndroid = (url: string) => {
    dispatch(zeelLinkingInit());
    // The promise is neither awaited nor returned, so the request in run ends without waiting for
    // the other app to close.
    intents.launchOtherApplicationWithScheme(url).catch((failure: unknown) => {
      console.log("IntentModule.launchOtherApplicationWithScheme fail: ", describeError(failure));
      offerInstallation();
    });
  };
  const open = async (device: Device) => {
    // A failure here goes to run and doesn't offer the installation.
    const { url } = await client.GetZeelLink(device);
    return phone.os === "ios" ? openOnIOS(url) : openOnAndroid(url);
  };

  return {
    openApp: (device: Device) => void run({ write: () => open(device) }),
    install: () => openLink(store.page, store.buttonItem),
  };
}
