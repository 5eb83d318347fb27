/*
 * Builds the pages of the guide, each a heading with cards that pair a note with a sketch of the
 * partner's application. The page number picks a builder, which runs on each call, so the texts
 * are translated at that moment and not once when the module loads. Notes and sketches take a
 * control's name from the same translation key, which keeps them alike in each language.
 */
import type { ReactNode } from "react";

import { i18n, type TextKey } from "@/i18n";
import { BodyBoldText } from "@/ui/text";
import { colors } from "@/ui/theme";

import { AppSketch } from "../guides/AppSketch";
import { QuitAppSketch } from "./QuitAppSketch";

interface GuidePage {
  /**
   * Stays an untranslated key, because the screen translates it. The notes below are translated
   * already.
   */
  headText: TextKey;
  cards: { note: ReactNode; picture: ReactNode }[];
}

const APP = "mornin' plus";
/**
 * Fills the rows of a sketch that the note doesn't speak of.
 */
const other = undefined;

const bold = (text: TextKey) => <BodyBoldText>{i18n.t(text)}</BodyBoldText>;

/** The notes put the names of controls in brackets, which the controls themselves don't have. */
const labelOf = (text: TextKey) => i18n.t(text).slice(1, -1);

const openApp = (): GuidePage => ({
  headText: "Open the mornin' plus app",
  cards: [
    {
      note: i18n.tt("1. Tap the menu in the upper left corner and then tap {{about}}.", {
        about: <BodyBoldText tone="link">{i18n.t("[About mornin']")}</BodyBoldText>,
      }),
      picture: <AppSketch menu="left" rows={[other, other, labelOf("[About mornin']")]} title={APP} />,
    },
    {
      note: i18n.tt("2. Tap {{appLinking}} on the About mornin'.", { appLinking: bold("[App linking]") }),
      picture: (
        <AppSketch rows={[other, labelOf("[App linking]"), other]} title={labelOf("[About mornin']")} />
      ),
    },
  ],
});

const generateCode = (): GuidePage => ({
  headText: "Generate link code",
  cards: [
    {
      note: i18n.tt("1. Tap {{generate}} at the bottom of the screen.", {
        generate: bold("[Generate link code]"),
      }),
      picture: (
        <AppSketch button={labelOf("[Generate link code]")} rows={[other, other, other]} title={APP} />
      ),
    },
    {
      note: i18n.tt("2. Tap {{copy}}.", { copy: bold("[Copy to clipboard]") }),
      picture: <AppSketch button={labelOf("[Copy to clipboard]")} rows={[other, other]} title={APP} />,
    },
    {
      note: i18n.t("3. Select mornin' plus on the screen for selecting the device to be linked."),
      picture: <AppSketch rows={[APP, other, other]} title={labelOf("[App linking]")} />,
    },
  ],
});

const quitApp = (): GuidePage => ({
  headText: "Quit the mornin' plus app",
  cards: [
    {
      note: i18n.tt("1. {{quite}} before returning to the Tavelo Home app.", {
        quite: (
          <BodyBoldText style={{ color: colors.pinkyRed }}>
            {i18n.t("Be sure to exit the mornin' plus app")}
          </BodyBoldText>
        ),
      }),
      picture: <QuitAppSketch />,
    },
  ],
});

/**
 * Has to agree with the builders in `guidePage`: two in its array and `quitApp` after them. A new
 * page changes both.
 */
export const LAST_PAGE = 3;

/**
 * Pages count from 1: page 1 reads index 0 and gives `openApp`, page 2 gives `generateCode`, and
 * page 3 finds nothing at index 2 and falls to `quitApp`. So does a number out of range.
 */
export const guidePage = (page: number): GuidePage => ([openApp, generateCode][page - 1] ?? quitApp)();
