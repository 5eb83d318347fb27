export * from "./places";
export * from "./register";
export * from "./syncGeofences";
