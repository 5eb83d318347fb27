import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";

import { AlertHost } from "@/platform/alert";
import { GestureRoot } from "@/platform/gestureRoot";
import { incomingLinks } from "@/platform/incomingLinks";
import { PressReportProvider, ThemeProvider } from "@/ui/bound/providers";
import { TapCover, tapWatch } from "@/ui/press";
import { ErrorBoundary } from "@/ui/screen/ErrorBoundary";
import { ActionSheetProvider } from "@/ui/sheets/ActionSheet";
import { BusyOverlayHost } from "@/ui/sheets/overlay/busyOverlay";
import { CommonColors } from "@/ui/theme";

import { BackKeyHandler } from "./router/BackKeyHandler";
import { Router } from "./router/Router";
import { AccountRefresh } from "./start/AccountRefresh";
import { persistor, start, store } from "./start/launch";
import { LaunchScreen } from "./start/LaunchScreen";
import { StartupGate } from "./start/StartupGate";
import { StateResetter } from "./start/StateResetter";
import { StreamSubscriber } from "./stream/StreamSubscriber";
import * as watchers from "./watchers/watchers";

function useInitialUrl(): string | null {
  const [url, setUrl] = useState<string | null>(null);
  useEffect(() => void incomingLinks.initialUrl().then(setUrl), []);
  return url;
}

/**
 * Providers that live as long as the process wrap the start-up gate. Whatever belongs to an account is inside
 * it.
 */
export function App() {
  const initialUrl = useInitialUrl();
  return (
    <ErrorBoundary fallback={null} name="App">
      <Provider store={store}>
        <ThemeProvider>
          <GestureRoot style={styles.root} {...tapWatch}>
            <SafeAreaProvider initialMetrics={initialWindowMetrics}>
              <BackKeyHandler />
              <StartupGate loading={<LaunchScreen />} persistor={persistor} startupFunc={start}>
                <StateResetter persistor={persistor}>
                  <StreamSubscriber>
                    <PressReportProvider>
                      <ActionSheetProvider>
                        <AccountRefresh />
                        <watchers.UserUnitChanged />
                        <watchers.UserIdChanged />
                        <watchers.FcmTokenChanged />
                        <watchers.LoginEnded />
                        <watchers.FCMMessageReceived />
                        <watchers.ThemeChanged />
                        <watchers.ColorSchemeChanged />
                        <Router initialUrl={initialUrl} />
                      </ActionSheetProvider>
                    </PressReportProvider>
                  </StreamSubscriber>
                </StateResetter>
              </StartupGate>
              <TapCover />
              <BusyOverlayHost />
              <AlertHost />
            </SafeAreaProvider>
          </GestureRoot>
        </ThemeProvider>
      </Provider>
    </ErrorBoundary>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: CommonColors.taveloBlue.taveloBlue900 },
});
