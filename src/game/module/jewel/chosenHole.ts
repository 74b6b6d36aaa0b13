import type { ItemRef } from '@/core/const/items';
import { ServiceCenter } from '@/services/ServiceCenter';

/** The hole that the player tapped last, on which the shared jewel windows act. */
export interface ChosenHole {
  putOn(jewelId: number): Promise<unknown>;
  takeOff(): Promise<unknown>;
  /** The server buys what is missing. */
  upgrade(count: number): Promise<{ awards: readonly ItemRef[] } | undefined>;
}

export function chosenHole(isOfPets: boolean): ChosenHole {
  return isOfPets ? ofPets() : ofSeat();
}

function ofSeat(): ChosenHole {
  const { jewelService: jewels, battleListService: lineup } = ServiceCenter;
  const [seat, part, hole] = [lineup.currentListIndex, jewels.getPartId(), jewels.getJewelIdx() ?? 0];
  return {
    putOn: jewelId => jewels.seatJewelPutOn(seat, part, hole, jewelId),
    takeOff: () => jewels.seatJewelTakeOff(seat, hole, part),
    upgrade: count => jewels.seatJewelCompose(true, count, seat, part, hole),
  };
}

function ofPets(): ChosenHole {
  const { petService: pets, petEquipService } = ServiceCenter;
  const [part, hole] = [petEquipService.getSelectPart(), pets.getJewelIdx()];
  return {
    putOn: jewelId => pets.petEquipJewelPuton(hole, part, jewelId),
    takeOff: () => pets.petEquipJewelPutOff(hole, part),
    upgrade: count => pets.petEquipJewelCompose(true, count, part, hole),
  };
}
