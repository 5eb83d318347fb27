export { SetupTutorialScreen } from "./SetupTutorialScreen";
