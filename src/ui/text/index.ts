export { CellTitleWithRightIcon } from "./CellTitleWithRightIcon";
export { InlineLinkText } from "./InlineLinkText";
export { InlineSupportLinkText } from "./InlineSupportLinkText";
export { PriceBoldText } from "./PriceBoldText";
export { RoundedBorderText } from "./RoundedBorderText";
export * from "./texts";
export { typeScale } from "./typeScale";
