import * as Sharing from "expo-sharing";
import { Share as ToolkitShare } from "react-native";

import { files } from "../files";
import type { Share } from "./contract";

export type { SharedFile } from "./contract";

export const share: Share = {
  async shareText({ title, message }) {
    await ToolkitShare.share({ title, message }, { subject: title, dialogTitle: title });
  },
  async shareFile({ title, name, mimeType, base64 }) {
    const uri = await files.writeTemporary(name, base64, mimeType);
    await Sharing.shareAsync(uri, { mimeType, dialogTitle: title });
  },
};
