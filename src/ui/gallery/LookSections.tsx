/*
 * Shows the visual vocabulary of the app: the type scale, special text elements, icons of several
 * families and the full set of glyphs. It keeps no state and depends only on the theme. Where a
 * collection can be enumerated, the samples are generated from it, so a glyph or appliance icon
 * added there appears here without a change. The remaining families are represented by single
 * hand-picked names.
 */
import { View } from "react-native";

import { DeviceModel } from "@/model/device";
import {
  ApplianceIcons,
  ApplianceIconView,
  ArrowIcon,
  CircleIcon,
  DeviceIcon,
  Icon,
  IconName,
  SceneIconView,
  SquaredBorderIcon,
  ZarovuRoruIconView,
} from "@/ui/icons";
import { SignalIconView } from "@/ui/icons/signals";
import {
  BodyText,
  CalloutText,
  Caption1Text,
  Caption2Text,
  Caption3Text,
  CellTitleWithRightIcon,
  DescriptionText,
  DottedLines,
  HeadlineText,
  InlineLinkText,
  LargeTitleText,
  PriceBoldText,
  RoundedBorderText,
  SubheadlineText,
  Title1Text,
  Title2Text,
  Title3Text,
} from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";

import { Card, Line, Section } from "./Section";

/**
 * Shorthand properties make each key equal to the component's name, which the page prints after
 * removing the word Text: Title1Text becomes Title1. Object.entries keeps the order written here,
 * so this is also the order on the screen. A new text style has to be added by hand.
 */
const scale = {
  LargeTitleText,
  Title1Text,
  Title2Text,
  Title3Text,
  HeadlineText,
  BodyText,
  CalloutText,
  SubheadlineText,
  DescriptionText,
  Caption1Text,
  Caption2Text,
  Caption3Text,
};

export function LookSections() {
  // Only the glyph grid uses this colour, so the glyphs change with the theme. The circle icon
  // takes its background from CommonColors instead, outside the theme's palette.
  const color = useTheme().themeColors.elements.primary.highEmphasis;
  // Each glyph is wrapped in an accessible view labelled with its own name, because no caption is
  // drawn next to it. The grid sets its gap to 0 and pads each glyph by 6 instead, so neighbours
  // stand 12 apart.
  return (
    <>
      <Section title="Type scale">
        <Card style={{ gap: 4 }}>
          {Object.entries(scale).map(([name, TextView]) => (
            <TextView key={name}>{name.replace("Text", "")} 寝室 24℃</TextView>
          ))}
        </Card>
      </Section>
      <Section title="Texts">
        <CellTitleWithRightIcon iconName={IconName.Info} title="CellTitleWithRightIcon" />
        <Card>
          <BodyText tone="secondary">
            A secondary text with an <InlineLinkText textElement={BodyText}>InlineLinkText</InlineLinkText>
          </BodyText>
          <DottedLines text={"・DottedLines\n・The second line"} textElement={DescriptionText} />
          <Line>
            <PriceBoldText price="1,280" />
            <RoundedBorderText title="Now" />
          </Line>
        </Card>
      </Section>
      <Section title="Icons of appliances, scenes and signals">
        <Card>
          <Line>
            {Object.keys(ApplianceIcons).map((name) => (
              <ApplianceIconView key={name} name={name} size={24} />
            ))}
            <SceneIconView name="ico_play" size={24} />
            <SignalIconView name="ico_io" size={24} />
            <DeviceIcon selectDeviceModel={DeviceModel.Ovra3rdGen} />
            <ZarovuRoruIconView name="ico_bed_red" size={24} />
            <CircleIcon inner={{ backgroundColor: CommonColors.action, iconName: IconName.Check }} />
            <SquaredBorderIcon inner={{ iconName: IconName.Check }} />
            <ArrowIcon />
          </Line>
        </Card>
      </Section>
      <Section title="Glyphs">
        <Card style={{ flexDirection: "row", flexWrap: "wrap", padding: 12, gap: 0 }}>
          {Object.values(IconName).map((name) => (
            <View accessible aria-label={name} key={name} role="img" style={{ padding: 6 }}>
              <Icon color={color} name={name} size={28} />
            </View>
          ))}
        </Card>
      </Section>
    </>
  );
}
