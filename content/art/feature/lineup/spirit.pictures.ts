/*
 * Lists the spirit pictures, one helper call per file: a stage with an empty motif, two badges, a
 * tag and a stamp. Only the stamp takes its colour from the imported palette.
 */
import { onLacquer } from '@/core/const/palette';
import type { Picture } from '../../picture';
import { nothing, stage } from '../../place/scenery';
import { badge } from '../../ui/medal';
import { stamped } from '../../ui/sign';
import { tagged } from '../../ui/title';

export const about = 'The spirits: their stage, and the signs of going along and of resting';

export const pictures: Picture[] = [
  stage('bg_jingling.jpg', 'azure', nothing, 500),
  badge('atlas/spirit/medal-go.png', 'crossed-swords', 'feast'),
  badge('atlas/spirit/medal-rest.png', 'night-sleep'),
  tagged('atlas/spirit/tag-worn.png', '战', 'rose'),
  stamped('atlas/spirit/stamp-full.png', '精灵已满阶', onLacquer.accent),
];
