import { formatTime } from '@/widgets/data/time';

/** A month as requests name it. */
export const monthText = (month: Date) => formatTime(month, 'yyyy-M-1 00:00:00');
