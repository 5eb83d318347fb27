import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

import { adaptiveStyle, useSizeClasses } from "@/ui/layout";
import { getTestID } from "@/ui/utils";

import { Button } from "./Button";

interface FooterButtonWithLinkProps {
  /** Given, even empty, it stands in place of the default button. */
  button?: ReactNode;
  label?: string;
  onPress?: () => void;
  testId?: string;
  itemId?: string;
  /** Null for a footer that never has one, which sits closer to the bottom. */
  textButton?: ReactNode;
  insets?: { bottom: number };
  style?: StyleProp<ViewStyle>;
}

export function FooterButtonWithLink(props: FooterButtonWithLinkProps) {
  const { label, onPress, testId, itemId, textButton, insets, style } = props;
  const { sizeClasses, window, isDisplayedAsModal } = useSizeClasses();
  const baseStyle = { marginTop: 16, marginBottom: (insets?.bottom ?? 0) + (textButton === null ? 16 : 24) };
  return (
    <View style={[adaptiveStyle({ sizeClasses, window, isDisplayedAsModal, baseStyle }), style]}>
      {"button" in props ? (
        props.button
      ) : (
        <Button itemId={itemId} label={label} onPress={onPress} testID={getTestID(testId)} />
      )}
      {textButton && <View style={{ marginTop: 24, alignItems: "center" }}>{textButton}</View>}
    </View>
  );
}
