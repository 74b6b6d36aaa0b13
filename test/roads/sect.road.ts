import { TEST_TIME } from '@server/testing/testTime';
import { usePlayground } from '@test/support/usePlayground';
import { expect, test } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import type { Player } from '../support/Player';

// The world's clock stands: a robot who joined would close the menu under the master's finger.
const playground = await usePlayground({ realTime: () => TEST_TIME });

const { Chat, Sect } = LocationIds;
const NAME = '问心斋';

async function arrive(account: string): Promise<Player> {
  const player = await playground.arrive(account);
  const gm = ['task 0', 'level 40', `give ${ResourceId.Diamond} 200`];
  await player.page.evaluate(state => windows.prepareState(state), { gm });
  return player;
}

async function say(player: Player, line: string): Promise<void> {
  await player.type('inputChat', line);
  await player.tap('发送');
}

async function apply(player: Player): Promise<void> {
  await player.type('inputName', NAME);
  await player.tap('btnSearch');
  await player.misses('SectListItem#1');
  await player.tap('SectListItem#0/申请');
  await player.finds('hall');
}

async function decideOn(master: Player, nick: string, action: string): Promise<void> {
  await master.finds(`members/${nick}`);
  await master.tap('members/btnSet');
  await master.tap(`imageActions/${action}`);
}

test('two browsers found and join a sect, talk, promote, kick and dismiss, each seeing the other’s step', async () => {
  const [ann, bob] = await Promise.all([arrive('new'), arrive('lv30')]);
  const both = (step: (player: Player) => Promise<unknown>) => Promise.all([ann, bob].map(step));
  const [annsNick, bobsNick] = [await ann.nick(), await bob.nick()];
  await both(player => player.open(Sect.SectMainView));
  await ann.tap('创建宗门');
  await ann.type('SectCreateView/inputName', NAME);
  await ann.type('inputFlagName', '心');
  await ann.tap('创建');
  await ann.tap('tabs/成员信息');

  await bob.tap('tabs/宗门列表');
  await bob.tap('退出宗门');
  await bob.tap('确定');
  await bob.misses('SectMainView');
  await bob.open(Sect.SectMainView);
  await apply(bob);
  await bob.misses('btnNotice');
  await decideOn(ann, bobsNick, '长老');
  await bob.finds('btnNotice');

  await both(player => player.open(Chat.ChatMainView));
  await both(player => player.tap('tabs/宗门'));
  await say(ann, '今晚蟠桃会见');
  await bob.sees('今晚蟠桃会见');

  await both(player => player.open(Chat.ChatFriendMain));
  await bob.tap('tabs/推荐');
  await bob.type('inputName', annsNick);
  await bob.tap('btnFind');
  await bob.misses('btnApply#1');
  await bob.tap('btnApply');
  await bob.tap('tabs/好友');
  await ann.tap('tabs/申请');
  await ann.sees(bobsNick);
  await ann.tap('全部同意');
  await ann.tap('tabs/好友');
  await ann.tap(`ChatFriendMain/${bobsNick}`);
  await ann.tap('私聊');
  await say(ann, '只说与你听');
  await bob.tap(`ChatFriendMain/${annsNick}`);
  await bob.tap('私聊');
  await bob.sees('只说与你听');
  await say(bob, '记下了');
  await ann.sees('记下了');

  await both(player => player.open(Sect.SectMainView));
  await ann.tap('tabs/成员信息');
  await decideOn(ann, bobsNick, '踢出');
  await bob.finds('一键申请');
  await ann.misses(`members/${bobsNick}`);

  await apply(bob);
  await ann.finds(`members/${bobsNick}`);
  await ann.tap('tabs/宗门列表');
  await ann.tap('解散宗门');
  await ann.tap('确定');
  await bob.finds('SectListItem#1');
  await bob.misses(`list/rows/${NAME}`);
  await bob.finds('一键申请');
  expect([...ann.errors, ...bob.errors]).toEqual([]);
});
