/*
 * Shows a seat's parts as a ring of cells for one kind of forging and raises them by presses. A
 * press asks the service, compares the fighter before and after, and walks the ring to strike the
 * parts that rose. The data is already raised when the walk begins; the cells reveal their new
 * levels one after another. #isWalking blocks further presses and outside redraws until
 * #comeToRest clears it and sets the cursor anew.
 */
import { itemIcon } from '@/config/rows/paths';
import { BASE_KEYS } from '@/config/rows/properties';
import { ForgeDataKey, type ForgeType } from '@/core/const/equipment/forge';
import { LocationIds } from '@/core/const/LocationIds';
import { ForgeServiceEvents, type ForgeWalk } from '@/core/events/equipment/ForgeServiceEvents';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { GameSound } from '@/core/GameSound';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Button, Digits, Image, Label, loader, Node, node, nodes, taps, timers, tweens } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { listenToBag } from '@/services/bag/listenToBag';
import { cursorOf } from '@/services/equip/press';
import { KIND_OF_TAB } from '@/services/forge/ForgeService';
import { ForgeUtil } from '@/services/forge/ForgeUtil';
import { CYCLE } from '@/services/forge/forgeRules';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { strikeInTurn } from '../equip/strikeInTurn';
import { PropertyRowsScript } from '../kit/PropertyRowsScript';
import { MaterialCostScript } from '../material/MaterialCostScript';
import { ForgeCellScript } from './ForgeCellScript';
import { ForgePageBase } from './ForgePageBase';
import { FORGE_LOOKS } from './forgeLooks';

/** Strengthening, refining and forging: the parts in a ring round the furnace, and a step that walks along it. */
export class EquipStreScript extends ForgePageBase {
  imageStage = node(Image);
  /**
   * A cell's index is its position in CYCLE, which the levels and the cursor share.
   */
  cells = nodes(ForgeCellScript, CYCLE.length);
  imageFire = node(Node);
  imageSpark = node(Node);
  fontPower = node(Digits);
  values = node(PropertyRowsScript);
  boxCost = node(Node);
  stepCost = node(MaterialCostScript);
  btnStep = node(Button);
  btnStage = node(Node);
  imageStageIcon = node(Image);
  labelStage = node(Label);
  labelProgress = node(Label);
  effectStage = node(MovieClipScript);

  #seat = 0;
  #kind = ForgeDataKey.EquipStreng;
  #cursor = 0;
  /**
   * The stage last drawn, kept so that #show can tell a rise from it.
   */
  #stage = 0;
  #isWalking = false;

  override onEnable(): void {
    const { forgeService, playerService } = ServiceCenter;
    // Quick taps are one press, since the next one costs more.
    this.onFirstClick(this.btnStep, this.#step);
    this.onClick(this.btnStage, this.#explainStage);
    listenToBag(this, this.#drawCost);
    // A new level lets a press go further.
    this.listen(playerService, PlayerServiceEvent.PropertyChange, this.#drawCost);
    // Put off, so that #step can begin its walk first; otherwise the redraw would show all the new
    // levels before the first strike.
    this.listen(forgeService, ForgeServiceEvents.SeatEquipStre, () => timers.later(this, this.#catchUp));
  }

  override onDisable(): void {
    // The page may have shown several kinds while it was open, so the pictures of all of them are
    // released.
    for (const { picture } of Object.values(FORGE_LOOKS)) loader.release(picture);
  }

  override setParam(seat: number, tab: ForgeType): void {
    // A change of seat or kind makes it another ring. A repeated call for the same one merely
    // redraws.
    if (seat !== this.#seat || KIND_OF_TAB[tab] !== this.#kind) this.attendAnew();
    this.#seat = seat;
    this.#kind = KIND_OF_TAB[tab];
    this.#draw();
  }

  override getGuideNode(): Node {
    return this.btnStep;
  }

  get #levels() {
    return ForgeUtil.getLevels(this.#seat, this.#kind);
  }

  #draw(): void {
    const { caption, picture, icons } = FORGE_LOOKS[this.#kind];
    this.imageStage.skin = picture;
    this.btnStep.caption = LANG(caption);
    this.effectStage.node.active = false;
    for (const [position, cell] of this.cells.entries()) {
      cell.imagePart.skin = itemIcon(icons + CYCLE[position]);
      cell.rest();
    }
    this.#drawCost();
    this.#drawStage();
    // Comes last, since it sets the levels and the cursor mark on cells that were just put to
    // rest.
    this.#comeToRest();
  }

  /** For an answer to a window that has been closed and opened again since: no walk shows here what it has raised. */
  #catchUp(): void {
    if (!this.#isWalking) this.#draw();
  }

  #comeToRest(): void {
    const levels = this.#levels;
    this.#isWalking = false;
    this.#cursor = cursorOf(levels);
    this.imageSpark.visible = false;
    for (const [position, cell] of this.cells.entries()) {
      cell.showLevel(levels[position]);
      cell.mark(position === this.#cursor);
    }
    this.#drawValues(this.#cursor);
  }

  #drawValues(position: number): void {
    const [part, level] = [CYCLE[position], this.#levels[position]];
    // The last argument asks for the level after. At the top next is undefined, and the lines then
    // have no target value. Properties that the part lacks are filtered out.
    const now = ForgeUtil.getEquipInfo(this.#seat, this.#kind, part)!;
    const next = ForgeUtil.getEquipInfo(this.#seat, this.#kind, part, true);
    const name = ServiceCenter.cfgService.forgetContainer.getEquipStrengDefineById(part)?.cfgData.name;
    this.values.showLines([
      { key: 'level', name, now: `+${level}`, next: next && `+${level + 1}` },
      ...BASE_KEYS.filter(key => key in now).map(key => ({ key, now: now[key]!, next: next?.[key] })),
    ]);
    this.fontPower.value = ForgeUtil.getEquipSeatPower(this.#seat, this.#kind, part);
  }

  #drawCost(): void {
    const cost = ForgeUtil.getPressCost(this.#seat, this.#kind);
    // No cost means nothing is left to press for, so the whole box goes.
    this.boxCost.visible = cost !== undefined;
    if (cost) this.stepCost.updateMaterial(cost);
  }

  #drawStage(): void {
    const { stage } = FORGE_LOOKS[this.#kind];
    this.#stage = ForgeUtil.getEquipPropLevel(this.#seat, this.#kind);
    this.btnStage.visible = stage !== undefined;
    this.imageStageIcon.skin = stage?.icon;
    this.labelStage.text = `${this.#stage}阶`;
    this.labelProgress.text = ForgeUtil.getEquipPropProgress(this.#seat, this.#kind).join('/');
  }

  /** The price is looked at before the cap. */
  async #step(): Promise<void> {
    // A press during the walk would start from a cursor that has not come to rest.
    if (this.#isWalking) return taps.ignore();
    const { battleListService, forgeService } = ServiceCenter;
    // Both are kept from before the wait, to ask for the right ring and to see afterwards whether
    // it is still showing.
    const [seat, kind] = [this.#seat, this.#kind];
    const cost = ForgeUtil.getEquipCost(seat, kind);
    if (!cost) {
      Tips.shared.showTips(LANG('common.maxlevel'));
      return;
    }
    if (!CommonViewUtil.verifyMaterialEnough(cost)) return;
    if (ForgeUtil.equipStrengIsMaxLevel(seat, kind)) {
      // At the cap the tip depends on whether another seat can still be raised.
      const other = forgeService.otherSeatToRaise(seat, kind);
      Tips.shared.showTips(LANG(other === undefined ? 'general.wingequip.fulllevel' : 'forge.otherSeat'));
      return;
    }
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerDuanzaoStrgenClick);
    // Must be read before the request, because the walk is worked out from the difference to the
    // fighter afterwards.
    const before = battleListService.getFighterInfoByIndex(seat);
    // The kind doubles as the name of the service's method, so a key and its method have to be
    // renamed together.
    const isRaised = await this.whileEnabled(forgeService[kind](seat));
    // No walk shows on another ring that was turned to meanwhile.
    if (isRaised && seat === this.#seat && kind === this.#kind)
      this.#show(ForgeUtil.getStreEffectData(before, battleListService.getFighterInfoByIndex(seat), kind));
  }

  #show({ effectNum, stopIndex }: ForgeWalk): void {
    // Read before #drawStage overwrites the field, or the rise from 0 to 1 would go unnoticed.
    const stageBefore = this.#stage;
    this.#isWalking = true;
    this.cells[this.#cursor].mark(false);
    // The end is counted along an unrolled ring: full rounds first, then the stop position.
    this.#walk(this.#cursor, CYCLE.length * effectNum + stopIndex);
    this.#drawCost();
    this.#drawStage();
    if (stageBefore === 0 && this.#stage === 1) this.effectStage.node.active = true;
  }

  /** Strikes the parts from one position up to another, which may lie past the ring's end. */
  #walk(from: number, end: number): void {
    // The end itself is not struck. Were the ring 8 long, with the cursor at 6, effectNum 1 and
    // stopIndex 2, the end would be 10 and the positions 6, 7, 0, 1.
    const positions = Array.from({ length: end - from }, (_, step) => (from + step) % CYCLE.length);
    strikeInTurn(positions, {
      button: this.btnStep,
      heat: (position, ms) => {
        const cell = this.cells[position];
        this.#drawValues(position);
        this.#throwSpark(cell.node, ms);
        cell.showLevel(this.#levels[position]);
        return cell.effect;
      },
      strike: position => {
        GameSound.playSound(GameSound.getSoundUrl('anvil.mp3'));
        this.cells[position].pop();
      },
      done: () => this.#comeToRest(),
    });
  }

  #throwSpark({ x, y }: Node, ms: number): void {
    const { imageSpark: spark, imageFire: fire } = this;
    // The fire fades for three times as long as the spark flies, so an earlier fade can still be
    // running at the next throw and would pull alpha down again.
    for (const part of [spark, fire]) tweens.clear(part);
    // The spark starts at the fire and flies to the cell's x and y as they stand, so all of them
    // must be placed in the same coordinates.
    Object.assign(spark, { visible: true, x: fire.x, y: fire.y });
    tweens.to(spark, { x, y }, ms);
    fire.alpha = 1;
    tweens.to(fire, { alpha: 0 }, 3 * ms);
  }

  #explainStage(): void {
    const forgeType = this.#kind;
    // Plain strengthening has no stage window to explain.
    if (forgeType === ForgeDataKey.EquipStreng) return;
    LocationUtil.shared.showLocationView(LocationIds.Forge.ForgeInfoView, { seatId: this.#seat, forgeType });
  }
}
