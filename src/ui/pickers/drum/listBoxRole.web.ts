/** The toolkit's types know the options of a list box, but not the box. */
export const listBoxRole: object = { role: "listbox" };
