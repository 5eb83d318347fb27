export { AutomationListCell } from "./AutomationListCell";
