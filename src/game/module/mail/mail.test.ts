/*
 * Plays the mail windows against a test server: reading, claiming, deleting, a full bag, hostile
 * names and missing templates. Most cases start a game, open the list and tap by the words on
 * screen, then compare the ingots owned with those from before. The welcome mail, which brings 50
 * ingots, is part of several sums.
 */
import { equipId } from '@content/table/equipment/equipParts';
import { sendMail } from '@server/ledger/social/mail';
import { play } from '@test/support/play';
import { expect, test } from 'vitest';
import { EquipPart, MaterialType, Quality, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { MailId } from '@/core/const/social/mail';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import type { RichText } from '@/engine';
import { msgMail } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { RedBallTree } from '@/services/redball/RedBallTree';
import { ServiceCenter } from '@/services/ServiceCenter';

const { MailMainView, MailInfoView } = LocationIds.Mail;
const ingots = { t: MaterialType.Resource, id: ResourceId.Gold };

test('the welcome mail is read, claimed once for a double tap and deleted; its dot goes out', async () => {
  const game = await play('new', { mainScreen: true });
  const before = game.owned(ingots);
  // Lets time pass before it looks, so that the dot has had its chance to change.
  const isLit = async () => {
    await game.pass(700, 100);
    return RedBallTree.shared.getCoreNode(300001)?.active;
  };
  expect(await isLit()).toBe(true);
  await game.open(MailMainView);
  expect(game.read('MailItem#0')).toEqual(expect.arrayContaining(['初入仙途', '未读', '(6天后删除)']));
  await game.tap('MailItem#0');
  expect(await isLit()).toBe(false);

  // The first claim is refused. The button must still offer the claim afterwards, or the double
  // tap below would not find its words.
  game.world.switches.refuse[msgMail.CSMailClaims.command] = ResultCode.AtTheLimit;
  await game.tap('btnClaim');
  game.world.resetSwitches();
  await game.doubleTap('MailInfoView/领取');
  // A second payment for the double tap would make it 100 more.
  expect(game.owned(ingots)).toBe(before + 50);
  expect(game.find('MailRewardItem#0/imageReward')).toBeDefined();
  await game.tap('MailInfoView/删除');
  expect([game.isOpen(MailInfoView), game.read('labelCount')]).toEqual([false, ['0/20']]);
});

test('an impatient finger claims a mail and leaves it to be read', async () => {
  const game = await play('new');
  await game.open(MailMainView);
  await game.tap('MailItem#0');
  // After a claim the same button deletes, so taps that go on must not reach that second meaning.
  await game.tapHastily('MailInfoView/领取');
  expect([game.isOpen(MailInfoView), game.sent(msgMail.CSMailDelete)]).toEqual([true, []]);
});

test('mail that comes is listed at once, the unread first, and one tap claims all', async () => {
  const game = await play('lv30');
  const before = game.owned(ingots);
  await game.open(MailMainView);
  await game.gm('mail', ingots.id, 7);
  await game.gm('mail');
  await game.tap('MailItem#0');
  // The newest mail was on top and carries nothing, so its window has no button to claim with.
  expect(game.find('btnClaim')).toBeUndefined();
  await game.tap('MailInfoView/btnClose');
  // Mail 3 has been read and drops behind the unread ones, of which the newer, 2, comes before 1.
  expect(ServiceCenter.mailService.getMails().map(mail => mail.uid)).toEqual([2, 1, 3]);
  await game.doubleTap('一键领取');
  // 50 from the welcome mail and 7 from the first one sent; the double tap adds nothing.
  expect(game.owned(ingots)).toBe(before + 57);
  expect([game.find('未读'), game.find('imageAttached')]).toEqual([undefined, undefined]);
});

test('a full bag says so: its mail keeps all that it carries, and every other is claimed', async () => {
  const game = await play('new');
  const before = game.owned(ingots);
  const sword = equipId(Quality.White, EquipPart.Weapon, 1);
  // 601 swords are more than the bag takes, so the 7 ingots in the same mail have to stay with
  // them.
  await game.gm('mail', ingots.id, 7, sword, 601);
  await game.gm('mail', ingots.id, 8);
  await game.open(MailMainView);
  await game.tap('一键领取');
  const claimed = () => game.read('mailList').filter(text => text === '未读').length;
  expect([game.tips()[0], game.owned(ingots), claimed()]).toEqual(['背包已满，请先整理', before + 50 + 8, 1]);
  // Another try pays nothing twice and leaves the full mail unread.
  await game.tap('一键领取');
  expect([game.owned(ingots), claimed()]).toEqual([before + 50 + 8, 1]);
});

test('a name in a mail is never markup', async () => {
  const game = await play();
  // Holds a tag as well as the patterns "$&" and "{0}", which a careless replacement of parameters
  // would expand.
  const name = `<span href='x'>$&\${0}</span>`;
  game.world.turn(turn => sendMail(turn.onlinePlayers()[0], { id: MailId.Welcome, params: [name] }));
  await game.open(MailMainView);
  await game.tap('MailItem#0');
  expect((game.find('textBody') as RichText).plainText).toContain(`${name}道友`);
});

test('days count down from six, and a mail without a read flag lights nothing', async () => {
  const { session } = await play();
  const { mailService } = ServiceCenter;
  const ago = (hours: number) => mailService.getDeleteDay(ServerTimeUtil.now() - hours * DateUtil.TimeHour);
  // 23 hours are not yet a full day and leave 6; 30 hours contain one and leave 5.
  expect([ago(23), ago(30)]).toEqual([6, 5]);
  // Mail 9 is added and deleted by the same notice. Mail 8 is left, and its missing `isRead` must
  // not count as unread.
  await session.push('SCMailAddNotice', {
    addMails: [{ uid: 8 }, { uid: 9, isRead: false }],
    delMailUids: [1, 9],
  });
  expect([mailService.getMails().length, mailService.checkMailRed()]).toEqual([1, false]);
});

test('a mail by a template that the page lacks says so', async () => {
  const game = await play('new');
  // No template has this id and the mail brings no words of its own, so `mailWording` falls back
  // on its set phrases.
  await game.open(MailInfoView, msgMail.Mail.create({ id: 1e9 }));
  expect(game.texts()).toEqual(expect.arrayContaining(['新邮件', expect.stringContaining('更新游戏')]));
});
