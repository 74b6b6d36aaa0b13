/*
 * Declares the two halves of the bag's red dot as separate checks, together with the service
 * events that count as changes for them. The sources follow what the checks read: usable items
 * come from the bag and the market service, so both report a material change, while spare pieces
 * are counted over five equipment services, and each of those reports an equipment change.
 */
import { EquipServiceEvents } from '@/core/events/equipment/EquipServiceEvents';
import { FabaoEquipServiceEvents } from '@/core/events/equipment/FabaoEquipServiceEvents';
import { MountServiceEvent } from '@/core/events/lineup/MountServiceEvent';
import { PetsEquipServiceEvents } from '@/core/events/lineup/PetsEquipServiceEvents';
import { WingServiceEvent } from '@/core/events/lineup/WingServiceEvent';
import { MaterialServiceEvents } from '@/core/events/MaterialServiceEvents';
import { MarketServiceEvents } from '@/core/events/trade/MarketServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

const { MaterialChanged, EquipChange } = RedBallChangeType;

declareRedDots({
  checks: {
    // Gifts and market lots light it at any count, other items only when they reach the cost of a
    // merge.
    200202: () => ServiceCenter.materialService.checkPackageItemRed(),
    200203: () => ServiceCenter.materialService.checkPackageFullRed(),
  },
  changes: [
    {
      source: 'materialService',
      event: MaterialServiceEvents.NotifyMaterialMultipleUpdate,
      kind: MaterialChanged,
    },
    { source: 'marketService', event: MarketServiceEvents.NotifyMarketItemUpdate, kind: MaterialChanged },
    { source: 'equipService', event: EquipServiceEvents.NotifyEquipUpdate, kind: EquipChange },
    { source: 'petEquipService', event: PetsEquipServiceEvents.PetEquipPackUpdate, kind: EquipChange },
    { source: 'fabaoEquipService', event: FabaoEquipServiceEvents.FabaoEquipChange, kind: EquipChange },
    { source: 'wingEquipService', event: WingServiceEvent.wingEquipChange, kind: EquipChange },
    { source: 'mountEquipService', event: MountServiceEvent.MountEquipChange, kind: EquipChange },
  ],
});
