import { lantern } from '../../land/house';
import { place, scaled } from '../../pen/svg';
import type { Picture } from '../../picture';
import { amidGold, feastBanner, feastStage } from '../../place/feasts';
import { emblem, type Motif, nothing, sized } from '../../place/scenery';

export const about = 'The banners and stages of the limited activities';

const betweenLanterns =
  (motif: Motif): Motif =>
  () =>
    place(-200, -230, lantern(0, 0, 1), scaled(3)) + place(200, -230, lantern(0, 0, 1), scaled(3)) + motif();

export const pictures: Picture[] = [
  feastStage('bg_dlyl.jpg', 'ember', betweenLanterns(sized(1.3, amidGold(emblem('present', 'gold')))), 620),
  feastStage('bg_xstz.jpg', 'dusk', nothing, 620),
  feastBanner('bg_xxhl.jpg', 'dawn', amidGold(emblem('present', 'plum'))),
  feastBanner('bg_xxdh.jpg', 'dusk', emblem('asian-lantern', 'fire')),
  feastBanner('bg_xxlc.jpg', 'ember', amidGold(emblem('ingot', 'gold'))),
  feastBanner('bg_lxtb.jpg', 'azure', amidGold(emblem('open-treasure-chest', 'gold'))),
  feastBanner('bg_jttb.jpg', 'jade', amidGold(emblem('open-treasure-chest', 'amethyst'))),
];
