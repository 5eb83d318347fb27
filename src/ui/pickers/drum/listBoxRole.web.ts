/** React Native's types have the role "option" but not "listbox". */
export const listBoxRole: object = { role: "listbox" };
