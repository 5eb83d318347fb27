export { NewsModal } from "./NewsModal";
