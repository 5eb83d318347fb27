import { i18n } from "@/i18n";
import { OneLineWithRightTextFieldCell } from "@/ui/cells";
import { tell } from "@/ui/dialogs";

export const isReserve = (reserve: number | undefined): reserve is number =>
  reserve !== undefined && reserve >= 0 && reserve <= 100;

/** Returns whether the reserve is a valid percentage, and alerts the user if it is not. */
export function checkReserve(reserve: number | undefined): reserve is number {
  if (isReserve(reserve)) return true;
  tell({ title: i18n.t("Invalid input"), message: i18n.t("Please enter a number between 0 and 100") });
  return false;
}

interface ReserveCellProps {
  /** The reserve is absent while the field holds no number. */
  reserve: number | undefined;
  onChange: (reserve: number | undefined) => void;
  onEndEditing: () => void;
}

/** The reserve is the share of a battery's charge that is kept for an outage. */
export function ReserveCell({ reserve, onChange, onEndEditing }: ReserveCellProps) {
  const read = (text: string) => {
    const typed = Number.parseInt(text, 10);
    onChange(Number.isNaN(typed) ? undefined : typed);
  };
  return (
    <OneLineWithRightTextFieldCell
      label={i18n.t("Reserve Capacity")}
      maxLength={3}
      onTextFieldEndEditing={onEndEditing}
      onTextFieldValueChange={read}
      rightText="%"
      rightTextFieldValue={reserve?.toFixed(0) ?? ""}
      selectTextOnFocus
    />
  );
}
