/*
 * Shows a centred picture with a headline and a hint that lead the user to learning mode and the +
 * button. The picture is composed of SVG shapes in the colours of `usePictureColors`, and the
 * texts come from `i18n`. The view takes no props and reports nothing.
 */
import { StyleSheet, View } from "react-native";
import { Circle, G, Path, Rect } from "react-native-svg";

import { Glyph, usePictureColors } from "@/assets/furniture";
import { Canvas } from "@/assets/pictures";
import { i18n } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { HorizontalMarginContainer } from "@/ui/layout";
import { DescriptionText, Title2BoldText } from "@/ui/text";

/** The picture shows a remote control teaching a hub one of its buttons. */
function ImgSignalempty() {
  // All positions refer to the canvas of 240 by 150. The remote control is drawn upright around
  // (66, 78) and then tilted by 14 degrees about that same point, so its keys can be placed on a
  // straight grid. The waves are arcs centred on the height of 62; their opacity falls from 1 to
  // 0.75 and 0.5 as they widen. The plus is 32 wide and starts at (180, 54), which puts its middle
  // on the hub's centre at (196, 70).
  const colors = usePictureColors();
  return (
    <Canvas size={[240, 150]}>
      <G transform="rotate(-14 66 78)">
        <Rect x={40} y={14} width={52} height={128} rx={16} fill={colors.ink} />
        <Circle cx={66} cy={38} r={11} fill={colors.sun} />
        {[64, 86, 108].map((y) =>
          [55, 77].map((x) => <Circle cx={x} cy={y} fill={colors.soft} key={`${x} ${y}`} r={7} />),
        )}
      </G>
      {[18, 34, 50].map((radius, index) => (
        <Path
          d={`M${104 + radius * 0.72} ${62 - radius * 0.62}A${radius} ${radius} 0 0 1 ${104 + radius * 0.72} ${62 + radius * 0.62}`}
          fill="none"
          key={radius}
          opacity={1 - index * 0.25}
          stroke={colors.aqua}
          strokeLinecap="round"
          strokeWidth={5}
        />
      ))}
      <Circle cx={196} cy={70} fill={colors.paper} r={34} stroke={colors.sand} strokeWidth={4} />
      <Glyph color={colors.ink} name={IconName.ControlPlus} size={32} x={180} y={54} />
    </Canvas>
  );
}

/**
 * The texts given to `i18n.t` include the line break in the headline, so a change to either has to
 * be made in the translations too.
 */
export function SignalEmptyView() {
  return (
    <View style={styles.page}>
      <HorizontalMarginContainer>
        <View style={styles.column}>
          <View style={styles.picture}>
            <ImgSignalempty />
          </View>
          <Title2BoldText role="heading" style={styles.headline}>
            {i18n.t("Let's add any missing\nbuttons with learning mode")}
          </Title2BoldText>
          <DescriptionText style={styles.hint} tone="secondary">
            {i18n.t("Add your button from the top-right + button")}
          </DescriptionText>
        </View>
      </HorizontalMarginContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  column: { flex: 1, alignItems: "center", justifyContent: "center" },
  picture: { marginBottom: 24 },
  headline: { marginBottom: 16, fontSize: 24, lineHeight: 32, textAlign: "center" },
  hint: { fontSize: 16, lineHeight: 22, textAlign: "center" },
});
