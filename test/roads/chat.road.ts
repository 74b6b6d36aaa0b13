import { usePlayground } from '@test/support/usePlayground';
import { expect, test } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';

const playground = await usePlayground();

const { ChatMainView, ChatFriendMain } = LocationIds.Chat;

test('two browsers talk and become friends, and a line that arrives leaves the keyboard where it is', async () => {
  const [ann, bob] = await Promise.all([playground.arrive('rich'), playground.arrive('lv30')]);
  await bob.page.evaluate(() => windows.prepareState({ gm: ['level 40'] }));
  await Promise.all([ann, bob].map(player => player.open(ChatMainView)));
  await bob.tap('inputChat');
  await bob.page.keyboard.insertText('写到');
  await ann.type('inputChat', '道友好🎉');
  await ann.tap('发送');
  await bob.sees('道友好🎉');
  await bob.page.keyboard.insertText('一半');
  await bob.page.keyboard.press('Enter');
  await ann.sees('写到一半');

  await Promise.all([ann, bob].map(player => player.open(ChatFriendMain)));
  await ann.tap('tabs/推荐');
  await ann.type('inputName', await bob.nick());
  await ann.tap('btnFind');
  await ann.misses('btnApply#1');
  await ann.tap('btnApply');
  await ann.tap('tabs/好友');
  await bob.tap('tabs/申请');
  await bob.sees(await ann.nick());
  await bob.tap('全部同意');
  await ann.sees('12/50');
  expect([...ann.errors, ...bob.errors]).toEqual([]);
});
