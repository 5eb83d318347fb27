export { addApplianceReducer } from "./reducer";
