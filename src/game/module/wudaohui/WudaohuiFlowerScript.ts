/*
 * Lets the player pick a number of flowers and send them to the participant named in the window's
 * arguments. All the buttons that change the number go through #choose, which keeps it within what
 * the bag holds, and a change in the bag runs the same step again. The window does not close after
 * sending: it waits for the service's event about this participant.
 */
import { MaterialType, ResourceId } from '@/core/const/items';
import type { LocationIds } from '@/core/const/LocationIds';
import { WudaohuiServiceEvents } from '@/core/events/contest/WudaohuiServiceEvents';
import { Image, Label, Node, node } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { listenToBag } from '@/services/bag/listenToBag';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { askPlayer } from '../kit/askPlayer';
import { headPictureOf } from '../main/heads';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Wudaohui.WudaohuiFlowerView]: { uid: string };
  }
}

const flowers = (n: number) => ({ t: MaterialType.Props, id: ResourceId.Flower, n });
/**
 * The amount of 0 plays no part here; the material merely names which item to count.
 */
const ownedCount = () => MaterialUtil.getMeterialCount(flowers(0));

/** Gives a participant flowers. */
export class WudaohuiFlowerScript extends ViewScriptBase<{ uid: string }> {
  imageHead = node(Image);
  labelName = node(Label);
  labelServer = node(Label);
  owned = node(MaterialIconSimpleScript);
  buyNumLabel = node(Label);
  subOneImage = node(Node);
  addOneImage = node(Node);
  btnMost = node(Node);
  btnGive = node(Node);

  #giveNum = 1;

  override onAwake(): void {
    this.onClick(this.subOneImage, () => this.#choose(this.#giveNum - 1));
    this.onClick(this.addOneImage, () => this.#choose(this.#giveNum + 1));
    this.onClick(this.btnMost, () => this.#choose(ownedCount()));
    this.onClick(this.btnGive, this.#give);
  }

  override onEnable(): void {
    // The event carries the uid that was acted on, so an operation on someone else leaves this
    // window open.
    this.listen(
      ServiceCenter.wudaohuiService,
      WudaohuiServiceEvents.WudaohuiOperateEvent,
      ({ data: uid }) => uid === this.args.uid && this.close(),
    );
    askPlayer(
      this.node,
      this.args.uid,
      { nick: true, head: true, leadid: true, serverName: true },
      player => {
        this.imageHead.skin = headPictureOf(player);
        this.labelName.text = player.nick;
        this.labelServer.text = player.serviceName ?? '';
      },
    );
    listenToBag(this, this.#draw);
    this.#draw();
  }

  #draw(): void {
    this.owned.updataView(flowers(ownedCount()));
    // Choosing the present number again brings it down if the bag now holds fewer.
    this.#choose(this.#giveNum);
  }

  #choose(count: number): void {
    // The lower bound wins over the upper. With 5 owned, 6 becomes 5 and 0 becomes 1; with none
    // owned the number is still 1, and #give has to turn it down.
    this.#giveNum = Math.max(1, Math.min(count, ownedCount()));
    this.buyNumLabel.text = this.#giveNum;
  }

  async #give(): Promise<void> {
    if (CommonViewUtil.verifyMaterialEnough([flowers(this.#giveNum)]))
      await ServiceCenter.wudaohuiService.wudaohuiFlower(this.args.uid, this.#giveNum);
  }
}
