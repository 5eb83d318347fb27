import { secureStorage } from "@/platform/secureStorage";

type Callback<Result = void> = (error?: unknown, result?: Result) => void;

async function reporting<Result>(operation: Promise<Result>, callback?: Callback<Result>): Promise<Result> {
  try {
    const result = await operation;
    callback?.(undefined, result);
    return result;
  } catch (error) {
    callback?.(error);
    throw error;
  }
}

/** Wraps the phone's secure storage so that every call uses the same options. */
export const createSecureStorage = (options: { service: string }) => ({
  getItem: (key: string, callback?: Callback<string | null>) =>
    reporting(secureStorage.getItem(key, options), callback),
  setItem: (key: string, value: string, callback?: Callback) =>
    reporting(secureStorage.setItem(key, value, options), callback),
  removeItem: (key: string, callback?: Callback) =>
    reporting(secureStorage.removeItem(key, options), callback),
  getAllKeys: (callback?: Callback<string[]>) => reporting(secureStorage.getAllKeys(options), callback),
});
