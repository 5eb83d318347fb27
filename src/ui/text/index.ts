export { CellTitleWithRightIcon } from "./CellTitleWithRightIcon";
export { InlineLinkText, type InlineLinkTextProps } from "./InlineLinkText";
export { InlineSupportLinkText } from "./InlineSupportLinkText";
export { PriceBoldText } from "./PriceBoldText";
export { RoundedBorderText } from "./RoundedBorderText";
export * from "./texts";
export { typeScale } from "./typeScale";
