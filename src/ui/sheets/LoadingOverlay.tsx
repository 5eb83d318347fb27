import { ActivityIndicator, Modal, View } from "react-native";

import { i18n } from "@/i18n";
import { SubheadlineText } from "@/ui/text";
import { CommonColors } from "@/ui/theme";

const CAPTION = { margin: 16, textAlign: "center", color: CommonColors.monochrome.white } as const;

interface LoadingOverlayProps {
  visible: boolean;
  /** Takes the touches, but shows nothing yet. */
  isUnseen?: boolean;
  /** Says under the spinner what is going on. */
  caption?: string;
}

/** A spinner over everything, headers and open sheets included; it takes every touch while it shows. */
export function LoadingOverlay({ visible, isUnseen, caption }: LoadingOverlayProps) {
  // Mounted anew each time, so that it stands above the sheets that are already open.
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
