export * from "./intervalViews";
