import type { Reply } from "../cloud/cloud";

/** This plays the host of the macros' raw texts. It has every file but those with "missing" in their path. */
export function macroText(path: string): Reply {
  const isMissing = path.includes("missing");
  const text = isMissing
    ? "404: Not Found"
    : JSON.stringify({ file: path, steps: [{ connect: {} }, { write: "01" }] });
  return {
    status: isMissing ? 404 : 200,
    value: new TextEncoder().encode(text),
    headers: { "Content-Type": "text/plain; charset=utf-8" },
  };
}
