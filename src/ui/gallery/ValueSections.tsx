/*
 * Shows controls that choose a value: sliders, drum pickers and time pickers, preceded by the
 * sections for fields. Related controls share one state, so moving one shows whether the others
 * follow.
 */
import { useState } from "react";
import { View } from "react-native";

import { CellGroup } from "@/ui/cells";
import {
  byValue,
  DrumCell,
  SinglePicker,
  TimePicker,
  TimePickerView,
  TimeSelectCell,
  ValuePicker,
} from "@/ui/pickers";
import { Slider, SliderWithTick } from "@/ui/sliders";
import { useTheme } from "@/ui/theme";

import { FieldSections } from "./FieldSections";
import { Card, Section } from "./Section";

/**
 * Each value equals its position in the list. The row state relies on this, because SinglePicker
 * works with an index while ValuePicker works with a value: 1 means Every hour to both.
 */
const items = ["Never", "Every hour", "Every day", "Every week", "Every month"].map((label, value) => ({
  label,
  value,
}));

export function ValueSections() {
  const { primary } = useTheme().themeColors.elements;
  // Both sliders run from 0 to 5 in steps of 1, which gives six stops and therefore six tick
  // labels.
  const [level, setLevel] = useState(2);
  const [row, setRow] = useState(1);
  // Months count from zero, so this is 1 January 2026 at 8:30 local time. The initializer function
  // creates the date once instead of on each render.
  const [date, setDate] = useState(() => new Date(2026, 0, 1, 8, 30));
  // TimeSelectCell works with text, so its time is kept apart from the Date above.
  const [time, setTime] = useState("00:15");
  return (
    <>
      <FieldSections />
      <Section title="Sliders">
        <Card>
          <Slider
            accessibilityLabel="Level"
            currentValue={level}
            maxValue={5}
            minValue={0}
            onValueChanged={setLevel}
            step={1}
          />
          <SliderWithTick
            accessibilityLabel="Level with ticks"
            currentValue={level}
            maxValue={5}
            minValue={0}
            onValueChanged={setLevel}
            step={1}
            tickLabels={["0", "1", "2", "3", "4", "5"]}
            tickTextColor={primary.mediumEmphasis}
          />
        </Card>
      </Section>
      <Section title="Pickers">
        <CellGroup title="DRUMCELL, TIMESELECTCELL">
          <DrumCell {...byValue(items, row, setRow)} label="Repeat" />
          <TimeSelectCell label="Charging time" setTime={setTime} time={time} />
          <TimePickerView dateTimePickerValue={date} label="Start" setDateTimePickerValue={setDate} />
        </CellGroup>
        <CellGroup title="SINGLEPICKER">
          <View style={{ height: 175, justifyContent: "center" }}>
            <SinglePicker accessibilityLabel="Repeat" index={row} items={items} onIndex={setRow} />
          </View>
        </CellGroup>
        <CellGroup title="VALUEPICKER">
          <ValuePicker accessibilityLabel="Repeat by value" items={items} onValue={setRow} value={row} />
        </CellGroup>
        <CellGroup title="TIMEPICKER">
          <TimePicker initialDate={date} onChange={setDate} />
        </CellGroup>
      </Section>
    </>
  );
}
