import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import type { Home } from "@/model/home";
import { useAppSelector } from "@/store/hooks";
import { UpdateBadgeWithValue } from "@/ui/buttons";
import { TwoLineTouchableCell } from "@/ui/cells";
import { ChevronIcon, Icon, IconName } from "@/ui/icons";
import { useTheme } from "@/ui/theme";
import { getTestID } from "@/ui/utils";

interface HomeListItemProps {
  home: Home;
  homePressed: (home: Home) => void;
  testID?: string;
}

export function describeMembership({ users }: Pick<Home, "users">, userId: string | undefined): string {
  const isOwner = users.some(({ id, role }) => id === userId && role === "owner");
  const role = i18n.t(isOwner ? "Owner" : "Guest");
  return users.length === 1
    ? i18n.t("{{role}} / 1 member", { role })
    : i18n.t("{{role}} / {{number}} members", { role, number: users.length });
}

export function HomeListItem({ home, homePressed, testID }: HomeListItemProps) {
  const { themeColors } = useTheme();
  const userId = useAppSelector((state) => state.account.user?.id);
  const updates = useAppSelector((state) => state.fota.homeUpdatableDevices[home.id]);
  const updateCount = Object.values(updates ?? {}).filter(Boolean).length;

  return (
    <TwoLineTouchableCell
      description={describeMembership(home, userId)}
      itemId={GAScreenItemID.Settings_Home_Cell}
      label={home.name}
      leftElement={
        <Icon color={themeColors.elements.primary.highEmphasis} name={IconName.ControlHome} size={32} />
      }
      onPress={() => homePressed(home)}
      rightElement={
        <View style={{ flexDirection: "row", alignItems: "center", gap: 8 }}>
          {updateCount > 0 && <UpdateBadgeWithValue updateBadgeValue={String(updateCount)} />}
          <ChevronIcon />
        </View>
      }
      testID={getTestID(testID)}
    />
  );
}
