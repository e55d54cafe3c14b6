import { DecimalMath, type Amount } from '@/shell/money';

/** The rows of a reply that should be a list, and may be anything. */
export const rowsOf = <Row>(reply: Row[] | null | undefined): Row[] =>
  Array.isArray(reply) ? reply.filter((row) => row != null) : [];

/** One field of all rows, added exactly. */
export const sumOf = <Field extends string>(reply: { [_ in Field]?: Amount }[] | null | undefined, field: Field) =>
  rowsOf(reply).reduce((sum, row) => DecimalMath.add(sum, row[field]), 0);

/** An amount as the server sends it. */
export const inYuan = (amount: Amount) => `¥${amount || 0}`;
