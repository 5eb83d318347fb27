export const asOneControl = (_name: string | undefined, _value: string | undefined): object => ({});

/** React Native's types have the role "option" but not "listbox". */
export const asRows = (name: string | undefined): object => ({ "aria-label": name, role: "listbox" });
