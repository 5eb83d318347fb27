// This file draws an invented town as a slightly bent grid of blocks. A place always looks the same.

/** A map tile is this many points wide and high. */
export const TILE = 256;

/** A block is this many points wide and high at zoom level 16. */
const BLOCK = 56;
/** No corner is bent further than this many blocks from its place in the grid. */
const BEND = 8;
const BLOCKS_BETWEEN_RIVERS = 60;

/** These colours are soft enough for the dark theme, too. */
const COLORS = { ground: "#D3D6D2", park: "#AFCBA6", house: "#C2C6C1", river: "#8DB8D2" };

const STREETS = { every: 1, width: 5, color: "#E9EBE8", edge: "#BFC3BE" };
const AVENUES = { every: 4, width: 8, color: "#E9EBE8", edge: "#B3B8B2" };
const HIGHWAYS = { every: 32, width: 13, color: "#EBD595", edge: "#CDB068" };

type Corner = [column: number, row: number];

interface Sheet {
  pen: CanvasRenderingContext2D;
  zoom: number;
  /** This is the first corner that may be visible, and `count` blocks follow it in each direction. */
  first: Corner;
  count: number;
  /** When the map is zoomed far out, only one block in this many is drawn. */
  step: number;
  trace: (corners: Corner[]) => void;
}

/** Returns a number between 0 and 1, always the same for the same arguments. */
function chance(a: number, b: number, c = 0): number {
  const noise = Math.sin(a * 127.1 + b * 311.7 + c * 74.7) * 43758.5453;
  return noise - Math.floor(noise);
}

const bend = ([i, j]: Corner): Corner => [
  i + 1.1 * Math.sin(j / 7 + i / 13) + 5 * Math.sin(j / 41 + i / 67) + 0.12 * Math.sin(i * 2.1),
  j + 1.1 * Math.sin(i / 9 - j / 17) + 5 * Math.sin(i / 47 - j / 59) + 0.15 * Math.sin(j * 1.7),
];

function fillBox({ pen, trace }: Sheet, [i, j]: Corner, [width, height]: Corner, color: string) {
  trace([
    [i, j],
    [i + width, j],
    [i + width, j + height],
    [i, j + height],
  ]);
  pen.fillStyle = color;
  pen.fill();
}

function strokeAcross(sheet: Sheet, cornerAt: (along: number) => Corner, color: string, width: number) {
  const { pen, count, step, trace } = sheet;
  trace(Array.from({ length: Math.ceil(count / step) * 2 }, (_, index) => cornerAt((index * step) / 2)));
  Object.assign(pen, { strokeStyle: color, lineWidth: width, lineJoin: "round" });
  pen.stroke();
}

function drawBlock(sheet: Sheet, i: number, j: number) {
  const { step, zoom } = sheet;
  const isPark =
    chance(Math.floor(i / 4), Math.floor(j / 4)) < 0.06 || (step === 1 && chance(i, j, 1) < 0.05);
  if (isPark) return fillBox(sheet, [i, j], [step, step], COLORS.park);
  if (zoom < 15) return;
  for (let plot = 0; plot < 9; plot++) {
    const corner: Corner = [i + 0.13 + (plot % 3) * 0.26, j + 0.13 + Math.floor(plot / 3) * 0.26];
    const size: Corner = [0.14 + 0.08 * chance(i, plot, j), 0.14 + 0.08 * chance(plot, j, i)];
    if (chance(i, j, plot + 2) < 0.8) fillBox(sheet, corner, size, COLORS.house);
  }
}

function drawRoads(sheet: Sheet, { every, width, color, edge }: typeof STREETS) {
  const { first, count, step, zoom } = sheet;
  if (every < step) return;
  const [i, j] = first;
  const stroke = (shade: string, thickness: number) => {
    for (let next = 0; next < count; next += step) {
      if ((i + next) % every === 0) strokeAcross(sheet, (along) => [i + next, j + along], shade, thickness);
      if ((j + next) % every === 0) strokeAcross(sheet, (along) => [i + along, j + next], shade, thickness);
    }
  };
  const scaled = width * 1.5 ** (zoom - 16);
  stroke(edge, scaled + 1.5);
  stroke(color, scaled);
}

function drawRivers(sheet: Sheet) {
  const { first, count, zoom } = sheet;
  const [i, j] = first;
  const gap = BLOCKS_BETWEEN_RIVERS;
  for (let row = (Math.floor(j / gap) - 1) * gap; row < j + count + gap; row += gap) {
    const course = (along: number): Corner => [i + along, row + 14 + 9 * Math.sin((i + along) / 15 + row)];
    strokeAcross(sheet, course, COLORS.river, Math.max(2, 40 * 2 ** (zoom - 16)));
  }
}

function sheetOf(pen: CanvasRenderingContext2D, x: number, y: number, zoom: number): Sheet {
  const blockSide = BLOCK * 2 ** (zoom - 16);
  const step = zoom >= 14 ? 1 : zoom >= 12 ? 4 : 2 ** (15 - zoom);
  const firstOf = (tile: number) => (Math.floor(((tile * TILE) / blockSide - BEND) / step) - 1) * step;
  return {
    pen,
    zoom,
    step,
    first: [firstOf(x), firstOf(y)],
    count: TILE / blockSide + 2 * BEND + 3 * step,
    trace(corners) {
      pen.beginPath();
      for (const [i, j] of corners.map(bend)) pen.lineTo(i * blockSide - x * TILE, j * blockSide - y * TILE);
    },
  };
}

export function drawTown(pen: CanvasRenderingContext2D, x: number, y: number, zoom: number): void {
  const sheet = sheetOf(pen, x, y, zoom);
  const { first, count, step } = sheet;
  pen.fillStyle = COLORS.ground;
  pen.fillRect(0, 0, TILE, TILE);
  for (let i = first[0]; i < first[0] + count; i += step)
    for (let j = first[1]; j < first[1] + count; j += step) drawBlock(sheet, i, j);
  drawRoads(sheet, STREETS);
  drawRivers(sheet);
  drawRoads(sheet, AVENUES);
  drawRoads(sheet, HIGHWAYS);
}
