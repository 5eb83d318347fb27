// The browser's Back button steps through the page's history, so each screen that can close gets an entry.

const SETTLED = 100;

let wanted = 0;
let isCorrecting = false;

const entries = (): number => (history.state as { steps?: number } | null)?.steps ?? 0;

// After a reload the entries of the closed screens are still there. They stay, because a step back that was
// under way at the reload would add up with one to the first entry, and leave the page.
if (globalThis.history?.state) history.replaceState(null, "");

/** A step back takes the browser a while. A second one meanwhile would pass for a press of the button. */
function correct(): void {
  if (isCorrecting) return;
  const surplus = entries() - wanted;
  if (surplus > 0) {
    isCorrecting = true;
    history.go(-surplus);
  }
  for (let steps = entries() + 1; steps <= wanted; steps += 1) history.pushState({ steps }, "");
}

export function setSteps(steps: number): void {
  wanted = steps;
  correct();
}

export function onBackButton(press: () => void): void {
  globalThis.window?.addEventListener("popstate", () => {
    const isPressed = !isCorrecting && entries() < wanted;
    isCorrecting = false;
    if (isPressed) press();
    // A dialog may have consumed the key, or a screen may have refused to close. The entry is then put back.
    setTimeout(correct, SETTLED);
  });
}
