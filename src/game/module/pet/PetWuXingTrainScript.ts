/*
 * Fills in what PetTrainBase leaves open for this kind of training: the gift key, the result event
 * and the request sent for a pet.
 */
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PetTrainBase } from './PetTrainBase';

/** Comprehension, which favours washes and studies. */
export class PetWuXingTrainScript extends PetTrainBase {
  protected readonly gift = 'wuxing';
  protected readonly resultEvent = PetsServiceEvents.PetWuxinUpdateEvent;

  protected train(petUid: number) {
    return ServiceCenter.petService.petWuXingTrain(petUid);
  }
}
