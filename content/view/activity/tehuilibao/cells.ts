/*
 * Holds the list cell sizes, width then height, shared by the offer windows.
 */
import { PAGE_WIDTH } from '@content/kit';

export const SALE_CELL = [PAGE_WIDTH, 320] as const;
export const GOOD_CELL = [212, 242] as const;
