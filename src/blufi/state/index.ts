export { blufiReducer } from "./reducer";
