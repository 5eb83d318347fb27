export { Check } from "./checks";
export { PasswordFieldComponent, renderTextField } from "./formFields";
export { Switch } from "./Switch";
export { TextField2 } from "./TextField2";
