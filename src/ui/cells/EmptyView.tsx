import { Image, type ImageSourcePropType, View } from "react-native";

import { HorizontalMarginContainer } from "@/ui/layout";
import { CalloutText, DescriptionText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

interface EmptyViewProps {
  source?: ImageSourcePropType;
  header?: string;
  description?: string;
}

/** What a list shows while it has nothing. */
export function EmptyView({ source, header, description }: EmptyViewProps) {
  const color = useTheme().themeColors.elements.primary.highEmphasis;
  return (
    <HorizontalMarginContainer>
      <View style={{ flex: 1, alignItems: "center", justifyContent: "center" }}>
        {source && <Image source={source} style={{ marginBottom: 16 }} />}
        <CalloutText style={{ fontWeight: "600", textAlign: "center", color }}>{header}</CalloutText>
        <DescriptionText style={{ marginTop: 8, textAlign: "center", color }}>{description}</DescriptionText>
      </View>
    </HorizontalMarginContainer>
  );
}

/** For a slot that needs an element that shows nothing. */
export const getView = () => <View />;
