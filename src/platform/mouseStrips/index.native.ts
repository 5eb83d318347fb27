// Phones need no help here, since a finger can drag a horizontal list by itself.
export {};
