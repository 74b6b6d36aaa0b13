import type { Picture } from '../../picture';
import { amidGold, feastBanner } from '../../place/feasts';
import { emblem } from '../../place/scenery';

export const about = 'The banners of the invitation and the two promotions';

export const pictures: Picture[] = [
  feastBanner('bg_yaoqing.jpg', 'dawn', amidGold(emblem('envelope', 'ruby')), 300),
  feastBanner('bg_zhuomian.jpg', 'azure', amidGold(emblem('pagoda', 'jade')), 300),
  feastBanner('bg_dingyue.jpg', 'dusk', amidGold(emblem('ringing-bell', 'gold')), 300),
];
