import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { AutomationFilterIconView } from "@/automation/shared/icons";
import { i18n } from "@/i18n";
import { getAutomationFilterTypeName } from "@/model/automation";
import { type AutomationTrigger, isGeofenceTrigger } from "@/model/automationTrigger";
import { useAppSelector } from "@/store/hooks";
import { selectAccount } from "@/store/selectors";
import { CellGroup, TwoLineTouchableCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { ONE_LINE_CELL_HEIGHT } from "@/ui/theme";

import { LocationWarningCaptionText } from "./LocationWarningCaptionText";

interface HomeFilterSectionProps {
  trigger: AutomationTrigger | undefined;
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
  automationFilterType: type,
  readonly,
  needsJoining,
  onPressAutomationFilter,
}: HomeFilterSectionProps) {
  const isPossible = useAppSelector(
    (state) => selectAccount(state)[needsJoining ? "allowHomeLocation" : "homeLocationAvailable"],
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
      {!readonly && <LocationWarningCaptionText homeLocationRequired />}
    </View>
  );
}
