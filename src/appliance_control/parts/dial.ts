import { animation, type Canvas, circle, glow, group, type Place, type Shape } from "@/assets/lottie";
import { CommonColors, DarkColors, LightColors, type ShownTheme } from "@/ui/theme";

// The locks and the button pusher are drawn as the same round, raised dial.

export const DIAL_COLORS = {
  light: {
    plate: LightColors.surface.card.default,
    track: CommonColors.monochrome.grey200,
    well: CommonColors.monochrome.grey100,
    shadow: "#011C2938",
  },
  dark: {
    plate: DarkColors.surface.card.default,
    track: "#454548",
    well: DarkColors.surface.card.pressed,
    shadow: "#000000A0",
  },
} satisfies Record<ShownTheme, object>;

export const PLATE_RADIUS = 136;
export const RING = { radius: 114, width: 8 };

export const dialAnimation = (name: string, frames: Canvas["frames"], ...shapes: Shape[]) =>
  animation({ name, frames, size: [375, 375], frameRate: 29.9700012207031, centred: true }, ...shapes);

export const shadow = (theme: ShownTheme, place: Place = {}) =>
  group(place, glow(168, DIAL_COLORS[theme].shadow, { core: 0.66, at: [0, 14] }));

export const plate = (theme: ShownTheme) => circle(PLATE_RADIUS, { fill: DIAL_COLORS[theme].plate });

export const track = (theme: ShownTheme) =>
  circle(RING.radius, { stroke: DIAL_COLORS[theme].track, width: RING.width });
