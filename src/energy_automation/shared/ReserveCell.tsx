import { i18n } from "@/i18n";
import { Alert } from "@/platform/alert";
import { OneLineWithRightTextFieldCell } from "@/ui/cells";

/** Whether the reserve is a percentage. If it is none, the user is told. */
export function checkReserve(reserve: number | undefined): reserve is number {
  if (reserve !== undefined && reserve >= 0 && reserve <= 100) return true;
  Alert.alert(i18n.t("Invalid input"), i18n.t("Please enter a number between 0 and 100"), [
    { text: i18n.t("OK") },
  ]);
  return false;
}

interface ReserveCellProps {
  /** The reserve is absent while the field holds no number. */
  reserve: number | undefined;
  onChange: (reserve: number | undefined) => void;
  onEndEditing: () => void;
}

/** The share of a battery's charge that is kept for an outage. */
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
