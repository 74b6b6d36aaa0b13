/*
 * Opens the shared training popup with the caption and script for comprehension.
 */
import { TrainingPopup } from './pieces';

export default (
  <TrainingPopup id="PetWuXingTrainView" script="game/module/pet/PetWuXingTrainScript" caption="当前悟性:" />
);
