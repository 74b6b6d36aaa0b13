/*
 * Plays the mount and wing windows through a simulated game: taps and console commands go in, and
 * texts, nodes, sent messages and holdings are compared. The first group runs the same three tests
 * for both rides, with `RIDE_WIRES` and the face supplying what differs. The later tests cover
 * payment, quick taps, refusals and what others see. Many expected numbers follow from what was
 * given just before, so the order of the steps and the exact amounts matter.
 */
import { simulated } from '@test/support/battles';
import { restart } from '@test/support/game';
import { openMap } from '@test/support/onMap';
import { type Play, play, power } from '@test/support/play';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { MaterialType, Quality, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { type Digits, type Image, pointer } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgMount } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { guideSourceOf } from '@/services/guide/guideNodes';
import { ridePieceId } from '@/services/mount/RideRules';
import { RIDE_WIRES } from '@/services/mount/rideWires';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MOUNT, WING } from './rideFaces';

const { Common, General } = LocationIds;
const { Coin, Diamond, Gold } = ResourceId;
const MOUNT_FEED = 120000002;
/**
 * One strengthen message may cover several slots, whose new levels appear one after another. The
 * tests wait 900 ms in frames of 300 before they compare or tap again.
 */
const STRIKES_MS = 900;
const LONG_FRAME_MS = 300;

/**
 * `within` is put straight before the name, so it must end with a slash. It is needed when a
 * window lies over the tab, as both have a `fontPower`.
 */
const shownPower = (game: Play, within = '') => Number((game.find(`${within}fontPower`) as Digits).value);
const purse = (game: Play) => [Gold, Diamond].map(id => game.owned({ t: MaterialType.Resource, id }));
/**
 * Sets an exact amount by giving the difference, which may be negative: with 5000 owned and 680
 * wanted, -4320 is given.
 */
const hold = (game: Play, id: number, n: number) =>
  game.gm('give', id, n - game.owned({ t: MaterialType.Resource, id }));
/**
 * The four slots are joined by commas and an unstrengthened one is blank, so '+1,,,' means that
 * only the first has a level.
 */
const levels = (game: Play) =>
  [0, 1, 2, 3].map(at => game.read(`slots#${at}/labelStrengthen`).join('')).join();

/**
 * Fixes the random draw at 0.5, at which no crit occurs, so that one feed adds exactly one point.
 * A later test uses 0.1 to force a crit.
 */
const withoutCrits = () => vi.spyOn(Math, 'random').mockReturnValue(0.5);

async function openTab(game: Play, caption: string): Promise<void> {
  await game.open(General.GeneralView);
  await game.tap(`tabs/${caption}`);
}

async function isLit(game: Play, name: string): Promise<boolean> {
  // A second is let pass first, so that a dot which isn't drawn at once is still found.
  await game.pass(1000, 100);
  return game.find(name)!.nodes.some(node => (node as Image).skin?.includes('reddot') && node.visible);
}

// Without this the fixed random number would leak into the tests that follow.
afterEach(() => vi.restoreAllMocks());

describe.for([
  { tab: '坐骑', kind: 'mount', face: MOUNT, feed: MOUNT_FEED, skinItem: 120902002, skin: '青冥剑' },
  { tab: '翅膀', kind: 'wing', face: WING, feed: 120000003, skinItem: 120901002, skin: '青锋剑翼' },
] as const)('$kind', ({ tab, kind, face, feed, skinItem, skin }) => {
  const wire = RIDE_WIRES[kind];

  test('a run ends when the feed does and with the grade, which adds its preview and wakes a skill', async () => {
    const game = await play('new');
    const before = power();
    withoutCrits();
    await game.gm('give', feed, 10);
    await openTab(game, tab);
    await game.tap('btnShow');
    expect([await isLit(game, 'btnAuto'), game.find('btnShow')]).toEqual([true, undefined]);
    // The preview is read before the grade rises, to be compared with the present value
    // afterwards.
    const promised = game.read('labelNext#1');
    await game.tap('btnAuto');
    expect([game.read('labelExp'), game.read('btnAuto'), await isLit(game, 'btnAuto')]).toEqual([
      ['10/60'],
      ['一键升阶'],
      false,
    ]);
    await game.tap('btnEquip');
    expect(game.tips()).toContain(`${tab}达到3阶后开启`);

    await game.gm('give', feed, 70);
    await game.tap('btnAuto');
    // Ten feeds came before and 50 more complete the 60, so 60 messages are sent in all. Of the 70
    // given, 20 remain: the run stopped at the grade and not for want of feed.
    expect([game.sent(wire.upgrade).length, game.read('labelExp'), game.read('labelNow#1')]).toEqual([
      60,
      ['0/180'],
      promised,
    ]);
    // The first skill no longer shows a condition, while the second still names the grade that
    // opens it.
    expect([game.read('skills#0'), game.read('skills#1')]).toEqual([[], ['4阶开启']]);
    expect([power() - before, game.errors]).toEqual([shownPower(game), []]);
  });

  test('a skin is bought, counts while it is owned, and is shown to others', async () => {
    const game = await play('lv30');
    await openTab(game, tab);
    await game.gm('give', skinItem, 1);
    await game.tap('btnSkins');
    await game.tap(`skins/${skin}`);
    // The item is taken back while the window is open, so the tap must find it missing, open the
    // window for lacking items and send nothing.
    await game.gm('give', skinItem, -1);
    await game.tap('btnActivate');
    expect([game.isOpen(Common.PropLackView), game.sent(wire.skinActive)]).toEqual([true, []]);
    await game.tap('btnClose');

    const before = power();
    await game.gm('give', skinItem, 2);
    expect(game.find('skins/ImageRed')).toBeDefined();
    await game.doubleTap('btnActivate');
    // The power rises by what the window shows for this one skin, so the second tap of the pair
    // added nothing.
    expect([power() - before, game.find('skins/ImageRed')]).toEqual([
      shownPower(game, 'RideSkins/'),
      undefined,
    ]);
    await game.tap('RideSkins/btnShow');
    expect([game.find('RideSkins/btnShow'), Boolean(game.find('RideSkins/imageShown'))]).toEqual([
      undefined,
      true,
    ]);
    await game.tap('RideSkins/btnClose');
    // The name is drawn upright, one character to a line, hence the join with line breaks.
    expect([game.read('labelSkinName'), await isLit(game, 'btnSkins')]).toEqual([
      [[...skin].join('\n')],
      false,
    ]);
    // Read from the world's side, from the card that others get, and not from the client's own
    // service.
    expect(game.world.turn(turn => turn.role(ServiceCenter.playerService.userInfo.uid)!.card[kind])).toEqual({
      level: face.ride.level,
      skinShow: 2,
    });
  });

  test('the best pieces that the grade allows are worn and strengthened in turn, for the power shown', async () => {
    const game = await play('lv30');
    await game.gm(`${kind}grade`, 3);
    await restart(game);
    await openTab(game, tab);
    await game.tap('btnEquip');
    await game.tap('获取途径');
    expect(game.isOpen(Common.PropLackView)).toBe(true);
    await game.tap('btnClose');

    const before = power();
    const orange = (part: number, grade = 3) =>
      ridePieceId(kind, { part, qual: Quality.Orange, star: 3, grade });
    // For part 1 there are three candidates: a plain piece, an orange one of grade 3 and an orange
    // one of grade 4. The ride is at grade 3, so the middle one must be worn: it beats the plain
    // piece, and the last isn't allowed yet.
    for (const id of [
      ridePieceId(kind, { part: 1 }),
      ...[1, 2, 3, 4].map(part => orange(part)),
      orange(1, 4),
    ])
      await game.gm('give', id, 1);
    expect([Boolean(game.find('slots#3/imageAdd')), Boolean(game.find('redPutOn'))]).toEqual([true, true]);
    await game.tap('btnPutOn');
    expect([face.equips.parts.map(({ piece }) => piece?.id), game.find('redPutOn')]).toEqual([
      [1, 2, 3, 4].map(part => orange(part)),
      undefined,
    ]);
    await game.tap('btnSkill');
    expect(game.read('labelCondition')).toEqual(['四件装备均达到4阶橙色1星']);
    LocationUtil.shared.removeLocationView(General.GeneralWingEquipSkillInfo);

    // 680 coins pay for two strengthenings at 290 and leave 100, too little for a third.
    await hold(game, Coin, 2 * 290 + 100);
    await game.doubleTap('btnStrengthen');
    // Only the first strike is visible so far; the second tap of the pair and the one below fall
    // within the same run and send nothing more.
    expect(levels(game)).toBe('+1,,,');
    await game.tap('btnStrengthen');
    await game.pass(STRIKES_MS, LONG_FRAME_MS);
    // The coins ran out after two slots, so the selection waits on the third, index 2, and no tip
    // appears.
    expect([levels(game), Boolean(game.find('slots#2/imageSelect')), game.tips()]).toEqual([
      '+1,+1,,',
      true,
      [],
    ]);
    await hold(game, Coin, 5000);
    // The price covers just the two slots that are still a level behind, 580 in all.
    expect(game.read('stepCost')).toEqual(['5000', `/${2 * 290}`]);
    await game.tap('btnStrengthen');
    await game.pass(STRIKES_MS, LONG_FRAME_MS);
    // Two messages have brought four slots to +1: the first paid for two, the second for the other
    // two, and it stopped there although coins were left.
    expect([levels(game), game.sent(wire.strengthen).length]).toEqual(['+1,+1,+1,+1', 2]);
    expect([power() - before, game.errors]).toEqual([shownPower(game, 'RideEquip/'), []]);
    await game.tap('btnStrengthen');
    await game.pass(STRIKES_MS, LONG_FRAME_MS);
    await game.tap('btnStrengthen');
    // The third message raises all four to +2. The fourth has shown only its first strike, hence
    // +3 on the first slot alone.
    expect([levels(game), game.sent(wire.strengthen).length]).toEqual(['+3,+2,+2,+2', 4]);
  });
});

test('ingots are spent only with the tick, and diamonds only after a yes', async () => {
  const game = await play('new');
  withoutCrits();
  await hold(game, Gold, 5);
  await hold(game, Diamond, 3);
  await openTab(game, '坐骑');
  await game.tap('btnAuto');
  // Without the tick nothing is bought, and the window for lacking items opens instead.
  expect([game.isOpen(Common.PropLackView), purse(game)]).toEqual([true, [5, 3]]);
  await game.tap('btnClose');

  await game.tap('checkAutoBuy');
  await game.tapHastily('btnAuto');
  // Each feed costs 2 ingots, so 5 pay for two feeds and leave 1. The hasty taps must not leave
  // the question about diamonds open either.
  expect([purse(game), game.read('labelExp'), game.read('btnAuto'), game.find('取消')]).toEqual([
    [1, 3],
    ['2/60'],
    ['一键升阶'],
    undefined,
  ]);
  await game.tap('btnAuto');
  await game.tap('取消');
  expect(purse(game)).toEqual([1, 3]);
  await game.tap('btnAuto');
  await game.tap('确定');
  // The yes turns 3 diamonds into three more feeds, from 2 to 5, and the odd ingot stays.
  expect([purse(game), game.read('labelExp')]).toEqual([[1, 0], ['5/60']]);
  // The tick is kept in the client data under the key that the face names.
  expect(ServiceCenter.playerService.getClientData('MountAutoBuy')).toBe('true');
  expect(game.triggers).toContain('trigger_zuoqi_shenjie_click');
});

test('a run that is begun anew on a slow line, now with the tick, spends no diamonds without a yes', async () => {
  const game = await play('new');
  await game.gm('give', MOUNT_FEED, 1);
  await hold(game, Gold, 0);
  await hold(game, Diamond, 3);
  await openTab(game, '坐骑');
  await game.beforeAnswers(async () => {
    // Begin, stop, tick, begin again, all before the first answer arrives. The late answer to the
    // first run must not make the second one pay without asking.
    for (const button of ['btnAuto', 'btnAuto', 'checkAutoBuy', 'btnAuto']) {
      await game.tap(button);
      await game.pass(500);
    }
  });
  expect([purse(game), game.read('labelExp'), game.read('btnAuto')]).toEqual([
    [0, 3],
    ['1/60'],
    ['一键升阶'],
  ]);
});

test('an impatient finger buys one grade', async () => {
  const game = await play('new');
  withoutCrits();
  await hold(game, Gold, 9999);
  await openTab(game, '坐骑');
  await game.tap('checkAutoBuy');
  await game.tapHastily('btnAuto');
  // 60 feeds at 2 ingots make 120, and 9999 less 120 is 9879. A second grade would have cost more.
  expect([game.read('labelExp'), purse(game)]).toEqual([['0/180'], [9879, 0]]);
});

/** A further quick tap where the last one was. */
function tapOn(): void {
  const { x, y } = pointer.position;
  pointer.press(x, y);
  pointer.release(x, y);
}

test.for(['btnAuto', 'headList/heads#1', 'tabs/装备', 'btnClose'])(
  'two quick taps on %s end a run',
  async target => {
    const game = await play('rich');
    await openTab(game, '坐骑');
    const pointedAt = () => guideSourceOf(General.GeneralView)!.getGuideNode(103);
    expect(pointedAt()).toBe(game.find('btnAuto'));
    // The pointer is used directly, without awaiting anything, so both taps land before the game
    // moves on.
    pointer.tap(game.find('btnAuto')!);
    // The second of those that begin it doesn't.
    tapOn();
    expect([game.read('btnAuto'), Boolean(game.find('boxMask')), pointedAt()]).toEqual([
      ['停止'],
      true,
      undefined,
    ]);
    pointer.tap(game.find(target)!);
    tapOn();
    await game.pass(500);
    // One message is the feed that began the run; a second would mean that the run had outlived
    // the two taps.
    expect([game.sent(msgMount.CSMountUpgrade).length, game.errors]).toEqual([1, []]);
  },
);

test('a refusal returns the button to idle, a crit is shown, and the top grade has no button', async () => {
  const game = await play('rich');
  await game.gm('mountgrade', 11, 34200);
  await restart(game);
  await openTab(game, '坐骑');
  // The refusal is set after the restart and the opening of the tab, so that it meets the feed
  // itself.
  game.world.switches.refuse = { [msgMount.CSMountUpgrade.command]: ResultCode.NotEnoughItems };
  await game.tap('btnAuto');
  expect([game.read('btnAuto'), game.find('boxMask')]).toEqual([['一键升阶'], undefined]);

  game.world.switches.refuse = {};
  // A draw of 0.1 gives a crit of 2, and the feed carries the ride to its top grade.
  vi.spyOn(Math, 'random').mockReturnValue(0.1);
  await game.tap('btnAuto');
  expect(game.read('boxCrit')).toContain('2');
  // The path names `GeneralView` so that a button of the same name elsewhere can't be found
  // instead.
  expect([
    game.read('labelExp'),
    game.find('GeneralView/btnAuto'),
    ServiceCenter.mountService.checkUpgradeRed(),
  ]).toEqual([['max'], undefined, false]);
});

test('the task box shows the mount when its function opens, and never replaces a chosen skin', async () => {
  const game = await play('new', { mainScreen: true });
  const shown = () => [ServiceCenter.mountService.skinShow, ServiceCenter.wingService.skinShow];
  await game.gm('task', 23);
  expect(shown()).toEqual([0, 0]);
  await game.gm('task', 24);
  expect(shown()).toEqual([7, 0]);
  await game.gm('give', 120902001, 1);
  ServiceCenter.mountService.activateSkin(1);
  ServiceCenter.mountService.showSkin(1);
  await game.gm('task', 37);
  // The mount keeps skin 1, chosen by hand, while the wings, which had none, get 7.
  expect(shown()).toEqual([1, 7]);
});

test('new wings come with a grade and are seen on the map and in battle, unless others were chosen', async () => {
  const map = await openMap();
  const { game } = map;
  const { wingService } = ServiceCenter;
  // Compares three places at once: the service's level, the avatar on the map and the wings of the
  // named unit in a simulated battle.
  const seen = async () => {
    const { units } = await simulated('1 10 1');
    const inBattle = wingService.rules.facts.skin(units.find(unit => unit.nick)!.wingSkin)!.cfgData.res;
    return [wingService.level, map.role.getElementVo().wingAvatarId, inBattle];
  };
  const rise = async () => {
    // One point short of the maximum, so that the single upgrade below is enough to raise the
    // grade.
    await map.gm('winggrade', `${wingService.level} ${wingService.grade.max - 1}`);
    wingService.upGrade(true);
    await game.settle();
  };
  await rise();
  expect(await seen()).toEqual([3, 7002, 7002]);
  // Even when the grade's own skin has been shown explicitly, the next grade must replace it: 7002
  // gives way to 7011.
  wingService.showSkin(wingService.grade.skin);
  await game.settle();
  await rise();
  expect(await seen()).toEqual([4, 7011, 7011]);
});
