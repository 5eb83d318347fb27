import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { useSizeClasses } from "@/ui/layout";
import { OverlayLayer } from "@/ui/sheets/overlay/OverlayLayer";
import { useTheme } from "@/ui/theme";

interface CardModalProps {
  visible: boolean;
  label: string;
  /** The phone's back key and Escape call this. */
  onRequestClose?: () => void;
  /** On a phone the card keeps this margin on each side. */
  margin: number;
  /** On wider screens the card has this width. */
  width: number;
  children: ReactNode;
}

/** The card is centred on the screen, above everything else. */
export function CardModal({ visible, label, onRequestClose, margin, width, children }: CardModalProps) {
  const { themeColors } = useTheme();
  const { isTablet, window } = useSizeClasses();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <OverlayLayer
      appearance="fade"
      backdropColor={themeColors.overlay.overlay800}
      isVisible={visible}
      label={label}
      onBackKey={onRequestClose}
    >
      <ScrollView
        contentContainerStyle={{
          flexGrow: 1,
          alignItems: "center",
          justifyContent: "center",
          paddingVertical: 16 + Math.max(top, bottom),
        }}
        style={{ flex: 1 }}
      >
        <View
          style={{
            width: isTablet ? width : window.width - 2 * margin,
            borderRadius: 14,
            backgroundColor: themeColors.surface.card.default,
            boxShadow: "0px 8px 32px rgba(0,0,0,0.16)",
          }}
        >
          {children}
        </View>
      </ScrollView>
    </OverlayLayer>
  );
}
