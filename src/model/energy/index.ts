export type * from "./measurements";
export type * from "./summary";
export type * from "./weather";
