import { defineTables } from '../defineTables';
import { dots, On, over } from './dots';

/** The bag: what can be opened or fused there, and smelting, once no more equipment fits. */
export default defineTables({
  cfgRedBall: [
    ...over(200201, [200202, 200203]),
    ...dots(200202, [On.MaterialChanged, On.EquipChange]),
    // A piece that is put on leaves room, too.
    ...dots(200203, [On.EquipChange, On.BattleListInfoChanged, On.PetEquipPartChanged]),
  ],
});
