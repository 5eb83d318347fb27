import { i18n } from "@/i18n";
import { Caption1Text, InlineSupportLinkText, type TextView } from "@/ui/text";

/** The link is the word "here" in a sentence. It opens a help article that is the same in every country. */
export const HelpLink = ({ url, textElement = Caption1Text }: { url: string; textElement?: TextView }) => (
  <InlineSupportLinkText jaURL={url} textElement={textElement}>
    {i18n.t("here")}
  </InlineSupportLinkText>
);
