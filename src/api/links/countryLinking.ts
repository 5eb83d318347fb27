import { links } from "@/platform/links";

import { encodeText } from "../http/encoding";

/** A country that the link already names is kept. */
function withCountry(address: string, country: string): string {
  const [base = "", ...rest] = address.split("?");
  const query = new Map([["country", country], ...new URLSearchParams(rest.join("?"))]);
  return `${base}?${[...query].map(([name, value]) => `${encodeText(name)}=${encodeText(value)}`).join("&")}`;
}

/** Links to shops and voice assistants differ by country, so this adds the user's country to them. */
export const CountryLinking = {
  /** This is the signed-in user's country; `app/` keeps it up to date. */
  country: undefined as string | undefined,

  openURL(address: string): void {
    const { country } = CountryLinking;
    links.openURL(country ? withCountry(address, country) : address).catch(() => {});
  },
};
