import { createHash } from 'node:crypto';
import { describe, expect, test, vi } from 'vitest';
import { BehaviorFrom, BranchStep } from '@/core/const/login';
import { http } from '@/framework/adapter/platform/http';
import { page as hostPage } from '@/framework/adapter/platform/page';
import { GameManager } from '@/game/GameManager';
import type { WechatMiniGameSdk } from '@/game/sdk/vek/WechatMiniGameSdk';
import { LoginLogic } from '@/services/login/LoginLogic';
import { containersOf } from '../support/tables';
import { PRODUCT } from './expected';
import { type Visit, visit } from './Visit';

const [SHARE, DESKTOP, SUBSCRIBE, SVIP, OTHER] = [20119, 20121, 20122, 20123, 20100];
const [SHARE_REWARD, DESKTOP_REWARD, SUBSCRIBE_REWARD] = [24001, 24002, 24003];
const ENTRY = { title: '来', imgUrl: 'a.png' };
const fn = expect.any(Function);

/** At the create-role screen, with the record of calls empty. */
async function loggedIn(...given: Parameters<typeof visit>): Promise<Visit> {
  const page = await visit(...given);
  await page.start();
  await page.waitFor('CreateRoleView');
  await page.heard();
  return page;
}

const makersSdk = () => hostPage.global('VekSDk')!.prototype;

test.each([
  ['qqmin', '', [SHARE, DESKTOP, SUBSCRIBE, OTHER]],
  ['wechat', '', [SHARE, SUBSCRIBE, OTHER]],
  ['vekh5', 'brelan', [SHARE, SUBSCRIBE, SVIP, OTHER]],
  ['vekh5', 'qelm', [OTHER]],
  ['quick', '', [OTHER]],
])('%s %s shows the entrances that it serves', async (platform, channel, shown) => {
  const { sdk } = await loggedIn(platform, { channel });
  const ids = [SHARE, DESKTOP, SUBSCRIBE, SVIP, OTHER];
  const tables = containersOf({ cfgMainEnter: ids.map(id => ({ id })) });
  expect(ids.filter(id => sdk.isIconVisible(tables.coreContainer.getEnterDefine(id)!))).toEqual(shown);
});

test.each([
  ['brelan', 1, ['veksdk.showSVIP']],
  ['qelm', 0, []],
])('the channel %s, whose check would answer %i, hides the SVIP entrance', async (channel, code, opened) => {
  const page = await visit('vekh5', { channel });
  vi.spyOn(hostPage.global('veksdk')!, 'checkCPS').mockImplementation(({ callback }) => callback(code));
  await page.start();
  await page.heard();
  const tables = containersOf({ cfgMainEnter: [{ id: SVIP }] });
  expect(page.sdk.isIconVisible(tables.coreContainer.getEnterDefine(SVIP)!)).toBe(false);
  page.sdk.callMethod('openSVIP');
  expect((await page.heard()).map(([name]) => name)).toEqual(opened);
});

describe('share, shortcut and subscription', () => {
  const askAll = ({ sdk }: Visit) => {
    sdk.shareMsg(BehaviorFrom.Resource);
    sdk.addToDesktop();
    sdk.subscribe();
    sdk.callMethod('openSVIP');
  };
  const once = [SHARE_REWARD, DESKTOP_REWARD, SUBSCRIBE_REWARD];

  test.each([
    {
      platform: 'qqmin',
      calls: [
        ['VekSDk.shareApp', ENTRY],
        ['VekSDk.saveAppToDesktop'],
        ['VekSDk.subscribeAppMsg', { tmplIds: ['<qqTemplateId>'] }],
      ],
      rewards: once,
    },
    {
      platform: 'wechat',
      calls: [
        ['VekSDk.shareApp', { ...ENTRY, query: 'from=resource' }],
        ['VekSDk.saveAppToDesktop'],
        ['VekSDk.subscribeMessage', { tmplIds: ['<wechatTemplateId>'] }],
      ],
      rewards: once,
    },
    {
      platform: 'vekh5',
      calls: [
        ['veksdk.showShare'],
        ['veksdk.desktop', fn],
        ['veksdk.showFocus'],
        ['veksdk.showSVIP', { callback: fn }],
      ],
      rewards: [SHARE_REWARD, SUBSCRIBE_REWARD, ...once],
    },
  ])('reach $platform and earn their rewards', async ({ platform, calls, rewards }) => {
    const page = await loggedIn(platform, { shareList: [ENTRY] });
    askAll(page);
    expect(await page.heard()).toEqual(calls);
    expect(await page.rewards()).toEqual(rewards);
  });

  test('earn nothing when refused, and the refusal is logged without the keys it repeats', async () => {
    const page = await loggedIn('qqmin');
    const refusal = { code: 7, msg: 'cancelled', request: { signKey: '<vekSignKey>' } };
    const [shareApp] = ['shareApp', 'saveAppToDesktop', 'subscribeAppMsg'].map(name =>
      vi.spyOn(makersSdk(), name).mockRejectedValue(refusal),
    );
    shareApp.mockRejectedValue('cancelled');
    askAll(page);
    expect(await page.rewards()).toEqual([]);
    expect(page.log.filter(line => line.includes('cancelled'))).toHaveLength(3);
    expect(page.log.join()).not.toContain('<vekSignKey>');
    expect(shareApp).toHaveBeenCalledWith({
      title: 'VIP全免费，伙伴合体小妖也要做大王！',
      imgUrl: expect.stringMatching(/^<sharePictureHost>\/share\/qq[12]\.png$/),
    });
  });

  test("WeChat's analytics follow a share from the window to the friend", async () => {
    const page = await visit('wechat');
    vi.spyOn(hostPage.global('wx')!, 'getLaunchOptionsSync').mockReturnValue({ from: 'achievement' });
    await page.start();
    expect((await page.heard())[0]).toEqual([
      'wx.shareAppMessage',
      { query: 'wxgamebranchid=<wechatAchievementBranchId>' },
    ]);
    const sdk = page.sdk as WechatMiniGameSdk;
    sdk.reportUserBehavior(BehaviorFrom.Resource, BranchStep.Asked);
    sdk.reportUserBehavior('elsewhere', BranchStep.Shown);
    expect(await page.heard()).toEqual([
      ['wx.reportUserBehaviorBranchAnalytics', { branchId: '<wechatResourceBranchId>', eventType: 2 }],
    ]);
  });
});

describe('texts', () => {
  test('a mini-game takes the first name that passes, and a failed check is a refusal', async () => {
    const { sdk } = await loggedIn('wechat');
    const check = vi.spyOn(makersSdk(), 'qzMsgCheck');
    check.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce({ errno: 87014 });
    expect(await sdk.pickName(['甲', '乙', '丙', '丁'])).toBe('丙');
    check.mockRejectedValue(new Error('offline'));
    expect([await sdk.checkString('甲'), await sdk.pickName(['甲'])]).toEqual([false, undefined]);
  });

  test("the channel qelm asks its service, which passes a text with '{}' alone", async () => {
    const { sdk } = await loggedIn('vekh5', { channel: 'qelm' });
    const send = vi.spyOn(http, 'send').mockRejectedValue(new Error('offline'));
    for (const text of ['{}', '{"hit":1}']) send.mockResolvedValueOnce({ status: 200, text });
    const check = () => sdk.checkString('云&a=1');
    expect([await check(), await check(), await check()]).toEqual([true, false, false]);
    const sig = createHash('md5').update('<textCheckKey>云&a=1').digest('hex');
    const url = `<textCheckUrl>?toCheck=%E4%BA%91%26a%3D1&byPinyin=true&app=pobr&sig=${sig}`;
    expect(send).toHaveBeenCalledWith({ method: 'GET', url });
  });
});

describe('a start that goes wrong', () => {
  test('without the subpackage the player is offered a restart, which tries again', async () => {
    const page = await visit('qqmin');
    const VekSDk = hostPage.global('VekSDk');
    hostPage.setGlobal('VekSDk', undefined);
    vi.spyOn(hostPage.global('qq')!, 'loadSubpackage').mockImplementationOnce(({ fail }) => fail?.({}));
    await page.start();
    await page.waitFor('分包加载失败，点击确定重新加载');
    hostPage.setGlobal('VekSDk', VekSDk);
    await page.tap('btnOk');
    await page.waitFor('CreateRoleView');
  });

  test.each([
    ['qqmin', false],
    ['wechat', true],
  ])('%s goes on with an SDK that refused to start: %s', async (platform, goesOn) => {
    const page = await visit(platform);
    vi.spyOn(makersSdk(), 'init').mockResolvedValue({ code: 1, errno: 1 });
    await page.start();
    expect(Boolean(page.find('CreateRoleView'))).toBe(goesOn);
  });

  test('a Torvik SDK that fails to start is never asked for a login', async () => {
    const page = await visit('torvik');
    vi.spyOn(hostPage.global('TorvikSDK')!, 'init').mockImplementation(({ onFail }) => onFail({ code: 3 }));
    await page.start();
    await page.waitFor('游戏启动失败，请重试！');
    expect((await page.heard()).map(([name]) => name)).not.toContain('TorvikSDK.login');
  });

  test.each([
    ['cancel', true],
    ['banned', false],
  ])('QuickSDK asks again after "%s": %s', async (message, asksAgain) => {
    const page = await visit('quick');
    vi.spyOn(hostPage.global('QuickSDK')!, 'login').mockImplementationOnce(answer =>
      answer({ status: false, message }),
    );
    await page.start();
    expect(Boolean(page.find('CreateRoleView'))).toBe(asksAgain);
  });

  test.each([
    ['quickApk', '{"success":"no"}', 2],
    ['quickApk', 'no JSON', 1],
    ['torvikApk', 'no JSON', 1],
  ])('%s, answered %s, asks %i times and lets nobody in', async (platform, text, times) => {
    const page = await visit(platform);
    const call = vi.fn().mockImplementationOnce((_method, _argument, answer) => answer(text));
    hostPage.setGlobal('appShell', { createClass: () => ({ call }) });
    await page.start();
    expect(call).toHaveBeenCalledTimes(times);
    expect(LoginLogic.getInstance().userInfo.param).toBeUndefined();
  });
});

test.each([
  ['qqmin', '--mock-qqmin'],
  ['wechat', '--mock-wechat'],
  ['vekh5', '--mock-qqmin'],
])('with the mock, %s logs in as %s and leaves runtime and SDK alone', async (platform, account) => {
  const page = await visit(platform, { mockSdk: true });
  await page.start();
  await page.waitFor('CreateRoleView');
  expect(LoginLogic.getInstance().userInfo.openId).toBe(account);
  const asked = (await page.heard()).map(([name]) => name);
  expect(asked.filter(name => !/getOpenDataContext|getLaunchOptions|authorize/.test(name))).toEqual([]);
});

test.each([
  ['vekh5', 1],
  ['torvik', 1],
  ['torvikApk', 0],
])('a restart on %s reloads the page %i times', async (platform, reloads) => {
  const page = await loggedIn(platform);
  const reload = vi.spyOn(hostPage, 'reload').mockImplementation(() => {});
  GameManager.getInstance().restart();
  await page.pass(100);
  expect(reload).toHaveBeenCalledTimes(reloads);
});

test.each([
  ['qqmin', [['openDataContext.postMessage', { command: 'setTowerofBabel', floor: 12 }]]],
  ['wechat', []],
])("the tower's floor goes to %s", async (platform, calls) => {
  const page = await loggedIn(platform);
  await page.sdk.reportData('TowerofBabel', 12);
  expect(await page.heard()).toEqual(calls);
});

test.each([
  ['dev', { productID: 'trial', totalPrice: 7 }],
  ['product', { productID: '2', totalPrice: 3000 }],
])('in the environment %s a product without an id of its own is sold as %o', async (env, sold) => {
  const page = await loggedIn('torvikApk', { env, testItemID: 'trial', testRMB: 0.07 });
  LoginLogic.getInstance().userInfo.sid = 's1a02';
  page.sdk.recharge('', { ...PRODUCT, itemId: '' }, '{"ext":"x"}');
  const [[, , order]] = await page.heard();
  expect(JSON.parse(order as string)).toMatchObject({ ...sold, serverId: 102 });
});
