export * from "./Scene";
export * from "./sceneActions";
