import { ButtonGrid, type ButtonGridProps } from "@/control/shared/buttonGrid/ButtonGrid";
import { useDroppedOrder } from "@/control/shared/buttonGrid/droppedOrder";
import type { LayoutButton } from "@/model/appliance";

type DraggableGridLayoutProps = Omit<ButtonGridProps<LayoutButton>, "faceOf" | "isDeletable">;

const faceOf = ({ uuid, label, text, image }: LayoutButton) => ({ key: uuid, label, text, image });

/** The grid shows the macro buttons that the user has defined for a Bluetooth device. */
export function DraggableGridLayout({ buttons, onUpdateOrder, ...grid }: DraggableGridLayoutProps) {
  const { ordered, drop } = useDroppedOrder(buttons, ({ uuid }) => uuid);
  return (
    <ButtonGrid
      {...grid}
      buttons={ordered}
      faceOf={faceOf}
      onUpdateOrder={(moved) => {
        drop(moved);
        onUpdateOrder?.(moved);
      }}
    />
  );
}
