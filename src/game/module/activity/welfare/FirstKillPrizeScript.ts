/*
 * Shows one reward with its items and whichever button or label suits its state. The owner calls
 * `show` on each change; the buttons run the actions of the latest prize.
 */
import { Image, Label, Node, node, Script } from '@/engine';
import type { Claim } from '../../kit/ClaimRowBase';
import { itemsIn, ROW_SKINS } from '../../kit/claims';
import { MaterialListScript } from '../../material/MaterialListScript';

type Prize = Pick<Claim, 'reward' | 'state' | 'claim' | 'go'>;

/** One of a boss's two rewards. */
export class FirstKillPrizeScript extends Script {
  imageRow = node(Image);
  labelNote = node(Label);
  rewards = node(MaterialListScript);
  btnClaim = node(Node);
  btnGo = node(Node);
  labelWaiting = node(Node);
  imageDone = node(Node);

  #prize: Prize | undefined;

  override onAwake(): void {
    // Bound once and looked up at the click, so a later `show` changes what the button does
    // without binding it again.
    this.onClick(this.btnClaim, () => this.#prize?.claim());
    this.onClick(this.btnGo, () => this.#prize?.go?.());
  }

  show(prize: Prize): void {
    const { reward, state, go } = prize;
    this.#prize = prize;
    this.imageRow.skin = ROW_SKINS[state];
    this.rewards.updataMaterials(itemsIn(reward));
    this.btnClaim.visible = state === 'ready';
    // An open prize shows either this button or the waiting label, depending on whether there is
    // somewhere to go.
    this.btnGo.visible = state === 'open' && !!go;
    this.labelWaiting.visible = state === 'open' && !go;
    this.imageDone.visible = state === 'done';
  }
}
