export const CELL_FONT = 12;
export const CELL_PADDING = 4;
const SMALLEST_FONT = 10;
/** Two characters and an ellipsis. */
const LEAST_FOR_WORDS = 44;
/** In ems. Short figures leave their heading two characters to a line. */
const LEAST_FOR_FIGURES = 2.5;

/** An amount, a count or a date: unlike a name, it says something wrong when it is cut. */
export const isFigure = (text: string) => /^[-+¥￥ ]*\d[\d,.:/ -]*\D{0,2}$/.test(text);

/** A generous guess in ems, as a text can't be measured before it is rendered. */
const ems = (text: string) =>
  [...text].reduce((sum, char) => sum + (/[,.:/ -]/.test(char) ? 0.36 : char > '\u00ff' ? 1 : 0.62), 0);

/**
 * The least width of each column that keeps its figures whole, at the cost of the other columns. When that is more than
 * the table has, the figures get smaller, and at last break into lines.
 */
export function fitColumns(columns: string[][], tableWidth: number) {
  const needs = columns.map((texts) =>
    Math.max(0, ...texts.filter(isFigure).map((text) => Math.max(LEAST_FOR_FIGURES, ems(text)))),
  );
  const room = needs.reduce((left, need) => left - (need ? 2 * CELL_PADDING : LEAST_FOR_WORDS), tableWidth);
  const em = Math.min(CELL_FONT, Math.max(1, room) / needs.reduce((sum, need) => sum + need, 0));
  return {
    minWidths: needs.map((need) => (need ? need * em + 2 * CELL_PADDING : LEAST_FOR_WORDS)),
    fontSize: Math.max(SMALLEST_FONT, em),
  };
}

/** The size of text, up to `largest`, at which each of some figures fits into a box. */
export const fittingSize = (figures: string[], boxWidth: number, largest: number) =>
  Math.max(SMALLEST_FONT, Math.min(largest, Math.floor(boxWidth / Math.max(...figures.map(ems)))));
