import type { Picture } from '../../picture';
import { banner, emblem, stage } from '../../place/scenery';

export const about = 'The banner of the VIP window, the stage of a level, and the picture of the free card';

export const pictures: Picture[] = [
  banner('bg_vip.jpg', 'dusk', emblem('imperial-crown', 'gold'), 160),
  stage('bg_vipjinji.jpg', 'dawn', emblem('imperial-crown', 'gold'), 648),
  stage('bg_vipka.jpg', 'dusk', emblem('token', 'gold'), 340),
];
