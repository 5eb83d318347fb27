/*
 * Shows whole-page building blocks in small frames: screens with a footer and picture, the states
 * of content that is not loaded, and notices for missing or empty content. It keeps no state; the
 * samples differ only by the props they receive. The screens are generated from a short list of
 * backgrounds, and the loading states from one shared set of props.
 */
import { View } from "react-native";

import { HomePicture } from "@/assets/pictures";
import { i18n } from "@/i18n";
import { Button } from "@/ui/buttons";
import { PageControl } from "@/ui/cards/PageControl";
import { CellGroup, CheckedImage, EmptyView, OneLineCell } from "@/ui/cells";
import { Notice, NotLoaded, Screen, ScreenPicture, Spinner } from "@/ui/screen";
import { BodyText, Title1BoldText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { Section } from "./Section";

/**
 * The neutral base for three NotLoaded samples. Spread alone it means neither loading nor failed,
 * which is the empty case; the others put one flag after the spread, where it overrides the false
 * given here. The reload function resolves at once and loads nothing.
 */
const load = { isLoading: false, hasFailed: false, reload: async () => {} };

/** Each page is drawn as on a low phone, where its picture shrinks. */
const pages = [
  { background: "page", text: "The footer stays while the content scrolls." },
  { background: "sand", text: "Introductions look the same in both themes." },
] as const;

export function PageSections() {
  // Needed only for EmptyView, whose picture has one source per theme.
  const { currentTheme } = useTheme();
  // Each Screen gets a parent of fixed height, because inside the gallery's scroll view there is
  // no window height for it to fill.
  return (
    <>
      <Section title="Screen, ScreenPicture">
        {pages.map(({ background, text }) => (
          <View key={background} style={{ height: 420 }}>
            <Screen
              background={background}
              contentStyle={{ paddingTop: 16, gap: 16 }}
              footer={<Button label={i18n.t("Next")} />}
            >
              <Title1BoldText role="heading">Screen</Title1BoldText>
              <BodyText>{text}</BodyText>
              <ScreenPicture height={220} width={220}>
                <HomePicture height={220} width={220} />
              </ScreenPicture>
              <CellGroup>
                <OneLineCell label="Cell" />
              </CellGroup>
            </Screen>
          </View>
        ))}
        <PageControl currentPage={2} pages={3} />
      </Section>
      <Section title="NotLoaded while loading, when empty, after a failure">
        <NotLoaded {...load} isLoading />
        <NotLoaded {...load} />
        <NotLoaded {...load} hasFailed />
      </Section>
      <Section title="Notice, EmptyView, Spinner">
        <Notice text="What stood here is gone." />
        <CellGroup>
          <EmptyView
            description="What a list shows while it has nothing."
            header={i18n.t("Add")}
            source={CheckedImage[currentTheme]}
          />
        </CellGroup>
        <Spinner />
      </Section>
    </>
  );
}
