/*
 * Opens the system's photo library and turns each outcome, a thrown error included, into a
 * `PickedPhoto`.
 */
import { launchImageLibraryAsync } from "expo-image-picker";

import type { PhotoPicker } from "./contract";

export type { PickedPhoto } from "./contract";

export const photoPicker: PhotoPicker = {
  async pick() {
    try {
      const { assets } = await launchImageLibraryAsync({ mediaTypes: ["images"], base64: true });
      const base64 = assets?.[0]?.base64;
      // A result without base64 data also counts as cancelled.
      return base64 ? { type: "picked", base64 } : { type: "cancelled" };
    } catch (failure) {
      const { code, message } = failure as { code?: string; message?: string };
      return { type: "failed", errorCode: code, errorMessage: message };
    }
  },
};
