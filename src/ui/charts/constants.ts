/** A plot begins this far below the top of its canvas. */
export const PaddingChartTop = 28;
/** A plot begins this far from the left edge of its canvas, and the value labels stand in between. */
export const YLabelWidth = 28;
export const GridStrokeWidth = 1;
export const CHART_ANIMATION_DURATION = 500;
