import { ButtonGrid } from "@/control/shared/buttonGrid/ButtonGrid";
import type { ApplianceIr, ApplianceLight, ApplianceTV, Signal } from "@/model/appliance";

export type ApplianceWithSignals = ApplianceIr | ApplianceTV | ApplianceLight;

interface SignalsGridViewProps {
  appliance: ApplianceWithSignals;
  /** This is called for presses outside edit mode only. */
  onPressSignal: (signal: Signal) => void;
  edit?: boolean;
  onEditSignal?: (signal: Signal) => void;
  /** This is called after the user has confirmed the deletion. */
  onDeleteSignal?: (signal: Signal) => void;
  /** This reports all signals in their new order. The parent passes them back with the appliance. */
  onUpdateOrder?: (signals: Signal[]) => void;
}

/** A generic appliance without any signal could no longer be operated. */
const canDeleteAllLearningButtons = ({ type }: ApplianceWithSignals): boolean => type !== "IR";

const faceOf = ({ id, name, image }: Signal) => ({ key: id, label: name, image });

/** The grid only reports presses and sends no commands. */
export const SignalsGridView = ({
  appliance,
  onPressSignal,
  onEditSignal,
  onDeleteSignal,
  ...grid
}: SignalsGridViewProps) => (
  <ButtonGrid
    {...grid}
    buttons={appliance.signals}
    faceOf={faceOf}
    isDeletable={canDeleteAllLearningButtons(appliance) || appliance.signals.length > 1}
    onDeleteButton={onDeleteSignal}
    onEditButton={onEditSignal}
    onPressButton={onPressSignal}
  />
);
