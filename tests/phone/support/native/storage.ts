// These stand-ins play the phone's storage.
import type { SecureStoreOptions } from "expo-secure-store";

import config from "../../../../app.config";
import { device, os } from "../device";
import { playExpoModule } from "../play";

jest.mock("@react-native-async-storage/async-storage", () =>
  require("@react-native-async-storage/async-storage/jest/async-storage-mock"),
);

jest.unmock("expo-file-system/legacy");

const secrets = new Map<string, { value: string; accessible?: number }>();

/** Each service has its own records, also where two use the same key. */
const placeOf = (key: string, { keychainService = "" }: SecureStoreOptions) => `${keychainService}:${key}`;

const AFTER_FIRST_UNLOCK = 0;

playExpoModule("ExpoSecureStore", {
  AFTER_FIRST_UNLOCK,
  async getValueWithKeyAsync(key: string, options: SecureStoreOptions) {
    const secret = secrets.get(placeOf(key, options));
    if (os === "ios" && device.isLocked && secret && secret.accessible !== AFTER_FIRST_UNLOCK)
      throw new Error("User interaction is not allowed.");
    return secret?.value ?? null;
  },
  async setValueWithKeyAsync(value: string, key: string, options: SecureStoreOptions) {
    secrets.set(placeOf(key, options), { value, accessible: options.keychainAccessible });
  },
  deleteValueWithKeyAsync: async (key: string, options: SecureStoreOptions) =>
    void secrets.delete(placeOf(key, options)),
});

// The library brings a file system in memory. iOS adds a directory for each app group that the build declares.
const files = jest.requireActual("../../../../node_modules/expo-file-system/mocks/FileSystem");
const fileAt = (uri: string) => new files.FileSystemFile(uri);
playExpoModule("ExponentFileSystem", {
  documentDirectory: files.documentDirectory,
  getInfoAsync: async (uri: string) => files.info(uri),
  readAsStringAsync: async (uri: string) => fileAt(uri).text(),
  writeAsStringAsync: async (uri: string, text: string) => fileAt(uri).write(text),
  moveAsync: async ({ from, to }: { from: string; to: string }) =>
    fileAt(from).move(fileAt(to), { overwrite: true }),
  deleteAsync: async (uri: string, { idempotent }: { idempotent?: boolean }) => {
    if (files.info(uri).exists || !idempotent) fileAt(uri).delete();
  },
});
const groups: string[] = config.ios?.entitlements?.["com.apple.security.application-groups"] ?? [];
for (const group of os === "ios" ? groups : []) {
  files.appleSharedContainers[group] = `file:///mock/${group}/`;
  new files.FileSystemDirectory(files.appleSharedContainers[group]).create({ intermediates: true });
}
