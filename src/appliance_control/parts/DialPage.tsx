import type { ReactNode } from "react";
import { StyleSheet } from "react-native";

import { LottieView, type LottieViewProps } from "@/platform/lottie";
import { Touchable, type TouchableProps } from "@/ui/press";
import { Screen, ScreenPicture } from "@/ui/screen";

const SIZE = 320;

/** The page centres one large round button, whose children are the layers of its picture. */
export const DialPage = ({ caption, ...button }: TouchableProps & { caption?: ReactNode }) => (
  <Screen contentStyle={{ alignItems: "center", justifyContent: "center" }} margin={0}>
    <ScreenPicture height={SIZE} minHeight={160} width={SIZE}>
      <Touchable {...button} style={styles.button} />
    </ScreenPicture>
    {caption}
  </Screen>
);

export const DialLayer = (props: LottieViewProps) => <LottieView {...props} style={styles.layer} />;

const styles = StyleSheet.create({
  button: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  layer: { position: "absolute", width: SIZE, height: SIZE },
});
