export { UpdateEmailScreen } from "./UpdateEmailScreen";
export { UpdateEmailSentScreen } from "./UpdateEmailSentScreen";
