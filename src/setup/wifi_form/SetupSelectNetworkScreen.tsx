import { useEffect } from "react";
import { Path } from "react-native-svg";

import { GAScreenItemID } from "@/api/analytics";
import { Canvas } from "@/assets/pictures";
import { blufiGetWifiList2 } from "@/blufi/shared";
import { blufiBluetoothWiFiScanning } from "@/blufi/state/actions";
import { i18n } from "@/i18n";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { clock } from "@/platform/clock";
import { Actions } from "@/store/action";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { BlufiStateCondition } from "@/store/slices/blufi";
import { CellGroup, OneLineTouchableCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { Screen } from "@/ui/screen";
import { LoadingOverlay } from "@/ui/sheets";
import { useTheme } from "@/ui/theme";
import { getTestID } from "@/ui/utils";

import { FooterLink, SetupWiFiNotice } from "../kit/texts";

/** If the hub has not answered a new scan within this time, the old list stays. */
const RESCAN_LIMIT = 30_000;

const BARS = ["M12 18.5v.1", "M7.4 14A6.5 6.5 0 0 1 16.6 14", "M3.2 9.6A12.5 12.5 0 0 1 20.8 9.6"];

function SignalIcon({ rssi }: { rssi: number }) {
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  const bars = rssi > -67 ? 3 : rssi > -80 ? 2 : 1;
  return (
    <Canvas aria-hidden size={[24, 24]}>
      {BARS.map((d, index) => (
        <Path
          d={d}
          fill="none"
          key={d}
          opacity={index < bars ? 1 : 0.2}
          stroke={highEmphasis}
          strokeLinecap="round"
          strokeWidth={index === 0 ? 4 : 2.5}
        />
      ))}
    </Canvas>
  );
}

export function SetupSelectNetworkScreen({ navigation }: ScreenProps<"SetupSelectNetwork">) {
  const dispatch = useAppDispatch();
  const networks = useAppSelector(({ setup }) => setup.networks);
  const isConnected = useAppSelector(({ blufi }) => blufi.condition === BlufiStateCondition.Connected);
  const isScanning = useAppSelector(({ blufi }) => blufi.wifiScanning) && isConnected;

  useEffect(
    () =>
      isScanning ? clock.after(RESCAN_LIMIT, () => dispatch(blufiBluetoothWiFiScanning(false))) : undefined,
    [isScanning, dispatch],
  );

  // Without a Bluetooth connection the screen before the form has to reach the hub again.
  const rescan = () => (isConnected ? void dispatch(blufiGetWifiList2()) : navigation.pop(2));
  const choose = (ssid: string) => {
    dispatch(Actions.SelectNetwork({ ssid }));
    leaveOnce(navigation);
  };

  return (
    <Screen footer={<FooterLink label={i18n.t("Rescan Wi-Fi Networks")} onPress={rescan} />}>
      <SetupWiFiNotice style={{ marginTop: 24, marginBottom: 24 }} />
      <CellGroup
        note={
          networks.length === 0 &&
          i18n.t(
            "If you can't find the SSID, make sure your Wi-Fi router supports 2.4GHz and then use the Set up nearby.",
          )
        }
      >
        {networks.map(({ ssid, rssi }, index) => (
          <OneLineTouchableCell
            itemId={GAScreenItemID.SelectNetwork_Cell}
            key={`network-${ssid}-${index}`}
            label={ssid}
            onPress={() => choose(ssid)}
            rightElement={<SignalIcon rssi={rssi} />}
          />
        ))}
        <OneLineTouchableCell
          itemId={GAScreenItemID.SelectOtherNetwork_Cell}
          label={i18n.t("Connect to other Wi-Fi Network")}
          onPress={() => navigation.navigate("SetupOtherNetwork")}
          rightElement={<ChevronIcon />}
          testID={getTestID("SetupSelectNetworkScreen_SelectOtherNetwork")}
        />
      </CellGroup>
      <LoadingOverlay visible={isScanning} />
    </Screen>
  );
}
