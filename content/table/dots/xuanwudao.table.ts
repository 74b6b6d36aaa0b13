import { ISLAND_FUNCTION } from '@/core/const/adventure/xuanwudao';
import { defineTables } from '../defineTables';
import { dots, gated, On, over } from './dots';

/** Catches left on the pet island. */
export default defineTables({
  cfgRedBall: gated(ISLAND_FUNCTION, [...over(700107, [680100]), ...dots(680100, [On.TimesChange])]),
});
