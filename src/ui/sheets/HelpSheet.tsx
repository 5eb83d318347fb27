import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { BodyText } from "@/ui/text";

import { ModalSheet, type ModalSheetProps } from "./ModalSheet";

interface HelpSheetProps extends Pick<ModalSheetProps, "mobileModalHeight" | "modalStaticHeight"> {
  title?: string;
  isVisible: boolean;
  onClose: () => void;
  /** The content can be a plain string or views of any height. */
  children: ReactNode;
}

/** The sheet shows an explanation over the screen that it belongs to. */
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
