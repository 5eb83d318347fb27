import { CalloutText, InlineSupportLinkText } from "@/ui/text";

/** The centred link opens an article that is the same for every country. */
export const HelpLink = ({ url, label }: { url: string; label: string }) => (
  <InlineSupportLinkText
    jaURL={url}
    textElement={CalloutText}
    textElementStyle={{ alignSelf: "center", paddingVertical: 12, textAlign: "center" }}
  >
    {label}
  </InlineSupportLinkText>
);
