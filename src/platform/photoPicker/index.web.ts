/*
 * Picks a photo through a file input that is never added to the page, then reads the file as
 * base64. Both promises only resolve, so a read error arrives as a "failed" result.
 */
import type { PhotoPicker, PickedPhoto } from "./contract";

export type { PickedPhoto };

const chooseFile = () =>
  new Promise<File | undefined>((resolve) => {
    const input = Object.assign(document.createElement("input"), { type: "file", accept: "image/*" });
    input.addEventListener("change", () => resolve(input.files?.[0]));
    // Without this event a closed dialog would leave `pick` waiting for ever.
    input.addEventListener("cancel", () => resolve(undefined));
    input.click();
  });

const read = (file: File) =>
  new Promise<PickedPhoto>((resolve) => {
    const reader = new FileReader();
    reader.addEventListener("load", () => {
      const address = reader.result as string;
      // "data:image/png;base64,AAAA" becomes "AAAA".
      resolve({ type: "picked", base64: address.slice(address.indexOf(",") + 1) });
    });
    reader.addEventListener("error", () =>
      resolve({ type: "failed", errorCode: reader.error?.name, errorMessage: reader.error?.message }),
    );
    reader.readAsDataURL(file);
  });

export const photoPicker: PhotoPicker = {
  async pick() {
    const file = await chooseFile();
    return file ? read(file) : { type: "cancelled" };
  },
};
