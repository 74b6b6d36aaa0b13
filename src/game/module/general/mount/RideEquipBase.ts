/*
 * Drives the equipment window of a ride, taking what differs between mount and wings from `face`.
 * Enabling draws the figure and the slot levels and selects the part that is next in turn. After
 * that `#select` redraws what hangs on the worn pieces, and `#drawStep` what hangs on the bag. The
 * button asks the service to strengthen, and the service's event starts `#strike`, which lights
 * the raised parts in turn. Until that is over, `#isStriking` holds back further presses.
 */
import { gradeTitle } from '@/config/rows/paths';
import { BASE_KEYS, roundedUp } from '@/config/rows/properties';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer } from '@/core/const/palette';
import { GameSound } from '@/core/GameSound';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Digits, Image, Label, Node, node, nodes, taps } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { listenToBag } from '@/services/bag/listenToBag';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { pressOf } from '@/services/equip/press';
import { nextPartOf, RIDE_PARTS, type RidePart, ridePieceId } from '@/services/mount/RideRules';
import { ServiceCenter } from '@/services/ServiceCenter';
import { EquipSimpleIconScript, wearLevelText } from '../../equip/EquipSimpleIconScript';
import { strikeInTurn } from '../../equip/strikeInTurn';
import { PropertyRowsScript } from '../../kit/PropertyRowsScript';
import { MaterialCostScript } from '../../material/MaterialCostScript';
import { SystemRankShowPrefabScript } from '../../rank/SystemRankShowPrefabScript';
import { plusLevel, RideSlotScript } from './RideSlotScript';
import type { RideFace } from './rideFaces';

/** The grade of the mount, or that of the wings; by default the present one. */
export type RideEquipArgs = Partial<Record<'mId' | 'wId' | 'sId', number>>;

/**
 * Merges into the shared interface, so the arguments of both windows are typed where they are
 * opened.
 */
declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.General.GeneralMountEquipView]: RideEquipArgs;
    [LocationIds.General.GeneralWingEquip]: RideEquipArgs;
  }
}

/**
 * A function and not a constant, so a level gained while the window is open counts at the next
 * drawing.
 */
const playerLevel = () => ServiceCenter.playerService.userInfo.level;

/** The four parts of the mount or the wings, with their pieces, their levels and the skill that they wake. */
export abstract class RideEquipBase extends ViewScriptBase<RideEquipArgs> {
  figure = node(SystemRankShowPrefabScript);
  imageGrade = node(Image);
  labelGradeName = node(Label);
  fontPower = node(Digits);
  slots = nodes(RideSlotScript, RIDE_PARTS.length);
  btnSkill = node(Node);
  imageSkill = node(Image);
  labelSkillName = node(Label);
  labelTier = node(Label);
  chosenIcon = node(EquipSimpleIconScript);
  labelPiece = node(Label);
  labelRoad = node(Label);
  labelBigLevel = node(Label);
  labelNextTitle = node(Node);
  values = node(PropertyRowsScript);
  boxUpgrade = node(Node);
  stepCost = node(MaterialCostScript);
  btnStrengthen = node(Node);
  redStrengthen = node(Node);
  imageFull = node(Node);
  btnPutOn = node(Node);
  redPutOn = node(Node);

  /**
   * A subclass sets this as a field, which happens after the fields of this class are set up.
   * Field initialisers here must therefore not read it; `onAwake` and later methods can.
   */
  protected abstract readonly face: RideFace;

  /**
   * Parts count from 1, so the chosen one is found at `parts[#selected - 1]`.
   */
  #selected = 1;
  /**
   * True from the strengthen event until the last raised part has been struck.
   */
  #isStriking = false;

  override onAwake(): void {
    for (const part of RIDE_PARTS) this.onClick(this.#slotOf(part).node, this.#select, part);
    // Quick taps are one press, since the next one costs more.
    this.onFirstClick(this.btnStrengthen, this.#strengthen);
    this.onClick(this.btnPutOn, () => this.face.equips.putOn());
    this.onClick(this.labelRoad, this.#showRoad);
    this.onClick(this.btnSkill, this.#explainSkill);
  }

  override onEnable(): void {
    const { ride, equips, gradeArg } = this.face;
    const grade = ride.rules.facts.grade(this.args[gradeArg] ?? ride.level)!.cfgData;
    // Another piece can change the icons, the skill and the power, so everything is redrawn with
    // the same part selected.
    this.listen(equips, equips.events.replace, () => this.#select(this.#selected));
    this.listen(equips, equips.events.strengthen, ({ data }) => this.#strike(data));
    listenToBag(this, this.#drawStep);
    this.face.show(this.figure, grade.skin);
    this.imageGrade.skin = gradeTitle(grade.id);
    this.labelGradeName.text = grade.name;
    // Slot levels are written here and in `#strike`, but not in `#select`. That way a raised level
    // appears when its own slot is struck and not as soon as something is redrawn.
    for (const { part, level } of equips.parts) this.#slotOf(part).showLevel(level);
    this.#select(nextPartOf(equips.parts).part);
  }

  /**
   * Parts are numbered in one order and laid out in another, both from 1. If `order` were [2, 1,
   * 4, 3], part 1 would stand at position 2 and so use `slots[1]`.
   */
  #positionOf(part: number): number {
    return this.face.ride.rules.facts.order[part - 1];
  }

  #slotOf(part: number): RideSlotScript {
    return this.slots[this.#positionOf(part) - 1];
  }

  #select(selected: number): void {
    const { ride, equips } = this.face;
    const { parts } = equips;
    // Set before the drawing, because `#drawStep` at the end reads it.
    this.#selected = selected;
    for (const each of parts) {
      const slot = this.#slotOf(each.part);
      slot.show(
        equips.getWorn(each.part),
        this.face.bareSymbol(this.#positionOf(each.part)),
        equips.canReplace(each),
      );
      slot.imageSelect.visible = each.part === selected;
    }
    // The tier follows from all the parts together. Its skill is shown even before it is active,
    // but in grey.
    const { id, isactive } = ride.rules.tierOf(parts);
    const tier = ride.rules.facts.tier(id)!;
    this.imageSkill.skin = tier.iconPath;
    this.imageSkill.grey = !isactive;
    this.labelSkillName.text = tier.name;
    this.labelTier.text = LANG('general.wingequip.ji', id);
    this.fontPower.value = ride.rules.equipPower(parts);
    this.redPutOn.visible = parts.some(each => equips.canReplace(each));
    this.#drawChosen(parts[selected - 1]);
    this.#drawStep();
  }

  /** What the bag has a say in. */
  #drawStep(): void {
    const { equips } = this.face;
    // Looks at every part and not at the selected one, since the button does not work on the
    // selection.
    this.redStrengthen.visible = equips.parts.some(each => equips.canStrengthen(each));
    this.#drawPreview(equips.parts[this.#selected - 1]);
  }

  #drawChosen({ part, level }: RidePart): void {
    const worn = this.face.equips.getWorn(part);
    if (worn) this.chosenIcon.updateView(worn);
    else this.chosenIcon.showBare(this.face.bareSymbol(this.#positionOf(part)));
    this.labelPiece.text = worn
      ? wearLevelText(worn.define) + worn.define.cfgData.name
      : LANG('general.wingequip.no');
    // A bare part takes the colour of quality 0.
    this.labelPiece.color = onLacquer.quality[worn?.define.cfgData.qual ?? 0];
    // This label has two uses: with a piece on it tells the strengthening level, and on a bare
    // part it is an underlined link that `#showRoad` answers.
    this.labelRoad.text = worn ? LANG('general.wingequip.stren', level) : LANG('general.wingequip.road');
    this.labelRoad.color = worn ? onLacquer.quiet : onLacquer.good;
    this.labelRoad.underline = !worn;
    this.labelBigLevel.text = plusLevel(level);
  }

  #drawPreview(chosen: RidePart): void {
    const { rules } = this.face.ride;
    const { part, level } = chosen;
    // A part may not outgrow the player: at level 40 with a level 40 player there is no cost. An
    // undefined cost, for this reason or because the rules have none, empties the next column and
    // swaps the upgrade box for `imageFull`.
    const cost = level < playerLevel() ? rules.strengthenCost(level) : undefined;
    // The next level is worked out on a copy, so the part that the service holds stays as it is.
    const [now, next] = [chosen, { ...chosen, level: level + 1 }].map(each => rules.partProperties(each));
    // A property that is undefined at one of the levels counts as 0 and reads `+0`.
    const plus = (value = 0) => `+${roundedUp(value)}`;
    this.values.showLines([
      { key: 'level', name: rules.facts.part(part)?.name, now: plus(level), next: cost && plus(level + 1) },
      ...BASE_KEYS.filter(key => key in now).map(key => ({
        key,
        now: plus(now[key]),
        next: cost && plus(next[key]),
      })),
    ]);
    this.boxUpgrade.visible = this.labelNextTitle.visible = cost !== undefined;
    this.imageFull.visible = cost === undefined;
    // One press may cover several steps, so the price shown is that of the whole press if
    // `pressOf` finds one. Otherwise it is the price of one step for the chosen part.
    const steps = rules.stepsOf(this.face.equips.parts, playerLevel());
    const press = pressOf(steps, MaterialUtil.getMeterialCount);
    if (cost) this.stepCost.updateMaterial(press?.cost ?? cost);
  }

  /** The price is looked at before the cap. */
  async #strengthen(): Promise<void> {
    // The strikes of the last press are still running, and a new request would start a second
    // series over them.
    if (this.#isStriking) return taps.ignore();
    const { ride, equips } = this.face;
    // The level of the part whose turn it is, which need not be the selected one.
    const { level } = nextPartOf(equips.parts);
    // Undefined when there is no further level; the check of the purse is then skipped and the tip
    // follows.
    const cost = ride.rules.strengthenCost(level);
    if (cost && !MaterialUtil.hasMaterialCount([cost])) CommonViewUtil.showCommonGoldTree();
    else if (!cost || this.face.isAtTheCap()) Tips.shared.showTips(LANG('general.wingequip.fulllevel'));
    else await equips.strengthen();
  }

  /** The raised parts light up one after the other, and the selection runs ahead of them. */
  #strike(parts: readonly number[]): void {
    this.#isStriking = true;
    strikeInTurn(parts, {
      button: this.btnStrengthen,
      heat: part => {
        const slot = this.#slotOf(part);
        // The selection moves to the part after this one and wraps round: with four parts, part 1
        // leads to 2 and part 4 back to 1.
        this.#select((part % RIDE_PARTS.length) + 1);
        // The service already has the new level; the slot catches up as its turn comes.
        slot.showLevel(this.face.equips.parts[part - 1].level);
        return slot.effect;
      },
      strike: () => GameSound.playSound(GameSound.getSoundUrl('anvil.mp3')),
      done: () => {
        this.#isStriking = false;
      },
    });
  }

  #showRoad(): void {
    const { ride, equips } = this.face;
    // On a part with a piece the label only tells a level, so a tap on it does nothing.
    if (equips.getWorn(this.#selected)) return;
    const id = ridePieceId(ride.kind, { part: this.#selected });
    CommonViewUtil.showPropLackPanel({ t: equips.materialType, id, n: 0 }, { showTip: false });
  }

  #explainSkill(): void {
    const { ride, equips, skillType } = this.face;
    // `type` stands after the spread, so the face's skill type holds even if the tier had a field
    // of that name.
    const args = { ...ride.rules.tierOf(equips.parts), type: skillType };
    LocationUtil.shared.showLocationView(LocationIds.General.GeneralWingEquipSkillInfo, args);
  }
}
