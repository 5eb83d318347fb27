import { StyleSheet, View } from "react-native";

import { ChecklistPicture } from "@/assets/pictures";
import { i18n } from "@/i18n";
import { useAppSelector } from "@/store/hooks";
import { CellGroup } from "@/ui/cells";
import { BodyText, Title1BoldText } from "@/ui/text";

import { SetupChecklistCellView } from "./SetupChecklistCellView";
import { STEPS } from "./steps";

export function SetupChecklistView() {
  const home = useAppSelector(({ account }) => account.home);
  const checklist = useAppSelector(({ account }) => account.discover.setup_checklist);
  const rows = Object.entries(checklist).flatMap(([key, isDone]) => {
    const step = STEPS[key];
    return step && typeof isDone === "boolean" ? [{ key, step, isDone }] : [];
  });

  return (
    <>
      <ChecklistHeader />
      <CellGroup>
        {rows.map(({ key, step, isDone }) => (
          <SetupChecklistCellView
            key={key}
            isDone={isDone}
            onAgain={() => home && step.again?.open(home)}
            onStart={step.openTutorial}
            step={step}
          />
        ))}
      </CellGroup>
    </>
  );
}

function ChecklistHeader() {
  return (
    <View style={styles.header}>
      <ChecklistPicture />
      <Title1BoldText role="heading" style={styles.title}>
        {i18n.t("Setup Checklist")}
      </Title1BoldText>
      <BodyText style={{ textAlign: "center" }} tone="secondary">
        {i18n.t("Take advantage of your device's capabilities by following these steps.")}
      </BodyText>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: "center", marginVertical: 24 },
  title: { marginTop: 16, marginBottom: 8, textAlign: "center" },
});
