/** Phones have no list box role. */
export const listBoxRole: object = { role: "list" };
