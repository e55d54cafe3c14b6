import { DecimalMath } from '@/shell/money';

export const sumOf = (rows: { amount?: number }[]) => rows.reduce((sum, { amount }) => DecimalMath.add(sum, amount), 0);
