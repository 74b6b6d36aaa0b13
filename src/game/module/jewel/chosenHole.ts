import type { JewelComposed } from '@/core/events/equipment/JewelServiceEvents';
import { ServiceCenter } from '@/services/ServiceCenter';

/** Where a jewel lies that can be raised. */
export interface JewelPlace {
  /** The one that is there by now. */
  readonly jewelId: number | undefined;
  /** The server buys what is missing. */
  upgrade(count: number): Promise<Omit<JewelComposed, 'jewelId'> | undefined>;
}

/** The hole that the player tapped last, on which the shared jewel windows act. */
export interface ChosenHole extends JewelPlace {
  putOn(jewelId: number): Promise<unknown>;
  takeOff(): Promise<unknown>;
}

export function chosenHole(isOfPets: boolean): ChosenHole {
  return isOfPets ? ofPets() : ofSeat();
}

/** A jewel in the bag, and then the one that was made of it. */
export function inBag(jewelId: number): JewelPlace {
  const { jewelService } = ServiceCenter;
  const place = {
    jewelId,
    async upgrade(count: number) {
      const { next } = jewelService.getMaterialById(place.jewelId)!.cfgData;
      const made = await jewelService.seatJewelCompose(true, count, undefined, undefined, undefined, next);
      if (made && next) place.jewelId = next;
      return made;
    },
  };
  return place;
}

function ofSeat(): ChosenHole {
  const { jewelService: jewels, battleListService: lineup } = ServiceCenter;
  const [seat, part, hole] = [lineup.currentListIndex, jewels.getPartId(), jewels.getJewelIdx() ?? 0];
  return {
    get jewelId() {
      return lineup.getFighterInfoByIndex(seat)?.getEquipPartInfo(part).jewelDict[hole];
    },
    putOn: jewelId => jewels.seatJewelPutOn(seat, part, hole, jewelId),
    takeOff: () => jewels.seatJewelTakeOff(seat, hole, part),
    upgrade: count => jewels.seatJewelCompose(true, count, seat, part, hole),
  };
}

function ofPets(): ChosenHole {
  const { petService: pets, petEquipService } = ServiceCenter;
  const [part, hole] = [petEquipService.getSelectPart(), pets.getJewelIdx()];
  return {
    get jewelId() {
      return pets.getEquipPart(part)?.jewelDict[hole];
    },
    putOn: jewelId => pets.petEquipJewelPuton(hole, part, jewelId),
    takeOff: () => pets.petEquipJewelPutOff(hole, part),
    upgrade: count => pets.petEquipJewelCompose(true, count, part, hole),
  };
}
