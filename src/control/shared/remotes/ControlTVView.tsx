/*
 * Draws a TV's remote control from two lists in `appliance.tv`: `layout` gives the kind of each
 * row and the names in it, and `buttons` holds the signals behind those names. `ControlTVView`
 * measures its width, works out how wide rows of three and four may be, and finds the component
 * for each row in `ROWS`. The row components look their signals up by name and pass the one that
 * was pressed to `onButtonPressed`.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { i18n } from "@/i18n";
import type { ApplianceTV, Signal } from "@/model/appliance";
import { useMeasuredWidth } from "@/ui/layout/useMeasuredWidth";

import { buttonLayout } from "./buttonLayout";
import { CircleButton, ControlButton, EmptyCircleButton, RectangleButton } from "./buttonShapes";

interface ControlTVViewProps {
  appliance: ApplianceTV;
  onButtonPressed: (button: Signal) => void;
}

interface RowProps {
  width: number;
  /**
   * These are matched against the `name` of the signals and give the order from left to right.
   */
  names: string[];
  buttons: Signal[];
  onPress: (button: Signal) => void;
}

/**
 * Both ends are included: from 1 to 12 gives twelve names, `ch-1` up to `ch-12`.
 */
const numbered = (prefix: string, from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => `${prefix}${from + index}`);

/** These buttons have no caption, since their icon tells enough. */
const CAPTION_FREE: ReadonlySet<string | undefined> = new Set(
  [
    ["power", "yellow", "green", "blue", "red", "dash", "vol-up", "vol-down"],
    ["fast-rewind", "play", "record", "fast-forward", "prev", "pause", "stop", "next", "play-pause"],
    numbered("ch-", 1, 12),
    numbered("num-", 0, 9),
  ].flat(),
);

/**
 * If two signals share a name, the first one is found.
 */
const findButton = (buttons: Signal[], name: string) => buttons.find((button) => button.name === name);

const Row = ({ width, children }: { width: number; children: ReactNode }) => (
  <View style={styles.line}>
    <View style={[styles.row, { width }]}>{children}</View>
  </View>
);

/**
 * The index serves as the key, since the layout may list the same name twice in a row.
 */
const circles = ({ names, buttons, onPress }: Omit<RowProps, "width">) =>
  names.map((name, index) => {
    // A name without a signal still yields a circle, with neither label nor image, so the buttons
    // after it stay in their places.
    const button = findButton(buttons, name) ?? {};
    return (
      <CircleButton
        accessibilityLabel={button.label}
        image={button.image}
        key={index}
        label={CAPTION_FREE.has(button.name) ? "" : button.label}
        onPress={() => onPress(button)}
      />
    );
  });

const CenterAlignCircleButtonsRow = ({ width, ...row }: RowProps) => <Row width={width}>{circles(row)}</Row>;

/** A short row keeps the places of four buttons. */
const LeftAlignCircleButtonsRow = ({ width, ...row }: RowProps) => (
  <Row width={width}>
    {circles(row)}
    {Array.from({ length: 4 - Math.min(row.names.length, 4) }, (_, index) => (
      <EmptyCircleButton key={`blank ${index}`} />
    ))}
  </Row>
);

/**
 * `names` only decides whether the two rockers appear; the pad is drawn in any case. The halves
 * and arrows are looked up under names of their own, such as `ch-up` or `ok`. An absent rocker is
 * replaced by an empty button of the same width, which keeps the pad in the middle.
 */
function ControlButtons({ width, names, buttons, onPress }: RowProps) {
  const label = (name: string) => findButton(buttons, name)?.label;
  // Without a signal this returns undefined instead of a handler, and the part is then shown as
  // disabled.
  const press = (name: string) => {
    const button = findButton(buttons, name);
    return button && (() => onPress(button));
  };
  return (
    <Row width={width}>
      {names.includes("ch-up-down") ? (
        <RectangleButton
          bottom={{ image: "ico_arrow_bottom" }}
          bottomAccessibilityLabel={label("ch-down")}
          label={i18n.t("Channel")}
          onBottomPressed={press("ch-down")}
          onTopPressed={press("ch-up")}
          top={{ image: "ico_arrow_top" }}
          topAccessibilityLabel={label("ch-up")}
        />
      ) : (
        <EmptyCircleButton />
      )}
      <ControlButton
        bottomAccessibilityLabel={label("down")}
        centerAccessibilityLabel={label("ok")}
        leftAccessibilityLabel={label("left")}
        onBottomPressed={press("down")}
        onCenterPressed={press("ok")}
        onLeftPressed={press("left")}
        onRightPressed={press("right")}
        onTopPressed={press("up")}
        rightAccessibilityLabel={label("right")}
        topAccessibilityLabel={label("up")}
      />
      {names.includes("vol-up-down") ? (
        <RectangleButton
          bottom={{ image: "ico_minus" }}
          bottomAccessibilityLabel={label("vol-down")}
          label={i18n.t("Volume")}
          onBottomPressed={press("vol-down")}
          onTopPressed={press("vol-up")}
          top={{ image: "ico_plus" }}
          topAccessibilityLabel={label("vol-up")}
        />
      ) : (
        <EmptyCircleButton />
      )}
    </Row>
  );
}

/**
 * `width` names a key in the result of `buttonLayout`. The `as const` keeps these names as literal
 * types, so that they can index the widths. A further kind of row needs just an entry here and a
 * component that takes `RowProps`.
 */
const ROWS = {
  column3: { View: CenterAlignCircleButtonsRow, width: "three" },
  column4: { View: LeftAlignCircleButtonsRow, width: "four" },
  controls: { View: ControlButtons, width: "four" },
} as const;

/** The view follows the rows that the cloud sends. It only reports presses and sends no commands. */
export function ControlTVView({ appliance, onButtonPressed }: ControlTVViewProps) {
  const { width, onLayout } = useMeasuredWidth();
  // At a width of 375 the gaps are 25, which gives 242 for three buttons and 331 for four. At 317
  // the gaps shrink to 25 - 30 / 3 = 15, which gives 222 and 301.
  const widths = buttonLayout(width);
  // Without a layout no row is drawn, even if there are signals.
  const { layout = [], buttons } = appliance.tv;
  return (
    <View onLayout={onLayout}>
      {layout.map(({ type, buttons: names = [] }, index) => {
        // A newer cloud may know more kinds of rows.
        const row = type && Object.hasOwn(ROWS, type) ? ROWS[type] : undefined;
        // For an unknown kind `row` is undefined, which React draws as nothing, and the other rows
        // keep their order.
        return (
          row && (
            <row.View
              buttons={buttons}
              key={index}
              names={names}
              onPress={onButtonPressed}
              width={widths[row.width]}
            />
          )
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { alignItems: "center" },
  row: { flexDirection: "row", justifyContent: "space-between" },
});
