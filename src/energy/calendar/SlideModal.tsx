import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { TouchableText } from "@/ui/buttons";
import { CloseButton } from "@/ui/header";
import { OverlayLayer } from "@/ui/sheets/overlay/OverlayLayer";
import { BodyText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

interface SlideModalProps {
  label: string;
  isVisible: boolean;
  onClose: () => void;
  action: { label: string; onPress: () => void; disabled: boolean };
  children: ReactNode;
}

/** This tall sheet has one action at its top left. */
export function SlideModal({ label, isVisible, onClose, action, children }: SlideModalProps) {
  const backgroundColor = useTheme().themeColors.surface.card.pressed;
  const { bottom } = useSafeAreaInsets();
  return (
    <OverlayLayer
      appearance="slide"
      label={label}
      isVisible={isVisible}
      onClose={onClose}
      onBackKey={onClose}
    >
      <View style={[styles.sheet, { backgroundColor, paddingBottom: bottom }]}>
        <View style={styles.header}>
          <TouchableText disabled={action.disabled} hitSlop={12} onPress={action.onPress}>
            <BodyText tone={action.disabled ? "disabled" : "link"}>{action.label}</BodyText>
          </TouchableText>
          <CloseButton onPress={onClose} />
        </View>
        {children}
      </View>
    </OverlayLayer>
  );
}

const styles = StyleSheet.create({
  sheet: {
    marginTop: "auto",
    alignSelf: "center",
    width: "100%",
    maxWidth: 600,
    height: "80%",
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
  header: {
    height: 60,
    paddingHorizontal: 24,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
});
