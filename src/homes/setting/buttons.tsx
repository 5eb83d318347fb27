/*
 * Holds the buttons at the end of a home's settings: a guest can leave the home, while an owner
 * can delete it or start moving hubs to another one. Leaving and deleting share one path, in which
 * the user confirms, the screen closes, and the request runs together with a switch to another
 * home. Moving fetches the home's items first, and goes on to the selection only if there is a hub
 * to move and another home to take it.
 */
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import type { Home } from "@/model/home";
import { leaveOnce, leaveUnasked, useScreenNavigation } from "@/navigation/go";
import { type AppThunk, useAppDispatch, useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { CellStyleButton, OutlinedButton } from "@/ui/buttons";
import { askToConfirm, tell } from "@/ui/dialogs";

import {
  deleteHome,
  fetchHomeItems,
  type HomeItems,
  removeLoggedUserFromHome,
  switchAwayFrom,
} from "../state";

/** The screen closes first, since the home that it shows is about to vanish. */
function useRemoval(home: Home, remove: (home: Home) => AppThunk, alertTitle?: string) {
  const dispatch = useAppDispatch();
  const navigation = useScreenNavigation();
  const { run } = useRequest({ alertTitle });
  return () => {
    // The settings screen asks before it drops an edited name. That question would be pointless
    // for a home that is being removed, so the screen leaves without it.
    leaveUnasked(() => leaveOnce(navigation));
    // The switch is handed over apart from the removal, as its refresh: the removal is what the
    // user asked for, and the switch only settles which home is current afterwards.
    return run({ write: () => dispatch(remove(home)), refresh: () => dispatch(switchAwayFrom(home)) });
  };
}

export function GuestButtons({ home, name }: { home: Home; name: string }) {
  const leaveHome = useRemoval(home, removeLoggedUserFromHome);
  const question = {
    title: i18n.t("Leave home"),
    message: i18n.t(
      'Are you sure you would like to remove yourself from this Home "{{name}}"? This action cannot be undone.',
      { name },
    ),
    label: i18n.t("Yes, leave"),
  };
  return (
    <OutlinedButton
      itemId={GAScreenItemID.HomeSetting_LeaveHome_Button}
      label={i18n.t("Leave Home")}
      onPress={() => askToConfirm(question, leaveHome)}
      style={{ marginTop: 32 }}
      variant="danger"
    />
  );
}

export function OwnerButtons({ home }: { home: Home }) {
  const dispatch = useAppDispatch();
  const navigation = useScreenNavigation();
  const { run } = useRequest();
  // The comparison is by id, so a newer copy of the same home doesn't count as another one. With
  // homes "one" and "two" the owner of "one" can move hubs; with "one" alone the result is false.
  const hasOtherHome = useAppSelector(({ account }) =>
    account.settings.homes.some(({ id }) => id !== home.id),
  );
  // Only deletion brings its own alert title; leaving a home passes none.
  const removeHome = useRemoval(home, deleteHome, i18n.t("Failed to delete"));

  // The freshly fetched dashboard decides here, not the one in the store. The missing hub is
  // reported before the missing second home, so an owner who lacks both sees only the first
  // message.
  const beginMove = ({ homeDashboard, automations }: HomeItems) => {
    const title = i18n.t("Transfer Ovra");
    if (homeDashboard.dashboard.devices.length === 0)
      tell({ title, message: i18n.t("Please add a Ovra to this Home if you want to transfer a Ovra.") });
    else if (!hasOtherHome)
      tell({
        title,
        message: i18n.t("Please create a new Home or join a Home if you want to transfer a Ovra."),
      });
    else navigation.navigate("SelectOvraToMove", { home, automations: automations.home_appliances });
  };
  const question = {
    title: i18n.t("Delete Home"),
    message: i18n.t("Are you sure you would like to remove this Home? This action cannot be undone."),
    label: i18n.t("Yes, delete"),
  };
  return (
    <View style={{ marginTop: 32, gap: 16 }}>
      <CellStyleButton
        isTextCentered
        itemId={GAScreenItemID.HomeSetting_TransferOvraToAnotherHome_Button}
        label={i18n.t("Transfer Ovra to Another Home")}
        onPress={() => void run({ write: () => dispatch(fetchHomeItems(home.id)), leave: beginMove })}
      />
      <OutlinedButton
        itemId={GAScreenItemID.HomeSetting_DeleteHome_Button}
        label={i18n.t("Delete Home")}
        onPress={() => askToConfirm(question, removeHome)}
        variant="danger"
      />
    </View>
  );
}
