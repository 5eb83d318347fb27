/*
 * Shows the Route B credentials stored on the phone in a modal sheet and lets the user pick one
 * instead of typing it. The parent owns the state: it passes the pairs and the visibility, and
 * learns of a choice through `onChosen`. The sheet never hides itself, so the parent has to clear
 * `isVisible`.
 */
import { ScrollView, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { formatDate } from "@/i18n/dates";
import type { RouteBCredential } from "@/platform/routeBStore";
import { OutlinedButton } from "@/ui/buttons";
import { CellGroup, TwoLineTouchableCell } from "@/ui/cells";
import { ModalSheet } from "@/ui/sheets";
import { Caption2Text, CalloutText } from "@/ui/text";

import type { StoredPair } from "./storedPairs";

/**
 * Only the last four characters of each text stay readable. The password "abcdEFGH1234" appears as
 * "**** **** 1234".
 */
const masked = ({ id, password }: RouteBCredential) =>
  `${"**** ".repeat(8)}${id.slice(-4)}\n${"**** ".repeat(2)}${password.slice(-4)}`;

interface StoredPairsSheetProps {
  isVisible: boolean;
  /**
   * `savedAt` is both the row's key and its label, so two pairs must not share one.
   */
  pairs: StoredPair[];
  /**
   * The callback gets the whole pair, unmasked.
   */
  onChosen: (pair: RouteBCredential) => void;
  /**
   * "Enter manually" and the sheet's own close control both end here.
   */
  onClose: () => void;
}

export function StoredPairsSheet({ isVisible, pairs, onChosen, onClose }: StoredPairsSheetProps) {
  const content = (
    <View style={{ flex: 1, paddingTop: 12, paddingHorizontal: 16, gap: 16 }}>
      <CalloutText>{i18n.t("Do you want to use your stored Route B Auth. ID and password?")}</CalloutText>
      <ScrollView keyboardShouldPersistTaps="handled">
        <CellGroup>
          {pairs.map((pair) => (
            <TwoLineTouchableCell
              description={<Caption2Text tone="secondary">{masked(pair)}</Caption2Text>}
              itemId={GAScreenItemID.SelectSmartMeter_IdPassword_Cell}
              key={pair.savedAt}
              label={formatDate(pair.savedAt, "MMM D, YYYY", "YYYY/MM/DD")}
              onPress={() => onChosen(pair)}
            />
          ))}
        </CellGroup>
      </ScrollView>
      <OutlinedButton
        itemId={GAScreenItemID.SetupSmartMeter_EnterManually_Button}
        label={i18n.t("Enter manually")}
        onPress={onClose}
      />
    </View>
  );
  return (
    <ModalSheet
      isModalVisible={isVisible}
      mobileModalHeight="60%"
      modalContainer={content}
      modalTitle={i18n.t("Route B Auth. IDs and Passwords")}
      onClosePressed={onClose}
    />
  );
}
