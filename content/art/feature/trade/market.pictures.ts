import type { Picture } from '../../picture';
import { banner, emblem } from '../../place/scenery';
import { tagged } from '../../ui/title';

export const about = "The market: its banner, and the marks of the player's own bid";

export const pictures: Picture[] = [
  banner('bg_paimai.jpg', 'ember', emblem('gavel', 'gold'), 190),
  tagged('atlas/mall/wz_wojia.png', '我的价', 'red'),
  tagged('atlas/mall/wz_cyjj.png', '参与竞价', 'jade'),
];
