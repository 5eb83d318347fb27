/*
 * Shows text fields, switches and check marks, all driven by local state. The text fields share
 * one string, so typing in one updates the others and proves that they are controlled. Two prop
 * objects adapt that string to the two field interfaces, one for form fields and one for plain
 * fields. ValueSections places these sections above its own.
 */
import { useState } from "react";
import { Image, View } from "react-native";

import {
  CellGroup,
  CheckedImage,
  FieldCell,
  OneLineCell,
  OneLineWithRightTextFieldCell,
  RadioCheckedImage,
  RadioUncheckedImage,
  UncheckedImage,
} from "@/ui/cells";
import { Check, PasswordFieldComponent, renderTextField, Switch, TextField2 } from "@/ui/fields";
import { Icon, IconName } from "@/ui/icons";
import { ONE_LINE_CELL_HEIGHT, useTheme } from "@/ui/theme";

import { Card, Line, Section } from "./Section";

/**
 * Called once at module level because it returns a component. Calling it inside FieldSections
 * would give React a new component type on each render, which would remount the field and lose its
 * focus while typing.
 */
const FormTextField = renderTextField(true);

export function FieldSections() {
  // The theme name also selects the check and radio pictures, whose sources are stored per theme.
  const { themeColors, currentTheme } = useTheme();
  // The second switch shows the opposite of this flag, so its handler negates the reported value.
  // With true here it shows false; switching it on reports true, stores false, and turns the first
  // switch off.
  const [isOn, setIsOn] = useState(true);
  const [text, setText] = useState("Living room");
  // Kept as a string, as the field reports it, so half-typed or empty input needs no parsing.
  const [number, setNumber] = useState("25");
  // The form fields take their value and handler inside one object. The password sample spreads it
  // and replaces only the name, so it still edits the same text.
  const input = { name: "name", value: text, onChange: setText };
  const field = { maxLength: 20, onChangeText: setText, value: text };
  return (
    <>
      <Section title="Text fields">
        <CellGroup title="FIELDCELL">
          <FieldCell {...field} aria-label="FieldCell" placeholder="Name" />
          <FieldCell {...field} label="With a label" />
          <FieldCell
            {...field}
            aria-label="With an icon"
            leftElement={
              <Icon color={themeColors.elements.primary.mediumEmphasis} name={IconName.Search} size={24} />
            }
          />
          <OneLineWithRightTextFieldCell
            label="Right field"
            onTextFieldValueChange={setNumber}
            rightText="kWh"
            rightTextFieldValue={number}
          />
        </CellGroup>
        <CellGroup title="FIELDS OF A FORM">
          <View style={{ height: ONE_LINE_CELL_HEIGHT }}>
            <FormTextField input={input} label="Name" />
          </View>
          <View style={{ height: ONE_LINE_CELL_HEIGHT }}>
            <PasswordFieldComponent input={{ ...input, name: "password" }} label="Password" />
          </View>
          <OneLineCell label={<TextField2 {...field} textInputProps={{ "aria-label": "TextField2" }} />} />
        </CellGroup>
      </Section>
      <Section title="Switches, checks">
        <Card>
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
        </Card>
      </Section>
    </>
  );
}
