import { i18n } from "@/i18n";
import { useScreenNavigation } from "@/navigation/go";
import { useAppSelector } from "@/store/hooks";
import { CellGroup, FieldCell, OneLineTouchableCell } from "@/ui/cells";
import {
  type ApplianceIcon,
  ApplianceIcons,
  ApplianceIconView,
  ChevronIcon,
  getApplianceIcon,
} from "@/ui/icons";

const LONGEST_NAME = 20;

/** An appliance whose icon this version does not know counts as one of the other kinds. */
export function knownApplianceIcon(id: string | undefined): ApplianceIcon {
  const icon = getApplianceIcon(id);
  return icon && icon.name !== "ico_unknown" ? icon : ApplianceIcons.ico_other;
}

/** The flow's icon belongs to the appliance that is being added or edited. The icon picker changes it. */
export const useFlowIcon = () => knownApplianceIcon(useAppSelector(({ addAppliance }) => addAppliance.icon));

interface NameAndIconProps {
  name: string;
  placeholder: string;
  onNameChanged: (name: string) => void;
  iconItemId: string;
}

export function NameAndIcon({ name, placeholder, onNameChanged, iconItemId }: NameAndIconProps) {
  const navigation = useScreenNavigation();
  const icon = useFlowIcon();
  return (
    <>
      <CellGroup title={i18n.t("NAME")}>
        <FieldCell
          aria-label={i18n.t("Name")}
          maxLength={LONGEST_NAME}
          onChangeText={onNameChanged}
          placeholder={placeholder}
          value={name}
        />
      </CellGroup>
      <CellGroup title={i18n.t("ICON")}>
        <OneLineTouchableCell
          itemId={iconItemId}
          label={icon.displayName}
          leftElement={<ApplianceIconView name={icon.name} size={24} />}
          onPress={() => navigation.navigate("SelectApplianceIcon")}
          rightElement={<ChevronIcon />}
        />
      </CellGroup>
    </>
  );
}
