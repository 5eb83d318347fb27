/*
 * Shows a series of steps as pages side by side, with dots and a closing button below. The scroll
 * position decides the current page: swipes and taps on the dots both move the pager, and its
 * scroll events set the page. That number then drives the dots, the button and which page is
 * hidden from screen readers. The pages wait for the first layout, because each takes the pager's
 * measured size.
 */
import { type ReactNode, useRef, useState } from "react";
import { ScrollView, View } from "react-native";

import { i18n } from "@/i18n";
import { Button, BUTTON_HEIGHT } from "@/ui/buttons";
import { PageControl } from "@/ui/cards/PageControl";
import { useLayout } from "@/ui/charts/useLayout";
import { Touchable } from "@/ui/press";
import { Screen, ScreenPicture } from "@/ui/screen";
import { BodyText, DescriptionText, LargeTitleBoldText, type TextView, Title2BoldText } from "@/ui/text";

export interface StepItem {
  title: string;
  body?: string;
  description?: string;
  picture: ReactNode;
}

/** On a page lower than this, the large title would push the picture out of sight. */
const LOW_PAGE = 460;

/** The user swipes through the pages, and the last one has the button that closes them. */
export function DRStepView({ items, onClosePressed }: { items: StepItem[]; onClosePressed: () => void }) {
  const [{ width, height }, onLayout] = useLayout();
  const [page, setPage] = useState(0);
  const pager = useRef<ScrollView>(null);
  const isLast = page === items.length - 1;
  // After the last page the dots lead back to the first: with five pages of width 320, page 1
  // scrolls to 640 and page 4 to 0. The page state is left to the scroll events.
  const turnPage = () => pager.current?.scrollTo({ x: width * ((page + 1) % items.length) });

  // The button's space is reserved on each page, so the dots do not jump when it appears on the
  // last.
  const footer = (
    <>
      <View style={{ height: BUTTON_HEIGHT }}>
        {isLast && <Button itemId="DRStep_Close_Button" label={i18n.t("Close")} onPress={onClosePressed} />}
      </View>
      {/* A mouse cannot swipe, so the dots turn the page too. */}
      <Touchable
        accessibilityLabel={i18n.t("Next")}
        hitSlop={8}
        onPress={turnPage}
        style={{ paddingVertical: 11 }}
      >
        <PageControl currentPage={page + 1} dotSize={6} pages={items.length} />
      </Touchable>
    </>
  );
  // Rounding changes the page halfway through a swipe: at width 320, an offset of 170 already
  // counts as page 1. The fallback of 1 avoids dividing by a width of 0 before the layout.
  return (
    <Screen background="sand" footer={footer} scroll={false}>
      <ScrollView
        bounces={false}
        horizontal
        onLayout={onLayout}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / (width || 1)))}
        pagingEnabled
        ref={pager}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
      >
        {width > 0 &&
          items.map((item, index) => (
            <View aria-hidden={index !== page} key={index} style={{ width, height }}>
              <Page {...item} Title={height < LOW_PAGE ? Title2BoldText : LargeTitleBoldText} />
            </View>
          ))}
      </ScrollView>
    </Screen>
  );
}

/**
 * Each page also scrolls vertically, so long translations or large fonts remain reachable on a low
 * window.
 */
const Page = ({ title, body, description, picture, Title }: StepItem & { Title: TextView }) => (
  <ScrollView
    contentContainerStyle={{
      flexGrow: 1,
      width: "100%",
      maxWidth: 760,
      alignSelf: "center",
      paddingHorizontal: 32,
      paddingBottom: 20,
    }}
    showsVerticalScrollIndicator={false}
  >
    <Title style={{ marginTop: 8 }}>{title}</Title>
    {body && <BodyText style={{ marginTop: 32 }}>{body}</BodyText>}
    {description && <DescriptionText style={{ marginTop: 8 }}>{description}</DescriptionText>}
    <ScreenPicture height={198} minHeight={99} style={{ marginTop: 40 }} width={256}>
      {picture}
    </ScreenPicture>
  </ScrollView>
);
