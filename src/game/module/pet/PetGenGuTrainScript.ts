/*
 * Fills in what the shared training window leaves open: which value it trains, which event reports
 * a result and which service call spends the pill.
 */
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PetTrainBase } from './PetTrainBase';

/** Root bone, which lifts the cap of the aptitudes. */
export class PetGenGuTrainScript extends PetTrainBase {
  protected readonly gift = 'gengu';
  protected readonly resultEvent = PetsServiceEvents.PetGenguUpdateEvent;

  protected train(petUid: number) {
    return ServiceCenter.petService.petGenGuTrain(petUid);
  }
}
