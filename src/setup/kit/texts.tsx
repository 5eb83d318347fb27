import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";

import { i18n } from "@/i18n";
import { TouchableText } from "@/ui/buttons";
import { isSmallHeightScreen } from "@/ui/layout";
import {
  BodyText,
  CalloutText,
  DescriptionText,
  HeadlineText,
  type TextProps,
  Title1BoldText,
  Title2BoldText,
} from "@/ui/text";
import { getTestID } from "@/ui/utils";

interface SetupHeaderProps {
  title: string;
  description: string;
  testID?: string;
  children?: ReactNode;
}

/** Gives the gap between the blocks of a page, which is smaller in a low window so that the last one stays in view. */
export const useBlockGap = (): number => (isSmallHeightScreen(useWindowDimensions().height) ? 16 : 32);

/** Most pages of the set-up begin with this header. */
export const SetupHeader = ({ title, description, testID, children }: SetupHeaderProps) => (
  <View style={{ marginTop: useBlockGap() }}>
    <Title1BoldText role="heading" testID={getTestID(testID)}>
      {title}
    </Title1BoldText>
    {description ? (
      <BodyText style={styles.description} tone="secondary">
        {description}
      </BodyText>
    ) : null}
    {children}
  </View>
);

export const SetupNotice = ({ style, ...props }: TextProps) => (
  <DescriptionText {...props} style={[styles.notice, style]} tone="secondary" />
);

export const SetupWiFiNotice = (props: TextProps) => (
  <SetupNotice {...props}>{i18n.t("※ 5GHz network is not supported.")}</SetupNotice>
);

export const HeaderLabel = (props: TextProps) => (
  <Title2BoldText {...props} role="heading" style={styles.label} />
);

export const DescLabel = (props: TextProps) => (
  <CalloutText {...props} style={styles.descLabel} tone="secondary" />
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
  description: { marginTop: 16 },
  notice: { marginTop: 8 },
  label: { marginTop: 32, fontSize: 24, lineHeight: 30, textAlign: "center" },
  descLabel: { marginTop: 12, textAlign: "center" },
  instruction: { marginTop: 24, marginBottom: 12 },
  link: { minHeight: 44, alignItems: "center", justifyContent: "center" },
});
