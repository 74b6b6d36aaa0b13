/*
 * Banners and stages are put together from short scenes, some of them wrapped by functions that
 * take a scene and return a richer one. A wrapper draws nothing by itself; the SVG text appears
 * only when the resulting scene is called. The order of wrapping decides what a scale applies to
 * and what is painted on top.
 */
import { chest } from '../../land/chest';
import { lantern } from '../../land/house';
import { place, scaled } from '../../pen/svg';
import type { Picture } from '../../picture';
import { actor, hero, pet, player, townsman } from '../../place/actors';
import { amidGold, feastBanner, feastStage } from '../../place/feasts';
import { growth } from '../../place/growth';
import { type Motif, nothing, sized } from '../../place/scenery';

export const about = 'The banners and stages of the limited activities';

/**
 * Returns a new scene instead of text, so it can be used wherever a Motif is expected. The
 * lanterns are painted before the motif, which may therefore overlap them.
 */
const betweenLanterns =
  (motif: Motif): Motif =>
  () =>
    place(-200, -230, lantern(0, 0, 1), scaled(3)) + place(200, -230, lantern(0, 0, 1), scaled(3)) + motif();

/**
 * The pet stands lowest, at 12 against -4, and so comes last, in front of both heroes.
 */
const celebrants: Motif = () =>
  actor(hero(2009), { x: -74, y: -4, does: 'hails' }) +
  actor(hero(2021), { x: 72, y: -4, does: 'hails' }) +
  actor(pet(20004), { y: 12, size: 0.8 });
const dancer: Motif = () => actor(player(1002), { y: -2, does: 'hails' });
const lanternBearer: Motif = () =>
  lantern(-92, -150, 2.6) + lantern(98, -176, 2.2) + actor(hero(2021), { does: 'hails' });
const merchant: Motif = () => actor(townsman(3003), { y: -2 });
/**
 * Painted from back to front: the chest at 4, the hero, then the small pet at 16 between them.
 */
const hunters: Motif = () =>
  place(62, 4, chest('#5A4A9C'), scaled(0.8)) +
  actor(hero(2024), { x: -62, does: 'hails' }) +
  actor(pet(20014), { x: 0, y: 16, size: 0.46 });

/**
 * In the first stage the lanterns are wrapped around the sized scene, so the factor 1.08 enlarges
 * the celebrants and their gold but not the lanterns.
 */
export const pictures: Picture[] = [
  feastStage('bg_dlyl.jpg', 'ember', betweenLanterns(sized(1.08, amidGold(celebrants))), 620),
  feastStage('bg_xstz.jpg', 'dusk', nothing, 620),
  feastBanner('bg_xxhl.jpg', 'dawn', amidGold(dancer)),
  feastBanner('bg_xxdh.jpg', 'dusk', lanternBearer),
  feastBanner('bg_xxlc.jpg', 'ember', amidGold(merchant)),
  feastBanner('bg_lxtb.jpg', 'azure', growth.hoard),
  feastBanner('bg_jttb.jpg', 'jade', hunters),
];
