/*
 * Draws one set on one seat and carries out the step chosen for one of its pieces. The choice of
 * step, part and sub-part is a single object changed in place; presses on cells and strip entries
 * and the tab from outside all go through `#choose`, which redraws everything from it. The set
 * itself is looked up anew on each use and not kept. A step sends its request, plays an effect
 * where one belongs, and redraws only when that has ended; `#isPlaying` holds back redrawings by
 * the battle list event until then.
 */
import { BASE_KEYS, type Properties, roundedUp } from '@/config/rows/properties';
import { EQUIP_PARTS, EquipPart } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer } from '@/core/const/palette';
import { BattleListServiceEvents } from '@/core/events/equipment/BattleListServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Digits, Image, Label, Node, node, nodes, Script, timers } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { showPropLackPanel } from '@/game/view/shortage';
import { listenToBag } from '@/services/bag/listenToBag';
import { type PartSet, type SetKind, SetStep, TOP_GRADE } from '@/services/partset/PartSet';
import { canAfford, setOfSeat } from '@/services/partset/seatSets';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CommonPlayerShowPrefabScript } from '../../../common/CommonPlayerShowPrefabScript';
import { StepSheetScript } from '../StepSheetScript';
import { SetCellScript } from './SetCellScript';
import { levelText, type SetChoice, SetStripScript } from './SetStripScript';
import { SET_FACES } from './setFaces';

const { Activate, Quench, Advance } = SetStep;
/**
 * Indexed by step, so the order must be that of `SetStep`.
 */
const CAPTIONS = ['general.lingxiao.daozao', 'general.lingxiao.cuilian', 'general.lingxiao.jinjie'];
const BOB = { height: 3, periodMs: 900 };

/** One set on one seat: its hero between the eight pieces, and the step that the tab offers for the chosen one. */
export class SetPanelScript extends Script {
  cells = nodes(SetCellScript, EQUIP_PARTS.length);
  figure = node(CommonPlayerShowPrefabScript);
  fontPower = node(Digits);
  boxHint = node(Node);
  labelHint = node(Label);
  strip = node(SetStripScript);
  sheet = node(StepSheetScript);
  btnSuit = node(Node);
  btnSkill = node(Node);
  imageSkill = node(Image);
  labelSkill = node(Label);

  kind: SetKind = 'lingxiao';

  readonly #choice: SetChoice = { step: Activate, part: EquipPart.Weapon, subPart: 0 };
  #seat = 0;
  /**
   * The hero that the figure was last built for, so that a change of tab doesn't build it again.
   */
  #shownHeroUid: number | undefined;
  #isPlaying = false;
  #bobMs = 0;

  override onEnable(): void {
    const { battleListService } = ServiceCenter;
    const views = LocationUtil.shared;
    for (const cell of this.cells)
      this.onClick(cell.node, () => this.#choose({ part: cell.part, subPart: 0 }));
    // An entry's place is the sub-part's number: 0 is the piece itself, 1 the first sub-part.
    for (const [subPart, entry] of this.strip.entries.entries())
      this.onClick(entry, () => this.#choose({ subPart }));
    this.onClick(this.sheet.btnStep, this.#takeStep);
    this.onClick(this.strip.btnObtain, () =>
      showPropLackPanel(this.#set.unit(this.#choice.part).activate[0], { showTip: false }),
    );
    this.onClick(this.btnSuit, () => views.showLocationView(this.#face.suitView, { id: this.#seat }));
    this.onClick(this.btnSkill, this.#explainSkill);
    // The way to more pieces leads over this window, which shows what it has brought.
    listenToBag(this, this.#draw);
    // Put off, so that `#takeStep` can set `#isPlaying` on the same answer before `#catchUp` reads
    // it.
    this.listen(battleListService, BattleListServiceEvents.BattleListInfoChangedEvent, () =>
      timers.later(this, this.#catchUp),
    );
    // The interval has to match the 30 that `#bob` adds at each call.
    timers.every(this, 30, this.#bob);
  }

  refresh(step: SetStep, seat: number): void {
    this.#seat = seat;
    this.#drawFigure();
    // Only the step changes here. The chosen part and sub-part stay as they were, also on a change
    // of seat.
    this.#choose({ step });
  }

  /** The button, or another piece where the chosen one can't be paid for. */
  get nextPress(): Node {
    const { step, part } = this.#choice;
    const isReady = (each: number) => canAfford(this.#set, step, [each]);
    // Undefined both when the chosen piece can be paid for and when none can, and the button is
    // the answer in both cases. Otherwise the first cell in order wins.
    const ready = isReady(part) ? undefined : this.cells.find(cell => isReady(cell.part));
    return ready?.node ?? this.sheet.btnStep;
  }

  get #face() {
    return SET_FACES[this.kind];
  }

  get #set(): PartSet {
    return setOfSeat(this.kind, this.#seat);
  }

  #choose(change: Partial<SetChoice>): void {
    Object.assign(this.#choice, change);
    this.#draw();
  }

  #draw(): void {
    const set = this.#set;
    const { step, part } = this.#choice;
    // Only activation makes sense for a piece that isn't there. The event makes the main window
    // show the activation tab, and drawing stops here because the step is no longer valid.
    if (step !== Activate && !set.pieceOn(part)) {
      Tips.shared.showTips(LANG(this.#face.notActiveTip));
      ServiceCenter.battleListService.dispatchEvent(this.#face.notActiveEvent);
      return;
    }
    // Off the quench tab the sub-part counts as 0 but stays remembered in `#choice`, so it is back
    // when the player returns to that tab.
    const choice = { step, part, subPart: step === Quench ? this.#choice.subPart : 0 };
    // Sub-parts are numbered from 1. For 0 the index is -1, which finds nothing and so stands for
    // the piece itself.
    const subPart = set.subParts[choice.subPart - 1];
    const heading = this.#face.headings.at(step);
    this.fontPower.value = set.shownPower();
    this.strip.show(set, choice, subPart?.name ?? (heading ? LANG(heading) : set.row(part).name));
    // A sub-part opens at a level of the piece: with `activate` at 5 the hint shows at level 4 and
    // is gone at 5.
    this.boxHint.visible = subPart !== undefined && set.levelOf(part) < subPart.activate;
    if (subPart)
      this.labelHint.text = LANG('general.leiming.quenchtip', set.row(part).name, subPart.activate);
    this.#drawCells(set);
    this.#drawStep(set, choice);
    this.#drawSkill(set);
  }

  /** For an answer to a window that has been closed and opened again since: no effect ends here with a redrawing. */
  #catchUp(): void {
    if (!this.#isPlaying) this.#draw();
  }

  #drawFigure(): void {
    const { battleListService, heroService, playerService } = ServiceCenter;
    const hero = heroService.getUserHeroByUid(battleListService.getHeroUid(this.#seat));
    // Without a hero on the seat, or with the one already shown, the figure stays as it is.
    if (!hero || hero.uid === this.#shownHeroUid) return;
    this.#shownHeroUid = hero.uid;
    // Seat 0 is drawn as the player, by the user's uid, and the other seats as plain heroes.
    if (this.#seat === 0) this.figure.updatePlayerByUid(playerService.userInfo.uid);
    else this.figure.updateHero(hero.materialId);
  }

  #drawCells(set: PartSet): void {
    const { step, part: chosen } = this.#choice;
    for (const cell of this.cells) {
      const piece = set.pieceOn(cell.part);
      // A missing piece can't be quenched or advanced. Some sets mark it on each tab if it could
      // be activated, the others go by the tab's own step.
      const asked = !piece && this.#face.asksActivationOnEveryTab ? Activate : step;
      const level = piece && step === Quench ? levelText(piece.level) : '';
      cell.showPiece(set, piece ? set.row(cell.part).grade : 0, level, canAfford(set, asked, [cell.part]));
      cell.imageMarker.visible = cell.part === chosen;
    }
  }

  #drawStep(set: PartSet, { step, part, subPart }: SetChoice): void {
    const price = set.costOf(step, part, subPart);
    const row = set.row(part);
    // Picks the text for a quench that has no price. A sub-part or a piece of the top grade is
    // full for good, while a lower piece still has an advance ahead.
    const isAtTop = subPart > 0 || row.grade === TOP_GRADE;
    const full = isAtTop ? 'general.lingxiao.quenchfull' : 'general.lingxiao.quenchfull0';
    this.sheet.showStep(
      price,
      LANG(CAPTIONS[step]),
      LANG(['general.lingxiao.actived', full, 'common.maxlevel'][step]),
    );
    if (step !== Quench) {
      this.sheet.showValues(row, step === Advance ? set.nextRow(part) : undefined);
      return;
    }
    // Quenching adds the same amount per level, taken from the sub-part or, for 0, from the piece
    // itself.
    const perLevel: Properties = set.subParts[subPart - 1] ?? set.unit(part);
    const keys = BASE_KEYS.filter(key => perLevel[key]);
    // Multiplied first and rounded after: 2.5 a level makes 7.5 at level 3 before rounding.
    // Rounding the single level first would let the error grow with each one.
    const at = (level: number) =>
      Object.fromEntries(keys.map(key => [key, roundedUp(perLevel[key]! * level)]));
    const level = set.levelOf(part, subPart);
    // Without a price there is no next level, and undefined is passed in its place.
    this.sheet.showValues(at(level), price && at(level + 1), keys);
  }

  #drawSkill(set: PartSet): void {
    const { step, part } = this.#choice;
    const { skill, grade } = set.row(part);
    const isActive = set.pieceOn(part) !== undefined;
    const next = step === Advance ? set.nextRow(part) : undefined;
    this.btnSkill.visible = skill !== undefined;
    this.imageSkill.skin = ServiceCenter.cfgService.battleContainer.getSkillDefine(skill)?.iconPath;
    this.imageSkill.grey = !isActive;
    // On the advance tab an active piece of grade 2 already shows the level of grade 3, coloured
    // as a promise. An inactive one shows the text for a sleeping skill.
    this.labelSkill.text = isActive ? levelText(next?.grade ?? grade) : LANG(this.#face.sleepingSkill, grade);
    this.labelSkill.color = next ? onLacquer.good : onLacquer.text;
  }

  /** The level that an advance would give the skill doesn't keep still. */
  #bob(): void {
    // The colour set by `#drawSkill` doubles as the flag, so a change of colour there also decides
    // whether the label moves.
    const isPromised = this.labelSkill.color === onLacquer.good;
    // Back at 0 the sine is 0 too, which returns the label to its resting place. At 90 ms the
    // offset is 3 × sin(0.2π), about 1.76.
    this.#bobMs = isPromised ? this.#bobMs + 30 : 0;
    this.labelSkill.y = BOB.height * Math.sin((2 * Math.PI * this.#bobMs) / BOB.periodMs);
  }

  #explainSkill(): void {
    const [set, { part }] = [this.#set, this.#choice];
    // Relies on the button being hidden for a piece without a skill.
    const args = { id: set.row(part).skill!, visib: set.pieceOn(part) !== undefined };
    LocationUtil.shared.showLocationView(LocationIds.General.GeneralLxSkillInfo, args);
  }

  /** The button rests until the effect has ended, as the sheet shows the old price until then. */
  async #takeStep(): Promise<void> {
    const { battleListService: lineup } = ServiceCenter;
    // Copied out before the wait, because `#choice` is changed in place if the player picks
    // something else meanwhile.
    const [seat, { step, part, subPart }] = [this.#seat, this.#choice];
    const isOfSubPart = step === Quench && subPart > 0;
    const answer: Promise<unknown> = isOfSubPart
      ? lineup.leiMingPartsQuench(seat, part, subPart)
      : lineup[this.#face.requests[step]](seat, part);
    if (!(await this.whileEnabled(answer))) return;
    this.#isPlaying = true;
    // No effect for a seat that is no longer shown, nor for a sub-part. The redrawing below
    // follows either way.
    if (seat === this.#seat && !isOfSubPart) await this.#playStep(step, part);
    this.#isPlaying = false;
    this.#draw();
  }

  async #playStep(step: SetStep, part: number): Promise<void> {
    const set = this.#set;
    // Parts are numbered from 1 and the cells stand in that order.
    if (step !== Quench) return new Promise(done => this.cells[part - 1].playEffect(done));
    // Equal and not at least, so the opening plays once: a sub-part with `activate` at 5 opens at
    // level 5, and level 6 finds nothing.
    const opened = set.subParts.find(({ activate }) => activate === set.levelOf(part));
    // The strip shows the chosen piece only, so the opening is left out if the player has moved to
    // another. The promise then resolves at once.
    if (opened && part === this.#choice.part)
      return new Promise(done => this.strip.playOpening(opened.id, done));
  }
}
