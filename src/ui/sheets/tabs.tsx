import type { ReactNode } from "react";
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { i18n } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { TouchableText } from "@/ui/buttons";
import { Icon } from "@/ui/icons";
import { adaptiveStyle, useSizeClasses } from "@/ui/layout";
import { onKeys } from "@/ui/press";
import { Caption1Text, type TextView } from "@/ui/text";
import { CommonColors, DarkColors, LightColors, useTheme } from "@/ui/theme";

interface TabsProps {
  tabs: string[];
  selected: number;
  onPress: (index: number) => void;
}

/** The arrow keys choose the neighbour and take the focus along. */
function arrowKeys({ tabs, selected, onPress }: TabsProps): object {
  const turn =
    (by: number) =>
    ({ currentTarget }: GestureResponderEvent) => {
      const next = (selected + by + tabs.length) % tabs.length;
      (currentTarget as unknown as { children: { focus: () => void }[] }).children[next]?.focus();
      onPress(next);
    };
  return onKeys({ ArrowLeft: turn(-1), ArrowRight: turn(1) });
}

interface TabRowProps extends TabsProps {
  style: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  children: (tab: string, isSelected: boolean) => ReactNode;
}

/** The tabs have equal widths, and the caller decides how each one looks. */
const TabRow = ({ style, tabStyle, children, ...props }: TabRowProps) => (
  <View {...arrowKeys(props)} role="tablist" style={[{ flexDirection: "row", alignSelf: "stretch" }, style]}>
    {props.tabs.map((tab, index) => {
      const isSelected = index === props.selected;
      return (
        <TouchableText
          aria-selected={isSelected}
          key={tab}
          onPress={() => props.onPress(index)}
          role="tab"
          style={[{ flex: 1 }, tabStyle]}
        >
          {children(tab, isSelected)}
        </TouchableText>
      );
    })}
  </View>
);

interface TabsBarUnderlineProps extends TabsProps {
  /** The caller already sets the width. */
  isInsideContainer?: boolean;
  tabBarPaddingTop?: number;
  indicatorColor?: string;
  backgroundColor?: string;
}

export function TabsBarUnderline({
  tabs,
  selected,
  onPress,
  isInsideContainer,
  tabBarPaddingTop = 0,
  indicatorColor,
  backgroundColor,
}: TabsBarUnderlineProps) {
  const { primary } = useTheme().themeColors.elements;
  const { sizeClasses, window, isDisplayedAsModal } = useSizeClasses();
  const shownColor = indicatorColor || primary.highEmphasis;
  return (
    <View
      style={!isInsideContainer && adaptiveStyle({ sizeClasses, window, isDisplayedAsModal, baseStyle: {} })}
    >
      <TabRow
        onPress={onPress}
        selected={selected}
        style={{ height: 44 + tabBarPaddingTop, paddingTop: tabBarPaddingTop, backgroundColor }}
        tabs={tabs}
      >
        {(tab, isSelected) => (
          <View
            style={{
              height: 44,
              alignItems: "center",
              justifyContent: "center",
              backgroundColor,
              borderBottomWidth: isSelected ? 3 : 1,
              borderBottomColor: isSelected ? shownColor : CommonColors.divider,
            }}
          >
            <Caption1Text numberOfLines={1} style={{ color: isSelected ? shownColor : primary.disabled }}>
              {tab.toLocaleUpperCase(i18n.locale)}
            </Caption1Text>
          </View>
        )}
      </TabRow>
    </View>
  );
}

interface TabsHeaderProps extends TabsProps {
  /** The caller already sets the width and the space around it. */
  isInsideContainer?: boolean;
  baseStyle?: StyleProp<ViewStyle>;
  /** This style is added at compact width and on screens shown modally. */
  compactStyle?: StyleProp<ViewStyle>;
  Label?: TextView;
  showSelectedIcon?: boolean;
  unselectedBackgroundColor?: string;
  selectedBackgroundColor?: string;
  selectedTextColor?: string;
  unselectedTextColor?: string;
}

export function TabsHeader({
  tabs,
  selected,
  onPress,
  baseStyle = { paddingVertical: 24 },
  compactStyle = { paddingHorizontal: 16 },
  Label = Caption1Text,
  showSelectedIcon,
  isInsideContainer,
  ...given
}: TabsHeaderProps) {
  const { currentTheme, themeColors } = useTheme();
  const { sizeClasses, window, isDisplayedAsModal } = useSizeClasses();
  const { surface, elements } = themeColors;
  const trackColor = given.unselectedBackgroundColor || surface.pressed;
  const pillColor = given.selectedBackgroundColor || surface.default;
  const selectedColor = given.selectedTextColor || elements.primary.highEmphasis;
  const otherColor =
    given.unselectedTextColor ||
    (currentTheme === "light"
      ? LightColors.elements.primary.mediumEmphasis
      : DarkColors.elements.primary.disabled);
  return (
    <View
      style={
        !isInsideContainer &&
        adaptiveStyle({ sizeClasses, window, isDisplayedAsModal, baseStyle, compactStyle })
      }
    >
      <TabRow
        onPress={onPress}
        selected={selected}
        style={{ height: 56, borderRadius: 28, backgroundColor: trackColor }}
        tabs={tabs}
        tabStyle={{ borderRadius: 28 }}
      >
        {(tab, isSelected) => (
          <View style={[styles.pill, isSelected && { backgroundColor: pillColor }]}>
            {isSelected && showSelectedIcon && (
              <Icon color={selectedColor} name={IconName.Check} size={16} style={{ marginRight: 4 }} />
            )}
            <Label
              numberOfLines={1}
              style={{ flexShrink: 1, color: isSelected ? selectedColor : otherColor }}
            >
              {tab}
            </Label>
          </View>
        )}
      </TabRow>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    height: 48,
    margin: 4,
    paddingHorizontal: 2,
    borderRadius: 24,
  },
});
