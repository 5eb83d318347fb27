import { i18n } from "@/i18n";
import type { IconName } from "@/model/iconNames";
import { Button } from "@/ui/buttons";
import { OneLineCell, OneLineTouchableCell, TouchableCell } from "@/ui/cells";
import { ApplianceIconView, CheckIcon, ChevronIcon, Icon } from "@/ui/icons";
import { useTheme } from "@/ui/theme";

// Some flows find several appliances at once. The user chooses among them, and may then name each.

interface Pressable {
  itemId: string;
  onPress: () => void;
}

interface FoundApplianceCellProps extends Pressable {
  label: string;
  glyph: IconName;
  /** An appliance that cannot be added is shown more faintly. */
  emphasis: "highEmphasis" | "mediumEmphasis" | "disabled";
  isChosen: boolean;
}

export function FoundApplianceCell({ label, glyph, emphasis, isChosen, ...props }: FoundApplianceCellProps) {
  const color = useTheme().themeColors.elements.primary[emphasis];
  return (
    <TouchableCell {...props} aria-checked={isChosen} aria-label={label} role="checkbox">
      <OneLineCell
        label={label}
        labelColor={color}
        leftElement={<Icon color={color} name={glyph} size={24} />}
        rightElement={isChosen && <CheckIcon />}
      />
    </TouchableCell>
  );
}

function countLabel(count: number): string {
  if (count === 0) return i18n.t("Select appliances");
  return count === 1 ? i18n.t("1 appliance") : i18n.t("{{count}} appliances", { count });
}

export const ChosenCountButton = ({ count, ...props }: Pressable & { count: number }) => (
  <Button {...props} disabled={count === 0} label={countLabel(count)} />
);

interface ChosenApplianceCellProps extends Pressable {
  name: string;
  icon: string;
  /** The appliance is in the cloud already, so its name can no longer be changed here. */
  isCreated?: boolean;
}

export function ChosenApplianceCell({ name, icon, isCreated, ...props }: ChosenApplianceCellProps) {
  const cell = { label: name, leftElement: <ApplianceIconView name={icon} size={24} /> };
  if (isCreated) return <OneLineCell {...cell} rightElement={<CheckIcon />} />;
  return <OneLineTouchableCell {...props} {...cell} rightElement={<ChevronIcon />} />;
}
