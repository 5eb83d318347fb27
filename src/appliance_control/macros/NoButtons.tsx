import { i18n } from "@/i18n";
import { phone } from "@/platform/phone";
import { Tooltip } from "@/ui/bound";
import { Screen } from "@/ui/screen";
import { BodyText, Title1BoldText } from "@/ui/text";

export const ADD_HINT = "controlBlePrivateViewAddButton";

/** The "+" stands left of a word whose width differs by language and system. */
const HINT_PLACES = {
  ios: { ja: { width: 120, right: 38 }, en: { width: 92, right: 48 } },
  android: { ja: { width: 128, right: 30 }, en: { width: 88, right: 46 } },
};

/** The middle of the "+" is this far from the right edge. */
const PLUS_FROM_RIGHT = { ja: 74, en: 69 };

export function NoButtons() {
  const language = i18n.locale.startsWith("ja") ? "ja" : "en";
  const place = HINT_PLACES[phone.os][language];
  return (
    <>
      <Screen contentStyle={{ alignItems: "center", justifyContent: "center", gap: 32 }}>
        <Title1BoldText role="heading" style={{ textAlign: "center" }}>
          {i18n.t("Let's add a button")}
        </Title1BoldText>
        <BodyText style={{ textAlign: "center" }} tone="secondary">
          {i18n.t('Tap the "+" icon in the upper right corner\nto add a button.')}
        </BodyText>
      </Screen>
      <Tooltip
        {...place}
        arrowPosition="top"
        id={ADD_HINT}
        text={i18n.t("Add a button")}
        top={8}
        triangleFromLeft={place.width + place.right - PLUS_FROM_RIGHT[language]}
      />
    </>
  );
}
