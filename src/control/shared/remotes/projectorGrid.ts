import type { ButtonLayout, LayoutButton, LayoutTemplate } from "@/model/appliance";

type RootItem = ButtonLayout["templates"][number];
export type TemplateChild = LayoutTemplate["templates"][number];

/** A row holds either single buttons or the columns of a template, each listed from top to bottom. */
export type GridRow =
  | { kind: "buttons"; buttons: LayoutButton[] }
  | { kind: "columns"; columns: TemplateChild[][] };

/** Tells whether the row is complete now that it has taken the item at `position`. */
function isLast1x1Button(
  items: RootItem[],
  xSize: number | undefined,
  row: LayoutButton[],
  position: number,
): boolean {
  const isFull = Boolean(xSize) && row.length % (xSize ?? 0) === 0;
  return isFull || items[position + 1]?.type !== "button";
}

type Cell = TemplateChild | "taken" | undefined;

const upTo = (count: number) => Array.from({ length: count }, (_, index) => index);

/**
 * Returns the cells that a child covers, its corner first, or none if it finds no room. Cells are numbered on
 * from row to row, so a wide child in the last column wraps into the first.
 */
function findPositions(child: TemplateChild, columns: number, cells: readonly Cell[]): number[] {
  const offsets = upTo(child.x_size ?? 1).flatMap((dx) =>
    upTo(child.y_size ?? 1).map((dy) => dx + dy * columns),
  );
  const isFree = (index: number) => index < cells.length && cells[index] === undefined;
  const anchor = cells.findIndex((_, index) => offsets.every((offset) => isFree(index + offset)));
  return anchor < 0 ? [] : offsets.map((offset) => anchor + offset);
}

const DRAWN: ReadonlySet<string> = new Set<TemplateChild["type"]>([
  "button",
  "plus_minus_buttons_1",
  "control_buttons_1",
]);

/** Returns a template's columns from left to right. A column in which no child begins is left out. */
export function getButtonList({ x_size = 0, y_size = 0, templates }: LayoutTemplate): TemplateChild[][] {
  const cells = Array<Cell>(x_size * y_size).fill(undefined);
  for (const child of templates) {
    const [anchor, ...others] = findPositions(child, x_size, cells);
    if (anchor === undefined) continue;
    if (DRAWN.has(child.type)) cells[anchor] = child;
    for (const index of others) cells[index] = "taken";
  }
  return upTo(x_size)
    .map((column) =>
      cells.filter(
        (cell, index): cell is TemplateChild => index % x_size === column && typeof cell === "object",
      ),
    )
    .filter((column) => column.length > 0);
}

export function buildGridLayout({ templates, x_size }: ButtonLayout): GridRow[] {
  const rows: GridRow[] = [];
  let gathered: LayoutButton[] = [];
  templates.forEach((item, position) => {
    if (item.type === "template") rows.push({ kind: "columns", columns: getButtonList(item) });
    if (item.type !== "button") return;
    gathered.push(item);
    if (!isLast1x1Button(templates, x_size, gathered, position)) return;
    rows.push({ kind: "buttons", buttons: gathered });
    gathered = [];
  });
  return rows;
}
