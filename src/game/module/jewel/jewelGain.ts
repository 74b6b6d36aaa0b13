/*
 * Finds the first base property with a non-zero value on a jewel and words its gain, such as the
 * property's name, "+" and 40.
 */
import type { JewelDefine } from '@/config/rows/equip';
import { BASE_KEYS, type BaseKey } from '@/config/rows/properties';
import { LANG } from '@/core/text/LANG';

type Jewel = JewelDefine['cfgData'];

/** The one property that a jewel has. */
export const keyOf = (jewel: Jewel): BaseKey => BASE_KEYS.find(key => jewel[key])!;

export const gainText = (jewel: Jewel) => `${LANG(keyOf(jewel))}+${jewel[keyOf(jewel)]}`;
