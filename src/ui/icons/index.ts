export { IconName } from "@/model/iconNames";

export { ApplianceIcons, getApplianceIcon, isACIcon, type ApplianceIcon } from "./applianceIcons";
export { DeviceIcon } from "./DeviceIcon";
export { Icon, type IconProps } from "./Icon";
export { ApplianceIconView, ArrowIcon, SceneIcons, SceneIconView, ZarovuRoruIconView } from "./iconViews";
export { CheckIcon, ChevronIcon, CircleIcon, SquaredBorderIcon } from "./SmallIcons";
export { TouchableIcon, type TouchableIconProps } from "./TouchableIcon";
