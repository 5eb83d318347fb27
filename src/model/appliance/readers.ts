import {
  APPLIANCE_ICON_IDS,
  type ApplianceIconId,
  convertToSignalIconName,
  type SignalIconId,
} from "../iconKeys";
import { type JsonObject, toObject, toRequiredList, toText } from "../json";

const applianceIcons: ReadonlySet<unknown> = new Set(APPLIANCE_ICON_IDS);

export const toApplianceIcon = (value: unknown): ApplianceIconId | undefined =>
  applianceIcons.has(value) ? (value as ApplianceIconId) : undefined;

/** A signal is a learned one, or a button of a TV or a light. It is kept as received, except for its icon. */
export type Signal = {
  id?: string;
  name?: string;
  label?: string;
  image?: SignalIconId;
};

export const toSignal = <T extends { image?: SignalIconId } = Signal>(value: unknown): T => {
  const signal = toObject(value, "signal");
  return { ...signal, image: convertToSignalIconName(toText(signal.image)) } as unknown as T;
};

export const toSignals = (value: unknown, name: string): Signal[] =>
  toRequiredList(value, name).map((signal) => toSignal(signal));

export const signalToJson = (signal: { image?: SignalIconId }): JsonObject => ({
  ...signal,
  image: signal.image ?? "",
});

export const unknownType = (type: unknown): Error =>
  new Error(`unknown appliance type: ${toText(type) ?? ""}`);
