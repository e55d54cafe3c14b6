import { DecimalMath } from '@/shell/money';
import { clock, DAY, daysAgo } from '../../state';

export interface PastMovement {
  /** Negative for what has left the balance. */
  amount: number;
  time: number;
}

/**
 * Makes a ledger, the newest first, that starts at 0, never falls below it and ends on today's `balance`. It goes back
 * in time: where more has come in than was there afterwards, the user has spent a round sum (`spent`); what is left at
 * the far end was a gift (`given`).
 */
export function history<Movement extends PastMovement>(
  balance: number,
  movements: Movement[],
  make: Record<'spent' | 'given', (movement: PastMovement) => Movement>,
): (Movement & { balance: number })[] {
  const rows: (Movement & { balance: number })[] = [];
  let time = clock.now();
  function write(movement: Movement) {
    rows.push({ ...movement, balance });
    balance = DecimalMath.sub(balance, movement.amount);
    time = movement.time;
  }
  for (const movement of movements.toSorted((a, b) => b.time - a.time)) {
    const missing = DecimalMath.sub(movement.amount, balance);
    const round = missing > 100 ? 1000 : 200;
    if (missing > 0)
      write(make.spent({ amount: -Math.ceil(missing / round) * round, time: (time + movement.time) / 2 }));
    write(movement);
  }
  if (balance > 0) write(make.given({ amount: balance, time: Math.min(time - DAY, daysAgo(90)) }));
  return rows;
}
