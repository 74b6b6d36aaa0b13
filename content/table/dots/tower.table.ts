import { TowerFunction } from '@/core/const/adventure/tower';
import { defineTables } from '../defineTables';
import { dots, gated, On } from './dots';

/** The free sweep. */
export default defineTables({
  cfgRedBall: gated(TowerFunction.TongTian, dots(700104, [On.TimesChange])),
});
