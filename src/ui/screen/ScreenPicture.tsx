import { type ReactNode, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

interface ScreenPictureProps {
  /** The width and height are the picture's natural size. */
  width: number;
  height: number;
  /** The picture shrinks to this height, and then the page scrolls instead. With 0 the picture may vanish. */
  minHeight?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A picture that would be lower than this is left out. */
const SMALLEST = 40;

/** As a child of `Screen`, the picture takes the room that the texts leave, up to its own size. */
export function ScreenPicture({ width, height, minHeight = 96, style, children }: ScreenPictureProps) {
  const [room, setRoom] = useState<{ width: number; height: number }>();
  const scale = room ? Math.min(1, room.width / width, room.height / height) : 1;
  const isShown = room !== undefined && scale * height >= Math.min(SMALLEST, height);
  return (
    <View
      // A covered screen is measured as empty, so the picture keeps its previous size.
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setRoom(layout)}
      style={[
        { flexGrow: 1000, minHeight: Math.min(minHeight, height), maxHeight: height },
        { alignSelf: "stretch", alignItems: "center", justifyContent: "center", overflow: "hidden" },
        style,
      ]}
    >
      <View style={{ position: "absolute", width, height, opacity: isShown ? 1 : 0, transform: [{ scale }] }}>
        {children}
      </View>
    </View>
  );
}
