import type { ReactNode } from "react";

import { i18n } from "@/i18n";
import { type JepxSemAdjustType, jepxSemAdjustTypeName } from "@/model/energyAutomation";
import { ValuePicker } from "@/ui/pickers";
import { ModalSheet } from "@/ui/sheets";

interface PickerSheetProps {
  title: string;
  height?: number;
  isVisible: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** A choice in this low sheet takes effect at once, without a step that confirms it. */
export const PickerSheet = ({ title, height = 258, isVisible, onClose, children }: PickerSheetProps) => (
  <ModalSheet
    isModalVisible={isVisible}
    modalContainer={children}
    modalStaticHeight={height}
    modalTitle={title}
    onClosePressed={onClose}
  />
);

const ADJUST_TYPES: JepxSemAdjustType[] = ["adjust1", "adjust2", "stop", "fan"];

interface AdjustTypeProps {
  selectedAdjustType: JepxSemAdjustType | undefined;
  onAdjustTypePress: (type: JepxSemAdjustType) => void;
  isBlowModeSupported: boolean;
  applianceId?: string;
  waitsForRest?: boolean;
}

/** The user chooses here what an air conditioner does while electricity is dear or scarce. */
export const JepxSemSelectActionAdjustTypeView = (props: AdjustTypeProps) => (
  <ValuePicker
    accessibilityLabel={i18n.t("Action")}
    applianceId={props.applianceId}
    itemId="JepxSemSelectActionAdjustType_Drum"
    items={ADJUST_TYPES.filter((type) => type !== "fan" || props.isBlowModeSupported).map((value) => ({
      value,
      label: jepxSemAdjustTypeName(value),
    }))}
    onValue={props.onAdjustTypePress}
    value={props.selectedAdjustType}
    waitsForRest={props.waitsForRest}
  />
);
