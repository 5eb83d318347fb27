import { DeviceEventEmitter, NativeModules } from "react-native";

type Members = Record<string, unknown>;

const played = new Map<string, Members>();

const isClass = (value: Function) => Object.getOwnPropertyNames(value.prototype ?? {}).length > 1;

/** Every function remembers its calls, and a test can give it another answer. */
const watched = (members: Members): Members =>
  Object.fromEntries(
    Object.entries(members).map(([name, value]) => [
      name,
      typeof value === "function" && !isClass(value) ? jest.fn(value as () => unknown) : value,
    ]),
  );

const expo = jest.requireMock("expo-modules-core");
for (const lookUp of ["requireNativeModule", "requireOptionalNativeModule"]) {
  const stock = expo[lookUp];
  expo[lookUp] = (name: string) => played.get(name) ?? stock(name);
}

/** Plays the Swift and Kotlin side of an Expo module, by the name that its `requireNativeModule` asks for. */
export function playExpoModule(name: string, members: Members): void {
  const module = played.get(name) ?? Object.assign(new expo.NativeModule(), { __expo_module_name__: name });
  played.set(name, Object.assign(module, watched(members)));
}

/** Plays the native side of a library that looks into `NativeModules` or `TurboModuleRegistry`. */
export function playNativeModule(name: string, members: Members): void {
  const emitter = {
    addListener() {},
    removeListeners() {},
    emit: (event: string, payload: unknown) => DeviceEventEmitter.emit(event, payload),
  };
  const module = Object.assign(played.get(name) ?? emitter, watched(members));
  played.set(name, module);
  Object.defineProperty(NativeModules, name, { configurable: true, enumerable: true, value: module });
}

/** Returns the mock of a played method, as in `native("ExpoHaptics", "impactAsync").mock.calls`. */
export function native(module: string, method: string): jest.Mock {
  const found = played.get(module)?.[method];
  if (!jest.isMockFunction(found)) throw new Error(`Nobody plays ${module}.${method}`);
  return found as jest.Mock;
}

/** Sends an event up from a played module. */
export function emit(module: string, event: string, payload?: unknown): void {
  (played.get(module) as { emit(event: string, payload: unknown): void }).emit(event, payload);
}

/** This stands in for a method whose answer nobody reads. */
export const done = async () => {};
