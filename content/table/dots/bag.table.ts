import { defineTables } from '../defineTables';
import { dots, On } from './dots';

/** A full bag, and what can be opened or fused in it. */
export default defineTables({
  cfgRedBall: [...dots([200201, 200202], [On.MaterialChanged, On.EquipChange])],
});
