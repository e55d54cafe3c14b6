// No screen uses this; only its test does. See docs/decisions/fixed-vocabulary.md.
import { formatTime, readTime, type Time } from './time';

// oxlint-disable-next-line typescript/no-explicit-any -- records of any shape, rules with values of any kind
type Anything = any;
type Row = Record<string, Anything>;
type Handler = (record: Row, field: string, value: Anything) => void;
type Rule = string | ((value: Anything) => unknown) | Record<string, unknown> | Rule[];

const settings = { default: '/', dateFormat: 'yyyy-MM-dd hh:mm:ss' };

const textOf = (value: unknown) => (value === null || value === undefined ? '' : String(value));

/** Cuts a text at the first mark. */
function cut(text: string, mark: string): [string, string] {
  const at = text.indexOf(mark);
  return at < 0 ? [text, ''] : [text.slice(0, at), text.slice(at + 1)];
}

const change =
  (next: (value: Anything, by: Anything) => unknown): Handler =>
  (record, field, by) => {
    record[field] = next(record[field], by);
  };

function compare(value: unknown, to: unknown) {
  const by = textOf(to);
  const mark = by.indexOf('?', 1);
  if (mark < 0) return textOf(value) === by;
  const [yes, no = ''] = by.slice(mark + 1).split(':');
  return textOf(value) === by.slice(0, mark) ? yes : no;
}

const builtIn = new Map<string, Handler>([
  ['copy', (record, field, to) => void (record[to] = record[field])],
  [
    'rename',
    (record, field, to) => {
      const value = record[field];
      delete record[field];
      record[to] = value;
    },
  ],
  ['default', (record, field, text) => void (record[field] === null && (record[field] = text || settings.default))],
  ['string', change(textOf)],
  ['number', change((value) => Number(textOf(value)))],
  ['boolean', change(Boolean)],
  ['compare', change(compare)],
  ['append', change((value, end) => textOf(value) + end)],
  ['prepend', change((value, start) => start + textOf(value))],
  [
    'date',
    change((value: Time, form) =>
      value === null || value === undefined ? settings.default : formatTime(value, form || settings.dateFormat),
    ),
  ],
  [
    'timestamp',
    change((value, form) =>
      value === null || value === undefined
        ? settings.default
        : readTime(value, form || settings.dateFormat)?.getTime(),
    ),
  ],
  ['enum', change((value, labels) => (typeof labels === 'string' ? labels.split(',') : labels)[value])],
  [
    'mapping',
    change((value, labels) => {
      const table =
        typeof labels === 'string' ? Object.fromEntries(labels.split(',').map((pair) => cut(pair, ':'))) : labels;
      return table[value];
    }),
  ],
  ['array', change((value, by) => textOf(value).split(by || ','))],
  ['function', change((value, run) => run(value))],
]);
const custom = new Map<string, Handler>();

function stepsOf(rule: Rule): [kind: string, value: unknown][] {
  if (Array.isArray(rule)) return rule.flatMap(stepsOf);
  if (typeof rule === 'function') return [['function', rule]];
  if (typeof rule === 'object') return Object.entries(rule);
  const [kind, value] = cut(rule, ':');
  return [[kind.trim(), value]];
}

function apply(target: Row | Row[] | null | undefined, path: string, run: (record: Row, field: string) => void) {
  if (!target) return;
  const dot = path.indexOf('.');
  if (Array.isArray(target)) target.forEach((one) => apply(one, path, run));
  else if (dot > 0) apply(target[path.slice(0, dot)], path.slice(dot + 1), run);
  else run(target, path);
}

/**
 * Rewrites the fields of a record, or of each record of a list, in place: `{ type: 'copy:typeLabel', typeLabel:
 * { enum: AfterSaleTypeList } }`. Rules run in their order, each on what the ones before it have left.
 */
export function transformFields(target: Row | Row[] | null, rules: string | Record<string, Rule>): null | undefined {
  if (target === null) return null;
  if (Array.isArray(target)) {
    target.forEach((record) => transformFields(record, rules));
    return;
  }
  const fields = typeof rules === 'string' ? rules.split('&').map((part) => cut(part, ':')) : Object.entries(rules);
  for (const [path, rule] of fields)
    for (const [kind, value] of stepsOf(rule)) {
      const handler = builtIn.get(kind) ?? custom.get(kind);
      if (!handler) throw new Error(`transformFields: no rule "${kind}"`);
      apply(target, path, (record, field) => handler(record, field, value));
    }
}

/** Adds kinds of rules for every later call. */
transformFields.extend = (handlers: Record<string, Handler>) => {
  for (const [kind, handler] of Object.entries(handlers)) custom.set(kind, handler);
  return transformFields;
};

/** Changes the text for missing values and the usual date pattern for every later call. */
transformFields.config = (changes: Partial<typeof settings>) => {
  Object.assign(settings, changes);
  return transformFields;
};
