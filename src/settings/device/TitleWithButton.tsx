/*
 * Puts an icon button at the right end of a section title. The button shows no text, so the caller
 * passes the words for a screen reader separately from the visible title.
 */
import { CellIcon } from "@/homes/shared/cells";
import { TouchableText } from "@/ui/buttons";
import { SectionTitle } from "@/ui/cells";
import type { IconName } from "@/ui/icons";

interface TitleWithButtonProps {
  title: string;
  icon: IconName;
  /** A screen reader calls the button by this label. */
  label: string;
  onPress: () => void;
}

export const TitleWithButton = ({ title, icon, label, onPress }: TitleWithButtonProps) => (
  <SectionTitle
    label={title}
    rightComponent={
      <TouchableText accessibilityLabel={label} hitSlop={14} onPress={onPress} style={{ marginTop: 4 }}>
        <CellIcon name={icon} size={16} />
      </TouchableText>
    }
  />
);
