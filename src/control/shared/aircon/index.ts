export { AirConditionerAirDirectionView, AirConditionerAirVolumeView } from "./airOptionViews";
export { ApplianceACModeTab } from "./ApplianceACModeTab";
export { ControlPowerButton } from "./ControlPowerButton";
export { ControlSlider } from "./ControlSlider";
export { HubReadings } from "./HubReadings";
export { OptionList, OptionSheetBody } from "./OptionList";
export {
  ControlAirDirectionButton,
  ControlAirDirectionHorizontalButton,
  ControlAirVolumeButton,
} from "./settingButtons";
export { SquaredControlButton } from "./SquaredControlButton";
