/*
 * Supplies the sections of a Smart Eco settings screen: an introduction, the switch, the choice of
 * area and the campaign's name. The sections that depend on the record get it as mode and hold no
 * state. A choice goes up through a callback, and the section changes only when a new mode comes
 * down.
 */
import { useWindowDimensions, View } from "react-native";

import { i18n, type TextKey } from "@/i18n";
import { areaName } from "@/store/selectors";
import { HelpLink } from "@/tariffs/shared/HelpLink";
import { TitledGroup } from "@/tariffs/shared/TitledGroup";
import { CellGroup, OneLineCell, OneLineTouchableCell, SwitchCell } from "@/ui/cells";
import { fittingFontSize } from "@/ui/header/fittingFontSize";
import { CheckIcon, Icon, IconName } from "@/ui/icons";
import { Caption1Text, DescriptionText, Title2Text, typeScale } from "@/ui/text";
import { CommonColors } from "@/ui/theme";

import type { SmartEcoRecord } from "./requests";

/** The margins and the leaf leave the rest of the window to the title. */
const BESIDE_TITLE = 96;

/**
 * The font size follows the window, also after a rotation: a width of 360 leaves 360 - 96 = 264
 * for the title.
 */
function Title() {
  const title = i18n.t("Tavelo Smart Eco Mode");
  const room = useWindowDimensions().width - BESIDE_TITLE;
  return (
    <View style={{ flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8 }}>
      <Icon color={CommonColors.green.green400} name={IconName.ControlsModeEco} size={24} />
      <Title2Text style={{ fontSize: fittingFontSize(title, room, typeScale.title2.fontSize) }}>
        {title}
      </Title2Text>
    </View>
  );
}

/**
 * The text is a key that gets translated here, so callers pass it untranslated. The placeholder
 * lets each translation put the link where its grammar needs it.
 */
export const Introduction = ({ text, helpURL }: { text: TextKey; helpURL: string }) => (
  <View style={{ marginTop: 8, marginHorizontal: 16, gap: 8 }}>
    <Title />
    <Caption1Text style={{ textAlign: "center" }} tone="secondary">
      {i18n.t("- Tavelo Demand Response Support Services -")}
    </Caption1Text>
    <DescriptionText style={{ marginTop: 8 }}>{i18n.t(text)}</DescriptionText>
    <View style={{ flexDirection: "row", alignItems: "center", gap: 2 }}>
      <DescriptionText>
        {i18n.tt("For more details {{here}}", {
          here: <HelpLink textElement={DescriptionText} url={helpURL} />,
        })}
      </DescriptionText>
      <Icon color={CommonColors.action} name={IconName.OpenInNew} size={16} />
    </View>
  </View>
);

interface GroupProps {
  /** An appliance that is in no campaign has no mode. */
  mode: SmartEcoRecord | undefined;
}

/**
 * A missing mode and a missing enabled both show as off, but only the missing mode locks the
 * switch.
 */
export const EnableMode = ({ mode, onChange }: GroupProps & { onChange: (enabled: boolean) => void }) => (
  <CellGroup>
    <SwitchCell
      disabled={!mode}
      label={i18n.t("Enable this mode")}
      onValueChange={onChange}
      value={mode?.enabled === true}
    />
  </CellGroup>
);

/**
 * With areas 4 and 3 and area 3 chosen, row 3 has the check and ignores presses, while row 4 calls
 * setArea(4). A single area gets no check, as there is nothing to choose. The areas serve as keys,
 * so they must be distinct.
 */
export function TargetPowerAreas({ mode, setArea }: GroupProps & { setArea: (area: number) => void }) {
  const areas = mode?.contract_areas ?? [];
  if (!mode?.enabled || areas.length === 0) return null;
  return (
    <TitledGroup title={i18n.t("TARGET POWER AREA")}>
      {areas.map((area) => (
        <OneLineTouchableCell
          isHighlightAndPressDisabled={area === mode.area}
          itemId="TargetPowerAreas_Item_Cell"
          key={area}
          label={String(areaName(area))}
          onPress={() => setArea(area)}
          rightElement={area === mode.area && areas.length > 1 && <CheckIcon />}
        />
      ))}
    </TitledGroup>
  );
}

/**
 * The group stays in place without a campaign name and then shows an empty cell.
 */
export const ParticipatingCampaigns = ({ mode }: GroupProps) => (
  <TitledGroup title={i18n.t("PARTICIPATING CAMPAIGNS")}>
    <OneLineCell label={mode?.campaign_vars?.campaign_name ?? ""} />
  </TitledGroup>
);
