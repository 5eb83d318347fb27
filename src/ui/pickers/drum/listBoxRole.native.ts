/** Phones know no list box. */
export const listBoxRole: object = { role: "list" };
