import { StyleSheet } from "react-native";

import { i18n } from "@/i18n";
import { TouchableText } from "@/ui/buttons";
import { CalloutText, DescriptionText, HeadlineText, type TextProps } from "@/ui/text";

export const SetupNotice = ({ style, ...props }: TextProps) => (
  <DescriptionText {...props} style={[styles.notice, style]} tone="secondary" />
);

export const SetupWiFiNotice = (props: TextProps) => (
  <SetupNotice {...props}>{i18n.t("※ 5GHz network is not supported.")}</SetupNotice>
);

export const InstructionLabel = (props: TextProps) => (
  <HeadlineText {...props} role="heading" style={styles.instruction} />
);

/** This link offers the less prominent choice under a page's button. */
export const FooterLink = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <TouchableText onPress={onPress} style={styles.link}>
    <CalloutText tone="action">{label}</CalloutText>
  </TouchableText>
);

const styles = StyleSheet.create({
  notice: { marginTop: 8 },
  instruction: { marginTop: 24, marginBottom: 12 },
  link: { minHeight: 44, alignItems: "center", justifyContent: "center" },
});
