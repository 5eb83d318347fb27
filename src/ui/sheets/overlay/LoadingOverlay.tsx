import { ActivityIndicator, Modal, View } from "react-native";

import { i18n } from "@/i18n";
import { SubheadlineText } from "@/ui/text";
import { CommonColors } from "@/ui/theme";

/** The caption has a plate of its own, so that the page's texts don't show through it. */
const CAPTION = {
  margin: 16,
  paddingVertical: 6,
  paddingHorizontal: 12,
  borderRadius: 8,
  overflow: "hidden",
  textAlign: "center",
  color: CommonColors.monochrome.white,
  backgroundColor: CommonColors.monochrome.black,
} as const;

interface LoadingOverlayProps {
  visible: boolean;
  /** An unseen overlay blocks touches but shows nothing yet. */
  isUnseen?: boolean;
  /** The caption appears under the spinner and says what is going on. */
  caption?: string;
}

/** The overlay covers everything, headers and open sheets included, and blocks every touch. */
export function LoadingOverlay({ visible, isUnseen, caption }: LoadingOverlayProps) {
  // The modal is mounted anew each time, so that it lies above the sheets that are already open.
  if (!visible) return null;
  return (
    <Modal animationType="fade" aria-label={i18n.t("Please wait")} statusBarTranslucent transparent visible>
      <View
        style={{
          flex: 1,
          opacity: isUnseen ? 0 : 1,
          alignItems: "center",
          justifyContent: "center",
          backgroundColor: CommonColors.transparent.black.black60,
        }}
      >
        <ActivityIndicator
          aria-label={i18n.t("Loading")}
          color={CommonColors.monochrome.white}
          size="large"
        />
        {caption ? (
          <SubheadlineText aria-live="polite" style={CAPTION}>
            {caption}
          </SubheadlineText>
        ) : null}
      </View>
    </Modal>
  );
}
