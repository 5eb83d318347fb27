// A phone has all its code in one bundle, so there is nothing to load.
export {};
