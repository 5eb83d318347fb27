/*
 * Finds the device that belongs to the scanned key and verifies it before the confirm screen
 * opens. The view scans for the UUID from the QR code and shows the match as a single cell. A tap
 * runs the checks on signal and earlier registration, then starts the verification. Its success
 * prepares the registration state and passes the Bluetooth address to onVerified, with which the
 * two exported screens navigate on.
 */
import { GAScreenItemID } from "@/api/analytics";
import type { FoundBleDevice } from "@/api/stream";
import { askToRegisterAgain } from "@/appliance_setup/shared/askToRegisterAgain";
import { ListSpinner } from "@/appliance_setup/shared/ListSpinner";
import { init } from "@/appliance_setup/state/actions";
import { i18n } from "@/i18n";
import type { Device } from "@/model/device";
import { leaveOnce, useScreenNavigation } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";
import { CellGroup, OneLineTouchableCell, SectionTitle } from "@/ui/cells";
import { ask } from "@/ui/dialogs";
import { ChevronIcon, Icon } from "@/ui/icons";
import { Notice, Screen } from "@/ui/screen";
import { LoadingOverlay } from "@/ui/sheets";
import { useTheme } from "@/ui/theme";

import type { SesameQRCode } from "./sesameKey";
import { isRegistered, SESAME5, SESAME_BOT, type SesameKind } from "./sesameKinds";
import { useSesameScan, useSesameVerification } from "./useSesameScan";

/** The strength is in dBm. */
const WEAKEST_GOOD_SIGNAL = -75;

/**
 * Resolves to true when the registration may go on. A signal of -75 or -60 passes without a
 * question; at -80 the user decides.
 */
const checkDistanceToDevice = async (rssi: number, deviceName: string): Promise<boolean> =>
  rssi >= WEAKEST_GOOD_SIGNAL ||
  ask(
    i18n.t(
      "The distance between the {{deviceName}} and Ovra may be too far for stable operation, but do you still want to register it?",
      { deviceName },
    ),
  );

interface ScanViewProps {
  kind: SesameKind;
  device: Device;
  qrcode: SesameQRCode;
  /**
   * Gets the address that the verification reports, which the confirm screen then sends with the
   * key.
   */
  onVerified: (addr: string) => void;
}

function SesameDeviceSetupScanView({ kind, device, qrcode: { productName, sk }, onVerified }: ScanViewProps) {
  const navigation = useScreenNavigation();
  const dispatch = useAppDispatch();
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  // Looks for the key's UUID among the account's appliances of this kind. The name plays no part,
  // so a renamed device is still recognised.
  const isKnown = useAppSelector((state) =>
    isRegistered(getAccountDashboard(state).controls, kind, sk.productUuid),
  );
  // The scan is tied to one UUID, hence a single found device and not a list.
  const { found, problem, isScanning } = useSesameScan(kind, device, sk.productUuid);
  // The type and icon are dispatched before the navigation, so they are on their way to the store
  // by the time the confirm screen opens.
  const { verify, isVerifying } = useSesameVerification(kind, device, (addr) => {
    dispatch(init(kind.applianceType, kind.icon));
    onVerified(addr);
  });

  // The questions come before verify, so a user who declines causes no verification.
  const choose = async ({ rssi, ble_addr }: FoundBleDevice) => {
    // Declining a weak signal leaves the screen, whereas declining to register a known device
    // again keeps the user here with the cell still in place.
    if (!(await checkDistanceToDevice(rssi, productName))) return leaveOnce(navigation);
    if (!isKnown || (await askToRegisterAgain())) verify(ble_addr.addr);
  };

  // The cell bears the product name from the QR code, so the user sees the name given in the
  // SESAME app and not what the device advertises.
  return (
    <Screen>
      <LoadingOverlay visible={isVerifying} />
      {isScanning && <SectionTitle label={i18n.t("Scanning for {{type}}", { type: kind.name })} />}
      {isScanning && <ListSpinner />}
      {problem && <Notice text={problem} />}
      {found && (
        <CellGroup style={{ marginTop: 24 }}>
          <OneLineTouchableCell
            itemId={GAScreenItemID.SesameDevice_Item_Cell}
            label={productName}
            leftElement={<Icon color={highEmphasis} name={kind.glyph} size={24} />}
            onPress={() => void choose(found)}
            rightElement={<ChevronIcon />}
          />
        </CellGroup>
      )}
    </Screen>
  );
}

/**
 * The params supply device and qrcode to the view, and with the address added they form the single
 * object that the confirm screen expects.
 */
export const SesameBotSetupScanScreen = ({ params, navigation }: ScreenProps<"SesameBotSetupScan">) => (
  <SesameDeviceSetupScanView
    {...params}
    kind={SESAME_BOT}
    onVerified={(addr) =>
      navigation.navigate("ConfirmApplianceSesameBot", { sesameBot: { ...params, addr } })
    }
  />
);

export const Sesame5SetupScanScreen = ({ params, navigation }: ScreenProps<"Sesame5SetupScan">) => (
  <SesameDeviceSetupScanView
    {...params}
    kind={SESAME5}
    onVerified={(addr) => navigation.navigate("ConfirmApplianceSesame5", { sesame5: { ...params, addr } })}
  />
);
