import type { ComponentType } from "react";

import { useField } from "@/store/form";
import {
  type BoundTextFieldProps,
  PasswordFieldComponent,
  renderTextField,
  type TextFieldProps,
} from "@/ui/fields";

/** Binds the field to the value `name` of the form around it. */
const bind = (Field: ComponentType<BoundTextFieldProps>) =>
  function BoundField({ name, ...props }: TextFieldProps & { name: string }) {
    return <Field {...props} input={useField(name)} />;
  };

/** Starts from the form's value and then keeps what the user types. */
export const TextField = bind(renderTextField(false));
/** Always shows the form's value. */
export const SyncedTextField = bind(renderTextField(true));
export const PasswordField = bind(PasswordFieldComponent);
