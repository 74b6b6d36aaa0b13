import { defineTables } from '../defineTables';
import { dots, gated, On, over, run } from './dots';

/** Clothes, weapon skins, suits and titles. */
export default defineTables({
  cfgRedBall: [
    ...gated(2000023, over(100211, run(100701, 4))),
    ...dots(run(100701, 4), [On.MaterialChanged, On.AttireChanged]),
  ],
});
