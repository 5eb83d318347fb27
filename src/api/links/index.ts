export * from "./countryLinking";
export * from "./linking";
export * from "./linkServices";
export * from "./localizedUrls";
export * from "./supportLinks";
export * from "./trackingCode";
export * from "./urls";
