/*
 * Builds the three VIP pictures, all of them before the same palace, with different figures in
 * front.
 */
import { solid } from '../../icon/paint';
import { hall } from '../../land/house';
import { imperial } from '../../land/roof';
import type { Picture } from '../../picture';
import { actor, hero, player, townsman } from '../../place/actors';
import { banner, type Motif, sized, stage } from '../../place/scenery';

export const about = 'The banner of the VIP window, the stage of a level, and the picture of the free card';

/** Cut off by the lower edge. */
const majesties: Motif = () =>
  actor(hero(2026), { x: 72, y: 150, size: 1.7 }) + actor(hero(2014), { x: -60, y: 160, size: 1.7 });
/**
 * Passed as the far scene to the banner and to both stages, so a change here alters all three.
 */
const palace: Motif = () => hall({ half: 130, made: imperial });
/**
 * Drawn with wings and enlarged to 1.3 on its stage; the factor is set in the list, not here.
 */
const honoured: Motif = () => actor(player(1024, { wings: 7018 }));

const guestCard: Motif = () =>
  solid({ glyph: 'token', stuff: 'gold' }, 92, -96, 92) +
  actor(townsman(3007), { x: -30, size: 0.9, does: 'hails' });

export const pictures: Picture[] = [
  banner('bg_vip.jpg', 'dusk', majesties, 160, { afar: palace }),
  stage('bg_vipjinji.jpg', 'dawn', sized(1.3, honoured), 648, palace),
  stage('bg_vipka.jpg', 'dusk', guestCard, 340, palace),
];
