import { i18n, type TextKey } from "@/i18n";

import { twoDigits } from "../values/numbers";

/** The menu lists the countries in this order. */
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

/** Formats the date in the phone's time zone and in the country's usual order. */
export function getFormattedDateFromCountry(date: Date, country: string | undefined): string {
  const year = String(date.getFullYear()).padStart(4, "0");
  const month = twoDigits(date.getMonth() + 1);
  const day = twoDigits(date.getDate());
  if (country === "JP") return `${year}/${month}/${day}`;
  return country === "US" ? `${month}-${day}-${year}` : `${day}/${month}/${year}`;
}
