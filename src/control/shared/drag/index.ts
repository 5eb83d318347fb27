export { useLiftedDrag } from "./useLiftedDrag";
