import type { ReactNode } from "react";

import { BodyText } from "@/ui/text";

import { ModalSheet, type ModalSheetProps } from "./ModalSheet";
import { SheetScrollView } from "./SheetScrollView";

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
      isModalVisible={isVisible}
      modalContainer={
        <SheetScrollView contentContainerStyle={{ paddingHorizontal: 24, paddingTop: 8, gap: 16 }}>
          {typeof children === "string" ? <BodyText>{children}</BodyText> : children}
        </SheetScrollView>
      }
      modalTitle={title}
      onClosePressed={onClose}
    />
  );
}
