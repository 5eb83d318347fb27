/*
 * Shows the banners that the account's settings carry, one near the top of the page and one near
 * the bottom. Both take the first banner of their list, render nothing if it lacks the content
 * they need, and pass presses to `bannerPressed` with their own analytics id. The top banner
 * brings its text and colours along, whereas the bottom one is an image on fixed colours.
 */
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import type { BannerImage } from "@/model/home";
import { RemoteImage } from "@/platform/remoteImage";
import { useAppSelector } from "@/store/hooks";
import { Icon, IconName } from "@/ui/icons";
import { useSizeClasses } from "@/ui/layout";
import { Banner } from "@/ui/sheets";
import { SubheadlineText } from "@/ui/text";
import { CommonColors } from "@/ui/theme";

import { useOutsidePages } from "./useOutsidePages";

/**
 * The size comes with the image's data, so the space is known before the picture has loaded.
 */
const CachedImage = ({ url, width, height }: BannerImage) => (
  <RemoteImage resizeMode="contain" uri={url} style={{ width, height }} />
);

export function TopBannerSection() {
  const { bannerPressed } = useOutsidePages();
  const banner = useAppSelector((state) => state.account.settings.banners?.top?.[0]);
  const { sizeClasses } = useSizeClasses();
  // A banner has separate content for each width class, so rotating or resizing can switch it. If
  // the current class has none, the banner is hidden rather than shown with another's content. The
  // press still passes the whole `banner`.
  const content = banner?.[sizeClasses.width];
  if (!content) return null;
  return (
    <Banner
      backgroundColor={content.background_color}
      bannerComponent={
        <View style={{ flex: 1, flexDirection: "row", alignItems: "center" }}>
          <SubheadlineText style={{ flex: 1, marginHorizontal: 16, color: content.text_color }}>
            {content.text}
          </SubheadlineText>
          {content.image && <CachedImage {...content.image} />}
        </View>
      }
      height={80}
      onPress={() => bannerPressed(banner, GAScreenItemID.SettingsTopBannerLink)}
      underlayColor={content.underlay_color}
      viewStyle={{ marginTop: 16 }}
    />
  );
}

export function BottomPartnerBannerSection() {
  const { bannerPressed } = useOutsidePages();
  const banner = useAppSelector((state) => state.account.settings.banners?.bottom?.[0]);
  // The image is all that this banner has to show, so without one there is nothing to press.
  if (!banner?.image) return null;
  return (
    <Banner
      backgroundColor={CommonColors.monochrome.white}
      bannerComponent={
        <View style={{ flex: 1, justifyContent: "center" }}>
          <CachedImage {...banner.image} />
        </View>
      }
      flexDirection="row"
      height={72}
      onPress={() => bannerPressed(banner, GAScreenItemID.SettingsBottomBannerLink)}
      rightElement={<Icon color={CommonColors.monochrome.black} name={IconName.OpenInNew} size={16} />}
      underlayColor={CommonColors.monochrome.grey200}
      viewStyle={{ marginTop: 16 }}
    />
  );
}
