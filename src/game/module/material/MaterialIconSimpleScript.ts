import type { ItemDefine } from '@/config/rows/ItemDefine';
import { qualityBackdrop } from '@/config/rows/paths';
import { type ItemRef, MaterialType } from '@/core/const/items';
import { LoadGroup } from '@/core/const/LoadGroup';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, optional, Script, timers } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { GEAR_KINDS, nameColorOf, qualityOf, starsOf } from './itemLooks';
import { LentParts } from './LentParts';
import { openItemInfo } from './openItemInfo';
import { showStars } from './showStars';

/** `f` 1 marks a reward that the player has received. */
export type ShownItem = ItemRef & { f?: number };

export interface IconOptions {
  isShowEffect: boolean;
  isShowName: boolean;
  isShowNum: boolean;
  isOnLacquer?: boolean;
}

/** The containers that all icons of a grid share, one for each kind of part. */
export interface IconLayers {
  bgDiBox: Node;
  bgBox: Node;
  iconBox: Node;
  effectBox: Node;
  labelBox: Node;
}

/** The cell that the skeletons of glows are drawn for. */
const EFFECT_SIZE = 82;
const COUNT_BOTTOM = 5;
const LENDING_FRAMES = 2;
/** Ten cards turn one after the other, while the player can only watch. */
const FLIP_RATE = 2.5;

/** One item: its picture in the frame of its quality, with count, name, stars and glow. A tap explains it. */
export class MaterialIconSimpleScript extends Script {
  bgDi = node(Image);
  bg = node(Image);
  icon = node(Image);
  hboxStars = optional(Node);
  effect = optional(MovieClipScript);
  nameLabel = optional(Label);
  levelLabel = optional(Label);
  numLabel = optional(Label);
  receivedMark = optional(Node);

  isShowEffect = true;
  isShowNum = true;
  isShowName = true;
  isShowMaterialTips = true;
  /** Names take the light colours of their quality. */
  isOnLacquer = false;
  effectUrl = 'dragonbone/common/fanpai2.sk';
  material: ShownItem | undefined;

  #lent: LentParts | undefined;

  override onAwake(): void {
    this.onClick(this.node, this.#explain);
  }

  setIsShowName(show: boolean): void {
    this.isShowName = show;
  }

  setIsShowEffect(show: boolean): void {
    this.isShowEffect = show;
  }

  /** Pet, wing and mount equipment shows its level in place of its name, unless `withGearName` asks for both. */
  updataView(item: ShownItem, withGearName = false): void {
    const define = MaterialUtil.getMaterialCfg(item);
    if (!define) {
      console.warn(`Item ${item.id} of kind ${item.t} has no row`);
      this.showEmpty();
      return;
    }
    this.material = item;
    this.bgDi.skin = qualityBackdrop(qualityOf(define));
    this.bg.skin = define.qualityIconPath;
    this.icon.skin = define.iconPath;
    setVisible(true, this.bg, this.icon);
    setVisible(item.f === 1, this.receivedMark);
    this.updataName(define, withGearName);
    this.updataLevel(define);
    this.updataNum(item.n);
    this.updataEffect(define);
    this.updateStars(define);
  }

  /** Only the ground of a cell. */
  showEmpty(): void {
    this.material = undefined;
    this.bgDi.skin = 'atlas/common/frame-0.png';
    const { bg, icon, hboxStars, nameLabel, levelLabel, numLabel, receivedMark } = this;
    setVisible(false, bg, icon, hboxStars, nameLabel, levelLabel, numLabel, receivedMark);
    this.#play(undefined, false);
  }

  updataName(define: ItemDefine, withGearName = false): void {
    if (!this.nameLabel) return;
    this.nameLabel.visible = GEAR_KINDS.includes(define.cfgData.type) ? withGearName : this.isShowName;
    this.nameLabel.text = define.cfgData.name;
    this.nameLabel.color = nameColorOf(define, this.isOnLacquer);
  }

  updataLevel(define: ItemDefine): void {
    const label = this.levelLabel;
    if (!label) return;
    const { type, wearLv } = define.cfgData;
    label.visible = this.isShowName && GEAR_KINDS.includes(type);
    if (!label.visible) return;
    label.text =
      type === MaterialType.PetEquip
        ? LANG('general.wingequip.ji', wearLv)
        : LANG('general.wingequip.level', wearLv);
    label.color = nameColorOf(define, this.isOnLacquer);
    // It shares its line with the name, and steps down where both are shown.
    if (!this.#lent) label.bottom = -label.height * (this.nameLabel?.visible ? 2 : 1);
  }

  updataNum(count: number): void {
    if (!this.numLabel) return;
    this.numLabel.visible = this.isShowNum;
    this.numLabel.text = count;
  }

  updataEffect(define: ItemDefine): void {
    const glows = this.isShowEffect && MaterialUtil.getMateralEffectByQuality(define.cfgData.qual);
    this.#play(glows ? MaterialUtil.getMateralEffectByQuality(qualityOf(define)) : undefined, true);
  }

  updateStars(define: ItemDefine): void {
    const row = this.hboxStars;
    if (!row) return;
    showStars(row, starsOf(define));
    if (this.numLabel && !this.#lent) this.numLabel.bottom = COUNT_BOTTOM + (row.visible ? row.height : 0);
  }

  /** Shows an item and then hands the parts over to a grid's layers; the empty root still takes the taps. */
  updataListView({ value, ...options }: IconOptions & { value: ShownItem }, layers: IconLayers): void {
    this.recover();
    Object.assign(this, options);
    this.updataView(value);
    timers.afterFrames(this, LENDING_FRAMES, this.#lendParts, layers);
  }

  /** Turns a card over and then reveals the item, but for its stars and level. */
  playEffect(done?: () => void): void {
    const face = [this.icon, this.bg, this.nameLabel, this.numLabel];
    this.node.visible = true;
    setVisible(false, ...face, this.hboxStars, this.levelLabel);
    this.#play(this.effectUrl, false);
    // The clip is there only once the icon is enabled.
    timers.later(this, () => this.effect?.getMovieClip()?.setPlayRate(FLIP_RATE));
    this.effect?.setPlayCompleteHandler(() => {
      setVisible(true, ...face);
      this.#play(undefined, false);
      done?.();
    });
  }

  /** Takes all parts back; whoever reuses an icon calls this first. */
  recover(): void {
    timers.clearAll(this);
    this.#lent?.takeBack();
    this.#lent = undefined;
    this.#play(undefined, false);
    this.effect?.node.scale.set(1);
  }

  #lendParts({ bgDiBox, bgBox, iconBox, effectBox, labelBox }: IconLayers): void {
    const lent = new LentParts(this.node);
    lent.lend(bgDiBox, this.bgDi);
    lent.lend(iconBox, this.icon);
    lent.lend(bgBox, this.bg);
    lent.lend(effectBox, this.effect?.node);
    lent.lend(labelBox, this.hboxStars, this.nameLabel, this.levelLabel, this.numLabel, this.receivedMark);
    this.#lent = lent;
  }

  /** The effect's node is inactive while there is nothing to play, so that plain items cost no skeleton. */
  #play(skin: string | undefined, loop: boolean): void {
    const { effect, node } = this;
    if (!effect) return;
    const playsOn = loop && effect.skin === skin;
    if (!playsOn) effect.node.active = false;
    if (!skin) return;
    Object.assign(effect, { skin, loop, group: LoadGroup.CommonEffect });
    effect.node.scale.set(node.width / EFFECT_SIZE, node.height / EFFECT_SIZE);
    effect.node.active = true;
  }

  #explain(): void {
    if (this.isShowMaterialTips && this.material) openItemInfo(this.material);
  }
}

function setVisible(visible: boolean, ...parts: (Node | undefined)[]): void {
  for (const part of parts) {
    if (part) part.visible = visible;
  }
}
