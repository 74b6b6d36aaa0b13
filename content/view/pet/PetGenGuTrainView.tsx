/*
 * Sets up the training popup for a pet's 根骨.
 */
import { TrainingPopup } from './pieces';

export default (
  <TrainingPopup id="PetGenGuTrainView" script="game/module/pet/PetGenGuTrainScript" caption="当前根骨:" />
);
