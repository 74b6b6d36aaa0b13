import { PetsEquipServiceEvents } from '@/core/events/PetsEquipServiceEvents';
import { PetsServiceEvents } from '@/core/events/PetsServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [
    { source: 'petService', event: PetsServiceEvents.PetMaterialChange, kind: Kind.PetChanged },
    { source: 'petService', event: PetsServiceEvents.PetUpgardeSelectChanged, kind: Kind.PetSelectChanged },
    {
      source: 'petEquipService',
      event: PetsEquipServiceEvents.PetEquipPackUpdate,
      kind: Kind.PetEquipPackChanged,
    },
    {
      source: 'petEquipService',
      event: PetsEquipServiceEvents.PetEquipPartUpdate,
      kind: Kind.PetEquipPartChanged,
    },
    {
      source: 'petEquipService',
      event: PetsEquipServiceEvents.PetEquipPartSelectChanged,
      kind: Kind.PetEquipPartSelectChanged,
    },
  ],
});
