// This number is an Android API level.
export const ANDROID10 = 29;
export const ANDROID12 = 31;

// This number is a major version of iOS.
export const IOS14 = 14;
export const IOS16 = 16;
