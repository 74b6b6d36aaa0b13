/*
 * Plays through the role's windows on the main screen: rename, exchange code, head choice and the
 * music switch. Each test opens a main screen of its own with `openMainScreen`, puts text straight
 * into the input, taps nodes by their path and lets game time pass before it looks at tips, open
 * windows or messages. What was sent is compared as a whole list, so a repeated or unwanted
 * request fails the test as surely as a missing one.
 */
import { openMainScreen } from '@test/support/mainScreen';
import { expect, test, vi } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { pointer, sound, stage } from '@/engine';
import { GameManager } from '@/game/GameManager';
import { SdkBase } from '@/game/sdk/SdkBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { isUnlocked, offeredHeads } from './heads';
import { InputDialog } from './InputDialog';

const { Common, Main } = LocationIds;

test('a rename is free once, then costs diamonds, and a double tap sends it once; a name that the platform rejects is not sent', async () => {
  const { game, gm, session, title } = await openMainScreen('new');
  // Only this one name fails the platform's check, so every other outcome below comes from the
  // game's own rules.
  const sdk = Object.assign(new SdkBase(), { checkString: async (text: string) => text !== '魔头' });
  vi.spyOn(GameManager.getInstance(), 'currentSDK', 'get').mockReturnValue(sdk);
  async function rename(nick: string) {
    // A refused name leaves the window open, and the next call then goes on in it instead of
    // opening another.
    if (!game.find('UserReNameView')) await game.open(Main.UserReNameView);
    // Read before the taps, because a rename that succeeds closes the window and its text with it.
    const isFree = game.texts().includes('首次免费');
    game.find('UserReNameView')!.getComponent(InputDialog)!.input.text = nick;
    // Both taps are begun before either is awaited; one after the other they would not test the
    // double tap.
    await Promise.all([game.tap('UserReNameView/btnOk'), game.tap('UserReNameView/btnOk')]);
    await game.pass(600);
    return { isFree, staysOpen: Boolean(game.find('UserReNameView')), shown: title.labelName.text };
  }

  expect(await rename('魔头')).toMatchObject({ isFree: true, staysOpen: true });
  expect(game.tips()).toContain('名字中含有敏感字符！');
  expect(await rename('云中鹤')).toEqual({ isFree: true, staysOpen: false, shown: '云中鹤' });

  // Without enough diamonds the window goes as well, but the title keeps the old name and a
  // question about recharging appears.
  expect(await rename('穷书生')).toEqual({ isFree: false, staysOpen: false, shown: '云中鹤' });
  expect(game.texts()).toContain('钻石不足是否前往充值?');
  await game.tap('btnCancel');

  await gm('give', ResourceId.Diamond, 205);
  expect(await rename('富家翁')).toEqual({ isFree: false, staysOpen: false, shown: '富家翁' });
  // Of the 205 diamonds given 5 are left, too few for a second charge: the double tap has paid
  // once.
  expect(title.labelDiamond.text).toBe('5');
  // The name that the platform rejects and the one that couldn't be paid for are both absent.
  expect(session.sent('player.CSPlayerRename')).toEqual([{ nick: '云中鹤' }, { nick: '富家翁' }]);
});

test('two quick taps on a name that is refused leave the window open for another', async () => {
  const { game } = await openMainScreen('rich');
  for (const nick of ['云中鹤', '']) {
    await game.open(Main.UserReNameView);
    game.find('UserReNameView')!.getComponent(InputDialog)!.input.text = nick;
    await game.tapHastily('UserReNameView/btnOk', 2);
  }
  expect(game.isOpen(Main.UserReNameView)).toBe(true);
});

test('the dialog of a redeemed code goes once the rewards are closed, also by a tap beside them', async () => {
  const { game } = await openMainScreen('rich');
  // `isOpen` is handed over bare, so it has to work without `game` as its receiver.
  const areOpen = () => [Main.UserExchangeCodeView, Common.RewardPanel].map(game.isOpen);
  await game.open(Main.UserExchangeCodeView);
  game.find('UserExchangeCodeView')!.getComponent(InputDialog)!.input.text = 'VANTRETH';
  await game.tap('UserExchangeCodeView/btnOk');
  await game.pass(600);
  expect(areOpen()).toEqual([true, true]);
  // A point near the corner of the stage, so that the tap lands beside the rewards and not on a
  // button.
  pointer.press(5, 5);
  pointer.release(5, 5);
  await game.settle();
  expect(areOpen()).toEqual([false, false]);
});

test('heads of the own sex are offered, worn and unlocked first; only an unlocked other one can be saved', async () => {
  const { game, gm, session } = await openMainScreen('new');
  await gm('give', ServiceCenter.cfgService.userContainer.getUserHeadDefine(103)!.cfgData.hero);
  // `isUnlocked` only asks whether the key is there; the 1 plays no part.
  ServiceCenter.attireService.getAttireInfo().armourDict = { 102: 1 };
  const heads = offeredHeads();
  // The ranks are 2 for the worn head, 1 for 1002 and 103, and 0 for the locked ones; within a
  // rank the higher id comes first.
  expect(heads.slice(0, 5).map(head => [head.cfgData.id, isUnlocked(head)])).toEqual([
    [1, true],
    [1002, true],
    [103, true],
    [1004, false],
    [1003, false],
  ]);
  expect(heads.filter(head => head.cfgData.lead === 1)).toEqual([]);

  await game.open(Main.UserChangeHeadView);
  // Index 0 is the worn head and index 3 the locked 1004; after both, saving only brings the tip.
  for (const target of ['imageHead#0', 'imageHead#3', 'btnOk'])
    await game.tap(`UserChangeHeadView/${target}`);
  await game.pass(300);
  expect(game.tips()).toContain('请选择一个新头像');

  for (const target of ['imageHead#2', 'btnOk']) await game.tap(`UserChangeHeadView/${target}`);
  // Index 2 is 103. It is the only message, so the earlier tap on the button sent nothing.
  expect(session.sent('player.CSPlayerHead')).toEqual([{ head: 103 }]);
});

test('the music switch is kept with the account, and takes the same music up again', async () => {
  const { game } = await openMainScreen();
  const played = vi.spyOn(sound, 'playMusic');
  await game.open(Main.UserInfoView);
  const state = () => [
    Boolean(game.find('tickMusic')),
    ServiceCenter.playerService.getClientData('CommonCloseMusic'),
  ];
  expect([game.find('btnService'), game.find('btnOk')?.x]).toEqual([undefined, 281]);

  await game.tap('关闭音乐');
  expect(state()).toEqual([true, 'true']);
  // Regaining the focus must not start the music while it is switched off.
  stage.send('focus');
  expect(played).not.toHaveBeenCalled();

  await game.tap('关闭音乐');
  expect(state()).toEqual([false, 'false']);
  expect(played.mock.calls).toEqual([['sound/music/city.mp3']]);
});
