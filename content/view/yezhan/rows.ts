import { PAGE_WIDTH } from '@content/kit';

/** Four fill the list. */
export const TARGET_ROW = [PAGE_WIDTH, 172] as const;
