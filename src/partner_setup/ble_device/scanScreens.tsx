/*
 * Holds the two screens between choosing a hub and pairing a Bluetooth device. The first scans
 * through the hub, again for each new search text, and lists what was found. Pressing a row
 * initialises the setup state and passes the hub and the found device on as parameters. The second
 * asks for a name and an image, creates the appliance, and hands it to the pairing screen together
 * with the same hub.
 */
import { useEffect, useState } from "react";
import { Keyboard, ScrollView, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { client } from "@/api/client";
import type { FoundBleDevice } from "@/api/stream";
import { ConfirmApplianceView } from "@/appliance_setup/shared/confirm/ConfirmApplianceView";
import { useCreation } from "@/appliance_setup/shared/confirm/useCreation";
import { ListSpinner } from "@/appliance_setup/shared/ListSpinner";
import { init } from "@/appliance_setup/state/actions";
import { applianceOnceFor } from "@/appliance_setup/state/registrations";
import { i18n } from "@/i18n";
import { BlePrivateApplianceType } from "@/model/appliance";
import type { ScreenProps } from "@/navigation/params";
import { useAppDispatch } from "@/store/hooks";
import { CellGroup, FieldCell, TwoLineTouchableCell } from "@/ui/cells";
import { useLatest } from "@/ui/hooks";
import { ApplianceIconView, ChevronIcon, Icon, IconName } from "@/ui/icons";
import { column, Notice, Screen, useListStyles } from "@/ui/screen";
import { CommonColors, useTheme } from "@/ui/theme";

import { describeDevice, nameOf } from "./foundDevices";
import { useRawScan } from "./useRawScan";

/** The field searches when the user has finished typing: at the return key, or when the keyboard goes away. */
function SearchField({ onSearch }: { onSearch: (text: string) => void }) {
  const { mediumEmphasis } = useTheme().themeColors.elements.primary;
  const [text, setText] = useState("");
  // Return key, blur and the hiding keyboard can each report the same entry. That is harmless,
  // because setting an equal search text changes no state and so starts no further scan.
  const search = useLatest(() => onSearch(text));
  // Android's back gesture can hide the keyboard while the field keeps its focus, so blur alone
  // would miss that. The listener hears every keyboard, and must be removed with the field or it
  // would go on searching after the screen has closed.
  useEffect(() => {
    const subscription = Keyboard.addListener("keyboardDidHide", search);
    return () => subscription.remove();
  }, [search]);
  return (
    <CellGroup style={[column, { marginVertical: 16 }]}>
      <FieldCell
        aria-label={i18n.t("Name or MAC address")}
        autoCapitalize="none"
        autoCorrect={false}
        leftElement={<Icon color={mediumEmphasis} name={IconName.Search} size={24} />}
        maxLength={29}
        onBlur={search}
        onChangeText={setText}
        onSubmitEditing={search}
        placeholder={i18n.t("Name or MAC address")}
        returnKeyType="search"
        value={text}
      />
    </CellGroup>
  );
}

export function BleDeviceSetupScanScreen({
  params: { device },
  navigation,
}: ScreenProps<"BleDeviceSetupScan">) {
  const dispatch = useAppDispatch();
  // It starts empty, so opening the screen at once scans for all devices, before anything is
  // typed.
  const [searchText, setSearchText] = useState("");
  // The divider under the search field shows only while rows are scrolled beneath it. An offset of
  // 0, or a negative one when iOS bounces, hides it.
  const [isScrolled, setScrolled] = useState(false);
  // `found` is undefined while a scan has no result and after a failure, hence the empty default
  // for the list below. A new search therefore clears the old rows.
  const { found = [], problem, isScanning } = useRawScan(device, searchText);
  const listStyles = useListStyles();

  const choose = (bleDevice: FoundBleDevice) => {
    // A quick press on a second row would give its device the name of the first.
    if (!navigation.isFocused()) return;
    // The setup state is initialised before the navigation, so that the confirmation screen
    // doesn't start from what an earlier setup left.
    dispatch(init(BlePrivateApplianceType, "ico_ble_device"));
    navigation.navigate("ConfirmApplianceBleDevice", { device, bleDevice });
  };

  return (
    <Screen scroll={false}>
      <SearchField onSearch={setSearchText} />
      <View style={{ height: 1, backgroundColor: isScrolled ? CommonColors.divider : undefined }} />
      <ScrollView
        {...listStyles}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 0)}
        scrollEventThrottle={100}
      >
        {problem && <Notice text={problem} />}
        <CellGroup>
          {found.map((bleDevice, index) => (
            <TwoLineTouchableCell
              description={describeDevice(bleDevice)}
              itemId={GAScreenItemID.BleDevice_Cell}
              key={index}
              label={nameOf(bleDevice)}
              leftElement={<ApplianceIconView name="ico_ble_device" size={24} />}
              onPress={() => choose(bleDevice)}
              rightElement={<ChevronIcon />}
            />
          ))}
        </CellGroup>
        {isScanning && <ListSpinner />}
      </ScrollView>
    </Screen>
  );
}

/** The cloud has this one model for every device that the user drives by macros. */
const MODEL = "d471d6f5-014e-49bd-b8fd-00749e662192";

export function ConfirmApplianceBleDeviceScreen({
  params: { device, bleDevice },
  navigation,
}: ScreenProps<"ConfirmApplianceBleDevice">) {
  const dispatch = useAppDispatch();
  const create = useCreation();
  // The address goes out exactly as the scan reported it. Only the list shows it in capitals.
  const ble = { addr: bleDevice.ble_addr.addr, addr_type: bleDevice.ble_addr.type };
  const save = (nickname: string, image: string) =>
    create({
      // The write is keyed by the scanned device, while the name and image are those passed to
      // this save. The model is the same constant for whatever device was picked, so the address
      // and its type are what tell one from another.
      write: () => {
        const once = applianceOnceFor(bleDevice);
        const body = { ble, device: device.id, nickname, image, model: MODEL };
        return dispatch(once({ ...body, model_type: BlePrivateApplianceType }, client.CreateBleAppliance));
      },
      // Pairing needs the created appliance as well as the hub, so it can't be opened before the
      // write has delivered one.
      leave: (appliance) => navigation.navigate("BleDeviceSetupPairing", { device, appliance }),
    });
  return (
    <ConfirmApplianceView
      applianceType={BlePrivateApplianceType}
      initialName={nameOf(bleDevice)}
      onSave={save}
    />
  );
}
