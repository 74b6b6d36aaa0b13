/*
 * Runs the panel of one seat's god equipment, from the part cells to the button that makes or
 * lifts a piece. The seat and the chosen part are the state kept here; `#offer` works out the worn
 * piece, the next one and the price each time it is read. `refreshShenZhuang` sets the seat,
 * `#pick` sets the part, and both end in `updateShowInfo`, which redraws the panel. Service and
 * bag events lead there too, so the click handler sends its request and plays the effect without
 * drawing anything itself.
 */
import type { EquipDefine } from '@/config/rows/equip';
import { BASE_KEYS } from '@/config/rows/properties';
import { EQUIP_PARTS, EquipPart } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer } from '@/core/const/palette';
import { EquipServiceEvents } from '@/core/events/equipment/EquipServiceEvents';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { LANG } from '@/core/text/LANG';
import { Button, Digits, Label, Node, node, nodes } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { verifyMaterialEnough } from '@/game/view/shortage';
import { listenToBag } from '@/services/bag/listenToBag';
import { godPrice } from '@/services/equip/godEquipCost';
import { linesOfMade, piecePower } from '@/services/equip/pieceGains';
import { GuideManager } from '@/services/guide/GuideManager';
import { GeneralUtil } from '@/services/hero/GeneralUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { StepSheetScript } from '../StepSheetScript';
import { GeneralShenZhuangBase } from './GeneralShenZhuangBase';
import { GeneralSZIconInfo } from './GeneralSZIconInfo';
import { GodPieceScript } from './GodPieceScript';

/** A seat's god pieces, and what the chosen part's next one would be. */
export class GeneralShenZhuangScript extends GeneralShenZhuangBase {
  cells = nodes(GeneralSZIconInfo, EQUIP_PARTS.length);
  pieceNow = node(GodPieceScript);
  pieceNext = node(GodPieceScript);
  imageArrow = node(Node);
  labelGain = node(Label);
  fontPower = node(Digits);
  sheet = node(StepSheetScript);
  btnStep = node(Button);
  imageStepRed = node(Node);
  btnDecompose = node(Node);
  imageSpareRed = node(Node);

  #seat = 0;
  #part = EquipPart.Weapon;

  override onEnable(): void {
    const { equipService } = ServiceCenter;
    for (const cell of this.cells) this.onClick(cell.node, this.#pick, cell.part);
    this.onClick(this.btnStep, this.onClickShenZhuangCost);
    this.onClick(this.btnDecompose, () =>
      LocationUtil.shared.showLocationView(LocationIds.General.GeneralSZDecompose),
    );
    this.listen(equipService, EquipServiceEvents.GodEquipComposeEvent, this.updateShowInfo);
    // The fragments decide which piece is offered, so the offer must never lag behind the bag.
    listenToBag(this, this.updateShowInfo);
    // Breaking up a piece shortens the list of spares, on which `imageSpareRed` depends.
    this.listen(equipService, EquipServiceEvents.EquipDecompose, this.updateShowInfo);
  }

  override refreshShenZhuang(seat: number): void {
    this.#seat = seat;
    // The cells are shared by all seats, so an effect begun for the former seat must not play on
    // over the new one.
    for (const cell of this.cells) cell.effectCell.active = false;
    this.updateShowInfo();
  }

  updateShowInfo(): void {
    const { worn, next, price } = this.#offer;
    for (const cell of this.cells) {
      cell.updateView(this.#seat);
      cell.imageMarker.visible = cell.part === this.#part;
    }
    // The sum runs over every part of the seat, not just the chosen one.
    this.fontPower.value = EQUIP_PARTS.reduce(
      (sum, part) => sum + GeneralUtil.getBattleEquipPower(this.#seat, part),
      0,
    );
    this.pieceNow.show(worn?.define);
    this.pieceNext.show(next);
    this.imageArrow.visible = Boolean(worn && next);
    this.#showGain(next, worn !== undefined);
    // With nothing worn the next piece fills the first column, and `worn && next` leaves the
    // second one out, so a piece is not compared with itself.
    this.#showValues(worn?.define ?? next, worn && next);
    this.sheet.showStep(
      price,
      LANG(worn ? 'general.shenzhuang.compose' : 'general.shenzhuang.active'),
      LANG('common.maxlevel'),
    );
    // Parts count from 1 and cells from 0. The button copies the mark of the chosen cell, so this
    // has to come after the loop that refreshes the cells.
    this.imageStepRed.visible = this.cells[this.#part - 1].imageRed.visible;
    this.imageSpareRed.visible = ServiceCenter.equipService.getGodEquipOffLine().length > 0;
  }

  async onClickShenZhuangCost(): Promise<void> {
    const { worn, next, price } = this.#offer;
    // The trigger goes out before the checks, so the guide hears of the tap even when the
    // fragments fall short and the shortage window opens.
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerShenZhuangActiviteClick);
    if (!next || !price || !verifyMaterialEnough(price)) return;
    const { battleListService, equipService } = ServiceCenter;
    // The player may pick another part or seat while the request is away. The copies make the
    // effect play on the cell that was asked for, and drop it if another seat is shown by then.
    const [seat, part] = [this.#seat, this.#part];
    // A worn piece is lifted under its uid and stays the same copy; a bare part gets a new piece,
    // named by its equipment id.
    const answer: Promise<unknown> = worn
      ? equipService.equipUpGrade(worn.uid)
      : battleListService.seatGodEquipCompose(seat, next.cfgData.id);
    if ((await this.whileEnabled(answer)) && seat === this.#seat) this.cells[part - 1].playEffect();
  }

  /**
   * For a worn piece the next one comes from its material id, for a bare part from the seat. At
   * level 95 a bare weapon part with 10 fragments is offered the level 30 sword for 10; once that
   * is worn, 300 more fragments bring an offer of level 90 for 215. Without a next piece there is
   * no price either.
   */
  get #offer() {
    const { equipService, cfgService } = ServiceCenter;
    const worn = equipService.getWornGodEquip(this.#seat, this.#part);
    const nextId = worn
      ? GeneralUtil.getNextLevelEquipId(worn.materialId, this.#part)
      : GeneralUtil.getShenZhuangIdByNotAct(this.#seat, this.#part);
    const next = cfgService.materialContainer.getEquipInfoById(nextId);
    return { worn, next, price: next && godPrice(cfgService.forgetContainer, next, worn?.define) };
  }

  /** A lifted piece keeps its lines; a made one brings its own, and those of the piece it replaces go. */
  #showGain(next: EquipDefine | undefined, isLifted: boolean): void {
    this.labelGain.visible = next !== undefined;
    if (!next) return;
    const { battleListService, equipService, cfgService } = ServiceCenter;
    const forge = cfgService.forgetContainer;
    // Whatever the part holds, god piece or not, whereas `worn` in `#offer` is a god piece. A made
    // piece is thus measured against the ordinary one that it replaces.
    const held = equipService.getUserEquipByUid(
      battleListService.getFighterInfoByIndex(this.#seat)?.getEquip(this.#part),
    );
    const lines = isLifted ? held?.wash : linesOfMade(forge, next);
    // Both sides include their lines, so replacing a well-washed piece can give a negative result.
    // A negative number brings its own sign: 120 reads `+120` and -35 reads `-35`.
    const gain = piecePower(forge, next, lines) - piecePower(forge, held?.define, held?.wash);
    this.labelGain.text = `${LANG('general.shenzhuang.power')} ${gain < 0 ? gain : `+${gain}`}`;
    this.labelGain.color = gain < 0 ? onLacquer.bad : onLacquer.good;
  }

  #showValues(now: EquipDefine | undefined, next: EquipDefine | undefined): void {
    // The first column decides the rows: a property that is zero or absent there gets none.
    this.sheet.showValues(
      now?.cfgData ?? {},
      next?.cfgData,
      BASE_KEYS.filter(key => now?.cfgData[key]),
    );
  }

  #pick(part: EquipPart): void {
    this.#part = part;
    this.updateShowInfo();
  }
}
