import { usePlayground } from '@test/support/usePlayground';
import { expect, test } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { MainCityMapID } from '@/core/const/map';
import type { Player } from '../support/Player';

const playground = await usePlayground();

const { ChatMainView, ChatFriendMain } = LocationIds.Chat;

async function arrive(account: string): Promise<Player> {
  const player = await playground.join(`?as=${account}&map=${MainCityMapID}`);
  await player.page.evaluate(() => vantreth.drawEvery(60_000));
  await player.until('the game stands', () => globalThis.addressOpened);
  return player;
}

async function open({ page }: Player, viewId: number): Promise<void> {
  await page.evaluate(() => windows.closeAll());
  await page.evaluate(id => windows.open(id), viewId);
}

const nickOf = ({ page }: Player) => page.evaluate(() => vantreth.services.playerService.userInfo.nick);

test('two browsers talk and become friends, and a line that arrives leaves the keyboard where it is', async () => {
  const [ann, bob] = await Promise.all([arrive('rich'), arrive('lv30')]);
  await bob.page.evaluate(() => windows.prepareState({ gm: ['level 40'] }));
  await Promise.all([ann, bob].map(player => open(player, ChatMainView)));
  await bob.tap('inputChat');
  await bob.page.keyboard.insertText('写到');
  await ann.type('inputChat', '道友好🎉');
  await ann.tap('发送');
  await bob.sees('道友好🎉');
  await bob.page.keyboard.insertText('一半');
  await bob.page.keyboard.press('Enter');
  await ann.sees('写到一半');

  await Promise.all([ann, bob].map(player => open(player, ChatFriendMain)));
  await ann.tap('tabs/推荐');
  await ann.type('inputName', await nickOf(bob));
  await ann.tap('btnFind');
  await ann.misses('btnApply#1');
  await ann.tap('btnApply');
  await ann.tap('tabs/好友');
  await bob.tap('tabs/申请');
  await bob.sees(await nickOf(ann));
  await bob.tap('全部同意');
  await ann.sees('12/50');
  expect([...ann.errors, ...bob.errors]).toEqual([]);
});
