/*
 * Explains the Tavelo score in a modal sheet, and tells why the score may be missing. The parent
 * owns the visibility: it passes the flag in and is called back on closing, while nothing here
 * keeps state. The texts are held as translation keys and are translated only while rendering.
 */
import { StyleSheet, View } from "react-native";

import { i18n, type TextKey } from "@/i18n";
import { ModalSheet, SheetScrollView } from "@/ui/sheets";
import { BodyText, HeadlineText } from "@/ui/text";

import { ScorePicture } from "../parts/pictures";

/**
 * The English sentences are themselves the keys, including their punctuation and line breaks.
 * Rewording one here makes it a different key, so the translations have to change along with it.
 */
const WHAT: TextKey[] = [
  "The 'Tavelo (Self-Consumption) Score' represents the self-sufficiency rating for energy, uniquely computed by Tavelo to reflect the extent to which power generated from household solar panels has been converted to electricity that has been subsequently consumed.",
  "The self-consumption element encapsulates the amount of self-generated energy used by the household.\nTo increase the Tavelo Score, it is necessary to optimize the efficient use of surplus electricity by enhancing the alignment between self-consumption and solar energy generation.",
  "Proactively managing energy usage through an effective energy management strategy can help reduce associated energy costs by curtailing electricity purchases.",
];

/**
 * The order matters: the first text introduces the cases, the bulleted ones list them, and the
 * last one follows with advice. The bullets belong to the keys.
 */
const WHY_NOT: TextKey[] = [
  "In the following cases, Tavelo score may not be displayed;",
  "・ECHONET Lite devices such as solar power generators and storage batteries are not registered.",
  "・The data from ECHONET Lite device is missing.",
  "Please check if Ovra E is connected to the ECHONET Lite device correctly.",
];

/**
 * Each text also serves as its React key, so a list must not hold the same text twice.
 */
const Paragraphs = ({ texts }: { texts: TextKey[] }) =>
  texts.map((text) => (
    <BodyText key={text} tone="secondary" style={{ marginVertical: 8 }}>
      {i18n.t(text)}
    </BodyText>
  ));

const Explanation = () => (
  <SheetScrollView contentContainerStyle={{ paddingHorizontal: 24 }}>
    <HeadlineText role="heading">{i18n.t("What's Tavelo score?")}</HeadlineText>
    <View style={styles.picture}>
      <ScorePicture />
    </View>
    <Paragraphs texts={WHAT} />
    <HeadlineText role="heading" style={styles.secondHeading}>
      {i18n.t("Why Tavelo score is not displayed?")}
    </HeadlineText>
    <Paragraphs texts={WHY_NOT} />
  </SheetScrollView>
);

/**
 * The sheet's label repeats the text of the first heading, so both should change together.
 */
export const ScoreNote = ({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) => (
  <ModalSheet
    isModalVisible={isVisible}
    label={i18n.t("What's Tavelo score?")}
    modalContainer={<Explanation />}
    onClosePressed={onClose}
  />
);

const styles = StyleSheet.create({
  picture: { alignItems: "center", marginTop: 24, marginBottom: 42 },
  secondHeading: { marginTop: 16, marginBottom: 8 },
});
