// This file gives the Japanese wordings a bundle of their own, which an English phone never loads.
export { wordings } from "./texts";
