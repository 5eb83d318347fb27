import { type NavigationProp, type ParamListBase, useNavigation } from "@react-navigation/native";
import { ScrollView, StyleSheet, View } from "react-native";
import type { EdgeInsets } from "react-native-safe-area-context";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { useAppSelector } from "@/store/hooks";
import { Button } from "@/ui/buttons";
import { adaptiveStyle, calculateBottomSpace, useSizeClasses } from "@/ui/layout";
import { BodyText, LargeTitleBoldText } from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";

import { type Tutorial, TUTORIALS, type TutorialType } from "./tutorials";

interface SetupTutorialViewProps {
  insets: EdgeInsets;
  tutorialType: TutorialType;
}

export function SetupTutorialView({ insets, tutorialType }: SetupTutorialViewProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const home = useAppSelector(({ account }) => account.home);
  const { primary } = useTheme().themeColors.elements;
  const tutorial = TUTORIALS[tutorialType] as Tutorial | undefined;
  const { title, body, Picture, buttonLabel, proceed } = tutorial ?? {};
  return (
    <View style={styles.page}>
      <ScrollView
        contentContainerStyle={adaptiveStyle({
          ...useSizeClasses(),
          baseStyle: styles.content,
          compactStyle: { paddingHorizontal: 32 },
        })}
      >
        <LargeTitleBoldText role="heading" style={{ color: primary.highEmphasis }}>
          {title && i18n.t(title)}
        </LargeTitleBoldText>
        <BodyText style={{ marginTop: 32, color: primary.highEmphasis }}>{body && i18n.t(body)}</BodyText>
        <View style={styles.picture}>{Picture && <Picture />}</View>
      </ScrollView>
      <SetupChecklistTutorialFooterView
        buttonLabel={buttonLabel && i18n.t(buttonLabel)}
        insets={insets}
        onButtonPress={() => proceed?.(navigation, home)}
      />
    </View>
  );
}

interface FooterProps {
  insets: EdgeInsets;
  buttonLabel?: string;
  onButtonPress: () => void;
}

const SetupChecklistTutorialFooterView = ({ insets, buttonLabel, onButtonPress }: FooterProps) => (
  <View
    style={[
      adaptiveStyle({
        ...useSizeClasses(),
        baseStyle: styles.footer,
        compactStyle: { paddingHorizontal: 16 },
      }),
      { paddingBottom: calculateBottomSpace(insets.bottom) },
    ]}
  >
    <Button
      itemId={GAScreenItemID.SetupChecklist_Tutorial_Button}
      label={buttonLabel}
      onPress={onButtonPress}
      theme="light"
    />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: CommonColors.sand.sand50 },
  content: { paddingTop: 16, paddingBottom: 24 },
  picture: { alignItems: "center", marginTop: 48 },
  footer: { paddingTop: 16 },
});
