import { createContext, type ReactNode, useContext, useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { i18n } from "@/i18n";
import { Touchable } from "@/ui/press";
import { BodyBoldText, BodyText, DescriptionText } from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";

import { OverlayLayer } from "./overlay/OverlayLayer";

interface ActionSheetOptions {
  title?: string;
  options: string[];
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number;
}

/** Dismissing the sheet counts as its cancel button. */
type OnChosen = (index?: number) => void;

type ShowActionSheetWithOptions = (options: ActionSheetOptions, onChosen: OnChosen) => void;

const ActionSheetContext = createContext<ShowActionSheetWithOptions>(() => {
  throw new Error("useActionSheet needs an ActionSheetProvider above it");
});

export const useActionSheet = () => ({ showActionSheetWithOptions: useContext(ActionSheetContext) });

interface OpenSheet {
  options: ActionSheetOptions;
  onChosen: OnChosen;
}

/** The application renders this once near its root, so that its sheets cover every screen. */
export function ActionSheetProvider({ children }: { children: ReactNode }) {
  const [sheet, setSheet] = useState<OpenSheet>();
  const [chosen, setChosen] = useState<{ index?: number }>();

  // The first choice counts, also when a second tap or the back key comes while the sheet is closing.
  const choose = (index?: number) => setChosen((first) => first ?? { index });
  const cancel = () => choose(sheet?.options.cancelButtonIndex);

  // The choice runs only once the sheet is gone: phones refuse to open an alert or a screen over a closing layer.
  const finish = () => {
    setSheet(undefined);
    setChosen(undefined);
    sheet?.onChosen(chosen?.index);
  };

  return (
    <ActionSheetContext value={(options, onChosen) => setSheet({ options, onChosen })}>
      {children}
      <OverlayLayer
        appearance="slide"
        isVisible={sheet !== undefined && !chosen}
        label={sheet?.options.title || i18n.t("Choose an action")}
        onBackKey={cancel}
        onClose={cancel}
        onClosed={finish}
      >
        {sheet && <Sheet {...sheet.options} onChoose={choose} />}
      </OverlayLayer>
    </ActionSheetContext>
  );
}

interface SheetProps extends ActionSheetOptions {
  onChoose: (index: number) => void;
}

function Sheet({ title, options, cancelButtonIndex, destructiveButtonIndex, onChoose }: SheetProps) {
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const { themeColors, themeCellStyle } = useTheme();
  const { primary } = themeColors.elements;

  const button = (index: number) => {
    const isCancel = index === cancelButtonIndex;
    const OptionText = isCancel ? BodyBoldText : BodyText;
    const color = index === destructiveButtonIndex ? CommonColors.red.red400 : primary.highEmphasis;
    return (
      <Touchable
        key={index}
        onPress={() => onChoose(index)}
        style={[styles.option, !isCancel && index > 0 && styles.line]}
        underlayColor={themeColors.surface.pressed}
      >
        <OptionText numberOfLines={1} style={{ color }}>
          {options[index]}
        </OptionText>
      </Touchable>
    );
  };

  return (
    <View pointerEvents="box-none" style={[styles.place, { paddingBottom: Math.max(insets.bottom, 8) }]}>
      <View style={[themeCellStyle.roundRect, { flexShrink: 1, maxHeight: height * 0.75 }]}>
        {title && (
          <View style={styles.title}>
            <DescriptionText style={{ textAlign: "center" }} tone="secondary">
              {title}
            </DescriptionText>
          </View>
        )}
        <ScrollView style={[{ flexGrow: 0 }, title ? styles.line : undefined]}>
          {options.map((_, index) => index !== cancelButtonIndex && button(index))}
        </ScrollView>
      </View>
      {cancelButtonIndex !== undefined && (
        <View style={themeCellStyle.roundRect}>{button(cancelButtonIndex)}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    flex: 1,
    alignSelf: "center",
    justifyContent: "flex-end",
    gap: 8,
    width: "100%",
    maxWidth: 480,
    padding: 8,
  },
  title: { paddingHorizontal: 16, paddingVertical: 14 },
  option: { height: 56, paddingHorizontal: 16, alignItems: "center", justifyContent: "center" },
  line: { borderTopWidth: 1, borderTopColor: CommonColors.divider },
});
