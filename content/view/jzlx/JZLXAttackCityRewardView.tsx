/*
 * Makes a capture popup from one script and a single rewards entry.
 */
import { capturePopup } from './capture';

export default capturePopup('JZLXAttackCityRewardScript', ['rewards', 'wz_huodejl', 76]);
