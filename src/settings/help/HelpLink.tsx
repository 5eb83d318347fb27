import { CalloutText, InlineSupportLinkText } from "@/ui/text";

/** A centred line that opens an article, which is the same for every country. */
export const HelpLink = ({ url, label }: { url: string; label: string }) => (
  <InlineSupportLinkText
    jaURL={url}
    otherURL={url}
    textElement={CalloutText}
    textElementStyle={{ alignSelf: "center", paddingVertical: 12, textAlign: "center" }}
  >
    {label}
  </InlineSupportLinkText>
);
