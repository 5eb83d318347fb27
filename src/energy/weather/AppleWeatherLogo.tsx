import type { WeatherMetadata } from "@/model/energy";
import { useAppSelector } from "@/store/hooks";
import { useOpenLink } from "@/ui/bound";
import { TouchableText } from "@/ui/buttons";
import { Caption3Text } from "@/ui/text";

/** Names the provider of the weather. The graphs of a month and a year show none, and so need no name. */
export function AppleWeatherLogo({ metadata }: { metadata: WeatherMetadata | undefined }) {
  const open = useOpenLink();
  const isHidden = useAppSelector(({ energyGraphUI: { mode } }) => mode === "MONTH" || mode === "YEAR");
  if (isHidden || !metadata) return null;
  const openAttribution = () => {
    if (metadata.attribution_url) open(metadata.attribution_url, "AppleWeatherLogoLink");
    else console.log("There is no attribution_url in Weather Response: ", Object.keys(metadata));
  };
  return (
    <TouchableText role="link" hitSlop={16} onPress={openAttribution} style={{ marginLeft: "auto" }}>
      <Caption3Text tone="secondary">Apple Weather</Caption3Text>
    </TouchableText>
  );
}
