import { PAGE_WIDTH } from '@content/kit';

/** Five of the one fill their tab, and six of the other. */
export const MATERIAL_ROW = [PAGE_WIDTH, 150] as const;
export const LAYER_ROW = [PAGE_WIDTH, 124] as const;
