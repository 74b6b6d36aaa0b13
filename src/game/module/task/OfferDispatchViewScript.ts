/*
 * Lets the player put together a party for one bounty and sends it off. Seats, list and fill
 * button each work out a new party and hand it to #choose, which stores it and redraws seats,
 * goals, buttons and list. The needs and the candidates are not kept but read anew at each use.
 * #dispatch then looks up where the bounty stands in the service's list at that moment.
 */
import { GameConst } from '@/core/const/GameConst';
import { Quality } from '@/core/const/items';
import type { LocationIds } from '@/core/const/LocationIds';
import { onPaper } from '@/core/const/palette';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, nodes } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { msgOffer } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Envoy, fitsQualities, humblestParty, meetsNeeds, starsOf } from '@/services/task/offerRules';
import { HeroFaceScript } from '../general/HeroFaceScript';
import type { Candidate } from './OfferTaskHeroItemScript';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Task.OfferDispatchView]: { task: msgOffer.Task };
  }
}

/** Chooses the party for one bounty. */
export class OfferDispatchViewScript extends ViewScriptBase<{ task: msgOffer.Task }> {
  labelDes = node(Label);
  seats = nodes(HeroFaceScript);
  imageQuality = node(Image);
  labelQuality = node(Label);
  tickQuality = node(Node);
  boxStars = node(Node);
  labelStars = node(Label);
  tickStars = node(Node);
  filters = nodes(Node);
  filterMarks = nodes(Node);
  list = node(CustomListScript<Partial<Candidate>>);
  btnFill = node(Node);
  btnDispatch = node(Node);

  /** By hero. Each stays the same entry of the list, so that a calm tap takes back what the last one has chosen. */
  readonly #cells = new Map<number, Partial<Candidate>>();
  /**
   * Not changed in place: a new array goes through #choose, which keeps the display in step.
   */
  #party: Envoy[] = [];
  /** 0 for all. */
  #quality = 0;

  override onAwake(): void {
    // The first button stands for Green, and each further one for the next quality number.
    for (const [index, button] of this.filters.entries())
      this.onFirstClick(button, this.#filter, Quality.Green + index);
    // A tap on a seat beyond the party's end removes nobody, since toSpliced then returns a plain
    // copy.
    for (const [index, seat] of this.seats.entries())
      this.onFirstClick(seat.node, () => this.#choose(this.#party.toSpliced(index, 1)));
    this.onClick(this.btnFill, this.#fill);
    this.onClick(this.btnDispatch, this.#dispatch);
  }

  override onEnable(): void {
    this.#choose([]);
  }

  get #needs() {
    return ServiceCenter.cfgService.coreContainer.offerTaskMap.get(this.args.task.taskId)!.cfgData;
  }

  /**
   * The heroes that can be sent now. The quality filter counts here too, so #fill picks only from
   * what the filter lets through.
   */
  get #candidates(): Envoy[] {
    const { heroService } = ServiceCenter;
    const free = heroService.getUserHerosByQua(this.#quality).filter(uid => !heroService.isAway(uid));
    return free.map(uid => {
      const { qual, star, same } = heroService.getUserHeroByUid(uid)!.define.cfgData;
      return { uid, qual, star, same };
    });
  }

  #filter(quality: number): void {
    // A second press on the active filter goes back to all qualities.
    this.#quality = quality === this.#quality ? 0 : quality;
    for (const [index, mark] of this.filterMarks.entries())
      mark.visible = Quality.Green + index === this.#quality;
    this.#drawCandidates();
    // Other heroes fill the rows now, so the list begins from its top.
    this.list.scrollToItem(0);
  }

  /**
   * The order of the cases matters: a member is taken out even when the party is full, and only
   * for a newcomer do the seats, the double and the quality count. A double is turned away without
   * a tip, as its cell is already drawn as barred.
   */
  #press(envoy: Envoy): void {
    const others = this.#party.filter(({ uid }) => uid !== envoy.uid);
    if (others.length < this.#party.length) this.#choose(others);
    else if (others.length >= this.#needs.hero.length) Tips.shared.showTips(LANG('offerTask.full'));
    else if (others.some(({ same }) => same === envoy.same)) return;
    else if (fitsQualities([...others, envoy], this.#needs))
      this.#choose([...others, envoy].sort((a, b) => b.qual - a.qual));
    else Tips.shared.showTips(LANG('offerTask.tooLow'));
  }

  #fill(): void {
    // Builds a whole party from the candidates instead of completing the present one. If none can
    // be found, the present one stays.
    const party = humblestParty(this.#candidates, this.#needs);
    if (party) this.#choose(party);
    else Tips.shared.showTips(LANG('offerTask.nobody'));
  }

  /** The list may have been replaced meanwhile; waiting bounties of one kind are alike. */
  async #dispatch(): Promise<void> {
    const { taskService } = ServiceCenter;
    const tasks = taskService.getOfferTasks();
    const { task } = this.args;
    // The request names the bounty by its index. If this very object is gone from the list,
    // another of the same kind without an end time takes its place.
    const index = tasks.includes(task)
      ? tasks.indexOf(task)
      : tasks.findIndex(({ taskId, endTime }) => taskId === task.taskId && !endTime);
    const uids = this.#party.map(({ uid }) => uid);
    // With no such bounty left the window closes and nothing is sent. If the dispatch does not
    // succeed, the window stays open with its party.
    if (index < 0 || (await this.whileEnabled(taskService.offerTaskDispatch(index, uids)))) this.close();
  }

  #choose(party: Envoy[]): void {
    this.#party = party;
    for (const [index, seat] of this.seats.entries()) {
      const hero = ServiceCenter.heroService.getUserHeroByUid(party[index]?.uid);
      seat.show(hero?.define, hero?.level);
    }
    const { des, hero, star } = this.#needs;
    // Needs of Green are left out of the goal. With two needs of a higher quality and one of
    // Green, the goal is 2 of the higher; with Green alone it reads 0/0 and counts as met.
    const special = hero.filter(need => need > Quality.Green);
    const key = special.at(-1) ?? Quality.Green;
    this.labelDes.text = des;
    this.imageQuality.skin = `atlas/general/tb_pz${key - 1}.png`;
    showGoal(
      this.labelQuality,
      this.tickQuality,
      party.filter(({ qual }) => qual >= key).length,
      special.length,
    );
    showGoal(this.labelStars, this.tickStars, starsOf(party), star);
    this.boxStars.visible = star > 0;
    // Only one of the two buttons is visible: dispatch once the needs are met, fill until then.
    this.btnDispatch.visible = meetsNeeds(party, this.#needs);
    this.btnFill.visible = !this.btnDispatch.visible;
    // Comes after the party is stored, because the chosen and barred marks are worked out from it.
    this.#drawCandidates();
  }

  #drawCandidates(): void {
    const cells = this.#candidates.map(envoy => {
      const { uid } = envoy;
      const isChosen = this.#party.some(chosen => chosen.uid === uid);
      // Bars other heroes of the same kind as a member, but not the member, who must stay open to
      // a tap that takes him out.
      const isBarred = !isChosen && this.#party.some(({ same }) => same === envoy.same);
      const cell = this.#cells.get(uid) ?? {};
      this.#cells.set(uid, cell);
      // All four fields are written each time, so nothing old remains in a cell that is used
      // again.
      return Object.assign(cell, { uid, isChosen, isBarred, press: () => this.#press(envoy) });
    });
    // Empty cells fill the list up to the size of the pack, so a narrow filter does not shorten
    // it.
    this.list.updateView(Array.from({ length: GameConst.hero_pack_max }, (_, index) => cells[index] ?? {}));
  }
}

function showGoal(label: Label, tick: Node, count: number, goal: number): void {
  // A surplus is not shown: 5 towards a goal of 3 reads 3/3.
  label.text = `${Math.min(count, goal)}/${goal}`;
  label.color = count >= goal ? onPaper.good : onPaper.bad;
  tick.visible = count >= goal;
}
