/*
 * Paints the windows of the mount and the wings, which mostly come in pairs: a stage, an equipment
 * stage, a medal and a skill icon for each. The mount's stages are in dawn and the wings' in
 * azure, and the gift items split likewise into fire and water. New pictures for one side usually
 * need a partner on the other.
 */
import { onLacquer } from '@/core/const/palette';
import { iconSize, item, of, skillIcon } from '../../icon/paint';
import { type Picture, picture } from '../../picture';
import { nothing, stage } from '../../place/scenery';
import { badge } from '../../ui/medal';
import { stamped } from '../../ui/sign';
import { tagged } from '../../ui/title';

export const about = 'The mount and the wings: stages, medals, and the skills of their equipment';

/**
 * Callers give the full name with its prefix, as in medal-skins or tb_huanhuazhong.
 */
const general = (name: string) => `atlas/general/${name}.png`;

/**
 * The equipment stages are 620 high against 470 for the plain ones. In the items, the last digit
 * tells chest from bag: 3110 and 3210 are chests, 3111 and 3211 bags.
 */
export const pictures: Picture[] = [
  stage('bg_mount.jpg', 'dawn', nothing, 470),
  stage('bg_wings.jpg', 'azure', nothing, 470),
  stage('bg_mount_equip.jpg', 'dawn', nothing, 620),
  stage('bg_wing_equip.jpg', 'azure', nothing, 620),
  badge(general('medal-skins'), 'magic-swirl'),
  badge(general('medal-mount-equip'), 'saddle'),
  badge(general('medal-wing-equip'), 'feathered-wing'),
  tagged(general('tb_huanhuazhong'), '幻化中', 'jade'),
  stamped(general('tb_yihuanhua'), '已幻化', onLacquer.good),
  item(3110, of('locked-chest', 'fire')),
  item(3111, of('swap-bag', 'fire')),
  item(3210, of('locked-chest', 'water')),
  item(3211, of('swap-bag', 'water')),
  picture('texture/icon/skill/Icon_407.png', iconSize, () => skillIcon(of('saddle', 'gold'))),
  picture('texture/icon/skill/Icon_417.png', iconSize, () => skillIcon(of('feathered-wing', 'amethyst'))),
];
