import AsyncStorage from "@react-native-async-storage/async-storage";
// The newer half of this library deletes the old file before it moves the new one into its place.
import {
  deleteAsync,
  documentDirectory,
  getInfoAsync,
  moveAsync,
  readAsStringAsync,
  writeAsStringAsync,
} from "expo-file-system/legacy";

import { inTurn } from "../inTurn";
import { phone } from "../phone";
import type { Storage } from "./contract";

export type { Storage };

const run = inTurn();
const fileOf = (key: string) => `${documentDirectory}${key}.record`;

/**
 * Android's database can't read back an entry of more than two megabytes, so every record has a file of its
 * own. A record that an earlier release left in the database counts until it is written again.
 */
const files: Storage = {
  async getItem(key) {
    const { exists } = await getInfoAsync(fileOf(key));
    return exists ? readAsStringAsync(fileOf(key)) : AsyncStorage.getItem(key);
  },
  setItem: (key, value) =>
    run(async () => {
      const complete = `${fileOf(key)}.new`;
      await writeAsStringAsync(complete, value);
      await moveAsync({ from: complete, to: fileOf(key) });
      await AsyncStorage.removeItem(key);
    }),
  removeItem: (key) =>
    run(async () => {
      await deleteAsync(fileOf(key), { idempotent: true });
      await AsyncStorage.removeItem(key);
    }),
};

const database: Storage = {
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, value) => AsyncStorage.setItem(key, value),
  removeItem: (key) => AsyncStorage.removeItem(key),
};

export const storage = phone.os === "android" ? files : database;
