import { OneLineCell, TouchableCell } from "@/ui/cells";
import { CheckIcon } from "@/ui/icons";

interface ChoiceCellProps {
  label: string;
  isSelected: boolean;
  disabled?: boolean;
  itemId: string;
  onPress: () => void;
}

/** One of several values; the current one has the check mark. */
export const ChoiceCell = ({ label, isSelected, ...props }: ChoiceCellProps) => (
  <TouchableCell {...props} aria-checked={isSelected} aria-label={label} role="radio">
    <OneLineCell label={label} rightElement={isSelected && <CheckIcon />} />
  </TouchableCell>
);
