/*
 * Lays out the whole settings page as one list, with the homes as its rows and the other sections
 * as header and footer. Homes and firmware updates come from the store, and a press on a row opens
 * that home's settings. While `isInitialized` is false, the rows are wrapped in `Upcoming` and
 * hold their place unseen.
 */
import { FlatList } from "react-native";

import { useScreenNavigation } from "@/navigation/go";
import { useAppSelector } from "@/store/hooks";
import { CellSeparatorWithBackground } from "@/ui/cells";
import { useListStyles } from "@/ui/screen";
import { useTheme } from "@/ui/theme";

import { HomeListItem } from "./HomeListItem";
import { AddHomeButton, SettingsFooter, SettingsHeader } from "./sections";
import { Upcoming } from "./Upcoming";

export function SettingsFlatList({ isInitialized }: { isInitialized: boolean }) {
  const navigation = useScreenNavigation();
  const { themeCellStyle } = useTheme();
  const listStyles = useListStyles();
  const hasUser = useAppSelector((state) => state.account.user !== undefined);
  const storedHomes = useAppSelector((state) => state.account.settings.homes);
  const updates = useAppSelector((state) => state.fota.homeUpdatableDevices);
  // Without a user the stored homes are left out, and with them the button for adding one. The
  // header goes too, but the footer with support and legal pages stays.
  const homes = hasUser ? storedHomes : [];

  // The rows read `updates` besides their item, so the list gets it as `extraData`. A separator is
  // drawn above each row but the first, and the add button below brings its own and takes the
  // style of the last item.
  return (
    <FlatList
      {...listStyles}
      ListFooterComponent={
        <>
          {homes.length > 0 && (
            <Upcoming isReady={isInitialized} style={themeCellStyle.lastItem}>
              <AddHomeButton />
            </Upcoming>
          )}
          <SettingsFooter isInitialized={isInitialized} />
        </>
      }
      ListHeaderComponent={hasUser ? <SettingsHeader /> : null}
      data={homes}
      extraData={updates}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <Upcoming
          isReady={isInitialized}
          style={index === 0 ? themeCellStyle.firstItem : themeCellStyle.item}
        >
          {index > 0 && <CellSeparatorWithBackground />}
          <HomeListItem
            home={item}
            homePressed={(home) => navigation.navigate("HomeSetting", { home })}
            testID={`SettingsFlatList_HomeListItem${index}`}
            updatableDevices={updates[item.id]}
          />
        </Upcoming>
      )}
    />
  );
}
