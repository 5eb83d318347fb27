export function ZeelLinkingBanner(_props: { onZeelBannerPressed: () => void }) {
  return null;
}
