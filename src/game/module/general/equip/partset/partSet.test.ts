/*
 * Plays the part-set windows through a running game and compares what they show with what the
 * player's state does. Every test begins with `play` on a named account, hands out items or moves
 * the time with `gm`, and then taps and reads texts back. The lingxiao tests follow a piece
 * through its three steps, a bag change under an open window and the suit popup. The leiming test
 * also sends requests past the window, which must be refused with a given code.
 */
import { type Play, play, power } from '@test/support/play';
import { expect, test } from 'vitest';
import { EquipPart, MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import type { Digits } from '@/engine';
import { msgSeat } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';

const { General } = LocationIds;
const [SWORD, ARMOUR, STONE] = [120600002, 120600008, 120000016];
/**
 * Game time in milliseconds to let pass after a step, before the panel is read again.
 */
const EFFECT_MS = 3000;

const shownPower = (game: Play) => Number((game.find('panel/fontPower') as Digits).value);
/**
 * A tab counts as lit when the `imageTabRed` beside it is visible. The result keeps the order 打造,
 * 淬炼, 进阶, so it can be compared with a plain list.
 */
const litTabs = (game: Play) =>
  ['打造', '淬炼', '进阶'].filter(tab =>
    game.find(`tabs/${tab}`)!.parent!.children.some(child => child.label === 'imageTabRed' && child.visible),
  );
/**
 * Hands back the promise of the assertion, so the caller has to await it for the check to count.
 */
const refused = (asking: Promise<unknown>, rs: ResultCode) => expect(asking).rejects.toMatchObject({ rs });

/** Takes the offered step, and returns what it added, once that is known to be what the panel added. */
async function step(game: Play): Promise<number> {
  const [before, shown] = [power(), shownPower(game)];
  // The button is hit twice in quick succession, yet this must buy one step: the first quench
  // below ends at `1级`.
  await game.doubleTap('btnStep');
  await game.pass(EFFECT_MS);
  expect(power() - before).toBe(shownPower(game) - shown);
  return power() - before;
}

test('a lingxiao piece is made, quenched and advanced, each step by the power that the panel shows', async () => {
  const game = await play('new');
  await game.gm('give', SWORD, 6);
  await game.gm('give', STONE, 4);
  await game.open(General.GeneralLxEquipMainView);
  // Before the piece exists, another tab gives only the tip, and the panel stays on 打造 with its
  // price of 1.
  await game.tap('tabs/淬炼');
  expect([game.tips(), game.read('boxStep'), litTabs(game)]).toEqual([
    ['请先打造该部位的凌霄装备'],
    ['6', '/1', '打造'],
    ['打造'],
  ]);
  expect(await step(game)).toBe(14344);
  expect([game.read('boxDone'), game.find('btnObtain'), litTabs(game)]).toEqual([
    ['已激活'],
    undefined,
    ['淬炼', '进阶'],
  ]);

  await game.tap('tabs/淬炼');
  // The first three texts are the name, the value now and the value after the step; the difference
  // that follows is cut off.
  expect(game.read('valuesNext').slice(0, 3)).toEqual(['生命', '0', '635']);
  await step(game);
  expect([game.read('cells#1'), game.read('labelDetail'), litTabs(game)]).toEqual([
    ['1级'],
    ['1级 → 2级'],
    ['进阶'],
  ]);

  await game.tap('tabs/进阶');
  await game.tap('btnStep');
  await game.tap('btnStep');
  await game.pass(EFFECT_MS);
  // Of the 6 swords 3 are left: making the piece took 1, so the later steps took 2.
  expect([game.owned({ t: MaterialType.Props, id: SWORD }), game.read('strip')]).toEqual([
    3,
    ['月·凌霄之剑', '淬炼上限150级', '日·凌霄之剑', '淬炼上限210级'],
  ]);
  await game.tap('btnSkill');
  expect(game.read('GeneralSkillInfo')).toEqual(
    expect.arrayContaining(['凌霄剑意', '2级', '攻击提升6%。', '攻击提升8%。']),
  );
});

test('a piece that arrives while the window is open can be seen to pay for the step', async () => {
  const game = await play('new');
  await game.open(General.GeneralLxEquipMainView);
  // The first text of `boxStep` is the amount owned. Its change from 0 to 1 without reopening
  // shows that the window follows the bag.
  const before = game.read('boxStep')[0];
  await game.gm('give', SWORD, 1);
  expect([before, game.read('boxStep')[0], litTabs(game)]).toEqual(['0', '1', ['打造']]);
});

test('the suit popup tells of a next level only for what is complete', async () => {
  const game = await play('new');
  // Each round looks at the popup before it gives its part, so the suit of two is seen with no
  // part and then with the weapon alone. Neither is complete, so `boxNext` must be missing both
  // times.
  for (const [id, partsId] of [
    [SWORD, EquipPart.Weapon],
    [ARMOUR, EquipPart.Armour],
  ]) {
    await game.open(General.GeneralLxEquipSuitView, { id: 0 });
    expect(game.find('boxNext')).toBeUndefined();
    await game.tap('btnClose');
    await game.gm('give', id, 1);
    ServiceCenter.battleListService.lingXiaoActivate(0, partsId);
    // The activation is not awaited, so the game has to settle before the popup is opened again.
    await game.settle();
  }
  await game.open(General.GeneralLxEquipSuitView, { id: 0 });
  // Both parts count for the present level but neither for the next, hence `2级（0/2）`.
  expect(game.read('boxNext')).toEqual([
    '下级效果',
    '激活「剑破云关」',
    '2级（0/2）',
    '武器',
    '铠甲',
    '【2件】攻击时无视9%的防御。',
  ]);
  expect(game.read('blocksNow#1').slice(-3, -1)).toEqual(['【2件】生命+33860', '【4件】攻击+7054 防御+3527']);
});

test('a leiming sub-part is refused while closed, opens at its level and is then quenched by itself', async () => {
  const game = await play('rich');
  const weapon = { seatId: 0, partsId: EquipPart.Weapon };
  await refused(NetManager.asyncRequest(msgSeat.CSLeimingQuench, weapon), ResultCode.NotOpen);
  expect(ServiceCenter.battleListService.checkLmEquipRed(0)).toBe(false);
  await game.gm('time', '+22d');
  // Puts the opening of the server far into the past for the client's own check, which then lights
  // the mark.
  ServiceCenter.playerService.userInfo.serverOpenTime = 0;
  expect(ServiceCenter.battleListService.checkLmEquipRed(0)).toBe(true);

  await game.open(General.GeneralLmEquipMainView);
  await game.tap('tabs/淬炼');
  await game.tap('entries#1');
  // The entries of the array are evaluated from left to right, so the hint is read before the step
  // is tried. The sub-part is still closed, and the step must add 0 power.
  expect([game.read('boxHint'), await step(game)]).toEqual([['雷鸣之剑淬炼至90级后开启'], 0]);
  await game.tap('entries#0');
  await game.tap('btnStep');
  // Right after the tap the sub-part already has its effect while the main piece still reads
  // `89级`; `90级` appears once the effect time has passed.
  expect([Boolean(game.find('entries#1/effectEntry')), game.read('boxEntries')]).toEqual([true, ['89级']]);
  await game.pass(EFFECT_MS);
  await game.tap('entries#1');
  expect([game.find('boxHint'), await step(game), game.read('boxEntries')]).toEqual([
    undefined,
    459,
    ['90级', '1级'],
  ]);
  // Each property takes four texts: the name, the value now, the value after the step and the
  // difference, as in 774 - 387 = 387 and 47 - 24 = 23.
  expect(game.read('valuesNext')).toEqual(['生命', '387', '774', '387', '防御', '24', '47', '23']);

  // The weapon is active by now, so activating it again hits the limit.
  await refused(NetManager.asyncRequest(msgSeat.CSLeimingActivate, weapon), ResultCode.AtTheLimit);
  await refused(
    NetManager.asyncRequest(msgSeat.CSLeimingUpgrade, { ...weapon, partsId: EquipPart.Belt }),
    ResultCode.ConditionNotMet,
  );
  await refused(
    NetManager.asyncRequest(msgSeat.CSLeimingPartsQuench, { ...weapon, leimingPartsId: 0 }),
    ResultCode.ConditionNotMet,
  );
});
