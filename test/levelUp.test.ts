import { type Play, play } from '@test/support/play';
import { expect, test } from 'vitest';
import { COPY_WINDOW, CopyTab } from '@/core/const/adventure/copy';
import { BossType } from '@/core/const/contest/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { CharacterTab } from '@/core/const/lineup/character';
import type { Image } from '@/engine';

const { Boss, General, Pet, Task } = LocationIds;

const reads = (text: string) => (game: Play) => game.texts().includes(text);

test.for<[string, number, object, (game: Play) => boolean]>([
  ['talents', General.GeneralView, { tab: CharacterTab.Talent }, game => !game.find('imageMark')],
  ['a talent', General.GeneralTalentInfo, { talentId: 1 }, reads('49级/90级')],
  ['pills', General.DanYaoMainView, {}, reads('18/30')],
  ['inner cores', Pet.PetMainView, {}, reads('50级开启')],
  ['bounties', Task.OfferTaskView, {}, reads('0级')],
  ['the experience copy', COPY_WINDOW, { tab: CopyTab.Exp }, reads('50级开启,经验奖励更多')],
  ['world bosses', Boss.BossMainView, { tab: BossType.WorldBoss }, reads('主角达到\n50级开启')],
  [
    'a series of bosses',
    Boss.BossShenyuMainView,
    { id: 1 },
    game => [0, 1, 2, 3].every(cell => (game.find(`ShenyuBossIcon#${cell}/imageIcon`) as Image).grey),
  ],
])('the open window of %s follows the level', async ([, id, args, isBehind]) => {
  const game = await play('rich');
  await game.gm('level', 49);
  await game.open(id, args);
  if (id === Pet.PetMainView) await game.tap('内丹');
  const before = isBehind(game);
  await game.gm('level', 120);
  await game.pass(500, 100);
  expect([before, isBehind(game)]).toEqual([true, false]);
});
