export { SetupTutorialScreen } from "./SetupTutorialScreen";
export type { TutorialType } from "../params";
