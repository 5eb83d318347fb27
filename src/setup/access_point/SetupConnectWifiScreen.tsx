import { useEffect, useEffectEvent } from "react";

import { describeError } from "@/api/errors";
import { i18n, type TextKey } from "@/i18n";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { appState } from "@/platform/appState";
import { crashReporter } from "@/platform/crashReporter";
import { Actions } from "@/store/action";
import { useFlow } from "@/store/flow";
import { useAppDispatch } from "@/store/hooks";
import { useCountry } from "@/store/selectors";
import { tell } from "@/ui/dialogs";
import { Screen } from "@/ui/screen";
import { LoadingOverlay } from "@/ui/sheets";

import { hubTimeout } from "../kit/hubTimeout";
import { logged } from "../kit/logged";
import { postScan } from "../state/requests";
import {
  ConnectivityManager,
  leaveAccessPoint,
  openSystemWifiSettings,
  requestLocalNetwork,
} from "./ConnectivityManager";
import {
  handleConnectToOvraAPError,
  openWiFiSetting,
  tellScanFailure,
  toAppSettingsForAcceptLocalNetworkWithAlert,
} from "./dialogs";
import { SetupConnectWifiOpenWiFiSettingView, SetupConnectWifiScanWiFiInAppView } from "./instructions";
import { type JoinEffect, type JoinEvent, joinFlow, type JoinState } from "./joinFlow";

const CAPTIONS: Partial<Record<JoinState["step"], TextKey>> = {
  joining: "Scanning for Tavelo Ovra...",
  asking: "Scanning for Tavelo Ovra...",
  scanning: "Connected, scanning for Wi-Fi networks",
  waiting: "Waiting Tavelo Ovra is to be ready",
};

const bind = () => logged(ConnectivityManager.bindCurrentNetwork(), "binding the hub's network");

async function join(country: string): Promise<JoinEvent> {
  try {
    if ((await ConnectivityManager.isWifiEnabled()) && (await ConnectivityManager.isScanAlwaysAvailable())) {
      await ConnectivityManager.connectToOvraAP();
      return { type: "joined" };
    }
    tell(i18n.t("Please activate WiFi on your phone."), openSystemWifiSettings);
  } catch (error) {
    console.log("joining the hub's access point failed:", describeError(error));
    handleConnectToOvraAPError(error, country);
  }
  return { type: "gaveUp" };
}

async function askLocalNetwork(): Promise<JoinEvent> {
  try {
    await requestLocalNetwork();
  } catch (error) {
    crashReporter.addBreadcrumb({ message: "the local network was refused" });
    crashReporter.captureException(error);
    if (await toAppSettingsForAcceptLocalNetworkWithAlert()) return { type: "gaveUp" };
  }
  return { type: "localNetworkSettled" };
}

export function SetupConnectWifiScreen({ params: { home }, navigation }: ScreenProps<"SetupConnectWifi">) {
  const dispatch = useAppDispatch();
  const country = useCountry();
  const joinsInApp = ConnectivityManager.canConnectToOvraAPInApp();

  async function perform(effect: JoinEffect, send: (event: JoinEvent) => void) {
    switch (effect.type) {
      case "join":
        return send(await join(country));
      case "bind":
        return bind();
      case "leave":
        return leaveAccessPoint();
      case "askLocalNetwork":
        return send(await askLocalNetwork());
      case "scan": {
        // Android sends a request over the mobile network unless it is told otherwise.
        await bind();
        const hasScanned = await logged(dispatch(postScan()), "the hub's scan");
        return send({ type: hasScanned ? "scanned" : "scanFailed", scan: effect.scan });
      }
      case "select":
        return dispatch(Actions.SelectNetwork({ ssid: effect.ssid }));
      case "tellScanFailure":
        return tellScanFailure(() => send({ type: "retry" }));
      case "tellTimeout":
        return tell(hubTimeout(), () => leaveOnce(navigation));
      case "openForm":
        return navigation.navigate("SetupWifiEdit", { home });
    }
  }

  const [{ step }, send] = useFlow(joinFlow, { step: "initial", joinsInApp, isFocused: true }, perform);
  const happened = useEffectEvent((type: "focused" | "blurred" | "foregrounded") => send({ type }));
  useEffect(() => {
    const stops = [
      navigation.addListener("focus", () => happened("focused")),
      navigation.addListener("blur", () => happened("blurred")),
      appState.subscribe((state) => state === "active" && happened("foregrounded")),
    ];
    return () => stops.forEach((stop) => stop());
  }, [navigation]);

  const caption = CAPTIONS[step];
  return (
    <Screen>
      {joinsInApp ? (
        <SetupConnectWifiScanWiFiInAppView onPress={() => send({ type: "startPressed" })} />
      ) : (
        <SetupConnectWifiOpenWiFiSettingView onPress={openWiFiSetting} />
      )}
      <LoadingOverlay caption={caption && i18n.t(caption)} visible={caption !== undefined} />
    </Screen>
  );
}
