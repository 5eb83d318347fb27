import { useState } from "react";
import { View } from "react-native";

import { SinglePicker, TimePicker, TimePickerView, TimeSelectCell } from "@/ui/pickers";
import { Slider, SliderWithTick } from "@/ui/sliders";
import { useTheme } from "@/ui/theme";

import { Group, Section } from "./Section";

const items = ["Never", "Every hour", "Every day", "Every week", "Every month"].map((label, value) => ({
  label,
  value,
}));

export function ValueSections() {
  const { primary } = useTheme().themeColors.elements;
  const [level, setLevel] = useState(2);
  const [row, setRow] = useState(1);
  const [date, setDate] = useState(() => new Date(2026, 0, 1, 8, 30));
  const [time, setTime] = useState("00:15");
  return (
    <>
      <Section title="Sliders">
        <Group style={{ padding: 16, gap: 16 }}>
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
        </Group>
      </Section>
      <Section title="Pickers">
        <Group>
          <View style={{ height: 175, justifyContent: "center" }}>
            <SinglePicker accessibilityLabel="Repeat" index={row} items={items} onIndex={setRow} />
          </View>
        </Group>
        <Group>
          <TimePicker initialDate={date} onChange={setDate} />
        </Group>
        <Group>
          <TimePickerView dateTimePickerValue={date} label="Start" setDateTimePickerValue={setDate} />
        </Group>
        <Group>
          <TimeSelectCell label="Charging time" setTime={setTime} time={time} />
        </Group>
      </Section>
    </>
  );
}
