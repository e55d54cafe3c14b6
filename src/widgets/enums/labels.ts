/** Labels by code. A code without a row has no label: the screen brings its own fallback. */
export type Labels = Record<string | number, string>;

/** Labels by position. Codes may be strings too, as the server sends some of them as digits. */
export type LabelList = string[] & Labels;

export function labelsOf(options: { value: string | number; label: string }[]): Labels {
  return Object.fromEntries(options.map(({ value, label }) => [value, label]));
}
