export { IconName } from "@/model/iconNames";
export { convertToSignalIconName } from "@/model/iconKeys";

export { ApplianceIcons, getApplianceIcon, isACIcon, type ApplianceIcon } from "./applianceIcons";
export { isServiceCorresponded, SignalIconService } from "./correspondence";
export { DeviceIcon } from "./DeviceIcon";
export { Icon, type IconProps } from "./Icon";
export {
  ApplianceIconView,
  ArrowIcon,
  LightIconView,
  SceneIcons,
  SceneIconView,
  SignalIconView,
  TVIconView,
  ZarovuRoruIconView,
} from "./iconViews";
export { getSignalIcon, newSignalIcon, SignalIcons, type SignalIcon } from "./signalIcons";
export { CheckIcon, ChevronIcon, CircleIcon, SquaredBorderIcon } from "./SmallIcons";
export { TouchableIcon, type TouchableIconProps } from "./TouchableIcon";
