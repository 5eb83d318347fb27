/** Hubs write bytes in their names as upper-case hexadecimal digits. */
export const toUpperHex = (bytes: Iterable<number>) =>
  Array.from(bytes, (byte) => byte.toString(16).toUpperCase().padStart(2, "0")).join("");
