/*
 * Shows a code as a group of short text fields and reports each edit to the parent, which owns the
 * contents. Typing replaces one box, whereas a paste into the empty first box can, once the user
 * agrees, spread the clipboard's text over the boxes. The submit key moves the focus along the
 * boxes and closes the keyboard after the last.
 */
import { useRef } from "react";
import { Keyboard, StyleSheet, TextInput, View } from "react-native";

import { i18n } from "@/i18n";
import { clipboard } from "@/platform/clipboard";
import { phone } from "@/platform/phone";
import { ask } from "@/ui/dialogs";
import { BodyBoldText, Caption1Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { BOX_LENGTH, fillBoxes, withoutWhiteSpace } from "./routeBPair";

interface CredentialBoxesProps {
  title: string;
  note: string;
  boxes: string[];
  /**
   * Receives the complete new array, not just the changed box.
   */
  onChange: (boxes: string[]) => void;
  onFirstFocus?: () => void;
}

/** The user types a long code in groups of four characters, as the utility's letter prints it. */
export function CredentialBoxes({ title, note, boxes, onChange, onFirstFocus }: CredentialBoxesProps) {
  const { themeCellStyle, themeColors } = useTheme();
  // Holds the fields by index, so that submitting one box can focus the next.
  const inputs = useRef<(TextInput | null)[]>([]);
  const look = {
    color: themeColors.elements.primary.highEmphasis,
    backgroundColor: themeColors.surface.container,
  };

  // If ABCDEFGH is pasted into the empty first box, the field passes on ABCD and the question
  // appears. The edit is reported before the question, so ABCD stays if the user declines; after
  // consent the whole text comes from the clipboard, since the field has already lost EFGH.
  async function change(changed: number, text: string) {
    const typed = boxes.map((held, index) => (index === changed ? text : held));
    onChange(typed);
    // Nobody types four characters at once, so the box has cut something that was pasted.
    const isPasted = changed === 0 && boxes[0] === "" && text.length === BOX_LENGTH;
    const title = i18n.t("Do you want to paste from the clipboard?");
    if (!isPasted || !(await ask({ title }, "destructive"))) return;
    // White space is removed before the text is spread over the boxes, and a clipboard that holds
    // nothing else leaves them as typed.
    const whole = withoutWhiteSpace(await clipboard.getString());
    if (whole) onChange(fillBoxes(typed, whole));
    Keyboard.dismiss();
  }

  return (
    <View style={[themeCellStyle.roundRect, styles.card]}>
      <View style={styles.heading}>
        <BodyBoldText>{title}</BodyBoldText>
        <Caption1Text tone="secondary">{`※${note}`}</Caption1Text>
      </View>
      <View style={styles.boxes}>
        {boxes.map((text, index) => (
          <View key={index} style={styles.place}>
            <TextInput
              allowFontScaling={false}
              aria-label={`${title} ${index + 1}`}
              autoCapitalize="none"
              autoComplete="off"
              autoCorrect={false}
              importantForAutofill="no"
              keyboardType={phone.os === "ios" ? "ascii-capable" : "visible-password"}
              maxLength={BOX_LENGTH}
              onChangeText={(typed) => void change(index, typed)}
              onFocus={index === 0 ? onFirstFocus : undefined}
              onSubmitEditing={() =>
                index + 1 < boxes.length ? inputs.current[index + 1]?.focus() : Keyboard.dismiss()
              }
              ref={(input) => void (inputs.current[index] = input)}
              returnKeyType="next"
              style={[styles.box, look]}
              submitBehavior="submit"
              textContentType="none"
              value={text}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * A quarter of the width for each place puts four boxes in a row, so a 32-character ID takes two
 * rows.
 */
const styles = StyleSheet.create({
  card: { marginTop: 16, padding: 12 },
  heading: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "baseline",
    justifyContent: "space-between",
    margin: 4,
    marginBottom: 8,
  },
  boxes: { flexDirection: "row", flexWrap: "wrap" },
  place: { width: "25%", padding: 4 },
  box: { height: 44, padding: 0, borderRadius: 8, fontSize: 17, textAlign: "center" },
});
