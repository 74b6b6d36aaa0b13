/** Every look that the tables allow must find its skeleton files, and in them the actions that are played. */
import { openGame } from '@test/support/game';
import { expect, test } from 'vitest';
import { showSkeleton } from '@/config/rows/paths';
import { AvatarPart, AvatarType, MountLookType, NpcType } from '@/core/const/adventure/map';
import { AvatarAction, Facing } from '@/core/util/AvatarDirectionUtil';
import { loader, type SkeletonTemplate } from '@/engine';
import { mapAvatarInfo } from '@/game/avatar/AvatarInfo';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Stand, Move, Attack, Skill, Hit, Down } = AvatarAction;
const FACINGS = [Facing.UpRight, Facing.DownRight, Facing.DownLeft, Facing.UpLeft];

interface Use {
  onMap?: AvatarAction[];
  fights?: boolean;
  mountLook?: MountLookType;
}

/** The movies that are asked of each file. */
class Wanted extends Map<string, Set<string>> {
  add(file: string, movie = 'stand'): void {
    this.set(file, (this.get(file) ?? new Set<string>()).add(movie));
  }

  addPart(
    part: AvatarPart,
    figure: number,
    { onMap = [Stand, Move], fights = true, mountLook }: Use = {},
  ): void {
    const info = mapAvatarInfo(part, figure, mountLook);
    const addEach = (actions: AvatarAction[]) => {
      for (const action of actions) {
        info.updateActionType(action);
        this.add(info.avatarRes, info.avatarMovieNamed);
      }
    };
    for (const facing of FACINGS) {
      info.updateDirection(facing);
      addEach(onMap);
    }
    for (const side of fights ? [AvatarType.BattleAtt, AvatarType.BattleDef] : []) {
      info.updateAvatarType(side);
      addEach([Stand, Move, Attack, Skill, Hit, Down]);
    }
  }
}

function addPlayers(wanted: Wanted): void {
  const { userContainer: user, spiritContainer } = ServiceCenter.cfgService;
  const plain = 3001;
  for (const figure of [plain, ...user.userClothesMap.values().map(row => row.cfgData.res)]) {
    wanted.addPart(AvatarPart.Body, figure);
    wanted.addPart(AvatarPart.Body, figure, { onMap: [Stand], mountLook: MountLookType.Stand });
    wanted.add(showSkeleton(figure));
    wanted.add(showSkeleton(`mount_${figure}`));
  }
  for (const { cfgData } of user.userWeaponMap.values()) {
    wanted.addPart(AvatarPart.Weapon, cfgData.res);
    wanted.add(showSkeleton(`weapon_${cfgData.res}`));
  }
  for (const wing of user.wingSkinMap.values()) {
    wanted.addPart(AvatarPart.Wind, wing.cfgData.res, { onMap: [Stand] });
    wanted.add(wing.showRes);
  }
  for (const mount of user.mountSkinMap.values()) {
    wanted.addPart(AvatarPart.MountBody, mount.cfgData.res);
    wanted.add(mount.showBodyRes);
    expect([MountLookType.Stand, MountLookType.HeadBody]).toContain(mount.cfgData.avatarType);
    if (mount.cfgData.avatarType !== MountLookType.HeadBody) continue;
    wanted.addPart(AvatarPart.MountHead, mount.cfgData.res);
    wanted.add(mount.showHeadRes);
  }
  for (const spirit of spiritContainer.spiritMap.values()) {
    wanted.addPart(AvatarPart.Sprite, spirit.avatar, { fights: false });
    wanted.add(spirit.showAvatar);
  }
}

function addOthers(wanted: Wanted): void {
  const { materialContainer, battleContainer } = ServiceCenter.cfgService;
  for (const row of [...materialContainer.heroMap.values(), ...materialContainer.petMap.values()]) {
    wanted.addPart(AvatarPart.Body, row.cfgData.avatarId);
    wanted.add(row.getShowAvatarRes(), row.getShowAvatarAciton());
  }
  for (const { cfgData } of battleContainer.npcMap.values()) {
    const onMap = cfgData.type === NpcType.Placed ? [Stand, Move] : [Stand];
    if (cfgData.avatar) wanted.addPart(AvatarPart.Body, cfgData.avatar, { onMap, fights: false });
  }
}

test('every figure of the tables has its files and actions, on maps, in battles and in windows', async () => {
  await openGame('new', { mainScreen: false });
  const wanted = new Wanted();
  addPlayers(wanted);
  addOthers(wanted);
  const missing: string[] = [];
  for (const [file, movies] of wanted) {
    const template = await loader.load<SkeletonTemplate>(file);
    if (!template) missing.push(file);
    else missing.push(...[...movies].filter(movie => !template.has(movie)).map(movie => `${file}: ${movie}`));
  }
  expect(missing).toEqual([]);
  expect(wanted.size).toBeGreaterThan(400);
});
