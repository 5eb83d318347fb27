export { AutomationEnergyList } from "./AutomationEnergyList";
