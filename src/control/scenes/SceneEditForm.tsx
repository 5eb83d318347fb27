import { StyleSheet } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { IntervalLevelCell } from "@/automation/shared/intervalViews";
import { i18n } from "@/i18n";
import type { SceneAction } from "@/model/scene";
import { useField } from "@/store/form";
import { OutlinedButton } from "@/ui/buttons";
import { CellGroup, FieldCell, TouchableCell } from "@/ui/cells";

import { SceneActionList, type SceneActionListProps } from "./SceneActionList";

interface SceneEditFormProps extends Omit<SceneActionListProps, "actions"> {
  onIntervalLevelPressed: () => void;
  /** Only a stored scene can be removed. */
  onRemovePressed?: () => void;
}

const MAX_NAME_LENGTH = 20;

export function SceneEditForm({
  onIntervalLevelPressed,
  onRemovePressed,
  ...actionList
}: SceneEditFormProps) {
  const { value: actions } = useField<SceneAction[]>("actions");
  const { value: intervalLevel } = useField<number>("intervalLevel");
  return (
    <>
      <CellGroup title={i18n.t("NAME")}>
        <NameField />
      </CellGroup>
      <SceneActionList {...actionList} actions={actions} />
      {actions.length > 1 && (
        <CellGroup style={styles.interval}>
          <TouchableCell onPress={onIntervalLevelPressed}>
            <IntervalLevelCell intervalLevel={intervalLevel} />
          </TouchableCell>
        </CellGroup>
      )}
      {onRemovePressed && (
        <OutlinedButton
          itemId={GAScreenItemID.SceneForm_RemoveAction_Button}
          label={i18n.t("Remove")}
          onPress={onRemovePressed}
          style={styles.remove}
          variant="danger"
        />
      )}
    </>
  );
}

function NameField() {
  const { value, onChange } = useField("name");
  return (
    <FieldCell
      aria-label={i18n.t("Scene Name")}
      maxLength={MAX_NAME_LENGTH}
      onChangeText={onChange}
      placeholder={i18n.t("Scene Name")}
      value={value}
    />
  );
}

const styles = StyleSheet.create({
  interval: { marginTop: 24 },
  remove: { marginTop: 38, marginBottom: 10 },
});
