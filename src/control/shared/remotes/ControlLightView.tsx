/*
 * Draws a light's remote control: a ring with the on button in its middle, and below it the
 * remaining signals in rows of three. `ControlLightView` measures its own width and derives the
 * ring's diameter from it, which is also the width of the rows. `mapToMappedButton` sorts the
 * signals by name into places on the ring and `others`. A press hands the signal itself up to
 * `onButtonPressed`, and a place without a signal is held by an empty button.
 */
import { StyleSheet, View } from "react-native";

import type { ApplianceLight, Signal } from "@/model/appliance";
import { IconName } from "@/model/iconNames";
import { Icon } from "@/ui/icons";
import { LightIconView } from "@/ui/icons/signals";
import { useMeasuredWidth } from "@/ui/layout/useMeasuredWidth";
import { LightColors, textStyle, useTheme } from "@/ui/theme";

import { CIRCLE, ringSize } from "./buttonLayout";
import { EmptyCircleButton, Label, RoundButton, useGlyphColor } from "./buttonShapes";
import { mapToMappedButton } from "./mapToMappedButton";

interface ControlLightViewProps {
  appliance: ApplianceLight;
  /** The view gives no haptic feedback by itself. */
  onButtonPressed: (button: Signal) => void;
}

interface ButtonProps {
  button?: Signal;
  onPress: (button: Signal) => void;
}

/**
 * Built on `RoundButton` and not on the `CircleButton` of the button shapes, because that one adds
 * haptic feedback to the press. Without a `label` the caption is blank but still takes up its
 * height.
 */
const CircleButton = ({ button, label, onPress }: ButtonProps & { label?: string }) =>
  button ? (
    <RoundButton
      accessibilityLabel={button.label}
      caption={<Label style={textStyle.buttonLabel} text={label} />}
      onPress={() => onPress(button)}
    >
      <LightIconView name={button.image} size={32} />
    </RoundButton>
  ) : (
    <EmptyCircleButton />
  );

/**
 * The ring's band and the buttons on it share this colour, so that only their icons stand out from
 * the band.
 */
const useRingColor = (): string => {
  const { currentTheme, themeColors } = useTheme();
  return currentTheme === "light" ? LightColors.brand.grey.grey200 : themeColors.surface.card.default;
};

interface ImageCircleButtonProps extends ButtonProps {
  icon: IconName;
  color: string;
}

function ImageCircleButton({ button, icon, color, onPress }: ImageCircleButtonProps) {
  // The hook has to run before the early return, since React needs the same hooks in each render,
  // even when the button comes or goes.
  const ringColor = useRingColor();
  if (!button) return <EmptyCircleButton />;
  return (
    <RoundButton accessibilityLabel={button.label} color={ringColor} onPress={() => onPress(button)}>
      <Icon color={color} name={icon} size={24} />
    </RoundButton>
  );
}

const disc = (size: number, backgroundColor: string) => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  backgroundColor,
});

/**
 * Two discs with one centre: the outer in the ring's colour, the inner in the background's. Taking
 * two circles off the diameter leaves a band exactly as wide as a button: 296 - 128 gives an inner
 * disc of 168 and a band of 64.
 */
function LightMainBackground({ size }: { size: number }) {
  const { background } = useTheme().themeColors.surface;
  return (
    <View style={[styles.background, disc(size, useRingColor())]}>
      <View style={disc(size - 2 * CIRCLE, background)} />
    </View>
  );
}

interface MainProps {
  size: number;
  buttons: ReturnType<typeof mapToMappedButton>;
  onPress: (button: Signal) => void;
}

/**
 * The background comes first, so the buttons are painted over it. Only the upper button stands in
 * the normal flow, at the top centre; the others are placed absolutely. With a size of 296 the
 * middle line starts at (296 - 64) / 2 = 116 and the lower button at 232, where its circle ends at
 * the ring's edge.
 */
function LightMain({ size, buttons, onPress }: MainProps) {
  const glyphColor = useGlyphColor();
  // Both colour temperature buttons show the same icon, so these two colours are all that tells
  // them apart by sight.
  const { blue, sand } = useTheme().themeColors.brand;
  return (
    <View style={[styles.main, { width: size, height: size }]}>
      <LightMainBackground size={size} />
      <ImageCircleButton
        button={buttons.brightUp}
        color={glyphColor}
        icon={IconName.ControlPlus}
        onPress={onPress}
      />
      <View style={[styles.slots, { top: (size - CIRCLE) / 2, width: size }]}>
        <ImageCircleButton
          button={buttons.colortempUp}
          color={blue.blue300}
          icon={IconName.LightUp}
          onPress={onPress}
        />
        <CircleButton button={buttons.on} onPress={onPress} />
        <ImageCircleButton
          button={buttons.colortempDown}
          color={sand.sand500}
          icon={IconName.LightUp}
          onPress={onPress}
        />
      </View>
      <View style={[styles.bottom, { top: size - CIRCLE }]}>
        <ImageCircleButton
          button={buttons.brightDown}
          color={glyphColor}
          icon={IconName.ControlMinus}
          onPress={onPress}
        />
      </View>
    </View>
  );
}

interface RowsProps {
  width: number;
  buttons: Signal[];
  onPress: (button: Signal) => void;
}

/**
 * A row runs over these three places rather than over its buttons, so a last row with one button
 * still gets two empty places and keeps its button in the first column.
 */
const COLUMNS = [0, 1, 2];

const LightButtonRow = ({ width, buttons, onPress }: RowsProps) => (
  <View style={[styles.row, { width }]}>
    {COLUMNS.map((column) => (
      <CircleButton button={buttons[column]} key={column} label={buttons[column]?.label} onPress={onPress} />
    ))}
  </View>
);

/**
 * Each third index starts a row, and the others give false, which React does not draw. Seven
 * buttons start rows at 0, 3 and 6, the last of them with a single button.
 */
const LightButtonRows = ({ buttons, ...props }: RowsProps) => (
  <View style={styles.rows}>
    {buttons.map(
      (_, index) =>
        index % COLUMNS.length === 0 && (
          <LightButtonRow key={index} {...props} buttons={buttons.slice(index, index + COLUMNS.length)} />
        ),
    )}
  </View>
);

/** The view only reports presses and sends no commands. */
export function ControlLightView({ appliance, onButtonPressed }: ControlLightViewProps) {
  const { width, onLayout } = useMeasuredWidth();
  // From a width of 360 on the ring keeps its full 296; a width of 340 gives 276.
  const size = ringSize(width);
  const buttons = mapToMappedButton(appliance.light.buttons);
  return (
    <View onLayout={onLayout} style={styles.view}>
      <LightMain buttons={buttons} onPress={onButtonPressed} size={size} />
      <LightButtonRows buttons={buttons.others} onPress={onButtonPressed} width={size} />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
  main: { alignItems: "center" },
  background: { position: "absolute", top: 0, left: 0, alignItems: "center", justifyContent: "center" },
  slots: { position: "absolute", left: 0, flexDirection: "row", justifyContent: "space-between" },
  bottom: { position: "absolute" },
  rows: { alignSelf: "stretch", alignItems: "center", marginTop: 32 },
  row: { flexDirection: "row", justifyContent: "space-between", marginBottom: 8 },
});
