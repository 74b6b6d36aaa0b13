/*
 * Fills the face of a car in two passes. What the car's own record tells is drawn at once, while
 * the owner's part is blanked and then filled when askPlayer calls back.
 */
import { onPaper } from '@/core/const/palette';
import { Image, Label, node, Script } from '@/engine';
import type { EscortCarInfo } from '@/services/escort/EscortInfo';
import type { PlayerInfo } from '@/services/player/PlayerInfo';
import { askPlayer } from '../../kit/askPlayer';
import { headPictureOf } from '../../main/heads';
import { MaterialListScript } from '../../material/MaterialListScript';
import { EscortUtil } from '../EscortUtil';

/** Who drives a car and what robbing it pays, for its row and its window. */
export class EscortCarFaceScript extends Script {
  imageHead = node(Image);
  labelName = node(Label);
  labelPower = node(Label);
  labelCar = node(Label);
  rewards = node(MaterialListScript);

  show({ uid, id, define }: EscortCarInfo): void {
    this.labelCar.text = define.name;
    // The palette is read one step above the car's id, so id 1 takes the colour at index 2.
    this.labelCar.color = onPaper.quality[id + 1];
    this.rewards.updataMaterials(EscortUtil.getRobRewards(id));
    // Blanks the owner before asking, so that a face which showed another car does not keep the
    // former driver until the answer comes.
    this.#showOwner(undefined);
    askPlayer(this.node, uid, { nick: true, power: true, leadid: true, head: true }, owner =>
      this.#showOwner(owner),
    );
  }

  #showOwner(owner: PlayerInfo | undefined): void {
    this.imageHead.skin = owner && headPictureOf(owner);
    this.labelName.text = owner?.nick ?? '';
    this.labelPower.text = owner?.power ?? '';
  }
}
