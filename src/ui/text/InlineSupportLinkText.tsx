import { useOpenSupportURLWithCountry } from "@/api/links";

import { InlineLinkText, type InlineLinkTextProps } from "./InlineLinkText";

interface Props extends Omit<InlineLinkTextProps, "onPress"> {
  jaURL: string;
  /** Without this address, every country gets the Japanese one. */
  otherURL?: string;
}

export function InlineSupportLinkText({ jaURL, otherURL, ...props }: Props) {
  const open = useOpenSupportURLWithCountry(jaURL, otherURL);
  return <InlineLinkText {...props} onPress={open} />;
}
