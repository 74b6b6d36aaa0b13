/*
 * Checks isServerFull against the test world's list of servers, once for a user without a role and
 * once with a role on server 2. The clock is moved on so that age counts against the older
 * servers.
 */
import { HOME_SID, serversOf } from '@server/gate/servers';
import { DAY } from '@server/kit/calendar';
import { openTestWorld } from '@server/testing/openTestWorld';
import { TEST_TIME } from '@server/testing/testTime';
import { expect, test, vi } from 'vitest';
import { ServerStatus } from '@/core/const/login';
import { UserInfo } from '@/services/player/UserInfo';
import { isServerFull } from './isServerFull';

test('who has a role elsewhere finds old servers full, but neither the newest open one nor the last of the list', async () => {
  const world = await openTestWorld({ features: [] });
  const servers = world.turn(serversOf);
  const user = new UserInfo();
  const fullOnes = () => servers.map(({ sid }) => sid).filter(sid => isServerFull(user, sid));
  user.setServerLists(servers);
  // Five days exceed the three for which a server stays open to everyone, yet without a role none
  // counts as full.
  vi.setSystemTime(TEST_TIME + 5 * DAY);
  expect(fullOnes()).toEqual([]);

  user.setRoles([{ sid: '2' }]);
  expect(fullOnes()).toEqual(['1', '3', '4', '5', '6', '7', '8', '9']);

  // While all are closed, it is the gate that says why.
  user.setServerLists(servers.slice(0, 10).map(server => ({ ...server, status: ServerStatus.Close })));
  // The last entry of the shortened list passes whatever its status.
  expect(isServerFull(user, HOME_SID)).toBe(false);
});
