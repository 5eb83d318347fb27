import { links } from "@/platform/links";

const encode = (text: string): string =>
  encodeURIComponent(text).replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);

/** The link's own country, if it names one, keeps its value. */
function withCountry(address: string, country: string): string {
  const [base = "", ...rest] = address.split("?");
  const query = new Map([["country", country], ...new URLSearchParams(rest.join("?"))]);
  return `${base}?${[...query].map(([name, value]) => `${encode(name)}=${encode(value)}`).join("&")}`;
}

/** Opens shops and voice assistants, which differ by country. */
export const CountryLinking = {
  /** This is the signed-in user's country; `app/` keeps it up to date. */
  country: undefined as string | undefined,

  openURL(address: string): void {
    const { country } = CountryLinking;
    links.openURL(country ? withCountry(address, country) : address).catch(() => {});
  },
};
