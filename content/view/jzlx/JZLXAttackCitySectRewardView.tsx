/*
 * Makes a capture popup with two entries, rewards and sectRewards.
 */
import { capturePopup } from './capture';

export default capturePopup(
  'JZLXAttackCitySectRewardScript',
  ['rewards', 'wz_gerenjl'],
  ['sectRewards', 'wz_zongmenjl'],
);
