/*
 * Paints the one stage of the pills, a furnace at 0.66 of its size under a dawn sky.
 */
import { furnace } from '../../land/furniture';
import type { Picture } from '../../picture';
import { sized, stage } from '../../place/scenery';

export const about = 'The stage of the pills';

export const pictures: Picture[] = [stage('bg_danyao.jpg', 'dawn', sized(0.66, furnace), 550)];
