import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { logFailure } from "@/api/errors";
import { LocalizedURLs } from "@/api/links";
import { i18n, type TextKey } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { browser } from "@/platform/browser";
import { Button, TouchableText } from "@/ui/buttons";
import { Check } from "@/ui/fields";
import { Screen } from "@/ui/screen";
import { BodyText, CalloutText, InlineLinkText } from "@/ui/text";

async function read(page: string): Promise<void> {
  if (await browser.isAvailable()) await browser.open(page);
}

interface LineProps {
  label: TextKey;
  page: () => string;
  checked: boolean;
  onPressed: () => void;
}

/** Only the check mark gives consent, so that a tap that misses the link doesn't agree by accident. */
function Line({ label, page, checked, onPressed }: LineProps) {
  const open = () => void read(page()).catch(logFailure("the page did not open:"));
  return (
    <View style={styles.line}>
      <TouchableText
        accessibilityLabel={i18n.t("I agree to {{label}}.", { label: i18n.t(label) })}
        aria-checked={checked}
        hitSlop={12}
        onPress={onPressed}
        role="checkbox"
      >
        <Check isChecked={checked} />
      </TouchableText>
      <BodyText style={styles.sentence}>
        {i18n.tt("I agree to {{label}}.", {
          label: (
            <InlineLinkText onPress={open} textElement={BodyText}>
              {i18n.t(label)}
            </InlineLinkText>
          ),
        })}
      </BodyText>
    </View>
  );
}

export function AgreementsScreen({ navigation }: ScreenProps<"Agreements">) {
  const [terms, setTerms] = useState(false);
  const [privacy, setPrivacy] = useState(false);
  const next = (
    <Button
      disabled={!terms || !privacy}
      itemId="Agreement_Next_Button"
      label={i18n.t("Next")}
      onPress={() => navigation.navigate("CreateAccount")}
    />
  );
  return (
    <Screen footer={next}>
      <CalloutText style={styles.introduction}>
        {i18n.t(
          "In order to use this service, you must read and agree to the following terms and conditions.",
        )}
      </CalloutText>
      <View style={styles.lines}>
        <Line
          checked={terms}
          label="Terms of Use"
          onPressed={() => setTerms(!terms)}
          page={LocalizedURLs.TermsOfUse}
        />
        <Line
          checked={privacy}
          label="Privacy Policy"
          onPressed={() => setPrivacy(!privacy)}
          page={LocalizedURLs.PrivacyPolicy}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  introduction: { marginTop: 40 },
  lines: { marginTop: 36, gap: 18 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  sentence: { flex: 1 },
});
