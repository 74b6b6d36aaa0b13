/*
 * Draws one errand button. An update method stores the ids and fills the pictures, the getters
 * hand the ids back to whoever handles the press, and a timer redraws the time left. Only
 * updateEscort sets an end time, so a button fed by the other two keeps its time label and boxMC
 * hidden. No update clears what another has set, so one button must stay with one kind of errand.
 */
import { LANG } from '@/core/text/LANG';
import { TimeFormatUtil } from '@/core/text/TimeFormatUtil';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Image, Label, Node, node, Script, timers } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';

/** One errand of the quick row: a monster to grab, a ghost to hunt or the escort. */
export class QuickButtonPrefabScript extends Script {
  imageBg = node(Image);
  imageField = node(Image);
  imageIcon = node(Image);
  imageType = node(Image);
  labelSubTime = node(Label);
  boxMC = node(Node);

  #heroCid = 0;
  #grabGhostCid = 0;
  #escortCid = 0;
  #extData = 0;
  #endTime = 0;

  override onEnable(): void {
    // Bound to this script, so that clearAll in onDisable stops it.
    timers.every(this, DateUtil.TimeSecond, this.#drawTime);
    this.#drawTime();
  }

  override onDisable(): void {
    timers.clearAll(this);
  }

  /** `key` is the monster's place in the grab list. */
  updateHero(heroCid: number, key: number): void {
    this.#heroCid = heroCid;
    this.#extData = key;
    this.#drawHero(heroCid, 'atlas/main/wz_zhuoyao.png');
  }

  updateGrabGhost(heroCid: number, huntId: number): void {
    this.#grabGhostCid = heroCid;
    this.#extData = huntId;
    this.#drawHero(heroCid, 'atlas/main/wz_zhuagui.png');
  }

  updateEscort(carId: number): void {
    this.#escortCid = carId;
    // Without a car the end time is 0, which #drawTime takes as nothing running.
    this.#endTime = ServiceCenter.escortService.getEscortInfo().car?.endTime ?? 0;
    this.imageIcon.skin = 'atlas/main/tb_m_xingbiao.png';
    this.imageType.skin = 'atlas/main/wz_m_xingbiao.png';
    this.#drawTime();
  }

  getHeroCid(): number {
    return this.#heroCid;
  }

  getGrabGhostCid(): number {
    return this.#grabGhostCid;
  }

  getEscortCid(): number {
    return this.#escortCid;
  }

  getExtData(): number {
    return this.#extData;
  }

  #drawHero(heroCid: number, kindSkin: string): void {
    const hero = ServiceCenter.cfgService.materialContainer.getHeroDefine(heroCid);
    this.imageField.skin = hero?.iconDiPath;
    this.imageBg.skin = hero?.qualityIconPath;
    this.imageIcon.skin = hero?.iconPath;
    this.imageType.skin = kindSkin;
  }

  #drawTime(): void {
    const isRunning = this.#endTime > 0;
    // With an end at 10000 and the clock at 4000, 6 seconds are left; once the clock reaches 10000
    // the result is 0, and the label changes to the reward text while boxMC appears.
    const seconds = (this.#endTime - ServerTimeUtil.now()) / DateUtil.TimeSecond;
    this.labelSubTime.visible = isRunning;
    this.boxMC.active = isRunning && seconds <= 0;
    if (!isRunning) return;
    this.labelSubTime.text =
      seconds > 0
        ? LANG('escort.subtimedes', TimeFormatUtil.formatTimeString(seconds))
        : LANG('coomon.rewarddes');
  }
}
