import type { ReactNode } from "react";
import { View } from "react-native";

import { useSaveButton } from "@/automation/shared/editors/useSaveButton";
import type { AutomationTrigger } from "@/model/automationTrigger";
import { CellGroup, ChoiceCell, OneLineTouchableCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { BodyText } from "@/ui/text";

/** The header's Save button is disabled while the editor has no trigger to offer. */
export function useSaveTrigger(
  trigger: AutomationTrigger | undefined,
  onSave: (trigger: AutomationTrigger) => void,
) {
  useSaveButton(() => trigger && onSave(trigger), !trigger);
}

/** All trigger editors keep this space above a group of cells. */
export const Group = (props: { note?: ReactNode; children: ReactNode }) => (
  <CellGroup {...props} style={{ marginTop: 24 }} />
);

interface Option {
  label: string;
  itemId: string;
}

interface EitherOrProps {
  /** The first option is absent where only the second is available. */
  first: Option | undefined;
  second: Option;
  isFirst: boolean;
  onChange: (isFirst: boolean) => void;
  note?: ReactNode;
  /** The children stand in the same box, under the two rows. */
  children?: ReactNode;
}

/** The user chooses between a trigger and its counterpart, such as "above" and "below". */
export const EitherOr = ({ first, second, isFirst, onChange, note, children }: EitherOrProps) => (
  <Group note={note}>
    {first && <ChoiceCell {...first} isSelected={isFirst} onPress={() => onChange(true)} />}
    <ChoiceCell {...second} isSelected={!isFirst} onPress={() => onChange(false)} />
    {children}
  </Group>
);

interface LinkCellProps extends Option {
  value: string;
  onPress: () => void;
}

/** Shows a value that is chosen on another screen. */
export const LinkCell = ({ value, ...cell }: LinkCellProps) => (
  <OneLineTouchableCell
    {...cell}
    rightElement={
      <View style={{ flexDirection: "row", alignItems: "center", gap: 8, maxWidth: "100%" }}>
        <BodyText numberOfLines={1} style={{ flexShrink: 1 }} tone="link">
          {value}
        </BodyText>
        <ChevronIcon />
      </View>
    }
  />
);
