import { ResourceId } from '@/core/const/items';
import { RedBallChangeType as On } from '@/services/redball/RedBallChangeType';
import { defineTables } from './defineTables';

/** The red dots of the bag and of the player's own record. */
export default defineTables({
  cfgRedBall: [
    { id: 100203, funId: 2000011, events: [On.MaterialChanged], eventsParam: [ResourceId.Talent] },
    { id: 100239, children: [102230, 102231], events: [On.BattleListChanged] },
    { id: 102230 },
    { id: 102231, events: [On.MaterialChanged], eventsParam: [ResourceId.Exp] },
    { id: 200201, events: [On.MaterialChanged, On.EquipChange] },
    { id: 200202, events: [On.MaterialChanged, On.EquipChange] },
    { id: 210000, children: [210001, 210002] },
    { id: 210001, events: [On.PropertyChange] },
    { id: 210002, events: [On.PropertyChange] },
    { id: 210003, events: [On.PropertyChange, On.FunctionOpenRecivedChange, On.TargetTaskChange] },
  ],
});
