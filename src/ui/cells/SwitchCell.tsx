import type { ReactNode } from "react";

import { Switch } from "@/ui/fields/Switch";

import { OneLineCell } from "./LineCells";

interface SwitchCellProps {
  label: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  leftElement?: ReactNode;
}

/** The switch takes the row's label as its accessible name. */
export const SwitchCell = ({ label, leftElement, ...control }: SwitchCellProps) => (
  <OneLineCell
    isDisabled={control.disabled}
    label={label}
    leftElement={leftElement}
    rightElement={<Switch {...control} aria-label={label} />}
  />
);
