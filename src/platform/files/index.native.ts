import { File, Paths } from "expo-file-system";

import type { Files } from "./contract";

export const files: Files = {
  async writeTemporary(name, base64) {
    const file = new File(Paths.cache, name);
    file.create({ overwrite: true });
    file.write(base64, { encoding: "base64" });
    return file.uri;
  },
};
