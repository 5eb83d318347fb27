export { createStack } from "./createStack";
export { lazyScreen, lazyStack, lazyView } from "./lazyStack";
export type { HeaderLeft, Rows } from "./rows";
export { useHeader } from "./useHeader";
