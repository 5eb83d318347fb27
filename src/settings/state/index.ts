export * from "./actions";
export { homeReducer } from "./homeSetting";
export { appLinkingReducer, zeelReducer } from "./links";
