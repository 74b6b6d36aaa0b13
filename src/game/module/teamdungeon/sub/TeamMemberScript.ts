/*
 * Shows who holds one place of the team, with a button to remove him. show() records the uid and
 * asks for the player's data; the drawing waits for the answer.
 */
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, Script } from '@/engine';
import { askPlayer } from '@/game/module/kit/askPlayer';
import type { PlayerInfo } from '@/services/player/PlayerInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { headPictureOf } from '../../main/heads';

const LONGEST_POWER = 10_000_000;
const WAN = 10_000;

/** One of the three places in the player's team. */
export class TeamMemberScript extends Script {
  boxMember = node(Node);
  imageHead = node(Image);
  labelName = node(Label);
  labelLevel = node(Label);
  labelPower = node(Label);
  btnRemove = node(Node);

  #uid: string | undefined;

  override onEnable(): void {
    this.onClick(
      this.btnRemove,
      () => this.#uid && ServiceCenter.teamdungeonService.quitTeamdungeon(this.#uid),
    );
  }

  show(uid: string | undefined, canRemove: boolean): void {
    this.btnRemove.visible = canRemove;
    // Compared before #uid is overwritten: the same member keeps his picture while fresh data is
    // fetched, and a different one or none hides it at once.
    if (!uid || uid !== this.#uid) this.boxMember.visible = false;
    this.#uid = uid;
    const asked = { level: true, nick: true, power: true, leadid: true, head: true };
    askPlayer(this.node, uid, asked, player => this.#draw(player));
  }

  #draw(player: PlayerInfo): void {
    const { nick, level, power } = player;
    this.boxMember.visible = true;
    this.imageHead.skin = headPictureOf(player);
    this.labelName.text = nick;
    this.labelLevel.text = LANG('general.wingequip.ji', level);
    // 12,345,678 is cut to 1234 and the suffix, while exactly 10,000,000 is still written out.
    this.labelPower.text = power > LONGEST_POWER ? Math.floor(power / WAN) + LANG('Number.wang') : power;
  }
}
