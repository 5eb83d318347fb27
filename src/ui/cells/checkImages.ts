import darkChecked from "./checkbox/Dark/checked.png";
import darkRadioChecked from "./checkbox/Dark/radio_checked.png";
import darkRadioUnchecked from "./checkbox/Dark/radio_unchecked.png";
import darkUnchecked from "./checkbox/Dark/unchecked.png";
import lightChecked from "./checkbox/Light/checked.png";
import lightRadioChecked from "./checkbox/Light/radio_checked.png";
import lightRadioUnchecked from "./checkbox/Light/radio_unchecked.png";
import lightUnchecked from "./checkbox/Light/unchecked.png";

/** Callers pick the picture of the current theme. */
export const CheckedImage = { light: lightChecked, dark: darkChecked };
export const UncheckedImage = { light: lightUnchecked, dark: darkUnchecked };
export const RadioCheckedImage = { light: lightRadioChecked, dark: darkRadioChecked };
export const RadioUncheckedImage = { light: lightRadioUnchecked, dark: darkRadioUnchecked };
