import { View } from "react-native";

import { Icon, IconName } from "@/ui/icons";
import {
  BodyText,
  CalloutText,
  Caption1Text,
  Caption2Text,
  Caption3Text,
  DescriptionText,
  HeadlineText,
  LargeTitleText,
  SubheadlineText,
  Title1Text,
  Title2Text,
  Title3Text,
} from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { Group, Section } from "./Section";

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
  const color = useTheme().themeColors.elements.primary.highEmphasis;
  return (
    <>
      <Section title="Type scale">
        <Group style={{ padding: 16, gap: 4 }}>
          {Object.entries(scale).map(([name, TextView]) => (
            <TextView key={name} style={{ color }}>
              {name.replace("Text", "")} 寝室 24℃
            </TextView>
          ))}
        </Group>
      </Section>
      <Section title="Glyphs">
        <Group style={{ flexDirection: "row", flexWrap: "wrap", padding: 12 }}>
          {Object.values(IconName).map((name) => (
            <View aria-label={name} key={name} role="img" style={{ padding: 6 }}>
              <Icon color={color} name={name} size={28} />
            </View>
          ))}
        </Group>
      </Section>
    </>
  );
}
