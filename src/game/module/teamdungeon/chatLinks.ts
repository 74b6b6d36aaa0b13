/*
 * Answers a tap on a zuduifuben call in chat by joining the team it names, after checking in turn
 * the dungeon id, the opened function, the player's level and his tries.
 */
import { TEAM_FUNCTION } from '@/core/const/adventure/teamdungeon';
import { ChatLinkType } from '@/core/const/social/social';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { onChatLink } from '../chat/chatLinks';
import { mayTeamUp } from './entry';

onChatLink(ChatLinkType.zuduifuben, ({ params: [, level], dungeonId, teamUid }) => {
  const { playerService, teamdungeonService } = ServiceCenter;
  if (!dungeonId || !LocationUtil.shared.isFunOpened(TEAM_FUNCTION)) return;
  // The level comes as text, hence Number; a player exactly at it may join.
  if (playerService.userInfo.level < Number(level)) Tips.shared.showTips(LANG('fabao.levelDes'));
  else if (mayTeamUp()) teamdungeonService.joinTeamdungeon(dungeonId, teamUid, true);
});
