/*
 * Shows news items one at a time in a card, with arrows and a link for paging and a button that
 * opens the article. The card is visible as long as the list holds items, so the caller has to
 * empty the list after onNewsClosed to make it disappear. The position in the list is kept in
 * NewsView, and all ways of closing report the version of the item on display. Opening an article
 * leaves the card and its position as they are.
 */
import { useState } from "react";
import { View } from "react-native";

import { logEvent, popUpDetailEvent } from "@/api/analytics";
import { logFailure } from "@/api/errors";
import { Linking } from "@/api/links";
import { i18n, type TextKey } from "@/i18n";
import type { News } from "@/model/home";
import { IconName } from "@/model/iconNames";
import { GlobalNav } from "@/navigation/globalNav";
import { RemoteImage } from "@/platform/remoteImage";
import { usePartner } from "@/store/selectors";
import { OutlinedButton, TouchableText } from "@/ui/buttons";
import { CardModal } from "@/ui/cards/CardModal";
import { PageControl } from "@/ui/cards/PageControl";
import { Icon } from "@/ui/icons";
import { guardLastTap } from "@/ui/press";
import { DescriptionText, HeadlineText, Title3Text } from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";

import { addQueryParams } from "./mergeSearchParams";

interface NewsModalProps {
  news?: readonly News[];
  /** The callback gets the version of the item that was shown last. */
  onNewsClosed: (version: string) => void;
}

/**
 * These are only defaults: a link that already carries utm_source=mail keeps that value.
 */
const TRACKING = { utm_source: "app", utm_medium: "referral", utm_campaign: "launch_news" };
const { white } = CommonColors.monochrome;

export const NewsModal = ({ news = [], onNewsClosed }: NewsModalProps) => (
  <CardModal label={news[0]?.title ?? ""} margin={16} visible={news.length > 0} width={340}>
    <NewsView news={news} onNewsClosed={onNewsClosed} />
  </CardModal>
);

function NewsView({ news, onNewsClosed }: Required<NewsModalProps>) {
  const [index, setIndex] = useState(0);
  const item = news[index];
  // This covers an empty list, and also a list that has become shorter than the current index.
  if (!item) return null;

  // Closing at the second of three items reports the second one's version, not the newest or the
  // last in the list. An item without a version reports an empty string.
  const close = () => onNewsClosed(item.version ?? "");
  const next = news[index + 1];
  // Past the last item there is nothing to show, so the same step closes the card. The right arrow
  // is drawn only while there is a next item, which leaves closing to the link.
  const showNext = () => (next ? setIndex(index + 1) : close());
  // An arrow stays what it is, but the link under the text becomes that to another article, or "Close".
  const followLink = () => {
    // This runs before the index moves. The link stays under the finger with a new meaning, so the
    // second tap of a double tap could otherwise skip an item or close the card.
    guardLastTap();
    showNext();
  };

  return (
    <>
      <Picture address={item.image_url} />
      <Sticker />
      <View style={{ position: "absolute", top: 16, right: 16 }}>
        <CloseMark onPress={close} />
      </View>
      {index > 0 && <Arrow label="Previous news" onPress={() => setIndex(index - 1)} side="left" />}
      {next && <Arrow label="Next news" onPress={showNext} side="right" />}
      <View style={{ marginHorizontal: 20 }}>
        <Title3Text style={{ marginTop: 24, textAlign: "center" }}>{item.title}</Title3Text>
        <DescriptionText numberOfLines={3} style={{ height: 60, marginVertical: 16 }} tone="secondary">
          {item.description}
        </DescriptionText>
      </View>
      <View style={{ marginTop: 8, marginBottom: 32 }}>
        <ReadMore item={item} />
        <TouchableText onPress={followLink} style={{ marginTop: 32, marginHorizontal: 12, marginBottom: 24 }}>
          <DescriptionText style={{ textAlign: "center" }}>
            {next ? `${next.title ?? ""} →` : i18n.t("Close")}
          </DescriptionText>
        </TouchableText>
        {news.length > 1 && <PageControl currentPage={index + 1} dotSize={8} pages={news.length} />}
      </View>
    </>
  );
}

/**
 * The box keeps its 4:3 shape without an address, so the text below doesn't jump between items. At
 * a card width of 340 it is 255 high. The hidden overflow cuts the image to the rounded corners.
 */
function Picture({ address }: { address?: string }) {
  const { container } = useTheme().themeColors.surface;
  return (
    <View
      style={{
        aspectRatio: 4 / 3,
        overflow: "hidden",
        borderTopLeftRadius: 14,
        borderTopRightRadius: 14,
        backgroundColor: container,
      }}
    >
      {Boolean(address) && <RemoteImage uri={address} style={{ flex: 1 }} />}
    </View>
  );
}

const STICKER_SIZE = 76;

/**
 * Only the top border is coloured, which leaves a triangle in the upper left corner with the text
 * turned along its long side. Touches pass through to what lies beneath.
 */
const Sticker = () => (
  <View
    pointerEvents="none"
    style={{
      position: "absolute",
      width: STICKER_SIZE,
      height: STICKER_SIZE,
      overflow: "hidden",
      borderTopLeftRadius: 14,
    }}
  >
    {/* The borders of an empty view meet in a diagonal. */}
    <View
      style={{
        position: "absolute",
        width: 0,
        height: 0,
        borderTopWidth: STICKER_SIZE,
        borderTopColor: CommonColors.red.red100,
        borderRightWidth: STICKER_SIZE,
        borderRightColor: "transparent",
      }}
    />
    <HeadlineText
      style={{
        position: "absolute",
        top: 16,
        left: 4,
        color: CommonColors.red.red900,
        transform: [{ rotate: "-45deg" }],
      }}
    >
      {i18n.t("NEWS_TYPE_NEW")}
    </HeadlineText>
  </View>
);

const CloseMark = ({ onPress }: { onPress: () => void }) => (
  <TouchableText
    aria-label={i18n.t("Close")}
    hitSlop={8}
    onPress={onPress}
    style={{
      width: 32,
      height: 32,
      borderRadius: 16,
      alignItems: "center",
      justifyContent: "center",
      backgroundColor: white,
    }}
  >
    <Icon color={CommonColors.taveloBlue.taveloBlue900} name={IconName.ControlXmark} size={22} />
  </TouchableText>
);

/**
 * The side serves as the style key that pins the arrow to its edge. Both sides share one chevron,
 * turned by 180 degrees for the left.
 */
const Arrow = ({ side, label, onPress }: { side: "left" | "right"; label: TextKey; onPress: () => void }) => (
  <View
    style={{
      position: "absolute",
      top: 112,
      [side]: 8,
      borderRadius: 12,
      backgroundColor: CommonColors.transparent.black.black30,
    }}
  >
    <TouchableText aria-label={i18n.t(label)} hitSlop={12} onPress={onPress}>
      <Icon
        color={CommonColors.transparent.white.white60}
        name={IconName.Chevron}
        size={24}
        style={side === "left" && { transform: [{ rotate: "180deg" }] }}
      />
    </TouchableText>
  </View>
);

/**
 * Missing fields become empty strings, so the address is empty exactly when there is no link to
 * open.
 */
function ReadMore({ item: { link = "", version = "" } }: { item: News }) {
  const { surface } = useTheme().themeColors;
  const partner = usePartner();
  const address = addQueryParams(link, TRACKING);
  // The empty view holds the button's place, so that the link below stays put when the user pages
  // between items with and without an article.
  if (!address) return <View style={{ height: 58 }} />;

  const open = () => {
    const warn = logFailure("news article:", "warn");
    // The event carries the link as it was sent, without the added parameters. It isn't awaited,
    // so slow or failing analytics don't hold up the article, and a failure of either call is only
    // logged.
    logEvent(popUpDetailEvent(link, version)).catch(warn);
    Linking.openURL(address, {
      SCREEN_NAME: GlobalNav.getCurrentRouteName(),
      ITEM_ID: "NewsModalLink",
      PARTNER: partner,
    }).catch(warn);
  };
  return (
    <View style={{ marginHorizontal: 12 }}>
      <OutlinedButton
        itemId="News_ReadMore_Button"
        label={i18n.t("Read more")}
        onPress={open}
        style={{ backgroundColor: surface.default }}
      />
    </View>
  );
}
