/*
 * Runs the capture scene: a countdown in which the player may try, buy nets or give up, then a
 * rush and a throw that play out a result already in the record. `prepare` settles the terms
 * first, since the price line, the count of missing nets and the shop popup all read them. A tap,
 * a purchase or the end of the countdown can lead to `#rush`, and `#end` reports the outcome.
 * Hidden controls mark that the waiting is over, and `#hasEnded` keeps the report from being made
 * twice.
 */
import { HeroKind } from '@/config/rows/hero';
import type { ShopDefine } from '@/config/rows/shop';
import { AttackPhase, type BattleResult, CatchType } from '@/core/const/battle/battle';
import { GameConst } from '@/core/const/GameConst';
import { type ItemRef, MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import type { Point } from '@/core/util/MathUtil';
import { Button, Label, Node, node, nodes, timers } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { nameOf } from '@/game/view/shortage';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { msgBattle } from '@/generated/messages';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialCostScript } from '../material/MaterialCostScript';
import { BattleFieldScript } from './BattleFieldScript';
import { BattlePosUtil } from './BattlePosUtil';
import { NO_BUFF } from './element/BattleMovieClipScript';
import type { BattleElementRuntime } from './runtime/BattleElementRuntime';

export interface CatchArgs {
  /** Only its units and its result count. */
  battle: msgBattle.Battle;
  /** Runs once, and closes the scene: with the record's result, or with none when the player gives up. */
  endHandler?: (result?: BattleResult) => void;
  /**
   * Anything but `Pet`, a missing value included, takes the fixed net from `GameConst` at a price
   * of one.
   */
  catchType?: CatchType;
  /** For a pet: the row of the island, which names the net. */
  xuanwudaoId?: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Battle.CatchMain]: CatchArgs;
  }
}

/** What a try costs: a use of the counter, or else so many nets. */
interface Terms {
  counter: TimesId;
  offer: ShopDefine;
  price: ItemRef;
}

const SECONDS = 20;
const RUSH_SECONDS = 0.15;
const THROW_MS = 300;
const SUSPENSE_MS = 1000;
const NET_EFFECT = 10006;
/** By then a fighter has put up its name and its bars. */
const DRESSING_FRAMES = 2;

/** The player's lead rushes at a creature and throws a net. The server has decided beforehand whether it holds. */
export class CatchMainScript extends ViewScriptBase<CatchArgs> {
  field = node(BattleFieldScript);
  boxControls = node(Node);
  boxFree = node(Node);
  labelFree = node(Label);
  boxCost = node(Node);
  costLine = node(MaterialCostScript);
  btnAdds = nodes(Node);
  btnStart = node(Button);
  btnBack = node(Node);

  #terms!: Terms;
  #secondsLeft = SECONDS;
  #hasEnded = false;

  protected override async prepare(args: CatchArgs): Promise<boolean> {
    // Terms that can't be found stop the preparation here, before any fighter is built.
    const terms = termsOf(args);
    if (!terms) return false;
    this.#terms = terms;
    await this.field.makeReady(args.battle.units);
    return true;
  }

  override onEnable(): void {
    this.onClick(this.btnStart, this.#try);
    // The arrow keeps `#end` free of arguments, which is how giving up is told from a result.
    this.onClick(this.btnBack, () => this.#end());
    // Offers the nets of a whole try, whatever the player already owns; `#try` offers just those
    // that are missing.
    for (const add of this.btnAdds) this.onClick(add, () => this.#offerNets(this.#terms.price.n));
    this.#showTerms();
    this.field.open(this.args.battle.units);
    timers.afterFrames(this, DRESSING_FRAMES, this.#undressPets);
    timers.every(this, 1000, this.#tick);
  }

  override onDisable(): void {
    // Timers go first, so that no throw or rush back still pending reaches fighters the field has
    // already handed back.
    timers.clearAll(this);
    this.field.close();
  }

  override getGuideNode(): Node {
    return this.btnStart;
  }

  get #fighters(): BattleElementRuntime[] {
    return Object.values(this.field.elements);
  }

  get #freeTries(): number {
    return ServiceCenter.timesService.getSubNumById(this.#terms.counter);
  }

  get #missingNets(): number {
    const { price } = this.#terms;
    // A free try makes nets unnecessary. Otherwise, a price of 3 with 1 owned leaves 2 missing,
    // and with 5 owned the `Math.max` gives 0 rather than -2.
    return this.#freeTries > 0 ? 0 : Math.max(0, price.n - MaterialUtil.getMeterialCount(price));
  }

  #undressPets(): void {
    for (const fighter of this.#fighters) {
      const isPet = fighter.getBattleVo().unit.itemType === MaterialType.Pet;
      fighter.avatarName.visible = fighter.avatarHpBar.visible = !isPet;
    }
  }

  /**
   * Shows either the free tries or the price, never both. It runs again after a purchase, as the
   * counts may have changed.
   */
  #showTerms(): void {
    this.boxFree.visible = this.#freeTries > 0;
    this.boxCost.visible = !this.boxFree.visible;
    this.labelFree.text = `${this.#freeTries}/${ServiceCenter.timesService.getTimesMax(this.#terms.counter)}`;
    this.costLine.updateMaterial(this.#terms.price);
  }

  #tick(): void {
    // The caption takes the number before it is lowered: the first tick shows 20, the twentieth
    // shows 1, and the twenty-first finds 0 and acts.
    if (this.#secondsLeft > 0) this.btnStart.caption = `${LANG('common.catch')}(${this.#secondsLeft--}s)`;
    else if (this.#missingNets === 0) this.#rush();
    else this.#end();
  }

  /**
   * The countdown goes on while the shop popup is open, so time can still run out during a
   * purchase.
   */
  #try(): void {
    if (this.#missingNets === 0) {
      this.#rush();
      return;
    }
    Tips.shared.showTips(LANG('common.enough', nameOf(this.#terms.price)));
    // The popup lets the player buy fewer than it offers.
    this.#offerNets(this.#missingNets, () => this.#missingNets === 0 && this.#rush());
  }

  #offerNets(count: number, bought?: () => void): void {
    // A purchase may be answered after the scene has closed, when neither the terms nor a rush
    // should follow.
    const onBought = this.whileEnabled(() => {
      this.#showTerms();
      bought?.();
    });
    CommonViewUtil.showShopBuyView(this.#terms.offer, count, onBought);
  }

  #rush(): void {
    // The controls double as a flag: once hidden, a second tap or a late purchase can't start
    // another rush.
    if (!this.boxControls.visible) return;
    this.#stopWaiting();
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerStartCatch);
    // The elements come in order of uid, so `findLast` takes the highest uid among those that
    // match.
    const prey = this.#fighters.findLast(fighter => !fighter.getBattleVo().isAttacker);
    const catcher = this.#fighters.findLast(isLead);
    // The record's result is handed on unchanged; nothing in the animation decides it.
    const conclude = () => timers.once(this, SUSPENSE_MS, this.#end, this.args.battle.result);
    // Without both figures there is nothing to animate, but the result is still reported after the
    // pause.
    if (!prey || !catcher) {
      conclude();
      return;
    }
    run(catcher, AttackPhase.Attak, BattlePosUtil.getAttackBattlePos(prey.getBattleVo().place));
    // The rush takes 150 ms and the net flies at 300 ms, so the catcher has already arrived. The
    // pause before the end starts only when the run back is done.
    timers.once(this, THROW_MS, () => {
      prey.battleMovieClipScript.playSkillEffect(NO_BUFF, NET_EFFECT, prey);
      run(catcher, AttackPhase.Back, BattlePosUtil.getRealBattlePos(catcher.getBattleVo().place), conclude);
    });
  }

  #stopWaiting(): void {
    timers.clear(this, this.#tick);
    this.boxControls.visible = false;
  }

  #end(result?: BattleResult): void {
    if (this.#hasEnded) return;
    // Set before the handler runs, since the handler closes the scene and must not be called
    // again.
    this.#hasEnded = true;
    this.#stopWaiting();
    LocationUtil.shared.removeLocationView(LocationIds.Common.ShopBuyView);
    this.args.endHandler?.(result);
  }
}

function termsOf({ catchType, xuanwudaoId }: CatchArgs): Terms | undefined {
  const { copyContainer, shopContainer } = ServiceCenter.cfgService;
  const isPet = catchType === CatchType.Pet;
  const net = isPet
    ? copyContainer.getXuanWuDaoDefine(xuanwudaoId)?.cfgData
    : { buy: GameConst.zhuoyao_buyid, web: 1 };
  const offer = shopContainer.getSystemShopDefine(net?.buy);
  const counter = isPet ? TimesId.XuanwudaoGrab : TimesId.GrabFree;
  // Undefined if either the net or its shop offer is missing. The spread makes a new object, so
  // putting the net's count in `n` leaves the configured goods as they are.
  return net && offer && { counter, offer, price: { ...offer.goodsDefine.goods, n: net.web } };
}

/**
 * The lead is known by the kind in its configuration row; a fighter without a hero row doesn't
 * count.
 */
function isLead(fighter: BattleElementRuntime): boolean {
  const { cid } = fighter.getBattleVo().unit;
  return ServiceCenter.cfgService.materialContainer.getHeroDefine(cid)?.cfgData.stype === HeroKind.Lead;
}

function run(
  { battleBehaviorScript: legs }: BattleElementRuntime,
  phase: AttackPhase,
  to: Point,
  done?: () => void,
): void {
  // The figure stands again before `done` runs, so a following step starts from rest.
  legs.moveTo(phase, to.x, to.y, RUSH_SECONDS, () => {
    legs.toStand();
    done?.();
  });
}
