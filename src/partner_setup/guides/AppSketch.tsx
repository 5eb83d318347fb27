/*
 * Draws a simplified phone screen inside a square card, for guides that show where to tap in a
 * partner's application. The card clips the phone, which is as tall as the card and shifted up or
 * down, so one end is always cut off. What has to be tapped gets the marked style, and the rest is
 * plain shapes. The phone keeps the light palette in dark mode too, while the card's background
 * follows the current colours.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { pictureColors, usePictureColors } from "@/assets/furniture";
import { phone } from "@/platform/phone";
import { Caption1BoldText } from "@/ui/text";

// A step in a partner's application is shown as a neutral sketch. Only what the user must tap has words.

const { paper, ink, shade, soft, aqua } = pictureColors("light");

/** A guide's picture fills this square. */
export function SketchCard({ children }: { children: ReactNode }) {
  // The card is hidden from screen readers, so a guide must also say in its own text what the
  // sketch shows.
  const { wall } = usePictureColors();
  return (
    <View aria-hidden style={[styles.card, { backgroundColor: wall }]}>
      {children}
    </View>
  );
}

interface AppSketchProps {
  /**
   * The title and the menu aren't drawn when a button is given, because the header is then out of
   * view.
   */
  title: string;
  /** The menu that the user is to tap sits in this corner. */
  menu?: "left" | "right";
  /** A row without a text is only a placeholder. */
  rows?: (string | undefined)[];
  /** The button stands at the screen's lower end, which the picture then shows instead of the upper one. */
  button?: string;
  children?: ReactNode;
}

export function AppSketch({ title, menu, rows = [], button, children }: AppSketchProps) {
  // The platform decides the corner radius, the camera's width and the title's alignment. With a
  // top of 8% the phone's lowest 8% is clipped; with -8% its upper end is. In a card 343 wide that
  // is about 27 units.
  const isIos = phone.os === "ios";
  return (
    <SketchCard>
      <View style={[styles.phone, { borderRadius: isIos ? 36 : 20, top: button ? "-8%" : "8%" }]}>
        {!button && (
          <>
            <View style={[styles.camera, { width: isIos ? 56 : 10 }]} />
            <View style={styles.header}>
              {(isIos || menu === "left") && <Menu isShown={menu === "left"} />}
              <Caption1BoldText
                numberOfLines={1}
                style={{ flex: 1, color: ink, textAlign: isIos ? "center" : "left" }}
              >
                {title}
              </Caption1BoldText>
              <Menu isShown={menu === "right"} />
            </View>
          </>
        )}
        <View style={[styles.content, button ? { justifyContent: "flex-end" } : undefined]}>
          {rows.map((label, index) => (
            <Row key={index} label={label} />
          ))}
          {children}
          {button ? <Row isButton label={button} /> : null}
        </View>
      </View>
    </SketchCard>
  );
}

/**
 * When not shown it still takes up its 32 units. On iOS this keeps the title centred between two
 * equal sides, even with a menu in one corner only.
 */
const Menu = ({ isShown }: { isShown: boolean }) => (
  <View style={[styles.menu, isShown && styles.marked]}>
    {isShown && [0, 1, 2].map((line) => <View key={line} style={styles.menuLine} />)}
  </View>
);

/**
 * An empty label counts as none and gives a grey bar. A button has no dot and is centred, but is
 * marked like any labelled row.
 */
const Row = ({ label, isButton }: { label?: string; isButton?: boolean }) => (
  <View style={[styles.row, label ? styles.marked : undefined, isButton && styles.button]}>
    {!isButton && <View style={[styles.dot, { backgroundColor: label ? ink : shade }]} />}
    {label ? (
      <Caption1BoldText numberOfLines={2} style={{ flexShrink: 1, color: ink }}>
        {label}
      </Caption1BoldText>
    ) : (
      <View style={styles.words} />
    )}
  </View>
);

/**
 * The marked background appends two hex digits of opacity to the colour, 33 being 20%. This works
 * only while `aqua` is written as # and six digits.
 */
const styles = StyleSheet.create({
  card: {
    width: "100%",
    maxWidth: 343,
    aspectRatio: 1,
    alignSelf: "center",
    borderRadius: 24,
    overflow: "hidden",
  },
  phone: {
    position: "absolute",
    left: "13%",
    width: "74%",
    height: "100%",
    borderWidth: 6,
    borderColor: soft,
    backgroundColor: paper,
  },
  camera: { alignSelf: "center", height: 10, marginTop: 8, borderRadius: 5, backgroundColor: soft },
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    padding: 8,
    paddingHorizontal: 12,
    borderBottomWidth: 2,
    borderColor: shade,
  },
  menu: { width: 32, height: 32, alignItems: "center", justifyContent: "center", gap: 3, borderRadius: 16 },
  menuLine: { width: 14, height: 2, borderRadius: 1, backgroundColor: ink },
  content: { flex: 1, gap: 6, padding: 10, paddingBottom: 20 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    height: 42,
    paddingHorizontal: 10,
    borderRadius: 10,
  },
  button: { justifyContent: "center", marginTop: 12, borderRadius: 21 },
  marked: { borderWidth: 2, borderColor: aqua, backgroundColor: `${aqua}33` },
  dot: { width: 14, height: 14, borderRadius: 7 },
  words: { width: "60%", height: 8, borderRadius: 4, backgroundColor: shade },
});
