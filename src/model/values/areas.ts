import { i18n, type TextKey } from "@/i18n";

/** The name is translated when it is read, because the texts arrive after this module has run. */
const area = (value: number, key: TextKey) => ({
  value,
  get name() {
    return i18n.t(key);
  },
});

/** A home stores the value of its electricity supply area. */
export const AREAS = [
  area(1, "AREA_HOKKAIDO"),
  area(2, "AREA_TOHOKU"),
  area(3, "AREA_TOKYO"),
  area(4, "AREA_CHUBU"),
  area(5, "AREA_HOKURIKU"),
  area(6, "AREA_KANSAI"),
  area(7, "AREA_CHUGOKU"),
  area(8, "AREA_SHIKOKU"),
  area(9, "AREA_KYUSHU"),
  area(10, "AREA_OKINAWA"),
];
