import { StyleSheet, View } from "react-native";

import { i18n, type TextKey } from "@/i18n";
import { type AirConMode, aircomModeIcon, toAirConMode } from "@/model/aircon";
import { IconName } from "@/model/iconNames";
import { TouchableText } from "@/ui/buttons";
import { Icon } from "@/ui/icons";
import { adaptiveStyle, useSizeClasses } from "@/ui/layout";
import { Caption1Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";
import { capitalize, hapticFeedback } from "@/ui/utils";

interface ModeTabsProps {
  modes: string[];
  selectedMode: string;
  /** The callback gets the tab's index in `modes`, even when that tab is already selected. */
  onPress: (index: number) => void;
}

const CAPTIONS: Record<AirConMode, TextKey | undefined> = {
  "": undefined,
  auto: "auto",
  blow: "Fan",
  cool: "cool",
  dry: "dry",
  warm: "warm",
};

const RADIUS = 16;

export function ApplianceACModeTab({ modes, selectedMode, onPress }: ModeTabsProps) {
  const { foreground } = useTheme().themeColors;
  const sizes = useSizeClasses();
  if (modes.length === 0) return null;
  return (
    <View style={adaptiveStyle({ ...sizes, baseStyle: undefined })}>
      <View role="tablist" style={[styles.bar, { backgroundColor: foreground.primary }]}>
        {modes.map((mode, index) => (
          <ModeTab
            isSelected={mode === selectedMode}
            key={mode}
            mode={mode}
            onPress={() => onPress(index)}
            position={{ isFirst: index === 0, isLast: index === modes.length - 1 }}
          />
        ))}
      </View>
    </View>
  );
}

interface ModeTabProps {
  mode: string;
  isSelected: boolean;
  position: { isFirst: boolean; isLast: boolean };
  onPress: () => void;
}

function ModeTab({ mode, isSelected, position: { isFirst, isLast }, onPress }: ModeTabProps) {
  const { branding, elements } = useTheme().themeColors;
  const known = toAirConMode(mode);
  const caption = CAPTIONS[known];
  const press = () => {
    hapticFeedback("impactMedium");
    onPress();
  };
  const selectedStyle = {
    backgroundColor: branding.highEmphasis,
    borderStartStartRadius: isFirst ? RADIUS : 0,
    borderEndStartRadius: isFirst ? RADIUS : 0,
    borderStartEndRadius: isLast ? RADIUS : 0,
    borderEndEndRadius: isLast ? RADIUS : 0,
  };
  return (
    <>
      <TouchableText aria-selected={isSelected} onPress={press} role="tab" style={styles.tab}>
        <View style={[styles.box, isSelected && selectedStyle]}>
          <Icon
            color={isSelected ? elements.secondary.highEmphasis : branding.highEmphasis}
            name={known ? aircomModeIcon(known) : IconName.ControlModeFan}
            size={16}
          />
          <Caption1Text
            numberOfLines={1}
            style={{
              marginTop: 4,
              color: isSelected ? elements.secondary.highEmphasis : elements.primary.highEmphasis,
            }}
          >
            {capitalize(caption ? i18n.t(caption) : mode)}
          </Caption1Text>
        </View>
      </TouchableText>
      {!isLast && <View style={[styles.divider, { backgroundColor: elements.divider }]} />}
    </>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", height: 50, borderRadius: RADIUS },
  tab: { flex: 1 },
  box: { height: 50, alignItems: "center", justifyContent: "center", overflow: "hidden" },
  divider: { width: 1, marginVertical: 4, marginHorizontal: -0.5 },
});
