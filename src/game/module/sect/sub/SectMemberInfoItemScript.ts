/*
 * Draws one member of the sect and offers what the viewer may do with him. Job and devotion come
 * with the row's own data, while name, level, power and head come from the player's card, which
 * may arrive later. A tap on `btnSet` changes nothing by itself: it sends out an event with the
 * chosen member, and a listener has to act on it.
 */
import { onPaper } from '@/core/const/palette';
import { SectJob } from '@/core/const/social/social';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { PlayerInfo } from '@/services/player/PlayerInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { SectMemberInfo } from '@/services/sect/SectInfo';
import { SectUtil } from '@/services/sect/SectUtil';
import { ChatUtil } from '../../chat/ChatUtil';
import { askPlayer } from '../../kit/askPlayer';
import { headPictureOf } from '../../main/heads';

const CARD = {
  nick: true,
  leadid: true,
  level: true,
  power: true,
  isOnline: true,
  logoutTime: true,
  head: true,
};

/** One member. */
export class SectMemberInfoItemScript extends ListItemBase<SectMemberInfo> {
  imageHead = node(Image);
  imageJob = node(Image);
  labelName = node(Label);
  labelLevel = node(Label);
  labelPower = node(Label);
  labelDevote = node(Label);
  labelTime = node(Label);
  btnSet = node(Node);

  /**
   * Worked out anew at each use from both jobs, the viewer's and the member's. A viewer without a
   * job counts as the lowest, `Slave`.
   */
  get #jobsToGive(): SectJob[] {
    return SectUtil.getSetJobs(
      ServiceCenter.sectService.getUserSectInfo().job ?? SectJob.Slave,
      this.data.job,
    );
  }

  override onEnable(): void {
    this.onClick(this.btnSet, this.#offerActions);
  }

  override updateItem(): void {
    const { cfgService, playerService } = ServiceCenter;
    const { uid, job, totalDevete } = this.data;
    this.labelDevote.text = `门贡：${totalDevete}`;
    this.imageJob.skin = cfgService.sectContainer.getSectPowerDefine(job)?.jobIconPath;
    this.imageJob.visible = job !== SectJob.Slave;
    this.labelName.color = uid === playerService.userInfo.uid ? onPaper.accent : onPaper.text;
    // Whoever may kick a member may also give him another job.
    this.btnSet.visible = this.#jobsToGive.length > 0;
    // What is already known of the player is drawn at once, and the row is drawn again when the
    // answer arrives.
    this.#drawCard(playerService.getPlayer(uid));
    askPlayer(this.node, this.data.uid, CARD, player => this.#drawCard(player));
  }

  #drawCard(player: PlayerInfo | undefined): void {
    // Without a name the card counts as not there; the fields are emptied, or a reused row would
    // show the former member's.
    if (!player?.nick) {
      for (const label of [this.labelName, this.labelLevel, this.labelPower, this.labelTime]) label.text = '';
      this.imageHead.skin = '';
      return;
    }
    const { nick, level, power, isOnline, logoutTime } = player;
    this.labelName.text = nick;
    this.labelLevel.text = level + LANG('common.level');
    this.labelPower.text = `战力：${power}`;
    this.imageHead.skin = headPictureOf(player);
    this.labelTime.text = isOnline ? LANG('chat.wzonline') : ChatUtil.getOfflineTimeStr(logoutTime);
    this.labelTime.color = isOnline ? onPaper.good : onPaper.quiet;
  }

  #offerActions(): void {
    // The `uid` goes along with the index, as it still names the same member if the rows move.
    const chosen = { jobs: this.#jobsToGive, index: this.itemIndex, uid: this.data.uid };
    ServiceCenter.sectService.dispatchEvent(SectServiceEvents.ClickSetMemberInfoEvent, chosen);
  }
}
