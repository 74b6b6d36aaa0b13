/*
 * Draws one hole for inner cores from the player's level and the core placed in it. A core takes
 * precedence, then an open hole invites the player to learn one, and a closed hole tells when it
 * opens.
 */
import { GameConst } from '@/core/const/GameConst';
import { CoreType } from '@/core/const/lineup/pet';
import { onLacquer } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, Script } from '@/engine';
import { coreTypeOf, isHoleOpen } from '@/services/pet/formulas';
import { ServiceCenter } from '@/services/ServiceCenter';
import { levelText } from '../petLooks';

export const opensAt = (hole: number) => LANG('materialcopy.openDec', GameConst.pet_neidan_unlock[hole]);

/** A hole: closed, empty, or with its inner core. */
export class CoreHoleScript extends Script {
  imageGlow = node(Node);
  imageCore = node(Image);
  imageSign = node(Image);
  labelState = node(Label);
  labelAbout = node(Label);

  show(hole: number): void {
    const { petService, playerService, cfgService } = ServiceCenter;
    const core = petService.getNeidan(hole);
    // An empty hole passes undefined here, and the missing row then marks it as having no core.
    const row = cfgService.materialContainer.getPetNeidanDefine(core?.id);
    const isOpen = isHoleOpen(hole, playerService.userInfo.level);
    this.imageGlow.visible = this.imageCore.visible = Boolean(row);
    // A closed hole shows the lock. An open one shows the plus just when the bag has something for
    // it, and a filled one shows neither.
    this.imageSign.visible = !row && (!isOpen || petService.hasNeidanItem(hole));
    this.imageSign.skin = isOpen ? 'atlas/common/tb_add.png' : 'atlas/pet/pic_p_lock.png';
    this.labelState.color = row || isOpen ? onLacquer.text : onLacquer.quiet;
    if (core && row) {
      this.imageCore.skin = row.iconPath;
      this.#say(levelText(core.level), row.cfgData.name);
    } else if (isOpen) {
      this.#say(LANG('pet.xuexineidan'), coreTypeOf(hole) === CoreType.Great ? '高级内丹' : '普通内丹');
    } else {
      this.#say(LANG('common.unOpen'), opensAt(hole));
    }
  }

  #say(state: string, about: string): void {
    this.labelState.text = state;
    this.labelAbout.text = about;
  }
}
