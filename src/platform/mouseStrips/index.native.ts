// A finger moves a strip by itself.
export {};
