export type PickedPhoto =
  | { type: "picked"; base64: string }
  | { type: "cancelled" }
  | { type: "failed"; errorCode?: string; errorMessage?: string };

export interface PhotoPicker {
  /** Lets the user choose one photo of the library. It never rejects. */
  pick(): Promise<PickedPhoto>;
}
