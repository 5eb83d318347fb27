/*
 * Shows the app's buttons, badges, links and header controls side by side, with samples for
 * enabled, disabled, outlined and icon variants. The component returns a fragment of Section
 * blocks, so the caller supplies the scrolling column around them. Most samples take an empty
 * handler or none, because only their look matters here. Two pieces of local state make the
 * two-sided button and the row of chips react to taps. Captions go through i18n.t during render,
 * while names that only developers read are plain strings.
 */
import { useState } from "react";
import { View } from "react-native";

import { i18n } from "@/i18n";
import {
  Button,
  CellStyleButton,
  Icon2TabButton,
  IconButton,
  OutlinedButton,
  SelectButton,
  TouchableTextButton,
  TouchableTextWithBackground,
  UpdateBadge,
  UpdateBadgeWithValue,
} from "@/ui/buttons";
import {
  AddButton,
  AddEditButtonsView,
  BackButton,
  CloseButton,
  HeaderIconButton,
  HeaderTitle,
  HelpButton,
  IconTextButton,
  ModalSheetRightButton,
  ReorderButton,
  SaveButton,
  SmartEcoModeButton,
  UnderArrowButton,
} from "@/ui/header";
import { Icon, IconName, TouchableIcon } from "@/ui/icons";
import { OutsideLink } from "@/ui/links/OutsideLink";
import { SubheadlineText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { Card, Line, Section } from "./Section";

/**
 * Longer than any phone is wide at normal text size, so the sample shows how Button lays out a
 * label that cannot fit beside its left icon. Shortening it would make that case disappear from
 * the page.
 */
const long = "A label that is far too long for any button on any phone that people own";

/**
 * GalleryScreen mounts this as the content of one tab, below its theme provider. Leaving the tab
 * unmounts the component, so both states return to their first values on the next visit.
 */
export function ButtonSections() {
  // The whole palette is kept because the samples need two branches of it: elements for icons and
  // idle texts, and surface.default for the text of the selected chip.
  const { themeColors } = useTheme();
  // The primary colours recur in most icon samples, so they get a short name. The long-label
  // button reads elements.secondary instead.
  const { primary } = themeColors.elements;
  // The enabled Icon2TabButton is controlled by this flag: a press negates it, so false becomes
  // true and the next press brings it back. The disabled sample beside it has a constant value of
  // true and no handler, so it keeps showing the same side whatever happens here.
  const [isRight, setIsRight] = useState(false);
  // Holds the index of the one selected chip, which makes the choice exclusive. With 0, Mon is
  // selected; pressing Wed stores 2, so only index 2 matches on the next render. The same
  // comparison picks the text colour, and the two must stay in step or the label would be coloured
  // for the wrong background.
  const [chip, setChip] = useState(0);
  // The fragment adds no view of its own, so these sections become direct children of the caller's
  // column. The setting icon sits in a 28 by 28 box together with UpdateBadge, which gives the
  // badge a small parent of known size instead of the whole wrapping line.
  return (
    <>
      <Section title="Button">
        <Button label={i18n.t("Save")} onPress={() => {}} />
        <Button disabled label={i18n.t("Save")} />
        <Button label={i18n.t("Cancel")} onPress={() => {}} outlined />
        <Button disabled label={i18n.t("Cancel")} outlined />
        <View style={{ flexDirection: "row", gap: 8 }}>
          <Button flex label={i18n.t("No")} outlined />
          <Button flex label={i18n.t("Yes")} />
        </View>
        <Button
          label={long}
          leftIcon={
            <Icon color={themeColors.elements.secondary.highEmphasis} name={IconName.Plus} size={20} />
          }
        />
      </Section>
      <Section title="CellStyleButton, OutlinedButton">
        <CellStyleButton label={i18n.t("Add")} onPress={() => {}} />
        <CellStyleButton
          label={i18n.t("Add")}
          leftIcon={<Icon color={primary.highEmphasis} name={IconName.Plus} size={20} />}
        />
        <CellStyleButton isDisabled isTextCentered label={i18n.t("Add")} />
        <OutlinedButton label={i18n.t("Edit")} />
        <OutlinedButton label={i18n.t("Edit")} variant="secondary" />
        <OutlinedButton label={i18n.t("Delete")} variant="danger" />
        <OutlinedButton isDisabled label={i18n.t("Delete")} variant="danger" />
      </Section>
      <Section title="SelectButton, icon buttons, chips, badges">
        <Card>
          <SelectButton label="25" onPress={() => {}} postfixText=" °C" prefixText="≥ " />
          <Line>
            <IconButton accessibilityLabel="Info" iconName={IconName.Info} size={24} />
            <IconButton accessibilityLabel="Info" disabled iconName={IconName.Info} size={24} />
            <Icon2TabButton
              leftAccessibilityLabel="Sun"
              leftIconName={IconName.WeatherSunny}
              onPress={() => setIsRight(!isRight)}
              rightAccessibilityLabel="Moon"
              rightIconName={IconName.WeatherMoon}
              value={isRight}
            />
            <Icon2TabButton
              disabled
              leftAccessibilityLabel="Sun"
              leftIconName={IconName.WeatherSunny}
              rightAccessibilityLabel="Moon"
              rightIconName={IconName.WeatherMoon}
              value
            />
            <UpdateBadgeWithValue updateBadgeValue="3" />
            <View style={{ width: 28, height: 28 }}>
              <Icon color={primary.highEmphasis} name={IconName.Setting} size={24} />
              <UpdateBadge />
            </View>
            <TouchableTextButton label={i18n.t("Help")} />
            <TouchableIcon
              accessibilityLabel="Time"
              color={primary.highEmphasis}
              name={IconName.Time}
              size={24}
            />
            <OutsideLink color={primary.mediumEmphasis} label="OutsideLink" onPress={() => {}} />
          </Line>
          <Line>
            {["Mon", "Tue", "Wed"].map((day, index) => (
              <TouchableTextWithBackground
                isSelected={index === chip}
                key={day}
                onPress={() => setChip(index)}
                viewStyle={{ paddingHorizontal: 16 }}
              >
                <SubheadlineText
                  style={{ color: index === chip ? themeColors.surface.default : primary.highEmphasis }}
                >
                  {day}
                </SubheadlineText>
              </TouchableTextWithBackground>
            ))}
          </Line>
        </Card>
      </Section>
      <Section title="Header">
        <Card>
          <Line>
            <BackButton />
            <CloseButton />
            <AddButton />
            <UnderArrowButton />
            <HelpButton />
            <HeaderIconButton iconName={IconName.Info} label="Help" />
            <ReorderButton />
            <SmartEcoModeButton />
          </Line>
          <Line>
            <SaveButton />
            <SaveButton disabled />
            <ModalSheetRightButton label={i18n.t("OK")} />
            <AddEditButtonsView />
            <AddEditButtonsView edit />
          </Line>
          <IconTextButton
            accessibilityLabel={i18n.t("Switch Home")}
            label="Home in Kamakura"
            leftIconName={IconName.ControlHome}
            rightIconName={IconName.UnderArrow}
          />
          <HeaderTitle buttonPlacement="1Left2RightControl" title="Living room air conditioner" />
        </Card>
      </Section>
    </>
  );
}
