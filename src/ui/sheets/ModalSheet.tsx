import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { CloseButton, ModalSheetRightButton } from "@/ui/header";
import { fittingFontSize } from "@/ui/header/fittingFontSize";
import { calculateBottomSpace } from "@/ui/layout";
import { HeadlineText, typeScale } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { OverlayLayer } from "./overlay/OverlayLayer";
import { isDialogForm, sheetHeight } from "./sheetForm";
import { SheetBottomSpace } from "./SheetScrollView";

export interface ModalSheetProps {
  isModalVisible: boolean;
  modalContainer: ReactNode;
  modalTitle?: string;
  /** Names a sheet that has no title, for screen readers. */
  label?: string;
  /** The header's right button shows only with both its title and its action. */
  modalRightButtonTitle?: string;
  onRightButtonPressed?: () => void;
  /** The sheet never hides itself: set `isModalVisible` to false here. */
  onClosePressed: () => void;
  /** This is called once the sheet is gone from the screen. */
  onClosed?: () => void;
  /** The default is "90%". */
  mobileModalHeight?: "60%" | "90%";
  modalStaticHeight?: number;
}

const MAX_DIALOG = 840;

/** The title leaves this much free at each side for the header's buttons. */
const BESIDE_TITLE = 70;

export function ModalSheet({
  isModalVisible,
  modalContainer,
  modalTitle,
  label,
  modalRightButtonTitle,
  onRightButtonPressed,
  onClosePressed,
  onClosed,
  mobileModalHeight,
  modalStaticHeight,
}: ModalSheetProps) {
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { surface } = useTheme().themeColors;
  const isDialog = isDialogForm(window);
  const width = isDialog ? Math.min(window.width * 0.8, MAX_DIALOG) : window.width;
  const bottomSpace = calculateBottomSpace(isDialog ? 0 : bottom);
  // The fixed heights leave room for the least space only. Above a phone's own buttons there is more.
  const staticHeight = modalStaticHeight && modalStaticHeight + bottomSpace - calculateBottomSpace();
  const height = sheetHeight(window.height, mobileModalHeight, staticHeight);
  // A dialog with a fixed height is as high as its content, like the sheet.
  const dialog = modalStaticHeight ? { height, top: (window.height - height) / 2 } : undefined;
  const paddingBottom = isDialog && !dialog ? 32 : bottomSpace;
  return (
    <OverlayLayer
      appearance={isDialog ? "fade" : "slide"}
      isVisible={isModalVisible}
      label={label ?? modalTitle}
      onClose={onClosePressed}
      onClosed={onClosed}
    >
      <View
        style={[
          isDialog ? [styles.dialog, { width }, dialog] : [styles.sheet, { height }],
          { backgroundColor: surface.background },
        ]}
      >
        <View style={styles.header}>
          {modalTitle && (
            <View style={styles.title}>
              <HeadlineText
                aria-level={1}
                numberOfLines={2}
                role="heading"
                style={{
                  fontSize: fittingFontSize(
                    modalTitle,
                    width - 2 * BESIDE_TITLE,
                    typeScale.headline.fontSize,
                  ),
                  textAlign: "center",
                }}
              >
                {modalTitle}
              </HeadlineText>
            </View>
          )}
          <CloseButton onPress={onClosePressed} style={{ marginLeft: 16 }} />
          {modalRightButtonTitle && onRightButtonPressed && (
            <ModalSheetRightButton label={modalRightButtonTitle} onPress={onRightButtonPressed} />
          )}
        </View>
        <View style={{ flex: 1, paddingBottom }}>
          <SheetBottomSpace value={paddingBottom}>{modalContainer}</SheetBottomSpace>
        </View>
      </View>
    </OverlayLayer>
  );
}

const styles = StyleSheet.create({
  sheet: {
    position: "absolute",
    right: 0,
    bottom: 0,
    left: 0,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    overflow: "hidden",
  },
  dialog: {
    position: "absolute",
    top: "20%",
    alignSelf: "center",
    height: "60%",
    borderRadius: 32,
    overflow: "hidden",
  },
  header: {
    height: 60,
    paddingHorizontal: 8,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  title: { position: "absolute", right: BESIDE_TITLE, left: BESIDE_TITLE, alignItems: "center" },
});
