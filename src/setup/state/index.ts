export { fotaReducer, setupReducer } from "./reducers";
