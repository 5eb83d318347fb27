const COMMAND = /([a-z])([^a-z]*)/gi;
const NUMBER = /-?(?:\d*\.)?\d+(?:e-?\d+)?/gi;

/** Scales an SVG path and then moves it. */
export function transformPath(path: string, scale: number, dx = 0, dy = 0): string {
  const number = (value: number) => String(+value.toFixed(3));
  return path.replace(COMMAND, (_, command: string, text: string) => {
    const values = (text.match(NUMBER) ?? []).map(Number);
    const kind = command.toUpperCase();
    const [moveX, moveY] = command === kind ? [dx, dy] : [0, 0];
    const moved = values.map((value, index) => {
      if (kind === "H") return value * scale + moveX;
      if (kind === "V") return value * scale + moveY;
      if (kind !== "A") return value * scale + (index % 2 ? moveY : moveX);
      // Radii are only scaled; the angle and the two flags stay.
      const part = index % 7;
      if (part < 2) return value * scale;
      return part < 5 ? value : value * scale + (part === 5 ? moveX : moveY);
    });
    return command + moved.map(number).join(" ");
  });
}

/** Shrinks a 24-unit glyph and centres it on a point of another one. */
export const placed = (path: string, scale: number, x: number, y: number): string =>
  transformPath(path, scale, x - 12 * scale, y - 12 * scale);
