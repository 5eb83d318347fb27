import { useLayoutEffect, useState } from "react";

import { clock } from "@/platform/clock";

/** The phone takes a closed modal down a moment later, and shows nothing over it until then. */
const TAKEN_DOWN_AFTER = 50;

type Layer = () => void;

/** The first layer covers the window, and the others wait for it. */
let layers: Layer[] = [];

function leave(layer: Layer): void {
  const wasFirst = layer === layers[0];
  layers = layers.filter((other) => other !== layer);
  if (wasFirst) layers[0]?.();
}

/**
 * iOS never shows a modal that was opened while another one was open or closing. Whatever covers the window
 * therefore asks for its turn, which comes when everything that asked before it is gone. An urgent layer shows at
 * once, above those that are open, and all that still wait stay behind it.
 */
export function useTurn(isWanted: boolean, isUrgent = false): boolean {
  const [isMyTurn, setIsMyTurn] = useState(false);
  useLayoutEffect(() => {
    if (!isWanted) return;
    const layer = () => setIsMyTurn(true);
    layers = isUrgent ? [layer, ...layers] : [...layers, layer];
    if (layers[0] === layer) layer();
    return () => {
      setIsMyTurn(false);
      if (layers[0] === layer) clock.after(TAKEN_DOWN_AFTER, () => leave(layer));
      else leave(layer);
    };
  }, [isWanted, isUrgent]);
  return isMyTurn;
}
