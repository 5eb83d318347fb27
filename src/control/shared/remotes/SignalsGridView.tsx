import { ButtonGrid } from "@/control/shared/buttonGrid/ButtonGrid";
import type { ApplianceIr, ApplianceLight, ApplianceTV, Signal } from "@/model/appliance";

export type ApplianceWithSignals = ApplianceIr | ApplianceTV | ApplianceLight;

interface SignalsGridViewProps {
  appliance: ApplianceWithSignals;
  /** A press outside edit mode. */
  onPressSignal: (signal: Signal) => void;
  edit?: boolean;
  onEditSignal?: (signal: Signal) => void;
  /** The user has confirmed it. */
  onDeleteSignal?: (signal: Signal) => void;
  /** All signals in their new order. The owner hands them back with the appliance. */
  onUpdateOrder?: (signals: Signal[]) => void;
  /** Whether a button is lifted. */
  onMoveStateChanged?: (isMoving: boolean) => void;
}

/** A generic appliance without any signal could no longer be operated. */
const canDeleteAllLearningButtons = ({ type }: ApplianceWithSignals): boolean => type !== "IR";

const faceOf = ({ id, name, image }: Signal) => ({ key: id, label: name, image });

/** The learned signals of an appliance. It sends nothing itself. */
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
