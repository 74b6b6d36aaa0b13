/*
 * Plays back the awards of a summon. Enabling the window, or a new result arriving while it is
 * open, starts a round: the old cells are cleared, the lights grow, and then the awards are turned
 * up in a chain where each card starts the next. The end of the awards ends the chain, which
 * brings the buttons back. The isPlay flag spans the round and is what the summon buttons ask
 * before they act.
 */
import { GetHeroViewType } from '@/core/const/battle/battle';
import { MaterialType, Quality } from '@/core/const/items';
import { LoadGroup } from '@/core/const/LoadGroup';
import { LocationIds } from '@/core/const/LocationIds';
import type { CallKind } from '@/core/const/lineup/call';
import { type CallResult, CallServiceEvents } from '@/core/events/lineup/CallServiceEvents';
import { Node, node, prefab, timers, tweens } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ActivityUtil } from '@/services/activity/ActivityUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PooledNodes } from '../material/PooledNodes';
import { CallButtonsScript } from './CallButtonsScript';
import { CallHeroItemScript, heroOf } from './CallHeroItemScript';

export interface CallSuccessArgs extends CallResult {
  callId: CallKind;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Call.CallSuccessView]: CallSuccessArgs;
  }
}

const CELL = 84;
const COLUMNS = 5;
const GREAT_CARD = 'dragonbone/common/fanpai.sk';
const GATHER_MS = 600;
const TURN_OF_THE_RINGS_MS = 40_000;

/** Reveals the awards of a summon one by one, the great heroes with a ceremony, and offers the next summon. */
export class CallSuccessScript extends ViewScriptBase<CallSuccessArgs> {
  imageRings = node(Node);
  imageRays = node(Node);
  boxItems = node(Node);
  boxEffect = node(MovieClipScript);
  boxButtons = node(Node);
  buttons = node(CallButtonsScript);
  btnOk = node(Node);
  itemPrefab = prefab();

  hSpacing = 10;
  vSpacing = 10;
  isPlay = false;

  readonly #cells = new PooledNodes(CallHeroItemScript);

  override onAwake(): void {
    // isBusy is a function so that the buttons read the flag when they need it, not as it was on
    // awake.
    this.buttons.host = { kind: this.args.callId, isBusy: () => this.isPlay };
    this.onClick(this.btnOk, () => {
      this.close();
      ActivityUtil.callSuccessHandler();
    });
  }

  override onEnable(): void {
    this.listen(ServiceCenter.callService, CallServiceEvents.RefreshCallSuccessScriptEvent, ({ data }) => {
      // The new result is laid over the old args, which keeps callId, as a bare result does not
      // bring one.
      this.args = { ...this.args, ...data };
      this.#begin();
    });
    this.#spin();
    this.#begin();
  }

  override onDisable(): void {
    this.#clear();
  }

  protected override guideNodes() {
    return { 0: this.btnOk };
  }

  #spin(): void {
    // Both lights go back to 0 before a new turn; left at 360, the next tween to 360 would have no
    // way to go. The two tweens last equally long, so one done handler restarts both.
    this.imageRings.angle = this.imageRays.angle = 0;
    tweens.to(this.imageRays, { angle: -360 }, TURN_OF_THE_RINGS_MS);
    tweens.to(this.imageRings, { angle: 360 }, TURN_OF_THE_RINGS_MS, { done: () => this.#spin() });
  }

  #clear(): void {
    // Drops a reveal that is still waiting, which would otherwise go on among the cells of the
    // next round.
    timers.clearAll(this);
    this.boxEffect.node.active = false;
    this.#cells.giveBack();
  }

  #begin(): void {
    this.#clear();
    this.#setPlaying(true);
    for (const light of [this.imageRings, this.imageRays]) {
      light.scale.set(0.2);
      tweens.to(light, { scaleX: 1, scaleY: 1 }, GATHER_MS);
    }
    // The first card waits until the lights have grown to full size, which takes the same 600 ms.
    timers.once(this, GATHER_MS, this.#reveal, 0);
  }

  #setPlaying(isPlay: boolean): void {
    this.isPlay = isPlay;
    this.boxButtons.visible = !isPlay;
  }

  #reveal(index: number): void {
    // Running past the last award is the normal end. With ten awards, index 9 is the last card and
    // index 10 shows the buttons; an empty list shows them at once.
    const award = this.args.awards[index];
    if (!award) {
      this.#setPlaying(false);
      return;
    }
    const turn = () => this.#addCell(index).playEffect(award, () => this.#reveal(index + 1));
    // Awards that are no heroes count as quality 0 and go straight to their card. For a great hero
    // the card is added after the presentation, so the tenth is presented while nine cards lie
    // open.
    if ((heroOf(award)?.cfgData.qual ?? 0) >= Quality.Purple) this.#present(award.id, turn);
    else turn();
  }

  #present(heroId: number, done: () => void): void {
    const effect = this.boxEffect;
    effect.node.active = true;
    effect.setSkin(GREAT_CARD, LoadGroup.CommonEffect);
    effect.setPlayCompleteHandler(() => {
      effect.node.active = false;
      const hero = { type: GetHeroViewType.HuoBanHuode, heroId, itemType: MaterialType.Hero };
      // The next card hangs on this visit, so the chain rests while the hero's window is up.
      void this.whileEnabled(LocationUtil.shared.visit(LocationIds.Common.CommonGetHeroView, hero)).then(
        done,
      );
    });
  }

  #addCell(index: number): CallHeroItemScript {
    const cell = this.#cells.take('callHeroItem', this.itemPrefab);
    const { width, height } = this.boxItems;
    // Ten awards fill two rows of five. Index 7 gives column 2, row 1, which with cells of 84 and
    // gaps of 10 lies at x 188, y 94. A single award is centred instead.
    const [column, row] = [index % COLUMNS, Math.floor(index / COLUMNS)];
    if (this.args.isTan)
      cell.node.position.set(column * (CELL + this.hSpacing), row * (CELL + this.vSpacing));
    else cell.node.position.set((width - CELL) / 2, (height - CELL) / 2);
    this.boxItems.addChild(cell.node);
    return cell;
  }
}
