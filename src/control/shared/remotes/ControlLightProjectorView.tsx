/*
 * Draws the remote control of a light projector from the layout held in the appliance.
 * `buildGridLayout` turns that layout into rows, `Row` sets each row out, and `getButton` picks a
 * component by the node's type. A press takes the opposite way: the component binds its own node
 * to `onPress`, so the caller receives the `LayoutButton` that was touched.
 */
import type { ReactElement } from "react";
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import type {
  ApplianceLightProjector,
  ButtonLayout,
  ControlButtons,
  LayoutButton,
  PlusMinusButtons,
} from "@/model/appliance";
import { clamp } from "@/model/values";
import { adaptiveStyle, useSizeClasses } from "@/ui/layout";

import { CircleButton, ControlButton, RectangleButton } from "./buttonShapes";
import { buildGridLayout, type GridRow, type TemplateChild } from "./projectorGrid";

type OnPress = (button: LayoutButton) => void;

interface NodeProps<Node> {
  button: Node;
  onPress: OnPress;
}

const Button_1x1 = ({ button, onPress }: NodeProps<LayoutButton>) => (
  <CircleButton
    accessibilityLabel={button.text}
    image={button.image}
    label={button.label}
    onPress={() => onPress(button)}
  />
);

/**
 * Gives undefined for an absent node, so the rocker or pad gets no handler there and shows that
 * part dimmed and disabled.
 */
const pressOf = (node: LayoutButton | undefined, onPress: OnPress) => node && (() => onPress(node));

function PlusMinusButtons1_1x2({ button, onPress }: NodeProps<PlusMinusButtons>) {
  // The halves are told apart by position alone: the first template is the upper half, the second
  // the lower.
  const [upper, lower] = button.templates;
  return (
    <RectangleButton
      bottom={{ image: lower?.image }}
      bottomAccessibilityLabel={lower?.text}
      label={button.label}
      onBottomPressed={pressOf(lower, onPress)}
      onTopPressed={pressOf(upper, onPress)}
      top={{ image: upper?.image }}
      topAccessibilityLabel={upper?.text}
    />
  );
}

function ControlButtons1_2x2({ button, onPress }: NodeProps<ControlButtons>) {
  // The pad's templates come in reading order, so the second is the left arrow and the fourth the
  // right one.
  const [top, left, center, right, bottom] = button.templates;
  return (
    <ControlButton
      bottomAccessibilityLabel={bottom?.text}
      centerAccessibilityLabel={center?.text}
      leftAccessibilityLabel={left?.text}
      onBottomPressed={pressOf(bottom, onPress)}
      onCenterPressed={pressOf(center, onPress)}
      onLeftPressed={pressOf(left, onPress)}
      onRightPressed={pressOf(right, onPress)}
      onTopPressed={pressOf(top, onPress)}
      rightAccessibilityLabel={right?.text}
      topAccessibilityLabel={top?.text}
    />
  );
}

/**
 * There is no default case. `getButtonList` stores only the types listed in its `DRAWN` set, so a
 * new kind of template has to be added both there and here before it shows up.
 */
function getButton(node: TemplateChild, key: number, onPress: OnPress): ReactElement {
  switch (node.type) {
    case "button":
      return <Button_1x1 button={node} key={key} onPress={onPress} />;
    case "plus_minus_buttons_1":
      return <PlusMinusButtons1_1x2 button={node} key={key} onPress={onPress} />;
    case "control_buttons_1":
      return <ControlButtons1_2x2 button={node} key={key} onPress={onPress} />;
  }
}

/**
 * Single buttons lie directly in the row, while a template's columns each get a `View` that stacks
 * their buttons.
 */
const Row = ({ row, onPress }: { row: GridRow; onPress: OnPress }) => (
  <View style={styles.row}>
    {row.kind === "buttons"
      ? row.buttons.map((button, index) => getButton(button, index, onPress))
      : row.columns.map((column, index) => (
          <View key={index}>{column.map((node, place) => getButton(node, place, onPress))}</View>
        ))}
  </View>
);

/** A pad between two rockers needs this width, or they would touch. */
const WIDEST_ROW = 304;
/**
 * A window 320 wide leaves 8 on each side; from 352 on the margin stays at 24, and at 304 or less
 * it is 0.
 */
const sideMargin = (width: number) => clamp((width - WIDEST_ROW) / 2, 0, 24);

interface RootTemplateProps {
  root: ButtonLayout;
  onPress: OnPress;
  style?: StyleProp<ViewStyle>;
}

function RootTemplate({ root, onPress, style }: RootTemplateProps) {
  // The sizes serve twice: they go to `adaptiveStyle` as they are, and their window width yields
  // the compact side margin.
  const sizes = useSizeClasses();
  return (
    <ScrollView
      contentContainerStyle={adaptiveStyle({
        ...sizes,
        baseStyle: styles.content,
        compactStyle: { paddingHorizontal: sideMargin(sizes.window.width) },
      })}
      style={style}
    >
      {buildGridLayout(root).map((row, index) => (
        <Row key={index} onPress={onPress} row={row} />
      ))}
    </ScrollView>
  );
}

interface ControlLightProjectorViewProps {
  appliance: ApplianceLightProjector;
  onPress: OnPress;
}

/** The view follows the layout that the cloud sends. It only reports presses and sends no commands. */
export const ControlLightProjectorView = ({ appliance, onPress }: ControlLightProjectorViewProps) => (
  <RootTemplate onPress={onPress} root={appliance.light_projector.layout} />
);

/**
 * With `flexGrow` a short layout is centred in the free height, while a longer one grows past it
 * and scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: "center", paddingTop: 12, paddingBottom: 24 },
  // On a wide sheet the buttons would lie too far apart for one hand.
  row: {
    flexDirection: "row",
    justifyContent: "space-between",
    alignSelf: "center",
    width: "100%",
    maxWidth: 400,
  },
});
