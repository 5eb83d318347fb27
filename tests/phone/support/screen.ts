import { fireEvent, screen } from "@testing-library/react-native/pure";
import { DeviceEventEmitter, Linking } from "react-native";

import { device, os } from "./device";
import { type Element, inspect, isHost, ownTexts } from "./faults";
import { listen } from "./heard";
import { native } from "./play";

type Name = string | RegExp;

const hosts = (): Element[] => screen.UNSAFE_root.findAll(isHost);

const measured = new WeakSet<object>();

/** The test renderer does no layout, so every view that asks is told that it fills the window. */
function layOut(element: Element): void {
  if (!element.props.onLayout || measured.has(element)) return;
  measured.add(element);
  element.props.onLayout({ nativeEvent: { layout: { x: 0, y: 0, ...device.window } }, persist() {} });
}

export const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Waits until `look` answers something, laying out and inspecting whatever appears meanwhile. */
export async function until<T>(look: () => T | Promise<T>, what = String(look)): Promise<NonNullable<T>> {
  // Rounds are counted, not seconds: the first use of a screen compiles it, which can take long.
  for (let round = 0; round < 300; round += 1) {
    for (const element of hosts()) {
      layOut(element);
      inspect(element);
      listen(element);
    }
    const found = await look();
    if (found) return found;
    await pause(100);
  }
  const dialogs = device.dialogs.map(({ title, message }) => `${title} ${message ?? ""}`);
  const shown = [...hosts().flatMap(ownTexts), ...dialogs].join(" | ");
  throw new Error(`Waited in vain for ${what}\nShown: ${shown}\nLog: ${device.log.slice(-10).join("\n")}`);
}

// Of several matches the last one counts: it belongs to the screen in front.

export const told = (text: Name) => until(() => screen.queryAllByText(text).at(-1), `the text ${text}`);

export const gone = (text: Name) => until(() => !screen.queryAllByText(text).length, `the end of ${text}`);

export const labelled = (label: Name) =>
  until(() => screen.queryAllByLabelText(label).at(-1), `the label ${label}`);

/** Lists the scroll views in which this lies, the innermost first. */
export function scrollersAround({ parent }: Element): Element[] {
  if (!parent) return [];
  return [...(String(parent.type) === "RCTScrollView" ? [parent] : []), ...scrollersAround(parent)];
}

/** A finger reaches nothing while the application covers itself, as it does during a write. */
const reached = <T>(look: () => T, what: string) =>
  until(() => (screen.queryAllByLabelText("Please wait").length ? undefined : look()), what);

export async function press(name: Name, role = "button"): Promise<void> {
  const look = () => screen.queryAllByRole(role, { name, disabled: false }).at(-1);
  fireEvent.press(await reached(look, `the ${role} ${name}`));
}

export const field = (label: Name) =>
  reached(() => screen.queryAllByLabelText(label).at(-1), `the field ${label}`);

/** On iOS the bar's tabs are buttons, named "Energy, tab, 2 of 4". */
export const openTab = (name: string) =>
  os === "ios" ? press(new RegExp(`^${name}(, tab|$)`)) : press(name, "tab");

export async function fill(label: Name, text: string): Promise<void> {
  fireEvent.changeText(await field(label), text);
}

/** Presses a button of the system's dialog, and answers what the dialog said. */
export async function answer(button: string) {
  const look = () => device.dialogs.findLast(({ buttons }) => buttons.some(({ text }) => text === button));
  const dialog = await until(look, `a dialog with ${button}`);
  device.dialogs.splice(device.dialogs.indexOf(dialog), 1);
  dialog.buttons.find(({ text }) => text === button)?.onPress?.();
  return dialog;
}

/** Waits until the application has opened something outside, by a link or, on Android, by an intent. */
export function leftFor(target: string) {
  const asked = [jest.mocked(Linking.openURL), native("ExpoIntentLauncher", "startActivity")];
  const look = () => asked.some(({ mock }) => JSON.stringify(mock.lastCall)?.includes(target));
  return until(look, `the opening of ${target}`);
}

/** An open modal gets Android's back key in place of the application. */
export function pressBackKey(): void {
  const layer = hosts().findLast(({ type }) => String(type) === "Modal");
  if (layer) layer.props.onRequestClose?.();
  else DeviceEventEmitter.emit("hardwareBackPress");
}
