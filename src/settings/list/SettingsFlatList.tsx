import { FlatList } from "react-native";

import { useAppSelector } from "@/store/hooks";
import { CellSeparatorWithBackground } from "@/ui/cells";
import { column } from "@/ui/screen";
import { useTheme } from "@/ui/theme";

import { HomeListItem } from "./HomeListItem";
import { AddHomeButton, SettingsFooter, SettingsHeader, type SettingsListProps } from "./sections";
import { Upcoming } from "./Upcoming";
import { useOutsidePages } from "./useOutsidePages";

export function SettingsFlatList(props: SettingsListProps) {
  const pages = useOutsidePages();
  const { themeCellStyle } = useTheme();
  const hasUser = useAppSelector((state) => state.account.user !== undefined);
  const storedHomes = useAppSelector((state) => state.account.settings.homes);
  const updates = useAppSelector((state) => state.fota.homeUpdatableDevices);
  const homes = hasUser ? storedHomes : [];

  return (
    <FlatList
      ListFooterComponent={
        <>
          {homes.length > 0 && (
            <Upcoming isReady={props.isInitialized} style={themeCellStyle.lastItem}>
              <AddHomeButton onPress={props.addNewHomePressed} />
            </Upcoming>
          )}
          <SettingsFooter {...props} pages={pages} />
        </>
      }
      ListHeaderComponent={hasUser ? <SettingsHeader {...props} pages={pages} /> : null}
      contentContainerStyle={[column, { paddingBottom: 24 }]}
      data={homes}
      extraData={updates}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <Upcoming
          isReady={props.isInitialized}
          style={index === 0 ? themeCellStyle.firstItem : themeCellStyle.item}
        >
          {index > 0 && <CellSeparatorWithBackground />}
          <HomeListItem
            home={item}
            homePressed={props.homePressed}
            testID={`SettingsFlatList_HomeListItem${index}`}
            updatableDevices={updates[item.id]}
          />
        </Upcoming>
      )}
    />
  );
}
