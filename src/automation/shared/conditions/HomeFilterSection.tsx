import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { AutomationFilterIconView } from "@/automation/shared/automationIcons";
import { i18n } from "@/i18n";
import { getAutomationFilterTypeName } from "@/model/automation";
import { type AutomationTrigger, isGeofenceTrigger } from "@/model/automationTrigger";
import { useAppSelector } from "@/store/hooks";
import { getHomeLocationAccess } from "@/store/selectors";
import { CellGroup, TwoLineTouchableCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { ONE_LINE_CELL_HEIGHT } from "@/ui/theme";

import { LocationWarningCaptionText } from "./LocationWarningCaptionText";

interface HomeFilterSectionProps {
  trigger: AutomationTrigger | undefined;
  /** This is the automation's home, or nothing while the automation is new. */
  homeId?: string;
  automationFilterType: string;
  /** The section only shows the filter, without warnings. */
  readonly?: boolean;
  /** The cell stays disabled until the user has joined the home's location, not only until there is one. */
  needsJoining?: boolean;
  onPressAutomationFilter?: () => void;
}

/** The section says who must be at home for the automation to run. Location triggers have no such filter. */
export function HomeFilterSection({
  trigger,
  homeId,
  automationFilterType: type,
  readonly,
  needsJoining,
  onPressAutomationFilter,
}: HomeFilterSectionProps) {
  const isPossible = useAppSelector(
    ({ account }) =>
      getHomeLocationAccess(account, homeId)[needsJoining ? "allowHomeLocation" : "homeLocationAvailable"],
  );
  if (!trigger || isGeofenceTrigger(trigger)) return null;
  const isEnabled = isPossible && !readonly && onPressAutomationFilter !== undefined;
  return (
    <View>
      <CellGroup title={i18n.t("STAY-AT-HOME SETTING")}>
        <TwoLineTouchableCell
          isDisabled={!isEnabled}
          itemId={GAScreenItemID.HomeFilter_Cell}
          label={getAutomationFilterTypeName(type)}
          leftElement={type !== "" && <AutomationFilterIconView type={type} />}
          onPress={onPressAutomationFilter}
          rightElement={isEnabled && <ChevronIcon />}
          style={{ minHeight: ONE_LINE_CELL_HEIGHT }}
        />
      </CellGroup>
      {!readonly && <LocationWarningCaptionText homeId={homeId} homeLocationRequired />}
    </View>
  );
}
