import { useState } from "react";
import { ScrollView, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { CountryLinking, URLs } from "@/api/links";
import { deviceCellProps } from "@/homes/shared/DeviceStatus";
import { i18n } from "@/i18n";
import { DeviceCapability } from "@/model/device";
import type { HomeDashboard } from "@/model/home";
import type { ScreenProps } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";
import { Button } from "@/ui/buttons";
import { CellGroup, OneLineTouchableCell, TwoLineTouchableCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { Screen, ScreenPicture } from "@/ui/screen";
import { ModalSheet } from "@/ui/sheets";
import { BodyText } from "@/ui/text";

import { HomeListItem } from "../list/HomeListItem";
import { MatterIcon, ShopBannerPicture, ShortcutsIcon } from "./pictures";

const matterDevicesOf = ({ dashboard }: HomeDashboard) =>
  dashboard.devices.filter((device) => device.capabilityIncludes(DeviceCapability.HasMatter));

export function SelectAppleSiriScreen({ navigation }: ScreenProps<"SelectAppleSiri">) {
  const homes = useAppSelector(({ account }) => account.homes);
  const [showsShop, setShowsShop] = useState(false);
  const matterPressed = () => {
    const homesWithMatter = homes.filter((entry) => matterDevicesOf(entry).length > 0);
    if (homesWithMatter.length === 0) setShowsShop(true);
    else navigation.navigate("SelectAppleSiriHome", { homesWithMatter });
  };
  return (
    <Screen>
      <CellGroup style={{ marginTop: 24 }}>
        <OneLineTouchableCell
          itemId={GAScreenItemID.AppleSiri_Item_Cell}
          label={i18n.t("Matter")}
          leftElement={<MatterIcon />}
          onPress={matterPressed}
          rightElement={<ChevronIcon />}
        />
        <OneLineTouchableCell
          itemId={GAScreenItemID.AppleSiri_Item_Cell}
          label={i18n.t("Shortcut App")}
          leftElement={<ShortcutsIcon />}
          onPress={() => CountryLinking.openURL(URLs.Siri)}
          rightElement={<ChevronIcon />}
        />
      </CellGroup>
      <ModalSheet
        isModalVisible={showsShop}
        label={i18n.t("Matter")}
        mobileModalHeight="60%"
        modalContainer={<GoToOvraNanoShopView />}
        onClosePressed={() => setShowsShop(false)}
      />
    </Screen>
  );
}

const GoToOvraNanoShopView = () => (
  <View style={{ flex: 1, gap: 16, paddingHorizontal: 16, paddingBottom: 8 }}>
    <ScrollView contentContainerStyle={{ flexGrow: 1, gap: 24 }}>
      <BodyText>
        {i18n.t("You need to have a Tavelo Ovra nano device to use the Matter linkage feature.")}
      </BodyText>
      <ScreenPicture height={270} minHeight={64} width={480}>
        <ShopBannerPicture height="100%" width="100%" />
      </ScreenPicture>
    </ScrollView>
    <Button
      itemId={GAScreenItemID.SelectAppleSiri_PurchaseTaveloOvraNano_Button}
      label={i18n.t("Purchase Tavelo Ovra nano")}
      onPress={() => CountryLinking.openURL(URLs.AmazonTaveloOvraNano)}
    />
  </View>
);

export const SelectAppleSiriHomeScreen = ({ params, navigation }: ScreenProps<"SelectAppleSiriHome">) => (
  <Screen>
    <CellGroup style={{ marginTop: 24 }}>
      {params.homesWithMatter.map((entry) => (
        <HomeListItem
          home={entry.home}
          homePressed={() =>
            navigation.navigate("SelectAppleSiriDevice", { matterDevices: matterDevicesOf(entry) })
          }
          key={entry.home.id}
        />
      ))}
    </CellGroup>
  </Screen>
);

export const SelectAppleSiriDeviceScreen = ({ params, navigation }: ScreenProps<"SelectAppleSiriDevice">) => (
  <Screen>
    <CellGroup style={{ marginTop: 24 }}>
      {params.matterDevices.map((device) => (
        <TwoLineTouchableCell
          {...deviceCellProps(device)}
          itemId={GAScreenItemID.AppleSiri_Device_Cell}
          key={device.id}
          onPress={() => navigation.navigate("OpenCommissioningWindow", { device })}
          rightElement={<ChevronIcon />}
        />
      ))}
    </CellGroup>
  </Screen>
);
