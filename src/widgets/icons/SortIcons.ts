import asc from '@/asset/img/app/sort-asc.png';
import unsorted from '@/asset/img/app/sort-default.png';
import desc from '@/asset/img/app/sort-desc.png';

/** The mark beside a sortable column by its state. */
export const SortIcons = { default: unsorted, asc, desc };
