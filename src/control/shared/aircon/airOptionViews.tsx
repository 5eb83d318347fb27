/*
 * Builds the sheet contents for choosing an air conditioner's fan speed or one of its two air
 * directions. The entry component reads the offered values and the current one from the appliance,
 * then picks the fan view or the direction view. A tap travels back from the option list as a
 * plain string and is turned into an edit function, which goes to the caller's change handler.
 */
import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import type { ApplianceAirCon } from "@/model/appliance";
import { IconName } from "@/model/iconNames";

import { choicesOf, type EditAirCon } from "./AirConPanel";
import { formatAndCapitalizeText, formatNumberAndCapitalizeText } from "./optionLabels";
import { OptionList, OptionSheetBody } from "./OptionList";

interface AirVolumeViewProps {
  airVolumeList: string[];
  /**
   * This must equal one of the list's values for a row to carry the check mark, because the
   * comparison is by exact text.
   */
  selectedAirVolume: string;
  onAirVolumePress: (vol: string) => void;
}

const AirConditionerAirVolumeView = ({
  airVolumeList,
  selectedAirVolume,
  onAirVolumePress,
}: AirVolumeViewProps) => (
  <OptionSheetBody icon={IconName.ControlModeFan} title={i18n.t("Fan Speed")}>
    <OptionList
      itemId={GAScreenItemID.AirConditionerAirVolume_Item_Cell}
      onPress={onAirVolumePress}
      options={airVolumeList.map((value) => ({ value, text: formatAndCapitalizeText(value) }))}
      selected={selectedAirVolume}
    />
  </OptionSheetBody>
);

interface AirDirectionViewProps {
  /**
   * It selects the heading, and also the words for the end positions: top and bottom for "dir",
   * left and right for "dirh".
   */
  airDirectionType: "dir" | "dirh";
  airDirectionList: string[];
  selectedAirDirection: string;
  onAirDirectionPress: (direction: string) => void;
}

/**
 * The titles are text keys and are translated only when they are used. The constant assertion
 * keeps them as literal types instead of plain strings.
 */
const HEADERS = {
  dir: { icon: IconName.ControlWindDirectionTilt, title: "Direction vertical" },
  dirh: { icon: IconName.ControlHorizontalDirectionDefault, title: "Direction horizontal" },
} as const;

/**
 * Each label needs the whole list, since the ends are found from it: with "auto", "1", "2", "3",
 * the value "1" reads "1 (Top)" and "3" reads "3 (Bottom)", while "auto" is not counted as a
 * position.
 */
function AirConditionerAirDirectionView({
  airDirectionType,
  airDirectionList,
  selectedAirDirection,
  onAirDirectionPress,
}: AirDirectionViewProps) {
  const { icon, title } = HEADERS[airDirectionType];
  return (
    <OptionSheetBody icon={icon} title={i18n.t(title)}>
      <OptionList
        itemId={GAScreenItemID.AirConditionerAirDirection_Item_Cell}
        onPress={onAirDirectionPress}
        options={airDirectionList.map((value) => ({
          value,
          text: formatNumberAndCapitalizeText(value, airDirectionType, airDirectionList),
        }))}
        selected={selectedAirDirection}
      />
    </OptionSheetBody>
  );
}

/** These settings are chosen from a list. */
export type ListedSetting = "vol" | "dir" | "dirh";

/**
 * Fan speed has no entry in the header table, so it is handled before the lookup; the same titles
 * head the sheets.
 */
export const settingTitle = (setting: ListedSetting): string =>
  i18n.t(setting === "vol" ? "Fan Speed" : HEADERS[setting].title);

interface SettingChoiceProps {
  setting: ListedSetting;
  airConditioner: ApplianceAirCon;
  onChange: EditAirCon;
}

/** Shows the choices that the present mode offers for one of its settings. */
export function SettingChoice({ setting, airConditioner, onChange }: SettingChoiceProps) {
  // The setting's name serves as the key both for the offered choices and for the current
  // settings, so the two must use the same names.
  const values = choicesOf(airConditioner)[setting];
  const selected = airConditioner.settings[setting];
  // Returning here also narrows the type: below this point the setting can only be "dir" or
  // "dirh", which the direction view requires.
  if (setting === "vol")
    return (
      <AirConditionerAirVolumeView
        airVolumeList={values}
        onAirVolumePress={(vol) => onChange((copy) => copy.changeAirVolume(vol))}
        selectedAirVolume={selected}
      />
    );
  // One view serves both directions, so the callback has to choose the matching change method for
  // the vertical or horizontal setting.
  return (
    <AirConditionerAirDirectionView
      airDirectionList={values}
      airDirectionType={setting}
      onAirDirectionPress={(direction) =>
        onChange((copy) =>
          setting === "dir"
            ? copy.changeAirDirectionVertical(direction)
            : copy.changeAirDirectionHorizontal(direction),
        )
      }
      selectedAirDirection={selected}
    />
  );
}
