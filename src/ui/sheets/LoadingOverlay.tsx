import { ActivityIndicator, Modal, View } from "react-native";

import { i18n } from "@/i18n";
import { CommonColors } from "@/ui/theme";

/** A spinner over everything, headers and open sheets included; it takes every touch while it shows. */
export function LoadingOverlay({ visible }: { visible: boolean }) {
  // Mounted anew each time, so that it stands above the sheets that are already open.
  if (!visible) return null;
  return (
    <Modal animationType="fade" statusBarTranslucent transparent visible>
      <View
        style={{
          flex: 1,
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
      </View>
    </Modal>
  );
}
