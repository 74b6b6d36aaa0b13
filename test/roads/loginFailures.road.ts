import { pack } from '@content/text/login.text';
import { createRole, entered, pickServer, reachGate, signIn } from '@test/support/login';
import type { Player } from '@test/support/Player';
import { usePlayground } from '@test/support/usePlayground';
import type { Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { entryErrors } from '@/core/const/entryErrors';
import { ResultCode } from '@/net/ResultCode';

const playground = await usePlayground();
const { world } = playground;

/** Waits for an alert with these words and presses its OK. */
async function confirm(player: Player, words: string): Promise<void> {
  await player.finds('btnOk');
  await player.sees(words);
  await player.tap('btnOk');
}

/** The world behaves again, and the alert's button leads by a restart into the game. */
async function recover(player: Player, words: string): Promise<void> {
  await player.sees(words);
  world.resetSwitches();
  await confirm(player, words);
  await reachGate(player, 'rich', world.settings.preparedPassword);
  await player.tap('btnStart');
  await entered(player);
}

async function richAtGate(): Promise<Player> {
  const player = await playground.join();
  await reachGate(player, 'rich', world.settings.preparedPassword);
  return player;
}

function countRequests(player: Player, path: string): () => number {
  let count = 0;
  player.page.on('request', request => request.url().endsWith(path) && count++);
  return () => count;
}

test('a gate that is down is asked seven times; after the restart it is back', async () => {
  const player = await playground.join();
  const attempts = countRequests(player, 'gate/queryServer');
  world.switches.gateDown = true;
  await signIn(player, 'patient');
  await player.sees('网络不稳定，请重新连接！');
  expect(attempts()).toBe(7);
  await recover(player, '网络不稳定');
});

test('a gate that goes down before the server choice offers the restart over the loading screen', async () => {
  const player = await richAtGate();
  world.switches.gateDown = true;
  await player.tap('btnStart');
  await player.finds('LoadingGameView');
  await recover(player, '请求服务器地址失败！');
});

test('a server choice that hangs is made anew after ten seconds, and what comes of the first is not heard', async () => {
  const player = await playground.join();
  await signIn(player, 'undaunted');
  await player.tap('btnBack');
  await player.tap('NoticeView/btnClose');
  const hanging: Route[] = [];
  // However long the machine takes, the first request doesn't end by itself.
  await player.page.evaluate(() => {
    const { fetch } = globalThis;
    globalThis.fetch = (url, init) => fetch(url, { ...init, signal: null });
  });
  await player.page.route('**/gate/selectServer', route => void hanging.push(route), { times: 1 });
  await player.tap('btnStart');
  await player.pass(10_000);
  await player.tap('btnStart');
  await player.finds('CreateRoleView');
  await hanging[0].fulfill({ status: 400, body: String(ResultCode.Maintenance) });
  await createRole(player, '百折不回');
  expect((await entered(player)).nick).toBe('百折不回');
  expect((await player.texts()).join()).not.toContain('服务器正在维护');
});

test('a gate that never answers times out after 30 seconds', async () => {
  const player = await playground.join();
  await player.page.route('**/gate/queryServer', () => {}, { times: 1 });
  await signIn(player, 'patient');
  await player.pass(30_000);
  await recover(player, '请求服务器初列表超时');
});

test('each known code of the gate is told without a second attempt, and the form can be sent again', async () => {
  const player = await playground.join();
  const attempts = countRequests(player, 'gate/queryServer');
  for (const [code, key] of entryErrors) {
    world.switches.gateCode = code;
    await signIn(player, 'patient');
    await player.finds(`LoginAlertView/${pack[key as keyof typeof pack]?.[0] ?? key}`);
    await player.tap('btnOk');
  }
  expect(attempts()).toBe(entryErrors.size);

  world.resetSwitches();
  await signIn(player, 'rich', 'a wrong guess');
  await confirm(player, '账号验证失败');
  await reachGate(player, 'rich', world.settings.preparedPassword);
});

test('a refused server choice or login leads back to the gate; a fatal one to the restart', async () => {
  const player = await richAtGate();
  world.switches.gateCode = ResultCode.Maintenance;
  await player.tap('btnStart');
  await confirm(player, '服务器正在维护');
  await player.tap('NoticeView/btnClose');

  world.resetSwitches();
  world.switches.refuse['entry.CSLogin'] = ResultCode.NoRole;
  await player.tap('btnStart');
  await player.tap('NoticeView/btnClose');

  world.switches.refuse['entry.CSLogin'] = ResultCode.NotVerified;
  await player.tap('btnStart');
  await recover(player, '账号验证失败');
});

test('names that are too long or taken are told; on a full server the countdown gives up', async () => {
  world.gate.prepare('rich');
  const player = await playground.seat();
  let creations = 0;
  player.page.on('websocket', socket =>
    socket.on('framesent', ({ payload }) => String(payload).includes('CSCreateRole') && creations++),
  );
  await player.visit(playground.url);
  await signIn(player, 'latecomer');
  await createRole(player, '一二三四五六七');
  await player.sees('名字最多6个汉字');
  await player.pass(3000);
  await createRole(player, '万宝真君');
  await player.sees('这个名字已有人使用');

  world.switches.serverFull = true;
  await player.type('inputName', '姗姗来迟');
  await player.pass(41_000);
  await player.sees('服务器人数已满!');
  await player.pass(5000);
  world.resetSwitches();
  await createRole(player, '后来居上');
  expect((await entered(player)).nick).toBe('后来居上');
  expect(creations).toBe(3);
});

test('a socket that will not open is tried again until it does', async () => {
  const player = await richAtGate();
  world.switches.socketClosed = true;
  const failed = () => player.page.waitForEvent('console', line => line.text().includes('errorHandler'));
  await Promise.all([failed(), player.tap('btnStart')]);
  await failed();
  world.resetSwitches();
  await entered(player);
});

test('a creation that waits for its socket is dropped with its screen, and never reaches another server', async () => {
  world.switches.socketClosed = true;
  const player = await playground.join();
  await signIn(player, 'fickle');
  await player.type('inputName', '见异思迁');
  await player.tap('CreateRoleView/btnStart');
  await player.tap('btnBack');
  await player.tap('NoticeView/btnClose');
  world.resetSwitches();
  await pickServer(player, '7-12区', '9区 星河垂钓');
  await player.tap('btnStart');
  await createRole(player, '从一而终');
  expect(await entered(player)).toEqual({ nick: '从一而终', sid: '9' });
  expect(world.store.rolesOfAccount('fickle')).toHaveLength(1);
});

test('a creation that has waited five seconds for its socket says so, and goes on when it opens', async () => {
  world.switches.socketClosed = true;
  const player = await playground.join();
  await signIn(player, 'steadfast');
  await createRole(player, '守得云开');
  await player.pass(5000);
  await player.sees('网络断开连接！');
  world.resetSwitches();
  expect((await entered(player)).nick).toBe('守得云开');
});

test('a line lost while loading, and one lost in the game, offer the restart', async () => {
  world.switches.loseLineOn = ['bag.CSBagQuery'];
  const player = await playground.join('?as=rich');
  await recover(player, '网络断开连接！');
  world.loseLines();
  await recover(player, '已经断开连接');
});

test('the older of two pages is told that its account plays elsewhere, be it loading or in the game', async () => {
  world.switches.unanswered = ['bag.CSBagQuery'];
  const loading = await playground.join('?as=rich');
  await loading.until('the bag is waited for', () => vantreth.services.materialService?.status === 1);
  world.resetSwitches();
  const player = await playground.arrive('rich');
  await loading.sees('账号已在别处登录');
  await playground.arrive('rich');
  await player.sees('账号已在别处登录');
});

test('an unanswered start query offers the restart after 20 seconds', async () => {
  world.switches.unanswered = ['bag.CSBagQuery'];
  const player = await playground.join('?as=rich');
  await player.until('the bag is waited for', () => vantreth.services.materialService?.status === 1);
  await player.pass(20_000);
  await recover(player, '网络断开连接！');
});

test('in the game an unanswered request shows the overlay after 5 seconds and the restart after 20', async () => {
  const player = await playground.join('?as=rich');
  await entered(player);
  world.switches.unanswered = ['player.CSPlayerClientData'];
  await player.page.evaluate(() => vantreth.byName('GameSound')?.turnSoundOff());
  await player.pass(5000);
  await player.finds('LoadingView');
  expect((await player.texts()).join()).not.toContain('网络超时');
  await player.pass(15_000);
  await recover(player, '网络超时');
});

test('a refused start query does not keep the player out', async () => {
  world.switches.refuse['bag.CSBagQuery'] = ResultCode.ServerError;
  const player = await playground.join('?as=rich');
  await entered(player);
  expect(player.errors.join()).toContain('bag.CSBagQuery');
});

test.each([
  ['env.json', 'env.json'],
  ['view/core/LoadingView.json', 'view/core/LoadingView.scene'],
  ['cfg/config.bin', 'cfg/config.bin'],
])('when %s does not come, the restart alert names it', async (file, named) => {
  const player = await playground.seat();
  await player.page.route(`**/${file}`, route => route.abort());
  await player.visit(`${playground.url}/?as=rich`);
  await player.sees(`资源加载失败：${named}`);
  await player.page.unrouteAll();
  await player.tap('btnOk');
  await player.until('the road begins again', () =>
    ['LoginView', 'GameScene'].some(name => vantreth.find(name)),
  );
});

test('when the main package does not come, the restart alert names it, and the restart fetches it', async () => {
  const player = await playground.seat();
  await player.page.route('**/js/bundle-*', route => route.abort());
  await player.visit(`${playground.url}/?as=rich`);
  await player.sees('资源加载失败：bundle.js');
  await player.page.unrouteAll();
  await recover(player, '资源加载失败');
});

test('a second alert waits for the first, and both are answered', async () => {
  const player = await playground.join();
  await player.finds('LoginView');
  const answers = player.page.evaluate(() => {
    const start = vantreth.byName('GameManager')?.getInstance().startScrit;
    return Promise.all(
      ['甲', '乙'].map(text => new Promise(answer => start?.alert(text, undefined, answer))),
    );
  });
  await player.sees('甲');
  expect(await player.texts()).not.toContain('乙');
  await player.tap('btnCancel');
  await confirm(player, '乙');
  expect(await answers).toEqual([0, 1]);
});

test('a published page reports an uncaught error to the gate', async () => {
  const player = await playground.seat();
  await player.page.addInitScript(() => Object.assign(globalThis, { gDate: '2024-03-05' }));
  await player.visit(`${playground.url}/?as=rich`);
  const { nick } = await entered(player);
  const report = player.page.waitForRequest('**/gate/clientLog');
  await player.page.addScriptTag({ content: 'throw new Error("mishap")' });
  expect((await report).postDataJSON().log).toMatch(new RegExp(`^玩家名字：${nick}<-->uid:.*mishap`));
});

test('a restart without any network still reaches an alert, and the game once it is back', async () => {
  const player = await playground.join('?as=rich');
  await entered(player);
  await player.page.context().setOffline(true);
  world.loseLines();
  await confirm(player, '已经断开连接');
  await player.sees('资源加载失败：env.json');
  await player.page.context().setOffline(false);
  await recover(player, '资源加载失败');
});
