export { IconName } from "@/model/iconNames";

export { ApplianceIcons, getApplianceIcon, type ApplianceIcon } from "./applianceIcons";
export { DeviceIcon } from "./DeviceIcon";
export { Icon } from "./Icon";
export { ApplianceIconView, ArrowIcon, SceneIconView, ZarovuRoruIconView } from "./iconViews";
export { CheckIcon, ChevronIcon, CircleIcon, SquaredBorderIcon } from "./SmallIcons";
export { TouchableIcon } from "./TouchableIcon";
