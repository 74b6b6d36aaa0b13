/*
 * Declares the red dots of the jewel screens, both in the forge and on pets. The checks hold no
 * state: a dot asks the jewel or pet service anew, for the seat and part selected at that moment.
 * The changes at the end name the service events that make such answers out of date, and the forge
 * tab gets its check through a shared table instead.
 */
import { ForgeType } from '@/core/const/equipment/forge';
import { JewelServiceEvents } from '@/core/events/equipment/JewelServiceEvents';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { forgeTabChecks } from '../forge/ForgeService';
import { CYCLE } from '../forge/forgeRules';
import { declareRedDots, family } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';
import { HOLES } from './jewelRules';

const { PetEquipJewelPutOn, PetEquipJewelPutOff, PetEquipJewelCompose } = PetsServiceEvents;

/**
 * These are functions because the module body runs on import; the service and the current
 * selection are looked up when a check runs.
 */
const jewels = () => ServiceCenter.jewelService;
const seat = () => ServiceCenter.battleListService.currentListIndex;
const petPart = () => ServiceCenter.petEquipService.getSelectPart();
const petHoleTakes = (hole: number) => ServiceCenter.petService.checkPetJewelItemPutOnRed(petPart(), hole);

forgeTabChecks[ForgeType.EquipJewel] = seat => jewels().checkForgeJewelRedBySeatId(seat);

declareRedDots({
  checks: {
    100106: () => jewels().checkForgeJewelRedInfo(),
    ...family(100122, CYCLE, (_, part) => jewels().checkForgeJewelRedByPartId(seat(), part)),
    ...family(100130, HOLES, (_, hole) =>
      jewels().checkForgeJewelRedByJewelIdx(seat(), jewels().getPartId(), hole),
    ),
    100133: () => jewels().checkForgeJewelOnkeyPutRedInfo(),
    100135: () => jewels().checkJewelUpgradeRed(jewels().getUpgradeJewelId(), jewels().getJewelComposeType()),
    // Stops at the first hole that takes a jewel. Upgrades don't count here, though they do for
    // the single holes below.
    200123: () => HOLES.some(petHoleTakes),
    ...family(
      200124,
      HOLES,
      (_, hole) => petHoleTakes(hole) || ServiceCenter.petService.checkPetJewelUpgradeRed(petPart(), hole),
    ),
  },
  changes: [
    {
      source: 'jewelService',
      event: JewelServiceEvents.ForgeJewelPartChangedEvent,
      kind: Kind.ForgeJewelPartChanged,
    },
    ...[PetEquipJewelPutOn, PetEquipJewelPutOff, PetEquipJewelCompose].map(
      event => ({ source: 'petService', event, kind: Kind.PetEquipPartChanged }) as const,
    ),
  ],
});
