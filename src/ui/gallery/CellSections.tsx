import { useState } from "react";
import { Image, View } from "react-native";

import { i18n } from "@/i18n";
import {
  CellSeparator,
  CellTitle,
  CheckedImage,
  EmptyView,
  OneLineCell,
  OneLineTouchableCell,
  OneLineWithRightTextCell,
  OneLineWithRightTextFieldCell,
  OneLineWithRightValueTextTouchableCell,
  RadioCheckedImage,
  RadioUncheckedImage,
  ThreeLineCell,
  TwoLineTouchableCell,
  UncheckedImage,
} from "@/ui/cells";
import { Check, PasswordFieldComponent, renderTextField, Switch, TextField2 } from "@/ui/fields";
import { CheckIcon, ChevronIcon, Icon, IconName } from "@/ui/icons";
import { Notice } from "@/ui/screen";
import { ONE_LINE_CELL_HEIGHT, useTheme } from "@/ui/theme";

import { Group, Line, Section } from "./Section";

const FormTextField = renderTextField(true);

export function CellSections() {
  const { themeColors, currentTheme } = useTheme();
  const { highEmphasis } = themeColors.elements.primary;
  const [isOn, setIsOn] = useState(true);
  const [isEdited, setIsEdited] = useState(false);
  const [text, setText] = useState("Living room");
  const [number, setNumber] = useState("25");
  const input = { name: "name", value: text, onChange: setText };
  const icon = (name: IconName, size = 24) => <Icon color={highEmphasis} name={name} size={size} />;
  return (
    <>
      <Section title="Cells">
        <Group>
          <CellTitle onPress={() => {}} title="CellTitle" />
          <OneLineTouchableCell
            label="One line"
            leftElement={icon(IconName.Time)}
            onPress={() => {}}
            rightElement={<ChevronIcon />}
          />
          <CellSeparator />
          <OneLineTouchableCell
            isHighlightAndPressDisabled
            label="Current choice"
            rightElement={<CheckIcon />}
          />
          <CellSeparator />
          <OneLineTouchableCell isDisabled label="Disabled" rightElement={<ChevronIcon />} />
          <CellSeparator />
          <TwoLineTouchableCell
            description="Description in the second line"
            label="Two lines with a label that does not fit on a narrow phone"
            leftElement={icon(IconName.ApplianceSplitAC, 32)}
            onPress={() => {}}
            rightElement={<Switch aria-label="Power" onValueChange={setIsOn} value={isOn} />}
          />
          <CellSeparator />
          <ThreeLineCell
            description="Description"
            label="Three lines"
            leftElement={icon(IconName.ApplianceLight, 32)}
            thirdLine="Third line"
          />
          <CellSeparator />
          <OneLineWithRightTextCell label="Right text" rightText="4.2.1" />
          <CellSeparator />
          <OneLineWithRightValueTextTouchableCell
            isRightValueEdited={isEdited}
            label="Right value"
            onRightValuePress={() => setIsEdited(!isEdited)}
            rightText="°C"
            rightValue="25"
          />
          <CellSeparator />
          <OneLineWithRightTextFieldCell
            label="Right field"
            onTextFieldValueChange={setNumber}
            rightText="kWh"
            rightTextFieldValue={number}
          />
        </Group>
      </Section>
      <Section title="Fields, switches, checks">
        <Group>
          <View style={{ height: ONE_LINE_CELL_HEIGHT }}>
            <FormTextField input={input} label="Name" />
          </View>
          <CellSeparator />
          <View style={{ height: ONE_LINE_CELL_HEIGHT }}>
            <PasswordFieldComponent input={{ ...input, name: "password" }} label="Password" />
          </View>
          <CellSeparator />
          <OneLineCell label={<TextField2 onChangeText={setText} placeholder="TextField2" value={text} />} />
        </Group>
        <Group style={{ padding: 16, gap: 16 }}>
          <Line>
            <Switch aria-label="On" onValueChange={setIsOn} value={isOn} />
            <Switch aria-label="Off" onValueChange={(value) => setIsOn(!value)} value={!isOn} />
            <Switch aria-label="On, disabled" disabled value />
            <Switch aria-label="Off, disabled" disabled value={false} />
          </Line>
          <Line>
            <Check isChecked />
            <Check />
            {[CheckedImage, UncheckedImage, RadioCheckedImage, RadioUncheckedImage].map((pair, index) => (
              <Image key={index} source={pair[currentTheme]} style={{ width: 24, height: 24 }} />
            ))}
          </Line>
        </Group>
      </Section>
      <Section title="EmptyView">
        <Group style={{ height: 160 }}>
          <EmptyView
            description="What a list shows while it has nothing."
            header={i18n.t("Add")}
            source={CheckedImage[currentTheme]}
          />
        </Group>
      </Section>
      <Section title="Notice">
        <Notice text="There is nothing here yet." />
        <Notice onReload={() => {}} text="This couldn't be loaded." />
      </Section>
    </>
  );
}
