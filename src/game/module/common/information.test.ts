/*
 * Opens the windows that describe an item, a skill or a player, and checks their texts, colours,
 * requests and loaded figures. A test gets its own game from `start`, opens a window by its
 * location id with the arguments it needs, and reads the outcome from the texts and nodes on the
 * screen. Where several windows share a check, a table supplies the id and arguments of each run.
 */
import { openGame } from '@test/support/game';
import { expect, test, vi } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { SkillShowSource } from '@/core/const/views';
import { loader, type RichText } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { sampleItems } from '../material/testing/sampleItems';

const { Common, Material } = LocationIds;
const THUNDER_LEVEL_2 = 2000602;
const start = () => openGame('rich', { mainScreen: false });

// A row holds the window, its arguments, the texts that must be there and the words that must not.
// The property row tells two formats apart: 1500 of `hpmax` stays 1500, while 1500 of `crit` reads
// 1.5%.
test.for([
  [Material.MaterialSimpleInfoView, { material: sampleItems.coins }, ['金币'], ['拥有:']],
  [
    Material.MaterialEquipSimpleInfoView,
    { material: sampleItems.bracers },
    ['无等级', '攻击:1069', '防御:535'],
    ['生命'],
  ],
  // 2.3 × 7000 × 1.4 + 2000, and 960 + 3.1 × (200 + 100).
  [Material.MaterialPetSimpleInfoView, { material: sampleItems.fox }, ['24540', '2002', '+110'], []],
  [Common.CommonPropertyShowView, { data: { hpmax: 1500, crit: 1500 } }, ['1500', '暴击率', '1.5%'], []],
  [
    Common.CommonSkillLookUp2View,
    { id: THUNDER_LEVEL_2, type: SkillShowSource.Wing, ext: 99 },
    ['翅膀99阶激活'],
    ['已激活'],
  ],
  [
    Common.CommonSkillLookUp2View,
    { id: THUNDER_LEVEL_2, type: SkillShowSource.Sprite, ext: [9, true] },
    ['已激活'],
    ['阶激活'],
  ],
] as const)('%i with %j', async ([id, args, shown, absent]) => {
  const game = await start();
  await game.open<number>(id, args);
  // A wanted text has to equal one whole text on the screen. An unwanted word may not even be part
  // of one, so the loop below searches the joined texts.
  expect(game.texts()).toEqual(expect.arrayContaining([...shown]));
  for (const words of absent) expect(game.texts().join()).not.toContain(words);
});

test("a partner's skill shows the levels reached in green, and those ahead in grey with what they take", async () => {
  const game = await start();
  await game.open(Common.CommonHeroSkillLookUpView, { skillId: THUNDER_LEVEL_2 });
  // The skill given is of level 2, so levels 1 and 2 count as reached and level 3 lies ahead.
  // Level 1 stands in `desHtml`, and the nest begins with level 2. The patterns also tell them
  // apart by the bracketed condition, which level 2 must lack and level 3 must end with.
  const [second, third] = game.find('boxNest')!.nodes as RichText[];
  expect(game.find('desHtml')).toMatchObject({ text: expect.stringMatching(/^1级:/) });
  expect(second).toMatchObject({ color: '#86dd4b', text: expect.stringMatching(/^2级:[^(]+$/) });
  expect(third).toMatchObject({ color: '#929292', text: expect.stringMatching(/^3级:.+\(.+\)$/) });
});

test('from the card of a player one applies and blocks, each once', async () => {
  const game = await start();
  const sent = (['friendApply', 'firendBlock'] as const).map(name =>
    vi.spyOn(ServiceCenter.chatService, name),
  );
  await game.open(Common.CommonPlayerInfoView, { uid: '9010000' });
  // The captions change with the state, so the second and fourth taps land on buttons already
  // used. They must send nothing, which leaves one call for each request.
  for (const button of ['加为好友', '已申请', '拉黑', '已拉黑']) await game.tap(button);
  expect(sent.map(request => request.mock.calls.length)).toEqual([1, 1]);
});

test.for([
  [Common.CommonPlayerInfoView, { uid: '9010000' }],
  [Material.MaterialPetSimpleInfoView, { material: sampleItems.fox }],
] as const)('%i lets go of its large figures as it closes', async ([id, args]) => {
  const game = await start();
  const figures = () => loader.paths.filter(path => path.startsWith('dragonbone/show/'));
  await game.open<number>(id, args);
  await game.pass(100);
  // Without this check the test would also pass if no figure had ever been loaded.
  expect(figures()).not.toEqual([]);
  LocationUtil.shared.removeLocationView(id);
  expect(figures()).toEqual([]);
});
