/*
 * Builds the scrollable row of buttons below the main air conditioner controls. The choices of the
 * current mode decide which buttons exist, and the current settings decide what they show. A press
 * changes nothing here: it goes to the parent as a sheet to open, a fixed button to send or an
 * extra function to switch. The finished list is counted before layout, because spacing and
 * scrolling depend on the number of buttons and the width.
 */
import { ScrollView, useWindowDimensions, View } from "react-native";

import {
  choicesOf,
  ControlAirDirectionButton,
  ControlAirDirectionHorizontalButton,
  ControlAirVolumeButton,
} from "@/control/shared/aircon";
import { i18n } from "@/i18n";
import { extrasOf } from "@/model/aircon";
import type { ApplianceAirCon } from "@/model/appliance";
import { useLayout } from "@/ui/charts/useLayout";

import { fixedDirectionButtons } from "./directionButtons";
import { ExtraButton, hasExtraButton } from "./ExtraButton";
import type { SheetKind } from "./OptionSheet";
import { rowSpacing } from "./rowSpacing";

/**
 * Sheets are for settings with several choices. The other two callbacks carry a value that can be
 * sent at once.
 */
interface ButtonRowProps {
  appliance: ApplianceAirCon;
  onOpenSheet: (kind: SheetKind) => void;
  onFixedButton: (id: string) => void;
  onExtra: (id: string, value: string) => void;
}

const DIRECTION_BUTTONS = { dir: ControlAirDirectionButton, dirh: ControlAirDirectionHorizontalButton };

/** The row has a button for fan speed, each direction and each extra function that the mode offers. */
export function ButtonRow({ appliance, onOpenSheet, onFixedButton, onExtra }: ButtonRowProps) {
  const { settings, aircon } = appliance;
  const range = choicesOf(appliance);
  const window = useWindowDimensions();
  // When a phone lies on its side, the row takes only a part of the window.
  const [row, onLayout] = useLayout();

  // Returns an array because one direction can give one button, several or none.
  const directionButtons = (direction: "dir" | "dirh") => {
    const DirectionButton = DIRECTION_BUTTONS[direction];
    // With two or more choices, a single button opens the sheet. With one or none, a sheet would
    // offer nothing to choose, so the remote's fixed buttons for that direction take its place,
    // and each sends its own id.
    if (range[direction].length > 1)
      return [
        <DirectionButton
          direction={settings[direction]}
          key={direction}
          onPress={() => onOpenSheet(direction)}
        />,
      ];
    return fixedDirectionButtons(direction, aircon.range?.fixedButtons ?? []).map(({ id, label }) => (
      <DirectionButton direction={id} key={id} label={i18n.t(label)} onPress={() => onFixedButton(id)} />
    ));
  };

  // The flat list keeps the order fan speed, vertical key, horizontal key, extras. An extra
  // without a stored value counts as off.
  const buttons = [
    ...(range.vol.length > 1
      ? [<ControlAirVolumeButton key="vol" onPress={() => onOpenSheet("vol")} vol={settings.vol} />]
      : []),
    ...directionButtons("dir"),
    ...directionButtons("dirh"),
    ...extrasOf(aircon)
      .filter(hasExtraButton)
      .map((extra) => (
        <ExtraButton
          extra={extra}
          key={extra.id}
          onOpenSheet={onOpenSheet}
          onSwitch={(value) => onExtra(extra.id, value)}
          value={settings.extra?.[extra.id] ?? "off"}
        />
      )),
  ];
  // Until the row has been measured its width may be 0, and the window's width then serves as the
  // first estimate.
  const { gap, scrolls } = rowSpacing(buttons.length, row.width || window.width);
  return (
    <View onLayout={onLayout} style={{ alignSelf: "stretch", height: 105 }}>
      <ScrollView
        // The content grows to the full width, so that a centred row that is too long still begins at its first button.
        contentContainerStyle={{
          flexGrow: 1,
          justifyContent: "center",
          gap,
          paddingHorizontal: 16,
        }}
        alwaysBounceHorizontal={false}
        horizontal
        scrollEnabled={scrolls}
        showsHorizontalScrollIndicator={false}
      >
        {buttons}
      </ScrollView>
    </View>
  );
}
