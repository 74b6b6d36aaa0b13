import { ResourceId } from '@/core/const/items';
import { defineTables } from '../defineTables';
import { dark, dots, gated, On, over, run } from './dots';

/** What decides whether a spare piece can be worn. */
const PIECES = [On.PetEquipPackChanged, On.PetEquipPartChanged, On.PetChanged, On.UserLevelChange];

/** Pets, their equipment, pills and inner cores. */
export default defineTables({
  cfgRedBall: [
    ...gated(2, over(200001, [200101, 200110, 200150])),
    ...dots(200101, [On.MaterialChanged, On.PetChanged, On.UserLevelChange]),
    ...dots(
      200102,
      [On.MaterialChanged, On.PetChanged, On.PetSelectChanged, On.UserLevelChange],
      [ResourceId.PetExp],
    ),
    ...over(200103, [200104, 200161, 200162]),
    ...dots(200104, [On.PetSelectChanged, On.MaterialChanged, On.PetChanged], [ResourceId.PetZizhi]),
    ...over(200105, [200106]),
    ...dots([200106, 200161, 200162], [On.MaterialChanged, On.PetSelectChanged, On.PetChanged]),
    ...over(200110, [...run(200111, 5), ...run(200131, 4)]),
    ...dots(run(200111, 4), [On.MaterialChanged, ...PIECES]),
    ...over(200115, [200119]),
    ...dots(
      200119,
      [On.MaterialChanged, On.PetEquipPartChanged, On.PetChanged, On.UserLevelChange],
      [ResourceId.Coin],
    ),
    ...dots(run(200131, 4), PIECES),
    ...dots(200116, [On.PetEquipPartSelectChanged, On.PetEquipPackChanged, On.PetEquipPartChanged]),
    ...dots(
      200117,
      [On.MaterialChanged, On.PetEquipPartChanged, On.PetEquipPartSelectChanged],
      [ResourceId.Wash],
    ),
    ...gated(3002015, over(200118, run(200124, 3))),
    ...dots(run(200123, 4), [On.MaterialChanged, On.PetEquipPartChanged, On.PetEquipPartSelectChanged]),
    ...dark(...run(200120, 3)),
    ...over(200140, run(200141, 6), [On.MaterialChanged]),
    ...dots(run(200141, 6), [On.MaterialChanged, On.PetChanged, On.UserLevelChange]),
    ...dots(200150, [On.MaterialChanged, On.PetChanged, On.UserLevelChange]),
  ],
});
