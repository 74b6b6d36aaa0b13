/*
 * Runs map elements in an opened game on a real Ground, with time passed by hand. The cases go
 * from the record of an NPC through walking and the things over a head to the return into the
 * pool. Most of them build a SceneElementVo, put it on the ground, let time pass and read back
 * what the nodes show. Every test gets its own game, ground and rider from beforeEach, so changes
 * to these don't reach the next test.
 */
import { Ground, playerVo } from '@test/support/elements';
import { type Game, openGame } from '@test/support/game';
import { countActivity, countStock } from '@test/support/leftovers';
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { DialogueDefine } from '@/config/rows/battle';
import { NpcDefine } from '@/config/rows/map';
import { MountLookType, NpcType, SceneElementStatus, SceneElementType } from '@/core/const/adventure/map';
import { AvatarAction } from '@/core/util/AvatarDirectionUtil';
import { Image, Label, type Node, stage } from '@/engine';
import * as view from '@/game/view/mainScreen';
import { msgScene } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SceneElementVo } from '../element/SceneElementVo';
import type { SceneElementRuntime } from './SceneElementRuntime';

const TALK = '此山是我开';

let game: Game;
let ground: Ground;
let rider: Fields<msgScene.Player>;

beforeEach(async () => {
  game = await openGame('new', { mainScreen: false });
  ground = stage.addChild(await Ground.create());
  onTestFinished(() => ground.destroy());
  const { userContainer, spiritContainer, battleContainer } = ServiceCenter.cfgService;
  const dialogue = new DialogueDefine({ id: 1, talk: TALK }, ServiceCenter.cfgService.cfg);
  // Only id 1 has a dialogue; another, such as 404, takes the path on which showTalk() shows
  // nothing.
  vi.spyOn(battleContainer, 'getDialogueDefine').mockImplementation(id => (id === 1 ? dialogue : undefined));
  // Wears every part there is, so that each avatar layer gets filled. The mount must be one with a
  // separate head, or the tests of the drawing order would have no head to look for.
  rider = {
    armourSkin: 101,
    weaponSkin: 101,
    wingSkin: 1,
    mountSkin: userContainer.mountSkinMap.first({ avatarType: MountLookType.HeadBody })!.cfgData.id,
    spiritId: spiritContainer.spiritMap.values()[0].id,
    titleId: 110001,
    label: userContainer.labelMap.values()[0].cfgData.id,
    sectName: '青云门',
    sectJob: 5,
  };
});

function npcVo(row: Partial<NpcDefine['cfgData']>, record?: Fields<msgScene.Npc>): SceneElementVo {
  const define = new NpcDefine(
    { id: 104, type: NpcType.Placed, name: '山贼', avatar: 3011, ...row },
    ServiceCenter.cfgService.cfg,
  );
  // An empty record still makes an NPC that the server placed. Only leaving it out makes a
  // configured one.
  return new SceneElementVo().parseNpc(define, record && msgScene.Npc.create(record));
}

/** The texts and pictures that can be seen in a node, in the order of its tree. */
function shownIn(node: Node): string[] {
  // A hidden node hides its whole subtree, whatever its children say of themselves.
  if (!node.visible) return [];
  const own =
    node instanceof Label ? [node.text] : node instanceof Image ? [node.skin.replace(/.*\//, '')] : [];
  return [...own, ...node.nodes.flatMap(shownIn)];
}

/**
 * The movie that is really played, such as "move_1". It carries the facing too, which
 * getCurrentAction() does not.
 */
const movieOf = (element: SceneElementRuntime) => element.getAvatarBody()?.skeleton.action;

describe('the record of an NPC', () => {
  test('a configured one is named by its row, a placed one by the server', () => {
    expect(npcVo({ type: NpcType.Base })).toMatchObject({ uid: 'base_104', cid: '104', id: undefined });
    expect(npcVo({}, { npcUid: 8, npcCid: 104, unitUid: 31 })).toMatchObject({
      uid: '8',
      cid: '104',
      id: 31,
    });
  });

  test("the server's hero goes before the row's, and a ghost before both", () => {
    const [first, second] = ServiceCenter.cfgService.materialContainer.heroMap
      .values()
      .map(row => row.cfgData);
    // The row gets the first hero and the record the second, so the result tells which of them was
    // used.
    const record = { npcUid: 8, unitUid: 31, heroCid: second.id };
    expect(npcVo({ heroId: first.id }, record)).toMatchObject({
      name: second.name,
      avatarId: second.avatarId,
    });
    // Its uid and unit id differ from the record's on purpose: the look must come from the ghost,
    // but "8" and 31 must stay.
    const ghost = { uid: 'champion', unitUid: 5, nick: '冠军', ...rider };
    expect(npcVo({}, { ...record, ghost })).toMatchObject({
      type: SceneElementType.NPC,
      uid: '8',
      id: 31,
      name: '冠军',
      avatarId: 1011,
      mountLookType: MountLookType.HeadBody,
    });
  });
});

describe('walking', () => {
  test('takes its time, carries the layers along, and a new walk drops the handler of the old', async () => {
    const element = ground.put(playerVo({ pos: { x: 10, y: 5 } }));
    expect(element.shadow.position).toMatchObject({ x: 672, y: 352 });
    await game.settle();
    const [dropped, arrived] = [vi.fn(), vi.fn()];
    // Replaced before any time has passed, so its handler must not be called, neither now nor at
    // the end of the second walk.
    element.elementBehaviorScript.moveTo(0, 0, undefined, dropped);
    element.elementBehaviorScript.moveTo(672, 552, undefined, arrived);
    // The way is 200 pixels straight down, from 352 to 552. Half of it, 452, is done after 500 ms,
    // and the rest after 1000.
    await game.pass(500, 50);
    expect([movieOf(element), element.avatarMiddle.y, element.isElementMove()]).toEqual([
      'move_1',
      452,
      true,
    ]);
    // The rectangle has to go along with the walk: this point is 52 pixels above the feet at that
    // moment.
    expect(element.getClickRect().contains(672, 400)).toBe(true);
    await game.pass(500, 50);
    expect([movieOf(element), element.shadow.y, element.isElementMove()]).toEqual(['stand', 552, false]);
    expect([dropped.mock.calls.length, arrived.mock.calls.length]).toEqual([0, 1]);
  });

  test('nobody treads on the spot, but between two moves of the joystick', async () => {
    const element = ground.put(playerVo());
    const legs = element.elementBehaviorScript;
    legs.moveBy(100, 0);
    // A walk to where it stands already has no distance: it ends the walk before it and starts
    // none.
    legs.moveTo(element.x, element.y);
    expect(element.getCurrentAction()).toBe(AvatarAction.Stand);
    element.setJoyStickCtr(true);
    legs.moveBy(10, 0);
    // Ten pixels take far less than 200 ms, so the walk is over here, and the legs move only
    // because the joystick holds them.
    await game.pass(200, 50);
    expect(element.getCurrentAction()).toBe(AvatarAction.Move);
    element.setJoyStickCtr(false);
    expect(element.getCurrentAction()).toBe(AvatarAction.Stand);
  });

  test('under a rider only the mount walks, and its head and the wings change sides with the facing', async () => {
    const vo = playerVo(rider);
    // Two different points, so that the expected position shows which one was taken: the second
    // facing down, the first facing up, there with x mirrored to -3.
    vo.wingMountPos = [
      { x: 3, y: -20 },
      { x: 5, y: -30 },
    ];
    const element = ground.put(vo);
    const [wings, head] = [element.getAvatarWind()!, element.getAvatarMountHead()!];
    const [mount, body, weapon] = [
      element.getAvatarMountBody(),
      element.getAvatarBody(),
      element.getAvatarWeapon(),
    ];
    // All parts from the back to the front, across the layers. They are compared by uid, which
    // keeps a failure message short.
    const drawn = () => element.avatarMiddle.nodes.flatMap(layer => layer.nodes).map(part => part.uid);
    const order = (...parts: (Node | undefined)[]) => parts.map(part => part?.uid);
    // Facing down, the wings are behind the body and the mount's head is in front of the rider.
    expect(drawn()).toEqual(order(mount, wings, body, weapon, head));
    expect([wings.x, wings.y]).toEqual([5, -30]);

    // Up and to the right, some 424 pixels: long enough to be still under way after the second
    // that passes.
    element.elementBehaviorScript.moveBy(300, -300);
    await game.pass(1000, 50);
    expect(drawn()).toEqual(order(head, mount, body, weapon, wings));
    expect([wings.x, wings.y]).toEqual([-3, -20]);
    expect(element.getAvatarSprite()?.position).toMatchObject({ x: -60, y: -30 });
    const movies = [mount, head, body, weapon, wings].map(part => part?.skeleton.action);
    expect(movies).toEqual(['move_2', 'move_2', 'stand', 'stand', 'stand']);
  });
});

describe('what stands over a head', () => {
  test('one pooled node shows each kind in turn, centred, with nothing of the one before', async () => {
    const info = { titleRes: 'npc_jjc_title', nameRes: 'npc_jjc_name' };
    const riderShows = ['ch_110001.png', '青云门.门主', expect.stringMatching(/png$/), '云中客'];
    // The order matters, as each figure takes over the node of the one before. The bare figures
    // follow dressed ones, so a title or name left behind would be seen. The last nick holds a
    // backslash and an n, which must stay two characters.
    const cases: [SceneElementVo, unknown[]][] = [
      [playerVo(rider), riderShows],
      [playerVo(rider), riderShows],
      [npcVo({ type: NpcType.Base, info }), ['npc_jjc_title.png', 'npc_jjc_name.png']],
      [npcVo({ type: NpcType.Base }), []],
      [npcVo({}, { hpPercentage: 40 }), ['p9g_jd_jzls0.png', 'p9g_jd_jzls1.png', '山贼']],
      [npcVo({ type: NpcType.Exit }, {}), []],
      [playerVo({ nick: 'a\\nb' }), ['a\\nb']],
    ];
    for (const [vo, shown] of cases) {
      const element = ground.put(vo);
      await game.settle();
      expect(shownIn(element)).toEqual(shown);
      const { boxTop } = element.elementExpressScript;
      // Half the width to the left of the feet, for wide and narrow contents alike.
      expect(boxTop.x).toBeCloseTo(-boxTop.width / 2);
      // Gives the node back before the next round, which is what makes that round reuse it.
      element.recover();
    }
  });

  test('the life bar clears the head of a small figure and of a large one', async () => {
    // Bodies of different height. The scale of 1.2 also shows whether the correction is scaled
    // with the figure.
    for (const avatar of [20001, 4006]) {
      const element = ground.put(npcVo({ avatar, scale: 1.2 }, { hpPercentage: 40 }));
      await game.settle();
      const head = element.getClickRect().top - element.y;
      // `bottom` counts upwards and `head` is negative above the feet, so their sum is the gap
      // between bar and head.
      expect(Math.abs(element.elementExpressScript.imageHpBg.bottom! + head)).toBeLessThan(15);
    }
  });

  test('names tell the own role, friends and enemies apart', () => {
    const own = ground.put(playerVo({ uid: ServiceCenter.playerService.userInfo.uid, camp: 1 }));
    const screen = { mapScene: { getMainPlayer: () => own } };
    // Only after the own role has been put down: it is known by its uid, without a look at the
    // main screen.
    vi.spyOn(view, 'mainScreen').mockReturnValue(screen as never);
    const others = [playerVo({ camp: 1 }), playerVo({ camp: 2 }), npcVo({}, {})].map(vo => ground.put(vo));
    const colours = [own, ...others].map(element => element.elementExpressScript.labelName.color);
    expect(colours).toEqual(['#b7ff20', '#ffffff', '#da4949', '#6dedf5']);
  });

  test('a bubble is drawn over the spirits of all who came before and after', () => {
    const speaker = ground.put(npcVo({}, {}));
    ground.put(playerVo(rider));
    speaker.elementExpressScript.showTalk(1);
    ground.put(playerVo(rider));
    // Three figures make indices 0 to 2, so 2 is the topmost, also after the third has come.
    expect(ground.containers.effect.nodes.indexOf(speaker.avatarEffect)).toBe(2);
  });

  test('talk and the mark of a fight last three seconds; a second fight does not prolong the mark', async () => {
    // With a single id the random choice is certain, and the talk begins as soon as the element is
    // put down.
    const element = ground.put(npcVo({}, { dialogueIds: [1] }));
    element.elementExpressScript.showTalk(404);
    element.showBattleStatus();
    await game.pass(2900, 100);
    // Comes 100 ms before the end. If it prolonged the mark, the mark would still be there after
    // the next step.
    element.showBattleStatus();
    // The bubble and the mark; the unknown dialogue has added nothing.
    expect(element.avatarEffect.nodes).toHaveLength(2);
    expect([shownIn(element.avatarEffect).at(-1), element.getElementVo().status]).toEqual([
      TALK,
      SceneElementStatus.Battle,
    ]);
    await game.pass(100, 100);
    expect([element.avatarEffect.nodes.length, element.getElementVo().status]).toEqual([
      0,
      SceneElementStatus.Common,
    ]);
  });
});

test('an element taken off in the middle of everything leaves nothing behind, a hundred times', async () => {
  const never = vi.fn();
  const round = async () => {
    const element = ground.put(playerVo(rider));
    // From the second round on this is a used node, so it shows that recover() has reset the
    // track, the fading and the joystick.
    expect([element.getTrackArray(), element.shadow.alpha, element.getJoyStickCtr()]).toEqual([[], 1, false]);
    element.getTrackArray().push({ x: 1, y: 1 });
    element.setJoyStickCtr(true);
    // Neither this walk nor the fade of 300 ms can end within the 100 ms that pass, so `never`
    // would run only if something outlived recover().
    element.elementBehaviorScript.moveBy(-500, -500, undefined, never);
    element.elementExpressScript.showTalk(1);
    element.showBattleStatus();
    element.fadeTo(0, 300, never);
    await game.pass(100, 50);
    element.recover();
    await game.settle();
  };
  const before = countActivity();
  await round();
  // Counted after one round, because the first fills the pools. Activity is counted before it,
  // since none may remain even from that one.
  const stock = countStock();
  for (let count = 0; count < 100; count++) await round();
  expect([countActivity(), countStock()]).toEqual([before, stock]);
  expect(Object.values(ground.containers).flatMap(container => container.nodes)).toHaveLength(0);
  expect(never).not.toHaveBeenCalled();
});
