/*
 * Explains what giving a home to a guest means, asks once more and then sends the transfer. The
 * button opens the question, a yes starts the request, and its leave step reports the outcome
 * before going back to the home's settings. The card with the two parties is only a picture and
 * takes no part in the request.
 */
import { StyleSheet, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { backTo } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { askToConfirm, tell } from "@/ui/dialogs";
import { IconName } from "@/ui/icons";
import { Screen } from "@/ui/screen";
import { BodyText, SubheadlineText, Title1BoldText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { CellIcon } from "../shared/cells";
import { transferHomeOwnershipTo } from "../state";

export function HomeTransferOwnershipScreen({ params, navigation }: ScreenProps<"HomeTransferOwnership">) {
  const { selectedHome: home, selectedHomeUser: guest } = params;
  const dispatch = useAppDispatch();
  // While the request is busy the button is disabled, so a second transfer can't be started from
  // it.
  const { run, busy } = useRequest();
  // The same text serves the screen and the question, so the user confirms exactly what the screen
  // explained.
  const explanation = i18n.t(
    "By transferring ownership to {{guestName}} in your home, you will no longer have ownership, and will remain as a guest in this home.",
    { guestName: guest.nickname },
  );
  const question = { title: i18n.t("Transfer ownership"), message: explanation, label: i18n.t("Transfer") };
  const outcome = {
    title: i18n.t("TITLE_Ownership_Transfer_Completed"),
    message: i18n.t("Ownership transfer has been successfully completed."),
  };
  const transfer = () =>
    run({
      write: () => dispatch(transferHomeOwnershipTo(home.id, guest.id)),
      // Going back waits for the message, since it is handed to tell as a callback. The target is
      // the home's settings and not the guest's screen, whose actions are meant for the owner.
      leave: () => tell(outcome, () => backTo(navigation, "HomeSetting", { home })),
    });

  return (
    <Screen
      contentStyle={{ paddingTop: 32, gap: 16 }}
      footer={
        <Button
          disabled={busy}
          itemId={GAScreenItemID.HomeTransferOwnership_TransferOwnership_Button}
          label={i18n.t("Transfer ownership")}
          onPress={() => askToConfirm(question, transfer)}
        />
      }
    >
      <Title1BoldText role="heading">{i18n.t("Transfer Ownership")}</Title1BoldText>
      <BodyText tone="secondary">{explanation}</BodyText>
      <HomeTransferOwnershipContainer />
    </Screen>
  );
}

/**
 * The captions are fixed; the guest's name appears only in the text above the card.
 */
function HomeTransferOwnershipContainer() {
  const { themeCellStyle } = useTheme();
  return (
    <View style={[themeCellStyle.roundRect, styles.card]}>
      <Party caption={i18n.t("You")} icon={IconName.ControlHome} />
      <View style={styles.arrow}>
        <CellIcon name={IconName.ArrowRight} />
      </View>
      <Party caption={i18n.t("Guest")} icon={IconName.Neutral} />
    </View>
  );
}

function Party({ icon, caption }: { icon: IconName; caption: string }) {
  const { surface } = useTheme().themeColors;
  return (
    <View style={{ alignItems: "center", gap: 8 }}>
      <View style={[styles.circle, { backgroundColor: surface.container }]}>
        <CellIcon name={icon} size={40} />
      </View>
      <SubheadlineText>{caption}</SubheadlineText>
    </View>
  );
}

/**
 * The arrow's box shares this height, so the arrow lines up with the middle of the circles, 40
 * down, and not with the middle of circle and caption together.
 */
const CIRCLE = 80;

const styles = StyleSheet.create({
  card: { flexDirection: "row", justifyContent: "center", gap: 24, marginTop: 16, paddingVertical: 32 },
  arrow: { height: CIRCLE, justifyContent: "center" },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: "center",
    justifyContent: "center",
  },
});
