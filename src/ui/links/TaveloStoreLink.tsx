import { i18n } from "@/i18n";

import { OutsideLink, type OutsideLinkProps } from "./OutsideLink";

export const TaveloStoreLink = (props: Omit<OutsideLinkProps, "label">) => (
  <OutsideLink {...props} label={i18n.t("Tavelo Store")} />
);
