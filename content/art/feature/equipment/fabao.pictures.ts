/*
 * Paints the stage of the magic treasures, two gift items and their skill icons. A skill's
 * position in SKILLS decides its icon number.
 */
import { iconSize, item, of, skillIcon } from '../../icon/paint';
import { type Picture, picture } from '../../picture';
import { nothing, stage } from '../../place/scenery';

export const about = 'Magic treasures: their stage, gifts and skills';

/**
 * The order matters: these three become Icon_3401, Icon_3402 and Icon_3403.
 */
const SKILLS = [of('ringing-bell', 'amethyst'), of('dragon-head', 'jade'), of('bell-shield', 'gold')];

export const pictures: Picture[] = [
  stage('bg_fabao.jpg', 'azure', nothing, 440),
  item(3410, of('swap-bag', 'amethyst')),
  item(3411, of('locked-chest', 'gold')),
  ...SKILLS.map((sign, index) =>
    picture(`texture/icon/skill/Icon_${3401 + index}.png`, iconSize, () => skillIcon(sign)),
  ),
];
