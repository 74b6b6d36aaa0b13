/*
 * Shows one mental art of a seat at a time, with its picture, stars, values, price and skill, and
 * lets the player page through the arts and take the next step in one. The index of the shown art
 * is kept in the battle list's red handler and not here, so paging writes it there and everything
 * else reads it back. A press on the step button goes through the price check to a request, and
 * the answer leads to a redrawing, after an effect if an art was activated or breached. Changes
 * reported by the battle list service redraw the sheet as well.
 */
import { LoadGroup } from '@/core/const/LoadGroup';
import { LocationIds } from '@/core/const/LocationIds';
import { BattleListServiceEvents } from '@/core/events/equipment/BattleListServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, nodes, timers } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { checkAndPay } from '@/game/view/shortage';
import { STEPS_A_GRADE } from '@/services/meridian/meridianRules';
import { artState } from '@/services/meridian/meridianState';
import { ServiceCenter } from '@/services/ServiceCenter';
import { playOnce } from '../../../kit/playOnce';
import { GeneralVeinBase } from './GeneralVeinBase';

const arts = () => ServiceCenter.cfgService.materialContainer.getXinfaDefines();
const panel = () => ServiceCenter.battleListService.battleListRedHandler;

/** The strongest art of a seat; else the first that it could activate, or the first of all. */
function firstShown(seat: number): number {
  // An art without an entry counts as 0. Powers of [0, 300, 120] give index 1, equal highest
  // powers give the first of them, and [0, 0, 0] falls through to the search below.
  const powers = arts().map(art => artState(seat, art).entry?.power ?? 0);
  const highest = Math.max(...powers);
  if (highest > 0) return powers.indexOf(highest);
  // `findIndex` gives -1 when no art qualifies, and the 0 lifts that to the first art.
  return Math.max(
    0,
    powers.findIndex((_, index) => panel().checkXinFaUpgradeRedByXinfaIdx(seat, index)),
  );
}

/** A seat's mental arts, one at a time. */
export class GeneralXinFaScript extends GeneralVeinBase {
  boxArt = node(MovieClipScript);
  stars = nodes(Image, STEPS_A_GRADE);
  btnTurn = nodes(Node, 2);
  imageTurn = nodes(Image, 2);
  btnSkill = node(Node);
  imageSkill = node(Image);
  labelSkillLevel = node(Label);
  labelSkillName = node(Label);
  effectRise = node(Node);

  #seat = 0;

  /** From an art that is too dear: towards the one that the seat would be shown first. */
  override get way(): Node {
    const index = panel().getXinfaIdx();
    const first = firstShown(this.#seat);
    if (first === index || panel().checkXinFaUpgradeRedByXinfaIdx(this.#seat, index)) return this.btnStep;
    // With art 2 shown and art 0 as the goal this is the left button. One press moves by one art
    // only, so the getter has to be read again after each press.
    return this.btnTurn[first < index ? 0 : 1];
  }

  override onEnable(): void {
    super.onEnable();
    this.onClick(this.btnTurn[0], this.#turn, -1);
    this.onClick(this.btnTurn[1], this.#turn, 1);
    this.onClick(this.btnSkill, () =>
      LocationUtil.shared.showLocationView(LocationIds.General.GeneralXinfaSkillView, {
        xinfaId: this.#art.cfgData.id,
        seatId: this.#seat,
      }),
    );
    this.listen(ServiceCenter.battleListService, BattleListServiceEvents.XinfaSkillLevelEvent, this.#draw);
    // Put off, so that an effect which `takeStep` starts on the same answer is already active when
    // `#catchUp` looks for it.
    this.listen(ServiceCenter.battleListService, BattleListServiceEvents.BattleListInfoChangedEvent, () =>
      timers.later(this, this.#catchUp),
    );
  }

  refreshVein(seat: number): void {
    this.#seat = seat;
    this.#showArt(firstShown(seat));
  }

  protected async takeStep(): Promise<void> {
    // Until the effect ends, the price shown is that of the step before.
    if (this.effectRise.active) return;
    const { battleListService } = ServiceCenter;
    // Kept from before the request, because the player may turn to another art or seat while the
    // answer is on its way.
    const [seat, art] = [this.#seat, this.#art];
    const { entry, row, price } = artState(seat, art);
    // Activation and the breach after the last star are the two steps that play the effect. An
    // ordinary star only redraws.
    const isEvent = !entry || row.cfgData.level >= STEPS_A_GRADE;
    const rise = async () => {
      const answer: Promise<unknown> = entry
        ? battleListService.xinfaProUpgrade(seat, art.cfgData.id)
        : battleListService.xinfaActivate(seat, art.cfgData.id);
      if (!(await this.whileEnabled(answer))) return;
      // The effect belongs to the art that was paid for, so it is left out if another one is on
      // show by now. The redrawing waits for its end, which keeps the old sheet up until then.
      if (isEvent && seat === this.#seat && art === this.#art) playOnce(this.effectRise, () => this.#draw());
      else this.#draw();
    };
    // The request is handed over as a callback, so nothing is sent before `checkAndPay` calls it.
    await checkAndPay(price!, rise);
  }

  get #art() {
    return arts()[panel().getXinfaIdx()];
  }

  #turn(by: number): void {
    const index = panel().getXinfaIdx() + by;
    // Index -1 and the index after the last art both find nothing, so a press at either end
    // changes nothing.
    if (arts()[index]) this.#showArt(index);
  }

  #showArt(index: number): void {
    // An effect left active from the art before would make `takeStep` ignore presses on this one
    // and hold back `#catchUp`.
    this.effectRise.active = false;
    // Has to come before the lines below, since `#art` reads this index.
    panel().setXinfaIdx(index);
    this.imageTurn[0].grey = index === 0;
    this.imageTurn[1].grey = index === arts().length - 1;
    this.boxArt.setSkin(this.#art.effectPath, LoadGroup.CommonEffect);
    this.boxArt.node.scale.set(this.#art.scale);
    this.#draw();
  }

  /** For an answer to a window that has been closed and opened again since. */
  #catchUp(): void {
    if (!this.effectRise.active) this.#draw();
  }

  #draw(): void {
    const {
      entry,
      row: { cfgData: row },
      next,
      price,
      skill,
    } = artState(this.#seat, this.#art);
    const { iconPath, cfgData: skillRow } = ServiceCenter.cfgService.battleContainer.getSkillDefine(
      skill.id,
    )!;
    // An active art compares its row with the next one. An art not yet activated has nothing to
    // compare, so `now` is empty and its own row stands as what activation brings.
    this.showSheet({
      name: this.#art.cfgData.name,
      grade: row.grade,
      power: entry?.power ?? 0,
      price,
      ...(entry
        ? {
            heading: LANG('xinfa.upgradepro'),
            now: row,
            next: next?.cfgData,
            caption: LANG(row.level >= STEPS_A_GRADE ? 'xinfa.breach' : 'godweapon.upgrade1'),
          }
        : { heading: LANG('tips.jingmai.1'), now: {}, next: row, caption: LANG('common.active') }),
    });
    // At level 3 the stars 0 to 2 are lit and the rest are grey. Without an entry they are all
    // grey, whatever the row's level.
    for (const [index, star] of this.stars.entries()) {
      star.grey = !entry || index >= row.level;
      star.alpha = star.grey ? 0.45 : 1;
    }
    this.imageSkill.skin = iconPath;
    this.imageSkill.grey = !entry;
    this.labelSkillName.text = skillRow.name;
    this.labelSkillLevel.text = entry
      ? LANG('general.lingxiao.level', skillRow.level)
      : LANG('general.lingxiao.noactive');
  }
}
