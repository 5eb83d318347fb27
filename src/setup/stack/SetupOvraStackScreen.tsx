import { useEffect } from "react";
import { useStore } from "react-redux";

import { i18n } from "@/i18n";
import { leaveOnce } from "@/navigation/go";
import type { Navigation } from "@/navigation/params";
import { screenOf } from "@/navigation/screens";
import { fetchDashboard } from "@/store/actions/fetching";
import { type RootState, useAppDispatch } from "@/store/hooks";
import { BackButton, UnderArrowButton } from "@/ui/header";
import { createStack } from "@/ui/stack";

import { leaveAccessPoint } from "../access_point/ConnectivityManager";
import { SetupConnectPowerScreen } from "../access_point/SetupConnectPowerScreen";
import { SetupConnectWifiScreen } from "../access_point/SetupConnectWifiScreen";
import { SetupTapOvraScreen } from "../access_point/SetupTapOvraScreen";
import { ScanOvraEListScreen } from "../bluetooth/ScanOvraEListScreen";
import { ScanOvraEScreen } from "../bluetooth/ScanOvraEScreen";
import { SetupOvraEConnectPowerScreen } from "../bluetooth/SetupOvraEConnectPowerScreen";
import { SetupTapOvraEScreen } from "../bluetooth/SetupTapOvraEScreen";
import { SelectOvraScreen } from "../choice/SelectOvraScreen";
import { SelectOvraSeriesScreen } from "../choice/SelectOvraSeriesScreen";
import { SetupPlugInPowerScreen } from "../choice/SetupPlugInPowerScreen";
import { SetupCompleteScreen } from "../complete/SetupCompleteScreen";
import { SetupOvraNameScreen } from "../complete/SetupOvraNameScreen";
import { HelpButtonContainer } from "../kit/help";
import { logged } from "../kit/logged";
import { SetupOvraEWifiEditScreen, SetupWifiEditScreen } from "../wifi_form/editScreens";
import { SetupMacAddressScreen } from "../wifi_form/SetupMacAddressScreen";
import { SetupOtherNetworkScreen } from "../wifi_form/SetupOtherNetworkScreen";
import { SetupSelectNetworkScreen } from "../wifi_form/SetupSelectNetworkScreen";

const help = () => <HelpButtonContainer />;

/** Without the hub's access point, the screen that has joined it has to come first again. */
function leaveHub({ navigation }: { navigation: Navigation }) {
  const goBack = () => {
    if (!navigation.isFocused()) return;
    leaveAccessPoint();
    navigation.pop(2);
  };
  return <BackButton onPress={goBack} />;
}

const SetupStack = createStack({
  SelectOvraSeries: { screen: SelectOvraSeriesScreen, header: "page" },
  SetupPlugInPower: { screen: SetupPlugInPowerScreen, title: "Setup" },
  SelectOvra: { screen: SelectOvraScreen, title: "Setup" },

  SetupConnectPower: {
    screen: SetupConnectPowerScreen,
    title: ({ type }) => i18n.t(type === "reset" ? "Update Wireless LAN settings" : "Setup Ovra"),
    left: ({ params }) => (params.type === "reset" ? "close" : "back"),
    right: help,
  },
  SetupConnectWifi: { screen: SetupConnectWifiScreen, title: "Connect to Ovra's Wi-Fi", right: help },
  SetupWifiEdit: { screen: SetupWifiEditScreen, title: "Wi-Fi Setup", left: leaveHub },
  SetupTapOvra: { screen: SetupTapOvraScreen },

  SetupOvraEConnectPower: {
    screen: SetupOvraEConnectPowerScreen,
    title: ({ type }) => i18n.t(type === "reset" ? "Update Wireless LAN settings" : "Setup"),
    left: "back",
  },
  ScanOvraE: { screen: ScanOvraEScreen, title: "Setup" },
  ScanOvraEList: { screen: ScanOvraEListScreen, title: "Devices", left: "close" },
  SetupOvraEWifiEditScreen: { screen: SetupOvraEWifiEditScreen, title: "Wi-Fi Setup" },
  SetupTapOvraE: { screen: SetupTapOvraEScreen, title: ({ title }) => title ?? "" },

  SetupSelectNetwork: { screen: SetupSelectNetworkScreen, title: "Select Wi-Fi Network" },
  SetupOtherNetwork: { screen: SetupOtherNetworkScreen, title: "Input Wi-Fi Network" },
  SetupMacAddress: { screen: SetupMacAddressScreen, title: "MAC address" },

  SetupComplete: {
    screen: SetupCompleteScreen,
    title: "Setup Completed",
    left: "none",
    options: { gestureEnabled: false },
  },
  SetupOvraName: { screen: SetupOvraNameScreen, title: "Edit device name" },

  ConfirmDeleteAccount: {
    screen: screenOf("ConfirmDeleteAccount"),
    title: "Delete Account",
    left: ({ navigation }) => <UnderArrowButton onPress={() => leaveOnce(navigation)} />,
  },
});

export default function SetupOvraStackScreen() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();

  // A hub that was handed a device code may register after its set-up was given up.
  useEffect(() => {
    const codeNow = () => store.getState().setup.deviceCode;
    const codeBefore = codeNow();
    return () => {
      if (codeNow() !== codeBefore) void logged(dispatch(fetchDashboard()), "the refresh after the set-up");
    };
  }, [dispatch, store]);

  return <SetupStack />;
}
