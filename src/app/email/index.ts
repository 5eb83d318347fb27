export { BoxedInput } from "./BoxedInput";
export { EmailField } from "./EmailField";
export { EmailForm, FormPage, Heading } from "./EmailForm";
export { MailSent } from "./MailSent";
export { logOutIfEnded, tellInvalidEmail, tellNetworkError, tellRefusal } from "./tellFailure";
