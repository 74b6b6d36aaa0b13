/*
 * Draws a hole as filled, locked or free, from the rule and jewel id that the caller passes in. A
 * jewel outranks a lock: the lock's text counts only when no jewel is found. Nothing is remembered
 * between calls, so the owner calls `show` again after each change.
 */
import { BASE_KEYS } from '@/config/rows/properties';
import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, Script } from '@/engine';
import { lockTextOf } from '@/services/jewel/holes';
import type { HoleRule } from '@/services/jewel/jewelRules';
import { ServiceCenter } from '@/services/ServiceCenter';
import { playOnce } from '../kit/playOnce';
import { JewelIconSimpleScript } from './JewelIconSimpleScript';
import { gainText } from './jewelGain';

/** One hole, of a seat's part or of the pets': its jewel, what it would take, or what opens it. */
export class JewelHoleScript extends Script {
  jewelIcon = node(JewelIconSimpleScript);
  imageAdd = node(Node);
  imageLock = node(Node);
  labelTitle = node(Label);
  labelDetail = node(Label);
  effectSet = node(Node);

  show(rule: HoleRule, jewelId: number | undefined): void {
    const jewel = ServiceCenter.cfgService.materialContainer.getJewelInfoById(jewelId)?.cfgData;
    const lock = lockTextOf(rule);
    // Types count from 1 and the keys from 0, so type 2 takes `BASE_KEYS[1]`.
    const kind = LANG('forge.jewelnamedes', LANG(BASE_KEYS[rule.type - 1]));
    this.jewelIcon.node.visible = jewel !== undefined;
    this.imageAdd.visible = !jewel && !lock;
    this.imageLock.visible = !jewel && lock !== undefined;
    this.labelTitle.text = jewel?.name ?? lock ?? LANG('forge.jewelfree');
    this.labelTitle.color = jewel ? onPaper.quality[jewel.qual] : lock ? onPaper.bad : onPaper.text;
    this.labelDetail.text = jewel ? gainText(jewel) : kind;
    this.labelDetail.color = jewel ? onPaper.good : onPaper.quiet;
    // The icon needs a jewel that can be looked up, so it is left alone, and hidden, when there is
    // none.
    if (jewel) this.jewelIcon.updataView(jewel.id);
  }

  playEffect(): void {
    playOnce(this.effectSet);
  }
}
