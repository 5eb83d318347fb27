// A phone has all code in one file.
export {};
