/*
 * Draws the body of the settings sheet for a storage battery. The edited values live in the
 * parent: each control sends its change up through `onChange` and shows what comes back in
 * `settings`. The hub switch decides whether anything more appears, and the edited automatic mode
 * then decides which time and level sections follow. The mode picker and the time rows share one
 * piece of state, so opening one closes another.
 */
import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { URLs } from "@/api/links";
import { i18n } from "@/i18n";
import { CellGroup, OneLineCell } from "@/ui/cells";
import { Switch } from "@/ui/fields";
import { DrumCell } from "@/ui/pickers";
import { guardLastTap } from "@/ui/press";
import { column } from "@/ui/screen";
import { Caption1Text, InlineSupportLinkText } from "@/ui/text";

import type { EchonetAppliance } from "../echonet/properties";
import { KeptInView, RevealingScrollView } from "./keepInView";
import { LevelSection } from "./LevelSection";
import { automaticModes, type Settings, settingsOfMode } from "./settings";
import { TimeSection } from "./TimeSection";

interface EditorProps {
  battery: EchonetAppliance;
  /**
   * These are the edited values, which can differ from what `battery` last reported.
   */
  settings: Settings;
  onChange: (changes: Partial<Settings>) => void;
}

/** The view only keeps track of which picker is open; its parent owns the settings. */
export function ControlEliiyPowerModalView({ battery, settings, onChange }: EditorProps) {
  // Holds "mode" or the label of a time row, and undefined while all pickers are closed.
  const [openDrum, setOpenDrum] = useState<string>();
  // `TimeSection` receives this function too, so its rows join the same exclusion. Names must
  // differ between pickers, or two would open together.
  const drum = (name: string) => ({
    isOpen: openDrum === name,
    onToggle: () => {
      // The drum that closes can lie above, and the row then moves up.
      if (openDrum && openDrum !== name) guardLastTap();
      // With "mode" open, a press on "Start of charging" closes the one and opens the other in a
      // single update; a second press on "Start of charging" closes it.
      setOpenDrum(openDrum === name ? undefined : name);
    },
  });
  // Follows the edited mode, so the sections change before anything is saved. "energy_saving"
  // leaves just the discharge slider, and a mode without an entry, such as "storage", leaves no
  // section.
  const shown = settingsOfMode(settings.automatic_operation_mode);
  // Without labels from the cloud this is empty, and the picker is left out because it would have
  // no item to stand on. A current mode that isn't in the list puts the picker on its first item
  // without changing the setting.
  const modes = automaticModes(battery);
  const section = { applianceId: battery.id, settings, onChange };

  return (
    <RevealingScrollView style={[column, { gap: 4 }]}>
      <SelectOperationTypeView
        isUnderHub={settings.isUnderHub}
        onChange={(isUnderHub) => onChange({ isUnderHub })}
      />
      {settings.isUnderHub && (
        <>
          <CellGroup title={i18n.t("OPERATION MODE SELECTION")}>
            {modes.length > 0 && (
              <KeptInView isOpen={openDrum === "mode"}>
                <DrumCell
                  {...drum("mode")}
                  drumItemId={GAScreenItemID.ControlEliiyPower_SelectAutoMode_Drum}
                  index={Math.max(
                    0,
                    modes.findIndex(({ value }) => value === settings.automatic_operation_mode),
                  )}
                  itemId={GAScreenItemID.SelectAutoMode_OperationMode_Cell}
                  items={modes}
                  label={i18n.t("Mode")}
                  onIndex={(index) => onChange({ automatic_operation_mode: modes[index]!.value })}
                />
              </KeptInView>
            )}
          </CellGroup>
          <TimeSection {...section} drum={drum} shown={shown} />
          {shown.includes("runaway_setting") && <LevelSection {...section} name="runaway_setting" />}
          {shown.includes("charging_limit_setting") && (
            <LevelSection {...section} name="charging_limit_setting" />
          )}
        </>
      )}
    </RevealingScrollView>
  );
}

function SelectOperationTypeView({
  isUnderHub,
  onChange,
}: {
  isUnderHub: boolean;
  onChange: (isOn: boolean) => void;
}) {
  const label = i18n.t("Operated from Tavelo Ovra E");
  // The link is an element, so a translation can place {{here}} anywhere in its sentence.
  const here = (
    <InlineSupportLinkText jaURL={URLs.EliiyPowerHelp} textElement={Caption1Text}>
      {i18n.t("here")}
    </InlineSupportLinkText>
  );
  return (
    <CellGroup
      note={i18n.tt(
        "To operate the storage battery from Tavelo Ovra E, please enable this option. Once enabled, operation from ELIIY Power battery unit is no longer possible. For more information is {{here}}",
        { here },
      )}
    >
      <OneLineCell
        label={label}
        rightElement={<Switch aria-label={label} onValueChange={onChange} value={isUnderHub} />}
      />
    </CellGroup>
  );
}
