/*
 * Fills one pedestal from an enemy entry. Rank and colours come from the entry and are set at
 * once, while name and power wait for the player's card. An `undefined` entry hides the whole
 * slot.
 */
import { onLacquer } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Digits, Image, Label, node, optional, Script } from '@/engine';
import type { msgArena } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { askPlayer } from '../kit/askPlayer';

/** The rank, name and power under a figure of the arena's page. The first has a medal for its rank. */
export class ArenaSlotScript extends Script {
  /**
   * Both are optional because a slot with a medal has neither, so `show` checks each before
   * drawing.
   */
  imageRank = optional(Image);
  labelRank = optional(Label);
  labelName = node(Label);
  fontPower = node(Digits);

  show(entry: msgArena.Enemy | undefined): void {
    this.node.visible = entry !== undefined;
    if (!entry) return;
    // The player stands among the figures himself, and his slot gets its own plate and name
    // colour.
    const isOwn = entry.uid === ServiceCenter.playerService.userInfo.uid;
    if (this.imageRank)
      this.imageRank.skin = isOwn ? 'atlas/jjc/pic_rankbg2.png' : 'atlas/jjc/pic_rankbg.png';
    if (this.labelRank) this.labelRank.text = LANG('arena.place', entry.rank);
    this.labelName.color = isOwn ? onLacquer.name : onLacquer.text;
    askPlayer(this.node, entry.uid, { nick: true, power: true }, ({ nick, power }) => {
      this.labelName.text = nick;
      this.fontPower.value = power;
    });
  }
}
