export * from "./applianceType";
export * from "./detectionCandidates";
