import { SCREENS } from '@test/support/browser';
import { createRole, entered, PASSWORD, pickServer, reachGate, restart, signIn } from '@test/support/login';
import { usePlayground } from '@test/support/usePlayground';
import { expect, test } from 'vitest';
import { ResourceId } from '@/core/const/items';

const playground = await usePlayground();

test('a new player registers and enters, comes back to the gate, and starts anew on another server', async () => {
  const player = await playground.join();
  await signIn(player, 'wanderer');
  await createRole(player, '云中鹤');
  expect(await entered(player)).toEqual({ nick: '云中鹤', sid: '10' });

  await player.visit(playground.url);
  await player.sees('wanderer');
  await reachGate(player, 'wanderer');
  await player.sees('10区 云海仙踪');
  await player.tap('btnPrivacy');
  await player.sees('从不保存密码');
  await player.tap('btnClose');

  await pickServer(player, '1-6区', '1区 青云初见');
  await player.tap('btnStart');
  await player.sees('服务器人数已满');
  await player.tap('btnOk');

  await pickServer(player, '7-12区', '9区 星河垂钓');
  await player.tap('btnStart');
  await createRole(player, '星河客');
  expect(await entered(player)).toEqual({ nick: '星河客', sid: '9' });

  await player.visit(playground.url);
  await reachGate(player, 'wanderer');
  await player.sees('9区 星河垂钓');
  await pickServer(player, '最近登录', '10区 云海仙踪');
  await player.tap('btnStart');
  expect(await entered(player)).toEqual({ nick: '云中鹤', sid: '10' });
  expect(player.errors).toEqual([]);
});

test('for a player who only waits, the countdown creates the role, with another name if the first is taken', async () => {
  const first = await playground.join();
  await signIn(first, 'early');
  await createRole(first, '捷足先登');
  await entered(first);

  const player = await playground.join();
  await signIn(player, 'idle');
  await player.type('inputName', '捷足先登');
  const secondsLeft = Number.parseInt((await player.texts()).find(text => /^\d+s$/.test(text)) ?? '', 10);
  await player.pass((secondsLeft - 5) * 1000);
  expect(playground.world.store.rolesOfAccount('idle')).toEqual([]);
  await player.pass(6000);
  expect((await entered(player)).nick).not.toBe('捷足先登');
  expect(playground.world.store.rolesOfAccount('idle')).toHaveLength(1);
});

test('the game restarts twice in a row, and the next account sees nothing of the first', async () => {
  const player = await playground.join('?as=rich');
  const belongings = () =>
    player.page.evaluate(diamond => {
      const { playerService, resourceService } = vantreth.services;
      const { level, clientData } = playerService.userInfo;
      return { level, diamonds: resourceService.getUserCountById(diamond), clientData };
    }, ResourceId.Diamond);
  const rich = await entered(player);
  await player.page.evaluate(() => vantreth.byName('GameSound')?.turnSoundOff());
  const riches = await belongings();

  for (const _ of [1, 2]) {
    await restart(player);
    await reachGate(player, 'rich', playground.world.settings.preparedPassword);
    await player.tap('btnStart');
    expect(await entered(player)).toEqual(rich);
    expect(await belongings()).toEqual(riches);
  }

  await restart(player);
  await signIn(player, 'pauper');
  await createRole(player, '两袖清风');
  expect((await entered(player)).nick).toBe('两袖清风');
  const little = await belongings();
  expect(little.level).toBe(1);
  expect(little.diamonds).toBeLessThan(riches.diamonds);
  expect(little.clientData).not.toHaveProperty('CommonCloseSound');
  expect(player.errors.filter(error => error !== '重启游戏')).toEqual([]);
});

test('the password goes to the gate once, and nowhere else', async () => {
  const player = await playground.seat();
  const told: string[] = [];
  const hear = (where: string, text: unknown) => String(text).includes(PASSWORD) && told.push(where);
  player.page.on('request', request => hear(new URL(request.url()).pathname, request.postData()));
  player.page.on('websocket', socket => socket.on('framesent', ({ payload }) => hear('socket', payload)));
  player.page.on('console', line => hear('console', line.text()));

  await player.visit(playground.url);
  await signIn(player, 'careful');
  await createRole(player, '守口如瓶');
  await entered(player);
  hear(
    'page',
    await player.page.evaluate(() =>
      JSON.stringify([localStorage, vantreth.services.playerService.userInfo]),
    ),
  );
  expect(told).toEqual(['/gate/queryServer']);
});

test.each(Object.entries(SCREENS))(
  'on the %s screen every control of the road is within reach',
  async (name, screen) => {
    const player = await playground.join('', screen);
    await signIn(player, name);
    await player.tap('btnFemale');
    await player.finds('markFemale');
    await player.tap('btnBack');
    await player.sees('开服公告');
    await player.tap('btnClose');
    await player.tap('btnNotice');
    await player.tap('btnClose');
    await player.tap('btnStart');
    await createRole(player, name);
    expect(await entered(player)).toEqual({ nick: name, sid: '10' });
  },
);
