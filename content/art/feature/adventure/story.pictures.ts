/*
 * Two small icons and two night banners are made here. The banners share one scene, a figure at
 * rest, which is built for a given set of clothes, and the same pine stands behind both.
 */
import { CLOTHES_LOOKS } from '../../figure/looks/clothes';
import { of, solid } from '../../icon/paint';
import { pine } from '../../land/tree';
import { place, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, meditating } from '../../place/actors';
import { banner, type Motif } from '../../place/scenery';
import { mark, medal } from '../../ui/medal';

export const about = 'The story: the sign of its boss, and the night in which the idle fights went on';

/**
 * The parameter accepts only keys of CLOTHES_LOOKS, so an unknown number is caught by the type
 * check. What comes back is a scene, not text.
 */
const atRest =
  (clothes: keyof typeof CLOTHES_LOOKS): Motif =>
  () =>
    actor(meditating(CLOTHES_LOOKS[clothes]), { y: 50, size: 1.14 });

/**
 * The first set of clothes, 1001, gives bg_offline0.jpg and the second bg_offline1.jpg: the index
 * is used as it is, without adding one. `as const` keeps the two numbers as literal types; as
 * plain numbers they would not fit the parameter of atRest.
 */
export const pictures: Picture[] = [
  picture(
    'atlas/maincopy/tb_boss.png',
    [44, 44],
    () => medal(22, 21, 19, 'feast') + mark('dragon-head', 22, 21, 26),
  ),
  picture('atlas/maincopy/tb_zhizun.png', [84, 84], () => solid(of('token', 'gold'), 42, 41, 76)),
  ...([1001, 1002] as const).map((clothes, leadid) =>
    banner(`bg_offline${leadid}.jpg`, 'dusk', atRest(clothes), 220, {
      afar: () => place(80, 0, pine(), scaled(1.8)),
    }),
  ),
];
