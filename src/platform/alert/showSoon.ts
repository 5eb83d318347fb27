import type { AlertButton, ShowAlert } from "./contract";

const DELAY = 100;

/** Two failures can have the same words, and the one button of each goes on in its own way. */
const goesOn = (buttons?: AlertButton[]): boolean =>
  buttons?.length === 1 && buttons[0]?.onPress !== undefined;

/** A double press asks for its dialog a second time before the first one is there. It is shown only once. */
export function showSoon(show: ShowAlert): ShowAlert {
  const waiting = new Set<string>();
  return (title, message, buttons, options) => {
    const words = JSON.stringify([title, message, buttons?.map(({ text }) => text)]);
    if (waiting.has(words) && !goesOn(buttons)) return;
    waiting.add(words);
    setTimeout(() => {
      waiting.delete(words);
      show(title, message, buttons, options);
    }, DELAY);
  };
}
