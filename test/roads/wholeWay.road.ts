import { SCREENS } from '@test/support/browser';
import { createRole, entered, pickServer, reachGate, signIn } from '@test/support/login';
import type { Player } from '@test/support/Player';
import { usePlayground } from '@test/support/usePlayground';
import { expect, test } from 'vitest';
import type { MapSceneScript } from '@/game/module/map/MapSceneScript';

const playground = await usePlayground();

/** Pictures of the way are left in build/shots, for eyes to judge. */
test.each([
  ['phone', '云中鹤'],
  ['design', '林间风'],
  ['tall', '江上月'],
  ['desktop', '山外山'],
] as const)(
  'from the first page to the story, a fight and a window, twice, on the %s screen',
  async (screen, nick) => {
    const player = await playground.join('', SCREENS[screen]);
    const look = async (step: string, ...targets: string[]) => {
      for (const target of targets) await expectWholeOnScreen(player, target);
      await player.shot(`way-${screen}-${step}`);
    };

    await look('1-account', 'inputAccount', 'btnLogin');
    await signIn(player, screen);
    await createRoleAfterLooking();
    await visitStory();

    playground.world.loseLines();
    await player.sees('已经断开连接');
    await player.tap('btnOk');
    await reachGate(player, screen);
    await look('5-gate', 'boxServer', 'btnStart');
    await pickServer(player, '最近登录', '10区 云海仙踪');
    await player.tap('btnStart');
    await visitStory();
    expect(player.errors.filter(error => error !== '重启游戏')).toEqual([]);

    async function createRoleAfterLooking(): Promise<void> {
      await look('2-role', 'inputName', 'CreateRoleView/btnStart');
      await createRole(player, nick);
    }

    async function visitStory(): Promise<void> {
      expect(await entered(player)).toEqual({ nick, sid: '10' });
      await player.until('the role stands on the map and another player walks there', someoneWalks);
      await look('3-story', 'imageBoss', 'chapterInfo', 'ImageHead', `MainTitle/${nick}`);
      await player.sees('1/1');
      await player.tap('ImageHead');
      await player.tap('更改头像');
      await look('4-list', 'candidates', '选择并保存', 'UserChangeHeadView/btnClose');
      await player.tap('UserChangeHeadView/btnClose');
      await player.misses('candidates');
      await player.tap('UserInfoView/btnClose');
    }
  },
);

/** Runs in the page. */
function someoneWalks(): boolean {
  const view = vantreth.byName('LocationUtil')?.shared.getLocationView(1002);
  const scene = view?.getComponent<MapSceneScript>('game/module/map/MapSceneScript');
  const role = scene?.getMainPlayer();
  return Boolean(role && scene?.getAllPlayers().some(other => other !== role && other.isElementMove()));
}

async function expectWholeOnScreen(player: Player, target: string): Promise<void> {
  await player.locate(target);
  const room = await player.page.evaluate(name => {
    const node = vantreth.find(name)!;
    const from = node.toGlobal({ x: 0, y: 0 });
    const to = node.toGlobal({ x: node.width, y: node.height });
    return Math.min(from.x, from.y, vantreth.stage.width - to.x, vantreth.stage.height - to.y);
  }, target);
  expect(room, `the room between ${target} and the screen's edge`).toBeGreaterThanOrEqual(0);
}
