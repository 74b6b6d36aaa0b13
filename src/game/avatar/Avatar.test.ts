/*
 * Puts pooled avatars on the stage of a newly opened game and reads back the file, movie and pose
 * they show. An avatar changes its movie on a later frame and its file comes later still, so
 * requests alternate with passing time. Template cache, pool and clock are shared, which is what
 * the cases about reuse, release and equal poses rest on.
 */
import { type Game, openGame } from '@test/support/game';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { AvatarPart } from '@/core/const/adventure/map';
import { LoadGroup } from '@/core/const/LoadGroup';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { AvatarAction, Facing } from '@/core/util/AvatarDirectionUtil';
import { clock, host, loader, stage } from '@/engine';
import { Avatar } from './Avatar';
import { AvatarInfo, mapAvatarInfo } from './AvatarInfo';

let game: Game;
beforeEach(async () => {
  game = await openGame('new', { mainScreen: false });
});

function show(info: AvatarInfo): Avatar {
  const avatar = stage.addChild(Avatar.create(DragonBonesRes.shared.defaultTemplet, info));
  onTestFinished(() => avatar.recover());
  return avatar;
}

/**
 * The id is set before the avatar exists, because creating it already starts the first load: for
 * 2001 that is `avatar_stand_atk_2001.sk`.
 */
function fighter(id: number): Avatar {
  const info = AvatarInfo.createBattleDefault();
  info.updateAvatarId(id);
  return show(info);
}

test('the stand-in shows until the own file has come, and only the newest request lands', async () => {
  const avatar = show(mapAvatarInfo(AvatarPart.Body, 1001));
  expect(avatar.avatarUrl).toBe(DragonBonesRes.defauletTempletUrl);
  await game.settle();
  avatar.faceDirection(Facing.UpLeft);
  // Lets the request for the file seen from behind go out. Without this step both turns would fall
  // into one frame and nothing would be left to supersede.
  clock.step();
  avatar.faceDirection(Facing.DownLeft);
  clock.step();
  await game.settle();
  expect(avatar.avatarUrl).toBe('dragonbone/avatar/avatar_stand_def_1001.sk');
  expect(avatar.skeleton).toMatchObject({ action: 'stand', playing: true, scaleX: -1 });
});

test('a file that comes after the avatar went back to the pool is not put on its next user', async () => {
  const first = show(mapAvatarInfo(AvatarPart.Body, 1011));
  first.recover();
  const second = show(mapAvatarInfo(AvatarPart.Wind, 7001));
  // The same object has to come back, or the late file could not meet its next user.
  expect(second).toBe(first);
  await game.settle();
  expect(second.avatarUrl).toBe('dragonbone/wing/wing_stand_def_7001.sk');
  expect(DragonBonesRes.shared.getTemplet('dragonbone/avatar/avatar_stand_def_1011.sk')).toBeNull();
});

test.each([
  ['its own file', 1001],
  ['a file that is missing', 99],
])('the last handler of a frame runs once at the end, also for a second hit: %s', async (_, id) => {
  const avatar = fighter(id);
  const [replaced, ended] = [vi.fn(), vi.fn()];
  avatar.showAction(AvatarAction.Attack, false, replaced);
  for (const hits of [1, 2]) {
    // Takes the place of the attack in the same frame, handler included. The second hit changes
    // neither action nor loop and plays only because the first movie is over.
    avatar.showAction(AvatarAction.Hit, false, ended);
    await game.pass(50);
    expect(ended).toHaveBeenCalledTimes(hits - 1);
    await game.pass(2000, 50);
    expect(ended).toHaveBeenCalledTimes(hits);
  }
  expect(replaced).not.toHaveBeenCalled();
});

test('a fighter falls once in the shape of the stand-in while the line is down, and once in its own', async () => {
  const { read } = host;
  const line = vi.spyOn(host, 'read').mockRejectedValue(new Error('offline'));
  const avatar = fighter(2001);
  const fallen = vi.fn();
  // Listens to the skeleton itself, since a handler given to `showAction` is dropped after its
  // first run.
  avatar.skeleton.on('end', fallen);
  avatar.showAction(AvatarAction.Down, false);
  for (let tries = 0; tries < 3; tries++) await game.pass(loader.comeback, 50);
  expect(fallen).toHaveBeenCalledTimes(1);
  line.mockImplementation(read);
  await game.pass(loader.comeback, 50);
  // The arriving file swaps the template and plays the fall again, hence the second end.
  expect([avatar.avatarUrl, fallen.mock.calls.length]).toEqual(['dragonbone/avatar/avatar_atk_2001.sk', 2]);
});

test("the end of a battle releases a fighter's action file and leaves its standing one to the map", async () => {
  const avatar = fighter(2001);
  // The standing file must be in first, as the attack's load would cancel it.
  await game.settle();
  avatar.showAction(AvatarAction.Attack, false);
  await game.pass(50);
  const cached = () =>
    ['stand_atk', 'atk'].map(
      pose => DragonBonesRes.shared.getTemplet(`dragonbone/avatar/avatar_${pose}_2001.sk`) !== null,
    );
  expect(cached()).toEqual([true, true]);
  DragonBonesRes.shared.clearGroup(LoadGroup.AvatarBattle);
  expect(cached()).toEqual([true, false]);
});

test('of two parts made together, the one whose file comes late is in the same pose', async () => {
  // Both are made at the same clock time, from which a looping movie takes its position. The late
  // one therefore starts its walk about 230 ms in, not at 0.
  const [early, late] = [1001, 1001].map(id => show(mapAvatarInfo(AvatarPart.Body, id)));
  early.showAction(AvatarAction.Move, true);
  await game.pass(230);
  late.showAction(AvatarAction.Move, true);
  await game.pass(100);
  for (const side of ['x', 'y', 'width', 'height'] as const) {
    expect(late.contentBounds[side]).toBeCloseTo(early.contentBounds[side]);
  }
});
