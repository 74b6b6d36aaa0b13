import { grant, resource } from '@server/ledger/grant';
import { createRole, entered, signIn } from '@test/support/login';
import type { Player } from '@test/support/Player';
import { usePlayground } from '@test/support/usePlayground';
import { expect, test } from 'vitest';
import { ResourceId } from '@/core/const/items';

const playground = await usePlayground();

/** While the map loads, the waiting overlay swallows every tap. */
const arrived = (player: Player) =>
  player.until('the map stands', () => Boolean(vantreth.byName('GameMainScript')?.shared?.mapScene));

async function inCity(query: string): Promise<Player> {
  const player = await playground.join(`${query}&map=10000`);
  await player.until('the address is followed', () => globalThis.addressOpened);
  await arrived(player);
  return player;
}

const headOf = (player: Player) =>
  player.page.evaluate(() => vantreth.byName('GameMainScript')?.shared?.mainTitle?.imageHead.skin);

test('a new player enters the story, looks at the heads, loses the line and finds the way back in', async () => {
  const player = await playground.join();
  await signIn(player, 'traveller');
  await createRole(player, '踏云客');
  await player.finds('MainTitle/踏云客');
  await arrived(player);
  await player.tap('ImageHead');
  await player.tap('更改头像');
  await player.finds('candidates/imageLocked');
  expect(player.errors).toEqual([]);

  playground.world.loseLines();
  await player.sees('已经断开连接');
  await player.tap('btnOk');
  await signIn(player, 'traveller');
  await player.tap('btnClose');
  await player.tap('btnStart');
  expect(await entered(player)).toEqual({ nick: '踏云客', sid: '10' });
  await arrived(player);
  await player.tap('ImageHead');
  await player.finds('UserInfoView/踏云客');
});

test('name, head and a gift code are changed and redeemed from the player card, and last', async () => {
  const player = await inCity('?as=rich');
  const firstHead = await headOf(player);
  await player.tap('ImageHead');

  await player.tap('btnReName');
  await player.type('input', '欧阳慕容司马');
  await player.tap('UserReNameView/btnOk');
  await player.finds('UserInfoView/欧阳慕容司马');

  await player.tap('更改头像');
  await player.tap('candidates/imageHead#5');
  await player.tap('选择并保存');
  await expect.poll(() => headOf(player)).not.toBe(firstHead);
  const newHead = await headOf(player);

  const gold = await player.page.evaluate(
    id => vantreth.services.resourceService.getUserCountById(id),
    ResourceId.Gold,
  );
  await player.tap('btnCode');
  await player.type('input', 'WRONG');
  await player.tap('UserExchangeCodeView/btnOk');
  await player.finds('textTips');
  await player.type('input', 'VANTRETH');
  await player.tap('UserExchangeCodeView/btnOk');
  await player.finds(`MainTitle/${gold + 888}`);
  await player.misses('UserExchangeCodeView');

  await player.visit(`${playground.url}/?as=rich`);
  await player.finds('MainTitle/欧阳慕容司马');
  expect(await headOf(player)).toBe(newHead);
});

test('the finder walks the role to a far NPC, who opens his window, and remembers it', async () => {
  const player = await inCity('?as=lv30');
  const cellsToMarket = () =>
    player.page.evaluate(() => {
      const map = vantreth.byName('GameMainScript')?.shared?.mapScene;
      const market = map?.getAllNpcs().find(npc => npc.getElementVo().cid === '105');
      return market && map?.getMainPlayerDistance(market);
    });
  await expect.poll(cellsToMarket).toBeGreaterThan(0);
  const atFirst = (await cellsToMarket())!;
  await player.tap('BoxTitle');
  await player.tap('BoxContaner/拍卖');
  await player.finds('MarketMainView');
  expect(await cellsToMarket()).toBeLessThan(atFirst / 2);

  await player.visit(`${playground.url}/?as=lv30&map=10000`);
  await player.finds('BoxTitle/拍卖');
});

test('level, currency and experience follow what the world grants', async () => {
  const player = await inCity('?as=new');
  const uid = await player.page.evaluate(() => vantreth.services.playerService.userInfo.uid);
  const give = (id: ResourceId, n: number) =>
    playground.world.turn(turn => grant(turn.role(uid)!, [resource(id, n)]));

  give(ResourceId.Diamond, 4321);
  await player.finds('MainTitle/4321');
  give(ResourceId.Exp, 130);
  await player.finds('BoxUserInfo/2');
  give(ResourceId.Exp, 5);
  await player.sees('35/244');
  expect(player.errors).toEqual([]);
});
