// Browsers let a finger drag whatever scrolls sideways, but not a mouse. Importing this file makes up for that.

/** A shorter movement counts as a click with an unsteady hand. */
const SLOP = 8;
/** A strip that snaps glides on by `times` the dragged distance, but by at most `share` of its width. */
const GLIDE = { times: 3, share: 0.4 };

interface Drag {
  strip: HTMLElement;
  x: number;
  y: number;
  scrollLeft: number;
  hasBegun: boolean;
}

let drag: Drag | undefined;

function stripAround(target: EventTarget | null): HTMLElement | undefined {
  for (let element = target instanceof Element ? target : null; element; element = element.parentElement) {
    if (element.matches('input, textarea, [role="slider"]')) return undefined;
    const scrolls = ["auto", "scroll"].includes(getComputedStyle(element).overflowX);
    if (scrolls && element.scrollWidth > element.clientWidth + 1) return element as HTMLElement;
  }
  return undefined;
}

function press({ button, target, clientX: x, clientY: y }: MouseEvent): void {
  const strip = button === 0 ? stripAround(target) : undefined;
  drag = strip && { strip, x, y, scrollLeft: strip.scrollLeft, hasBegun: false };
}

function move(event: MouseEvent): void {
  if (!drag) return;
  if (event.buttons === 0) return release(event);
  const [dx, dy] = [event.clientX - drag.x, event.clientY - drag.y];
  // When a view inside the strip is itself being dragged, it prevents the default and the strip stays put.
  if (!drag.hasBegun && (event.defaultPrevented || Math.abs(dx) < Math.max(SLOP, Math.abs(dy)))) return;
  drag.hasBegun = true;
  getSelection()?.removeAllRanges();
  drag.strip.style.scrollSnapType = "none";
  drag.strip.scrollLeft = drag.scrollLeft - dx;
}

/**
 * Only the browser knows where the strip snaps, so the strip jumps there and back within one frame to find
 * out.
 */
function glideToSnap(strip: HTMLElement, dragged: number): void {
  const from = strip.scrollLeft;
  strip.style.scrollSnapType = "";
  if (getComputedStyle(strip).scrollSnapType === "none") return;
  const glide = Math.min(Math.abs(dragged) * GLIDE.times, strip.clientWidth * GLIDE.share);
  strip.scrollLeft = from + Math.sign(dragged) * glide;
  const left = strip.scrollLeft;
  if (left === from) return;
  strip.style.scrollSnapType = "none";
  strip.scrollLeft = from;
  // react-native-web replaces the element's `scrollTo` with one that takes other options.
  strip.scroll({ left, behavior: "smooth" });
  const snapAgain = () => {
    if (Math.abs(strip.scrollLeft - left) > 1) return;
    strip.removeEventListener("scroll", snapAgain);
    if (!drag?.hasBegun) strip.style.scrollSnapType = "";
  };
  strip.addEventListener("scroll", snapAgain);
}

const swallow = (event: Event) => event.stopPropagation();

function release({ clientX }: MouseEvent): void {
  const ended = drag;
  drag = undefined;
  if (!ended?.hasBegun) return;
  glideToSnap(ended.strip, ended.x - clientX);
  // The card under the pointer has moved along with it, and would treat the release as a click.
  addEventListener("click", swallow, true);
  setTimeout(() => removeEventListener("click", swallow, true));
}

addEventListener("mousedown", press, true);
addEventListener("mousemove", move);
addEventListener("mouseup", release, true);
addEventListener("dragstart", (event) => drag && event.preventDefault());

export {};
