export * from "./clientErrors";
export * from "./codes";
export * from "./describeError";
export * from "./formErrors";
export * from "./HttpFailure";
export * from "./requestIds";
