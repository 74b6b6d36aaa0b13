import { LocationIds } from '@/core/const/LocationIds';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';

const LONGEST_NICK = '欧阳慕容司马';

const asItIs = () => ({});

/** These windows take no arguments: they show the role, so the role is changed. That uses up the free rename. */
async function renamed(): Promise<object> {
  const { playerService } = ServiceCenter;
  if (playerService.userInfo.nick === LONGEST_NICK) return {};
  await playerService.playerReName(LONGEST_NICK);
  return {};
}

export default {
  [LocationIds.Main.UserInfoView]: { full: asItIs, long: renamed, beginner: { as: 'new', gm: ['level 9'] } },
  [LocationIds.Main.UserReNameView]: { free: { as: 'new' }, paid: renamed },
  [LocationIds.Main.UserChangeHeadView]: { full: asItIs, locked: { as: 'new' } },
  [LocationIds.Main.UserExchangeCodeView]: { empty: asItIs },
} satisfies WindowSamples;
