import { i18n, type TextKey } from "@/i18n";

/** The countries of accounts, in the order of the menu. */
export const USER_COUNTRIES = ["JP", "US", "CA", "SG", "AU", "NZ", "OTHERS"] as const;
type UserCountry = (typeof USER_COUNTRIES)[number];

const COUNTRY_NAMES: Record<UserCountry, TextKey> = {
  JP: "Japan",
  US: "United States",
  CA: "Canada",
  SG: "Singapore",
  AU: "Australia",
  NZ: "New Zealand",
  OTHERS: "Other",
};

export function userCountryName(code: string): string {
  const country = USER_COUNTRIES.find((known) => known === code);
  return country ? i18n.t(COUNTRY_NAMES[country]) : code;
}

/** The date in the phone's time zone, written as the country does. */
export function getFormattedDateFromCountry(date: Date, country: string | undefined): string {
  const year = String(date.getFullYear()).padStart(4, "0");
  const month = String(date.getMonth() + 1).padStart(2, "0");
  const day = String(date.getDate()).padStart(2, "0");
  if (country === "JP") return `${year}/${month}/${day}`;
  return country === "US" ? `${month}-${day}-${year}` : `${day}/${month}/${year}`;
}
