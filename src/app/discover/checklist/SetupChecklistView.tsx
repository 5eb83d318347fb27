import { type NavigationProp, type ParamListBase, useNavigation } from "@react-navigation/native";
import { Fragment } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { EdgeInsets } from "react-native-safe-area-context";

import { ChecklistPicture } from "@/assets/pictures";
import { i18n } from "@/i18n";
import { RouteName } from "@/navigation/routeNames";
import { useAppSelector } from "@/store/hooks";
import { CellSeparatorWithBackground } from "@/ui/cells";
import { calculateBottomSpace } from "@/ui/layout";
import { BodyText, Title1BoldText } from "@/ui/text";
import { type CellStyles, useTheme } from "@/ui/theme";

import { SetupChecklistCellView } from "./SetupChecklistCellView";
import { STEPS } from "./steps";

const placeStyle = (styles: CellStyles, index: number, length: number) => {
  if (length === 1) return styles.roundRect;
  if (index === length - 1) return styles.lastItem;
  return index === 0 ? styles.firstItem : styles.item;
};

export function SetupChecklistView({ insets }: { insets: EdgeInsets }) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { themeColors, themeCellStyle } = useTheme();
  const home = useAppSelector(({ account }) => account.home);
  const checklist = useAppSelector(({ account }) => account.discover.setup_checklist);
  const rows = Object.entries(checklist).flatMap(([key, isDone]) => {
    const step = STEPS[key];
    return step && typeof isDone === "boolean" ? [{ key, step, isDone }] : [];
  });

  return (
    <ScrollView
      contentContainerStyle={[styles.content, { paddingBottom: calculateBottomSpace(insets.bottom) }]}
      style={{ backgroundColor: themeColors.surface.background }}
    >
      <ChecklistHeader />
      {rows.map(({ key, step, isDone }, index) => (
        <Fragment key={`setup-checklist-${key}`}>
          {index > 0 && <CellSeparatorWithBackground />}
          <View style={placeStyle(themeCellStyle, index, rows.length)}>
            <SetupChecklistCellView
              isDone={isDone}
              onAgain={() => step.again && navigation.navigate(step.again.root, step.again.target?.(home))}
              onStart={() =>
                navigation.navigate(step.tutorial.root, {
                  screen: RouteName.SetupTutorial,
                  params: { tutorialType: step.tutorial.tutorialType },
                })
              }
              step={step}
            />
          </View>
        </Fragment>
      ))}
    </ScrollView>
  );
}

function ChecklistHeader() {
  const { primary } = useTheme().themeColors.elements;
  return (
    <View style={styles.header}>
      <ChecklistPicture />
      <Title1BoldText role="heading" style={[styles.title, { color: primary.highEmphasis }]}>
        {i18n.t("Setup Checklist")}
      </Title1BoldText>
      <BodyText style={{ textAlign: "center", color: primary.mediumEmphasis }}>
        {i18n.t("Take advantage of your device's capabilities by following these steps.")}
      </BodyText>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 24, paddingHorizontal: 16 },
  header: { alignItems: "center", marginBottom: 24 },
  title: { marginTop: 16, marginBottom: 8, textAlign: "center" },
});
