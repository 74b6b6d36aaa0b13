/*
 * Builds the two prefabs that draw a player, feeds them player cards and checks which parts are
 * visible, in what order and where. `put` places a prefab on the stage of the `game` that is
 * opened anew before each test, and `partsOf` reads back the file names of its visible parts. The
 * tests reuse one model for several players, because leftovers of the player before are what they
 * look for.
 */
import { type Game, openGame } from '@test/support/game';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { MountLookType } from '@/core/const/adventure/map';
import { Gender } from '@/core/const/login';
import { type Class, createView, pointer, type Script, stage } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import type { msgBase } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';
import { PlayerInfo } from '@/services/player/PlayerInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CommonPlayerShowPrefabScript } from './CommonPlayerShowPrefabScript';
import { ShowPlayerModelScript } from './ShowPlayerModelScript';

let game: Game;
beforeEach(async () => {
  game = await openGame('rich', { mainScreen: false });
});

/**
 * Needs the game of `beforeEach`, whose stage it uses. The node is destroyed when the calling test
 * finishes, even a failed one, so this may only be called while a test is running.
 */
async function put<T extends Script>(prefab: string, type: Class<T>): Promise<T> {
  const node = stage.addChild((await createView(`prefab/common/${prefab}.prefab`))!);
  node.position.set(300, 600);
  onTestFinished(() => node.destroy());
  return node.getComponent(type)!;
}

/** The files of the parts that can be seen, from back to front. */
const partsOf = ({ node }: Script) =>
  node.nodes
    .filter(part => part.visible)
    .flatMap(
      part =>
        part
          .getComponent(MovieClipScript)
          ?.getMovieClip()
          ?.url.replace(/^.*\/|\.sk$/g, '') ?? [],
    );

/**
 * Finds a mount by the way it seats its rider instead of by a fixed id, so the offsets a test
 * expects belong to the `avatarType` it names. The card also has wings, a weapon and a title,
 * which gives a later, barer card something to clear away.
 */
function ridingWoman(avatarType: MountLookType): Fields<msgBase.PlayerData> {
  const mount = ServiceCenter.cfgService.userContainer.mountSkinMap.first({ avatarType })!.cfgData;
  const gear = { wing: { level: 1, skinShow: 1 }, mount: { level: 1, skinShow: mount.id } };
  return { leadid: Gender.Female, armourSkin: 201, weaponSkin: 200, title: 110001, ...gear };
}

test('a model that is built again has one click area, and nothing of the player before', async () => {
  const model = await put('ShowPlayerModel', ShowPlayerModelScript);
  const clicked = vi.fn();
  const build = async (card: Fields<msgBase.PlayerData>) => {
    const player = new PlayerInfo().parse(card);
    // The answer comes at once, within the call, and is the card given whatever uid is asked for;
    // `rival` is therefore only a placeholder. Spying again on the same method replaces the answer
    // of the earlier build.
    vi.spyOn(ServiceCenter.playerService, 'queryPlayer').mockImplementation((_, __, answer) =>
      answer(player),
    );
    model.updataview('rival', clicked);
    await game.pass(300, 50);
  };
  await build(ridingWoman(MountLookType.HeadBody));
  // The count after the first build is the measure for the second: a click area added once more
  // would make it larger by one.
  const { length } = model.node.nodes;
  await build(ridingWoman(MountLookType.HeadBody));
  expect(partsOf(model)).toHaveLength(5);
  expect([model.avatarWeapon.node.y, model.avatarWing.node.y, model.node.nodes.length]).toEqual([
    -20,
    -40,
    length,
  ]);
  expect(model.imageTitleIcon.y).toBeLessThan(-160);

  // This card has no wings, weapon or title, and its mount has skin 0. Only the standing figure
  // may remain, and the title's skin must be empty again.
  await build({ leadid: Gender.Male, mount: { level: 1, skinShow: 0 } });
  expect([partsOf(model), model.imageTitleIcon.skin]).toEqual([['avatar_stand_def_1001'], '']);
  // The node stands at (300, 600), so this point is 60 away from its origin along y. After three
  // builds with the same callback, one click must still give one call.
  pointer.press(300, 540);
  pointer.release(300, 540);
  expect(clicked).toHaveBeenCalledOnce();
});

test("the large figure seats a rider's gear, and tries parts on somebody who has none", async () => {
  const show = await put('CommonPlayerShowPrefab', CommonPlayerShowPrefabScript);
  show.updatePlayer(new PlayerInfo().parse(ridingWoman(MountLookType.Stand)));
  // The trailing number is cut off, so `show_weapon_8001` would become `show_weapon`. The check is
  // about the kinds and their order from back to front, not about particular skins.
  expect(partsOf(show).map(part => part.replace(/_\d+$/, ''))).toEqual([
    'show_wing',
    'show_mount_body',
    'show_mount',
    'show_weapon',
  ]);
  expect([show.boxWeapon.node.x, show.boxWeapon.node.y, show.boxWing.node.y]).toEqual([-10, -40, -50]);

  show.updatePlayer(new PlayerInfo().parse({ armourSkin: 100 }));
  expect(partsOf(show)).toEqual(['show_1001']);
  show.updateWeapon(100, Gender.Male, true);
  expect(partsOf(show)).toEqual(['show_1001', 'show_weapon_8001']);
  // Going from the rider to somebody on foot brings x back from -10 to 0, while y is -40 for both.
  expect([show.boxWeapon.node.x, show.boxWeapon.node.y]).toEqual([0, -40]);
});

test("the server's answer shows the player, unless a hero was chosen or the window closed meanwhile", async () => {
  const show = await put('CommonPlayerShowPrefab', CommonPlayerShowPrefabScript);
  const { uid } = ServiceCenter.playerService.userInfo;
  const hero = ServiceCenter.cfgService.materialContainer.heroMap.first({ stype: 2 })!.cfgData;
  const shown = vi.fn();
  show.updatePlayerByUid(uid, shown);
  await game.pass(50);
  expect(partsOf(show).length).toBeGreaterThan(4);

  show.updatePlayerByUid(uid, shown);
  // The hero is chosen while the request for the player is still under way. The late answer must
  // not put the player back in the hero's place.
  show.updateHero(hero.id);
  await game.pass(50);
  expect(partsOf(show)).toEqual([`show_${hero.avatarId}`]);

  show.updatePlayerByUid(uid, shown);
  show.node.removeFromParent();
  await game.pass(50);
  // Three requests were made with the same callback, and only the first was neither overtaken by a
  // hero nor left without a parent. Hence one call in all.
  expect(shown).toHaveBeenCalledOnce();
});
