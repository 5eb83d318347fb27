import { FlatList } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { useAppSelector } from "@/store/hooks";
import { CellSeparatorWithBackground } from "@/ui/cells";
import { calculateBottomSpace } from "@/ui/layout";

import { HomeListItem } from "./HomeListItem";
import { AddHomeButton, SettingsFooter, SettingsHeader, type SettingsListProps } from "./sections";
import { useOutsidePages } from "./useOutsidePages";

export function SettingsFlatList(props: SettingsListProps) {
  const insets = useSafeAreaInsets();
  const pages = useOutsidePages();
  const hasUser = useAppSelector((state) => state.account.user !== undefined);
  const storedHomes = useAppSelector((state) => state.account.settings.homes);
  const homes = props.isInitialized && hasUser ? storedHomes : [];

  return (
    <FlatList
      ItemSeparatorComponent={CellSeparatorWithBackground}
      ListFooterComponent={
        <>
          {homes.length > 0 && <AddHomeButton onPress={props.addNewHomePressed} />}
          <SettingsFooter {...props} pages={pages} />
        </>
      }
      ListHeaderComponent={hasUser ? <SettingsHeader {...props} pages={pages} /> : null}
      contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: calculateBottomSpace(insets.bottom) }}
      data={homes}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <HomeListItem
          home={item}
          homePressed={props.homePressed}
          isFirst={index === 0}
          testID={`SettingsFlatList_HomeListItem${index}`}
        />
      )}
    />
  );
}
