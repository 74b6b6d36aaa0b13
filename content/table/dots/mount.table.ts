import { defineTables } from '../defineTables';
import { dots, gated, On, over, run } from './dots';

/** Mounts and wings: grade, skins, equipment. */
export default defineTables({
  cfgRedBall: [
    ...gated(2000012, over(100204, run(100271, 3))),
    ...gated(2000013, over(100205, run(100281, 3))),
    ...dots([...run(100271, 3), ...run(100281, 3)], [On.MaterialChanged, On.EquipChange, On.UserLevelChange]),
  ],
});
