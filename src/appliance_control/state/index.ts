export * from "./bleMacro";
export * from "./echonetLite";
export * from "./qrio";
export * from "./zarovuRoru";
