import { FlatList } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { useAppSelector } from "@/store/hooks";
import { CellSeparatorWithBackground } from "@/ui/cells";
import { calculateBottomSpace } from "@/ui/layout";
import { useTheme } from "@/ui/theme";

import { HomeListItem } from "./HomeListItem";
import { AddHomeButton, SettingsFooter, SettingsHeader, type SettingsListProps } from "./sections";
import { Upcoming } from "./Upcoming";
import { useOutsidePages } from "./useOutsidePages";

export function SettingsFlatList(props: SettingsListProps) {
  const insets = useSafeAreaInsets();
  const pages = useOutsidePages();
  const { themeCellStyle } = useTheme();
  const hasUser = useAppSelector((state) => state.account.user !== undefined);
  const storedHomes = useAppSelector((state) => state.account.settings.homes);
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
      contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: calculateBottomSpace(insets.bottom) }}
      data={homes}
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
          />
        </Upcoming>
      )}
    />
  );
}
