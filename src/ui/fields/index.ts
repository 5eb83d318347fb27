export { Check, CheckBoxSquared } from "./checks";
export {
  type BoundTextFieldProps,
  type FieldInput,
  PasswordFieldComponent,
  renderTextField,
  type TextFieldProps,
} from "./formFields";
export { Switch, SwitchAndroid, SwitchIOS } from "./Switch";
export { TextField2 } from "./TextField2";
