export { CellTitleWithRightIcon } from "./CellTitleWithRightIcon";
export { DottedLines } from "./DottedLines";
export { InlineLinkText } from "./InlineLinkText";
export { InlineSupportLinkText } from "./InlineSupportLinkText";
export { PriceBoldText } from "./PriceBoldText";
export { RoundedBorderText } from "./RoundedBorderText";
export * from "./texts";
export { typeScale } from "./typeScale";
