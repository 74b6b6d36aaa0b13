import { defineTables } from '../defineTables';
import { dots, On, over, run } from './dots';

/** Mounts and wings: grade, skins, equipment. */
export default defineTables({
  cfgRedBall: [
    ...over(100204, run(100271, 3)),
    ...over(100205, run(100281, 3)),
    ...dots([...run(100271, 3), ...run(100281, 3)], [On.MaterialChanged]),
  ],
});
