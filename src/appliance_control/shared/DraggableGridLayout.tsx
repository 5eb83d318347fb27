import { useState } from "react";

import { ButtonGrid, type ButtonGridProps } from "@/control/shared/buttonGrid/ButtonGrid";
import type { LayoutButton } from "@/model/appliance";

type DraggableGridLayoutProps = Omit<ButtonGridProps<LayoutButton>, "faceOf" | "isDeletable">;

const faceOf = ({ uuid, label, text, image }: LayoutButton) => ({ key: uuid, label, text, image });

const orderOf = (buttons: LayoutButton[]) => buttons.map(({ uuid }) => uuid);

/** The grid shows the macro buttons that the user has defined for a Bluetooth device. */
export function DraggableGridLayout({ buttons, onUpdateOrder, ...grid }: DraggableGridLayoutProps) {
  // The dropped order holds until the parent passes another, so that nothing jumps back while it is saved.
  const given = orderOf(buttons).join();
  const [dropped, setDropped] = useState<{ over: string; order: LayoutButton["uuid"][] }>();
  if (dropped && dropped.over !== given) setDropped(undefined);
  const placeOf = ({ uuid }: LayoutButton) => dropped?.order.indexOf(uuid) ?? 0;

  return (
    <ButtonGrid
      {...grid}
      buttons={[...buttons].sort((one, other) => placeOf(one) - placeOf(other))}
      faceOf={faceOf}
      onUpdateOrder={(moved) => {
        setDropped({ over: given, order: orderOf(moved) });
        onUpdateOrder?.(moved);
      }}
    />
  );
}
