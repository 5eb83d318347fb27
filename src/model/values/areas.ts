import { i18n } from "@/i18n";

/** The electricity supply areas; a home stores the value. */
export const AREAS = [
  { value: 1, name: i18n.t("AREA_HOKKAIDO") },
  { value: 2, name: i18n.t("AREA_TOHOKU") },
  { value: 3, name: i18n.t("AREA_TOKYO") },
  { value: 4, name: i18n.t("AREA_CHUBU") },
  { value: 5, name: i18n.t("AREA_HOKURIKU") },
  { value: 6, name: i18n.t("AREA_KANSAI") },
  { value: 7, name: i18n.t("AREA_CHUGOKU") },
  { value: 8, name: i18n.t("AREA_SHIKOKU") },
  { value: 9, name: i18n.t("AREA_KYUSHU") },
  { value: 10, name: i18n.t("AREA_OKINAWA") },
];
