/*
 * Makes the one welfare banner, whose motif is a golden present.
 */
import type { Picture } from '../picture';
import { feastBanner } from '../place/feasts';
import { emblem } from '../place/scenery';

export const about = 'The banners of the welfare pages';

export const pictures: Picture[] = [feastBanner('banner_dengji.jpg', 'ember', emblem('present', 'gold'))];
