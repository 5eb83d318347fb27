/** Bytes as they stand in the hubs' names. */
export const toUpperHex = (bytes: Iterable<number>) =>
  Array.from(bytes, (byte) => byte.toString(16).toUpperCase().padStart(2, "0")).join("");
