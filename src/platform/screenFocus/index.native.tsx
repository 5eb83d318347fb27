import type { FocusScopeFacility } from "./contract";

/** On phones the navigator hides covered screens from the keyboard and from screen readers by itself. */
export const FocusScope: FocusScopeFacility = ({ children }) => children;
