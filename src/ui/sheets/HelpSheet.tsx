import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { BodyText } from "@/ui/text";

import { ModalSheet, type ModalSheetProps } from "./ModalSheet";

interface HelpSheetProps extends Pick<ModalSheetProps, "mobileModalHeight" | "modalStaticHeight"> {
  title?: string;
  isVisible: boolean;
  onClose: () => void;
  /** A plain text, or views of any length. */
  children: ReactNode;
}

/** An explanation over the screen that it belongs to. */
export function HelpSheet({ title, isVisible, onClose, children, ...heights }: HelpSheetProps) {
  return (
    <ModalSheet
      {...heights}
      insets={useSafeAreaInsets()}
      isModalVisible={isVisible}
      modalContainer={
        <ScrollView contentContainerStyle={{ paddingHorizontal: 24, paddingVertical: 8, gap: 16 }}>
          {typeof children === "string" ? <BodyText>{children}</BodyText> : children}
        </ScrollView>
      }
      modalTitle={title}
      onClosePressed={onClose}
    />
  );
}
