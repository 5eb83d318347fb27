import * as Sharing from "expo-sharing";
import { Share as ToolkitShare } from "react-native";

import { files } from "../files";
import type { Share } from "./contract";

export type { SharedFile } from "./contract";

/** Each system takes the options that it knows. iOS is kept from offering its reminders and its reading list. */
const getShareSheetOptions = (title: string) => ({
  subject: title,
  dialogTitle: title,
  excludedActivityTypes: [
    "com.apple.reminders.sharingextension",
    "com.apple.UIKit.activity.AddToReadingList",
  ],
});

export const share: Share = {
  async shareText({ title, message }) {
    await ToolkitShare.share({ title, message }, getShareSheetOptions(title));
  },
  async shareFile({ title, name, mimeType, base64, anchor }) {
    const uri = await files.writeTemporary(name, base64, mimeType);
    await Sharing.shareAsync(uri, { mimeType, dialogTitle: title, anchor });
  },
};
