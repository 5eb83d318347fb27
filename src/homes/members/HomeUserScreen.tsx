/*
 * Shows a member's name and joining date and, for the owner, the actions on that guest.
 * Transferring ownership only opens the next screen, which asks and sends for itself. Removing is
 * done here: the question comes first, then the request, then a message, and closing that message
 * leaves the screen.
 */
import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { getFormattedDateFromCountry } from "@/model/home";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { useAppDispatch } from "@/store/hooks";
import { useCountry, useIsOwner } from "@/store/selectors";
import { useRequest } from "@/ui/bound";
import { CellStyleButton, OutlinedButton } from "@/ui/buttons";
import { CellGroup, OneLineCell, OneLineWithRightTextCell } from "@/ui/cells";
import { askToConfirm, tell } from "@/ui/dialogs";
import { Screen } from "@/ui/screen";

import { removeGuestUserFromHome } from "../state";

export function HomeUserScreen(props: ScreenProps<"HomeUser">) {
  const { home, selectedHomeUser } = props.params;
  const { nickname, joinedAt } = selectedHomeUser;
  const isOwner = useIsOwner(home.id);
  const country = useCountry();
  // Others get no footer at all, so the request and its buttons don't exist for them.
  return (
    <Screen footer={isOwner && <GuestActions {...props} />}>
      <CellGroup title={i18n.t("USER INFO")}>
        <OneLineCell label={nickname} />
        <OneLineWithRightTextCell
          label={i18n.t("Joined")}
          rightText={joinedAt && getFormattedDateFromCountry(joinedAt, country)}
        />
      </CellGroup>
    </Screen>
  );
}

function GuestActions({ params: { home, selectedHomeUser }, navigation }: ScreenProps<"HomeUser">) {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  const question = {
    title: i18n.t("Remove guest"),
    message: i18n.t("Are you sure you would like to remove {{name}}? This action cannot be undone.", {
      name: selectedHomeUser.nickname,
    }),
    label: i18n.t("Yes, remove"),
  };
  const outcome = {
    title: i18n.t("User removed"),
    message: i18n.t("User has been removed successfully."),
    label: i18n.t("Close"),
  };
  const removeGuest = () =>
    run({
      // The user id comes first here, while the ownership transfer takes the home id first, so
      // mind the order when changing either call.
      write: () => dispatch(removeGuestUserFromHome(selectedHomeUser.id, home.id)),
      // The screen shows a guest who is gone by now, so it closes once the message is dismissed.
      leave: () => tell(outcome, () => leaveOnce(navigation)),
    });
  return (
    <>
      <CellStyleButton
        isTextCentered
        itemId={GAScreenItemID.HomeUser_TransferOwnership_Button}
        label={i18n.t("Transfer ownership")}
        onPress={() => navigation.navigate("HomeTransferOwnership", { selectedHome: home, selectedHomeUser })}
      />
      <OutlinedButton
        itemId={GAScreenItemID.HomeUser_RemoveGuest_Button}
        label={i18n.t("Remove guest")}
        onPress={() => askToConfirm(question, removeGuest)}
        variant="danger"
      />
    </>
  );
}
