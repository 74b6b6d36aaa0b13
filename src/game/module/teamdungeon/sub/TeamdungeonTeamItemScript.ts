/*
 * Draws an open team by its head count and leader, and lets the player join it. The count is in
 * the row's own data, but the leader's name and head arrive later through askPlayer.
 */
import { TEAM_SIZE } from '@/core/const/adventure/teamdungeon';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { askPlayer } from '@/game/module/kit/askPlayer';
import type { msgTeamdungeon } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { headPictureOf } from '../../main/heads';
import { mayTeamUp } from '../entry';

/** An open team, by its leader. */
export class TeamdungeonTeamItemScript extends ListItemBase<msgTeamdungeon.Team> {
  imageHead = node(Image);
  labelName = node(Label);
  labelCount = node(Label);
  btnJoin = node(Node);

  override onEnable(): void {
    this.onClick(this.btnJoin, this.#join);
  }

  override updateItem(): void {
    const { uids } = this.data;
    this.labelCount.text = `${uids.length}/${TEAM_SIZE}`;
    // Blanked first, so that a leader drawn here before doesn't stand beside this team until the
    // answer comes.
    this.labelName.text = this.imageHead.skin = '';
    askPlayer(this.node, uids[0], { nick: true, leadid: true, head: true }, leader => {
      this.labelName.text = leader.nick;
      this.imageHead.skin = headPictureOf(leader);
    });
  }

  #join(): void {
    // mayTeamUp shows its own tip when tries run out.
    if (mayTeamUp()) ServiceCenter.teamdungeonService.joinTeamdungeon(this.data.dungeonId, this.data.teamUid);
  }
}
