/*
 * Checks how part, side, action and facing together yield a template file and the movie inside it.
 * On a map the facing goes into the file name for standing and into the movie name for moving,
 * while in battle the side takes its place in the file name.
 */
import { describe, expect, test } from 'vitest';
import { AvatarPart, AvatarType, MountLookType } from '@/core/const/adventure/map';
import { AvatarAction, Facing } from '@/core/util/AvatarDirectionUtil';
import { AvatarInfo, mapAvatarInfo } from './AvatarInfo';

const { Body, Wind, Weapon, Sprite, MountBody, MountHead } = AvatarPart;
const { Stand, Move, Attack } = AvatarAction;
const { BattleAtt, BattleDef } = AvatarType;
/**
 * Every row uses id 7. An empty pose leaves just stem and id, as in `weapon/weapon_7.sk`.
 */
const file = (name: string) => `dragonbone/${name}_7.sk`;

describe('the file and the movie of an avatar', () => {
  // The riding look is given to all parts, yet only the body's file gets `mount_`. A standing
  // sprite has no file per facing, so its movie carries it: `stand_1`.
  test.each([
    [Body, Stand, Facing.DownRight, 'avatar/avatar_mount_stand_def', 'stand', 1],
    [Body, Stand, Facing.UpRight, 'avatar/avatar_mount_stand_atk', 'stand', -1],
    [Weapon, Move, Facing.UpRight, 'weapon/weapon', 'move_2', -1],
    [Wind, Stand, Facing.UpLeft, 'wing/wing_stand_atk', 'stand', 1],
    [MountHead, Move, Facing.DownLeft, 'mount/mount_head', 'move_1', -1],
    [Sprite, Stand, Facing.DownRight, 'avatar/avatar', 'stand_1', 1],
    [Sprite, Move, Facing.UpLeft, 'avatar/avatar', 'move_2', 1],
  ])('on a map: part %i, action %i, facing %i', (part, action, facing, name, movie, flip) => {
    const info = mapAvatarInfo(part, 7, MountLookType.HeadBody);
    info.updateActionType(action);
    info.updateDirection(facing);
    expect([info.avatarRes, info.avatarMovieNamed, info.flip]).toEqual([file(name), movie, flip]);
  });

  // `preloaded` is what `getBattlePreRes` names. A standing body that attacks shows
  // `avatar_stand_atk_7.sk` but preloads `avatar_atk_7.sk`; wings and mounts name the file they
  // already show.
  test.each([
    [Body, BattleAtt, Stand, 'avatar/avatar_stand_atk', 'avatar/avatar_atk', 'stand'],
    [Weapon, BattleDef, Stand, 'weapon/weapon_stand_def', 'weapon/weapon_def', 'stand'],
    [Weapon, BattleDef, Attack, 'weapon/weapon_def', 'weapon/weapon_def', 'catt'],
    [Wind, BattleAtt, Stand, 'wing/wing_stand_atk', 'wing/wing_stand_atk', 'stand'],
    [Wind, BattleAtt, Move, 'wing/wing_atk', 'wing/wing_atk', 'move'],
    [MountBody, BattleDef, Attack, 'mount/mount_body_stand_def', 'mount/mount_body_stand_def', 'catt'],
  ])('in battle: part %i, side %i, action %i', (part, side, action, name, preloaded, movie) => {
    const info = AvatarInfo.createBattleDefault();
    info.updateAvatarId(7);
    info.updateAvatarPart(part);
    info.updateAvatarType(side);
    info.updateActionType(action);
    expect([info.avatarRes, info.getBattlePreRes()]).toEqual([file(name), file(preloaded)]);
    expect(info.avatarMovieNamed).toBe(movie);
  });
});
