import type { ReactNode } from "react";

import { CheckIcon } from "@/ui/icons";
import type { ReportedIds } from "@/ui/press";

import { OneLineCell, TwoLineCell } from "./LineCells";
import { TouchableCell } from "./TouchableCell";

interface ChoiceCellProps extends ReportedIds {
  label: string;
  description?: string;
  leftElement?: ReactNode;
  isSelected: boolean;
  /** Several of the values can be chosen together. */
  isMultiple?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** The cell offers one of several values, and shows a check mark while it is selected. */
export function ChoiceCell({
  label,
  description,
  leftElement,
  isSelected,
  isMultiple,
  ...props
}: ChoiceCellProps) {
  const cell = { label, leftElement, rightElement: isSelected && <CheckIcon /> };
  return (
    <TouchableCell
      {...props}
      aria-checked={isSelected}
      aria-label={label}
      aria-valuetext={description}
      role={isMultiple ? "checkbox" : "radio"}
    >
      {description ? <TwoLineCell {...cell} description={description} /> : <OneLineCell {...cell} />}
    </TouchableCell>
  );
}
