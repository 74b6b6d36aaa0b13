/*
 * Runs the preview window through a whole session: an empty id, an unknown file, a real one played
 * with and without looping, then closing.
 */
import { openGame } from '@test/support/game';
import { expect, test } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { AvataTestScript } from './AvataTestScript';

test('the preview lists the actions of a file, plays one, and releases the file when it closes', async () => {
  const game = await openGame('new', { mainScreen: false });
  const preview = (await game.open(LocationIds.Gm.AvatarTestView))!.getComponent(AvataTestScript)!;
  await game.pass(500, 50);
  const importFile = async (name: string) => {
    preview.inputId.text = name;
    await game.tap('导入');
    // Covers the window's fixed one-second wait, after which it lists the actions or reports that
    // nothing has loaded.
    await game.pass(1000, 50);
  };
  await importFile('');
  expect(game.tips()).toContain('请出入AvatarId');
  await importFile('nobody');
  expect(game.tips()).toContain('动画还未加载完毕请等待');

  await importFile('avatar_def_1001');
  await game.tap('listActions');
  await game.tap('catt');
  await game.pass(3000, 50);
  const skeleton = preview.boxShow.getMovieClip()?.skeleton;
  expect(skeleton).toMatchObject({ action: 'catt', playing: true });
  // The loop starts out selected, so this tap turns it off and the action ends by itself.
  await game.tap('checkLoop');
  await game.tap('播放');
  await game.pass(3000, 50);
  expect(skeleton?.playing).toBe(false);

  await game.tap('btnClose');
  // Closing clears the window's resource group, so the template must be gone.
  expect(DragonBonesRes.shared.getTemplet('dragonbone/avatar/avatar_def_1001.sk')).toBeNull();
});
