export { AirConPanel, choicesOf, type EditAirCon } from "./AirConPanel";
export { type ListedSetting, SettingChoice, settingTitle } from "./airOptionViews";
export { OptionList, OptionSheetBody } from "./OptionList";
export {
  ControlAirDirectionButton,
  ControlAirDirectionHorizontalButton,
  ControlAirVolumeButton,
} from "./buttons/settingButtons";
export { SquaredControlButton } from "./buttons/SquaredControlButton";
