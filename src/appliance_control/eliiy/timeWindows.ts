import { twoDigits } from "@/model/values";

// A time window is written as eight hexadecimal digits: hour and minute of its start, then of its end.

export interface TimeOfDay {
  hour: number;
  minute: number;
}

export type WindowEdge = "start" | "end";

const OFFSETS = { start: 0, end: 4 };

export function timeAt(window: string, edge: WindowEdge): TimeOfDay {
  const byteAt = (index: number) => Number.parseInt(window.slice(index, index + 2), 16) || 0;
  return { hour: byteAt(OFFSETS[edge]), minute: byteAt(OFFSETS[edge] + 2) };
}

export const toClockText = ({ hour, minute }: TimeOfDay) => `${twoDigits(hour)}:${twoDigits(minute)}`;

export function withTime(window: string, edge: WindowEdge, time: TimeOfDay): string {
  const start = edge === "start" ? time : timeAt(window, "start");
  const end = edge === "end" ? time : timeAt(window, "end");
  return [start.hour, start.minute, end.hour, end.minute]
    .map((byte) => byte.toString(16).padStart(2, "0"))
    .join("");
}

const DAY = 24 * 60;

/** Both ends are in minutes; a window that runs past midnight ends on the next day. */
function plotPoint(window: string, shift = 0): [start: number, end: number] {
  const minutes = ({ hour, minute }: TimeOfDay) => hour * 60 + minute + shift;
  const [start, end] = [minutes(timeAt(window, "start")), minutes(timeAt(window, "end"))];
  return [start, start <= end ? end : end + DAY];
}

/** Returns the edges of the discharging window that cause an overlap. Windows that only touch don't overlap. */
export function overlappingEdges(charging: string, discharging: string): WindowEdge[] {
  const [chargeStart, chargeEnd] = plotPoint(charging);
  // A window past midnight also meets the other one of the next day, or of the day before.
  for (const shift of [0, DAY, -DAY]) {
    const [start, end] = plotPoint(discharging, shift);
    if (chargeEnd <= start || end <= chargeStart) continue;
    if (chargeStart <= start && chargeEnd <= end) return ["start"];
    return start <= chargeStart && end <= chargeEnd ? ["end"] : ["start", "end"];
  }
  return [];
}
