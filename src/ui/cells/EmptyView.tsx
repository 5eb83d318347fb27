import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, View } from "react-native";

import { HorizontalMarginContainer } from "@/ui/layout";
import { CalloutText, DescriptionText } from "@/ui/text";

interface EmptyViewProps {
  source?: ImageSourcePropType;
  /** A drawn picture can be given instead of `source`. */
  picture?: ReactNode;
  header?: string;
  description?: string;
}

/** A list shows this while it is empty. */
export function EmptyView({ source, picture, header, description }: EmptyViewProps) {
  return (
    <HorizontalMarginContainer>
      <View style={{ flex: 1, alignItems: "center", justifyContent: "center" }}>
        {source && <Image source={source} style={{ marginBottom: 16 }} />}
        {picture && <View style={{ marginBottom: 16 }}>{picture}</View>}
        <CalloutText style={{ fontWeight: "600", textAlign: "center" }}>{header}</CalloutText>
        <DescriptionText style={{ marginTop: 8, textAlign: "center" }}>{description}</DescriptionText>
      </View>
    </HorizontalMarginContainer>
  );
}
