/*
 * Shows the list cells of the app: touchable and plain rows, switches, single and multiple
 * choices, and rows grouped by position. Local state stands behind the interactive samples, so a
 * tap changes what is drawn without touching a store. One flag feeds the plain switches and the
 * switch that saves through an asynchronous write, which lets their behaviour be compared. The
 * room names supply three lists that differ in how a selection is kept.
 */
import { useState } from "react";

import { toggled } from "@/model/values";
import { clock } from "@/platform/clock";
import { LiveSwitch } from "@/ui/bound/LiveSwitch";
import { AddCell } from "@/ui/buttons";
import {
  CellGroup,
  CellGroupRow,
  CellTitle,
  ChoiceCell,
  OneLineCell,
  OneLineTouchableCell,
  OneLineWithRightTextCell,
  OneLineWithRightValueTextTouchableCell,
  SwitchCell,
  ThreeLineCell,
  TouchableCell,
  TwoLineCell,
  TwoLineTouchableCell,
} from "@/ui/cells";
import { OutsideCell } from "@/ui/cells/OutsideCell";
import { CheckIcon, ChevronIcon, Icon, IconName } from "@/ui/icons";
import { useTheme } from "@/ui/theme";

import { Section } from "./Section";

/**
 * Each name serves as label, React key and selection value at once, so the names must stay unique.
 * The initial states below name Study and Attic, which have to be in this list for a row to start
 * out selected.
 */
const rooms = ["Kitchen", "Study", "Attic"];

export function CellSections() {
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  // Shared by three switches. Changing the first SwitchCell moves the disabled one and the
  // LiveSwitch with it, since they all read this value.
  const [isOn, setIsOn] = useState(true);
  // Pressing the right value flips this flag, which shows the same 25 in its edited and its
  // unedited look in turn.
  const [isEdited, setIsEdited] = useState(false);
  // One string means one selected room: pressing Kitchen replaces Study, and the comparison with
  // each name then matches the Kitchen row alone.
  const [room, setRoom] = useState("Study");
  // A list allows several selected rooms, or none. The next list has to be a new array, because
  // React skips the render when a state is set to the reference it already holds.
  const [chosen, setChosen] = useState(["Attic"]);
  // Built during render so that the icons follow the theme's current colour. Appliance pictures
  // pass 32, and the other icon keeps the default of 24.
  const icon = (name: IconName, size = 24) => <Icon color={highEmphasis} name={name} size={size} />;
  // Stands in for a slow write: the value changes only after the clock has called back. The caller
  // passes the wanted value, so the result does not depend on what isOn was when the wait began.
  const save = async (wanted: boolean) => {
    await new Promise<void>((resolve) => clock.after(1000, resolve));
    setIsOn(wanted);
  };
  return (
    <>
      <Section title="CellGroup">
        <CellGroup note="The note of the group" title="TITLE OF THE GROUP">
          <OneLineTouchableCell
            label="One line"
            leftElement={icon(IconName.Time)}
            onPress={() => {}}
            rightElement={<ChevronIcon />}
          />
          <OneLineTouchableCell
            isHighlightAndPressDisabled
            label="Current choice"
            rightElement={<CheckIcon />}
          />
          <OneLineTouchableCell isDisabled label="Disabled" rightElement={<ChevronIcon />} />
          <TwoLineTouchableCell
            description="Description in the second line"
            label="Two lines with a label that does not fit on a narrow phone"
            leftElement={icon(IconName.ApplianceSplitAC, 32)}
            onPress={() => {}}
            rightElement={<ChevronIcon />}
          />
          <ThreeLineCell
            description="Description"
            label="Three lines"
            leftElement={icon(IconName.ApplianceLight, 32)}
            thirdLine="Third line"
          />
          <OutsideCell label="OutsideCell" onPress={() => {}} />
          <TouchableCell onPress={() => {}}>
            <TwoLineCell description="With any content" label="TouchableCell" />
          </TouchableCell>
          <AddCell label="AddCell" onPress={() => {}} />
        </CellGroup>
        <CellTitle onPress={() => {}} title="CellTitle" />
        <CellGroup>
          <OneLineWithRightTextCell label="Right text" rightText="4.2.1" />
          <OneLineWithRightValueTextTouchableCell
            isRightValueEdited={isEdited}
            label="Right value"
            onRightValuePress={() => setIsEdited(!isEdited)}
            rightText="°C"
            rightValue="25"
          />
        </CellGroup>
      </Section>
      <Section title="SwitchCell, LiveSwitch">
        <CellGroup>
          <SwitchCell label="SwitchCell" onValueChange={setIsOn} value={isOn} />
          <SwitchCell disabled label="Disabled" onValueChange={setIsOn} value={isOn} />
          <OneLineCell
            label="LiveSwitch saves at once"
            rightElement={<LiveSwitch aria-label="LiveSwitch" value={isOn} write={save} />}
          />
        </CellGroup>
      </Section>
      <Section title="ChoiceCell">
        <CellGroup title="ONE OF THEM">
          {rooms.map((name) => (
            <ChoiceCell isSelected={name === room} key={name} label={name} onPress={() => setRoom(name)} />
          ))}
        </CellGroup>
        <CellGroup title="ANY OF THEM">
          {rooms.map((name) => (
            <ChoiceCell
              description="Description"
              isMultiple
              isSelected={chosen.includes(name)}
              key={name}
              label={name}
              onPress={() => setChosen(toggled(chosen, name))}
            />
          ))}
        </CellGroup>
      </Section>
      <Section style={{ gap: 0 }} title="CellGroupRow">
        {rooms.map((name, index) => (
          <CellGroupRow count={rooms.length} index={index} key={name}>
            <OneLineCell label={name} />
          </CellGroupRow>
        ))}
      </Section>
    </>
  );
}
