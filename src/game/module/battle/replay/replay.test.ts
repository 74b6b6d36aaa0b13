/*
 * Plays whole battle records in the running game and checks what a player would see: places,
 * actions, numbers, effects, sounds and the lives at the end. Small builders make records with a
 * single point of interest, showBattle puts them on the field, and the tests then wait for a
 * condition or for the end. Some tests skip the replay and call the scripts of a fighter directly.
 * The simulated fights are compared with a separate replay of the same record.
 */
import { ATTACKS, partnerSkills } from '@content/table/lineup/heroSkills.table';
import { replayRecord } from '@server/testing/replayRecord';
import { duel, showBattle, simulated, unitAt } from '@test/support/battles';
import { play } from '@test/support/play';
import { expect, test, vi } from 'vitest';
import { SkillDefine } from '@/config/rows/battle';
import { SkillEffectId as Effect } from '@/config/rows/skillRules';
import { BattleType } from '@/core/const/battle/battle';
import { GameSound } from '@/core/GameSound';
import { MovieClip } from '@/core/skeleton/MovieClip';
import { AvatarAction } from '@/core/util/AvatarDirectionUtil';
import { Digits, type Node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { BattlePosUtil } from '../BattlePosUtil';
import { BattleElementVo } from '../element/BattleElementVo';
import { NO_BUFF } from '../element/BattleMovieClipScript';

const SWORD_HOST = partnerSkills(14)[1];

const blow = (uid: number, more = {}) => ({ uid, effectId: Effect.Strike, hurt: 100, ...more });
/**
 * By default fighter 3 cuts fighter 13 for 100, which leaves 900 of 1000. Passing undefined for
 * the results keeps that blow while `more` changes the rest.
 */
const cut = (activtes: object[] = [blow(13)], more = {}) => ({
  uid: 3,
  skillId: ATTACKS.cut,
  defUids: [13],
  activtes,
  ...more,
});
/**
 * Without a skill AttackHandler skips the run and the swing and lands the hit at once.
 */
const atOnce = (...activtes: object[]) => ({ uid: 3, activtes });

/**
 * Rounded, so that fractions left over from a movement don't matter in a comparison.
 */
const placeOf = ({ x, y }: { x: number; y: number }) => [x, y].map(Math.round);
const below = (node: Node): Node[] => node.nodes.flatMap(child => [child, ...below(child)]);
const clipsIn = (node: Node) => below(node).filter(child => child instanceof MovieClip);

test.for(['', '3 20 1', '10 300 2', '5 100 3'])(
  'the simulated fight "%s" ends with the lives of its record, the living at home and the dead gone',
  { timeout: 120_000 },
  async param => {
    const game = await play();
    const record = await simulated(param);
    const battle = await showBattle(game, record);
    await battle.toEnd();

    // The lives on the screen must agree with those that replayRecord works out from the record
    // and the tables.
    expect(battle.lives()).toEqual(replayRecord(game.world.tables, record).lives);
    for (const fighter of Object.values(battle.fighters)) {
      const { hp, place } = fighter.getBattleVo();
      expect(fighter.avatarMiddle.alpha).toBe(hp > 0 ? 1 : 0);
      // The dead are faded out and may lie anywhere, so only the living are checked for place and
      // action.
      if (hp === 0) continue;
      expect(placeOf(fighter)).toEqual(placeOf(BattlePosUtil.getRealBattlePos(place)));
      expect(fighter.getAvatarBody()?.getCurrentAction()).toBe(AvatarAction.Stand);
    }
    // The end is announced exactly once, with the result of the record, and nothing was logged as
    // an error.
    expect([battle.ended.mock.calls, game.errors]).toEqual([[[record.result]], []]);
  },
);

test('a damaged or odd record reaches its end, with what it says of the fighters it has', async () => {
  const game = await play();
  const pair = (more: object) => ({ units: [unitAt(3, more), unitAt(13, more)] });
  // Every case still deals one blow of 100 to fighter 13, whatever else is odd about it, so a
  // single expectation fits them all.
  const cases = {
    'unknown skill': duel([[cut(undefined, { skillId: 999 })]]),
    'unknown effect': duel([[cut([blow(13, { effectId: 999, addBuffs: [1], dedBuffs: [2] })])]]),
    'unknown actor': duel([[cut(undefined, { uid: 99 })]]),
    'unknown target': duel([[cut([blow(99), blow(13)], { defUids: [99] })]]),
    'unknown runner': duel([], { rounds: [{ propertys: [{ uid: 99, dist: 300 }], attacks: [cut()] }] }),
    'unknown looks': duel(
      [[cut()]],
      pair({ cid: 9, armourSkin: 999, wingSkin: 999, spiritId: 999, place: 77 }),
    ),
    'a uid twice': duel([[cut()]], { units: [unitAt(3), unitAt(13), unitAt(13)] }),
    'nobody to run up to': duel([[cut([{ uid: 13, hurt: 100 }])]]),
    'nobody can run': duel([[], [cut()]], pair({ speed: 0 })),
    'no runway': duel([[], [], [cut()]], { runway: 0 }),
    'struck in its own blow': duel([[cut([blow(13), blow(3)])]], pair({ mountSkin: 1 })),
    'dies in its own blow': duel([[cut([blow(13), blow(3, { isDead: true })])]]),
    'flies out in its own blow': duel([[cut([blow(13), { uid: 3, isDead: true }])]], pair({ wingSkin: 1 })),
    'the dead strike and are struck': duel([
      [atOnce({ uid: 3, isDead: true }, { uid: 13, isDead: true }), cut()],
    ]),
  };
  for (const [name, record] of Object.entries(cases)) {
    const battle = await showBattle(game, record);
    // A lost callback would leave the battle hanging, which this bound brings to light.
    expect(await battle.toEnd(), name).toBeLessThan(5000);
    expect([battle.lives().get(13), battle.ended.mock.calls], name).toEqual([900, [[1]]]);
  }
  // Messages about unknown ids are expected here; only a TypeError would show that the code
  // stumbled over the record.
  expect(game.errors.join()).not.toMatch(/TypeError/);
});

test('the actor runs up to its target, and the hit lands with effect and number after the delay of the skill', async () => {
  const game = await play();
  const battle = await showBattle(
    game,
    duel([[cut([blow(13, { dist: 0, speed: 7, energy: 0 })])]], {
      units: [unitAt(3), unitAt(13, { energy: 500 })],
    }),
  );
  const [actor, target] = [battle.fighters[3], battle.fighters[13]];
  const { shift } = actor.getBattleVo().getCfgDefine()!.cfgData;
  await battle.until(() => actor.getAvatarBody()?.getCurrentAction() === AvatarAction.Attack);
  // The swing begins only when the actor has arrived, at the target's place plus the shift of the
  // actor's own row.
  expect(placeOf(actor)).toEqual(placeOf({ x: target.x + shift!.x, y: target.y + shift!.y }));

  const { hitDelay } = ServiceCenter.cfgService.battleContainer.getSkillDefine(ATTACKS.cut)!.cfgData;
  const ms = await battle.until(() => target.getBattleVo().hp < 1000);
  // The delay is shortened by the play rate: 230 would come to about 131 ms. The margin of 20
  // allows for the steps in which time passes.
  expect(Math.abs(ms - hitDelay! / 1.755)).toBeLessThan(20);
  expect(clipsIn(battle.scene.field.SkillEffectLayer).map(placeOf)).toEqual([placeOf(target)]);
  expect([game.read('AirLayer'), target.getAvatarBody()?.getCurrentAction()]).toEqual([
    ['-100'],
    AvatarAction.Hit,
  ]);
  // At the moment of the hit the life has changed, but energy and speed are still the old ones.
  expect(target.getBattleVo()).toMatchObject({ energy: 500, runSpeed: 100 });

  await battle.toEnd();
  // An energy of 0 is a value that the record gives, so it must be applied and not be taken for a
  // missing one.
  expect(target.getBattleVo()).toMatchObject({ energy: 0, runSpeed: 7 });
  // No result names the actor, so its speed stays as it was.
  expect(actor.getBattleVo().runSpeed).toBe(100);
  expect(clipsIn(battle.scene.node)).toEqual([]);
});

test('a skill for a whole camp calls its name and shows its effect once, at the point of that camp', async () => {
  const game = await play();
  const attack = { uid: 3, skillId: SWORD_HOST, defUids: [12, 13], activtes: [blow(12), blow(13)] };
  const battle = await showBattle(game, duel([[attack]], { units: [3, 12, 13].map(place => unitAt(place)) }));
  await battle.until(() => game.texts().includes('万剑朝宗'));
  await battle.until(() => battle.lives().get(13) === 900);
  const onFoes = clipsIn(battle.scene.node).filter(clip => clip.url.includes('smc_def_'));
  // Two foes are struck, yet there is a single clip, at the point of their camp and not at either
  // fighter.
  expect(onFoes.map(placeOf)).toEqual([placeOf(BattlePosUtil.getRealBattlePos(102))]);
});

test.for([
  { uid: 3, foe: 13, point: 103 },
  { uid: 13, foe: 3, point: 104 },
])(
  'a skill that runs at a whole camp takes fighter $uid to point $point and back',
  async ({ uid, foe, point }) => {
    const game = await play();
    const { cfg, battleContainer } = ServiceCenter.cfgService;
    // The row of the cut is copied with move 2, which makes AttackHandler ask for the group point
    // instead of a place beside the target.
    const row = new SkillDefine({ ...battleContainer.getSkillDefine(ATTACKS.cut)!.cfgData, move: 2 }, cfg);
    vi.spyOn(battleContainer, 'getSkillDefine').mockReturnValue(row);
    const battle = await showBattle(game, duel([[cut([blow(foe)], { uid, defUids: [foe] })]]));
    const actor = battle.fighters[uid];
    await battle.until(() => battle.lives().get(foe) === 900);
    expect(placeOf(actor)).toEqual(placeOf(BattlePosUtil.getRealBattlePos(point)));
    await battle.toEnd();
    // The way back must lead to the actor's own place, although it never stood beside a fighter.
    expect(placeOf(actor)).toEqual(placeOf(BattlePosUtil.getRealBattlePos(uid)));
  },
);

// A miss has no value above 0, so it shows no number and takes no turn between the others. The
// last blow carries both crit marks, and isCrit2 is asked first, so its look wins.
test('numbers of one moment follow one another in their own looks, and life stays within its bar', async () => {
  const game = await play();
  const battle = await showBattle(
    game,
    duel([
      [
        atOnce(
          { uid: 13, shieldHurt: 30, hurt: 70 },
          { uid: 13, isMiss: true },
          { uid: 13, cure: 300 },
          { uid: 13, hurt: 1250, isCrit: true, isCrit2: true },
        ),
        atOnce({ uid: 3, cure: 5 }),
      ],
    ]),
  );
  const shown = () =>
    below(battle.scene.field.AirLayer).filter(node => node instanceof Digits && node.isShown) as Digits[];
  const times = [];
  for (const value of ['-30', '-70', '+300', '-1250']) {
    times.push(await battle.until(() => shown().some(digits => digits.value === value)));
  }
  // Each wait counts from the one before. The first also holds the start of the fight and is left
  // out; the others show the stagger of 150 ms.
  expect(times.slice(1).map(ms => Math.round(ms / 50) * 50)).toEqual([150, 150, 150]);
  expect(shown().map(({ skin }) => skin)).toEqual(
    expect.arrayContaining(['atlas/battle/wz_zhiming.png', 'atlas/font/font_02.png']),
  );
  // Fighter 13 goes from 1000 to 930, since the shield's 30 costs no life, then up to 1000 and not
  // 1230, and from there to 0 instead of -250. The cure of 5 leaves fighter 3 at 1000.
  expect([...battle.lives().values()]).toEqual([1000, 0]);
});

test('the sign and the effect of a buff stay until the last buff that shows them ends', async () => {
  const game = await play();
  const battle = await showBattle(game, duel([]), { isBoss: true });
  const fighter = battle.fighters[13];
  const { battleExpressScript: express, battleMovieClipScript: clips } = fighter;
  const rows = () => [express.boxBuffBottom, express.boxBuffTop].map(row => row.nodes.length);
  const SHIELD_CLIP = 2001;

  // The uids run from 1 to 6, and the first two share the shield, so six buffs need only five
  // signs.
  for (const [uid, effect] of [
    Effect.Shield,
    Effect.Shield,
    Effect.Stun,
    Effect.Frozen,
    Effect.Burning,
    Effect.Poisoned,
  ].entries()) {
    express.addBuff(uid + 1, effect);
  }
  for (const uid of [1, 2]) clips.playSkillEffect(uid, SHIELD_CLIP, fighter);
  const states = [1, 2].map(uid => {
    express.removeBuff(uid);
    clips.removeEffectByUid(uid);
    return [rows(), clipsIn(fighter.avatarEffect).length];
  });
  // Ending buff 1 changes nothing, because buff 2 still holds the shield's sign and clip; ending
  // buff 2 removes both.
  expect(states).toEqual([
    [[4, 1], 1],
    [[3, 1], 0],
  ]);
});

test('a blow shows its effect although that of the one before still fades', async () => {
  const game = await play();
  const battle = await showBattle(game, duel([]), { isBoss: true });
  const fighter = battle.fighters[13];
  const CRAGS = 1202;
  const shown = () => clipsIn(battle.scene.field.SkillEffectLayer).length;
  const counts = [];
  // The clips start at 0, 400 and 800 ms. Each is still there after 400 ms and gone after 800, so
  // the second and third count find two.
  for (const ms of [400, 400, 400]) {
    fighter.battleMovieClipScript.playSkillEffect(NO_BUFF, CRAGS, fighter);
    counts.push(shown());
    await game.pass(ms);
  }
  // At 1200 ms only the third clip is left, and at 1600 none.
  expect([counts, shown()]).toEqual([[1, 2, 2], 1]);
  await game.pass(400);
  expect([shown(), game.errors]).toEqual([0, []]);
});

test('only the idle fights of the story are silent', async () => {
  const game = await play();
  const sounded = vi.spyOn(GameSound, 'playSound');
  const counts = [];
  for (const args of [
    { battleFrom: BattleType.MainCopy },
    { battleFrom: BattleType.MainCopy, isBoss: true },
    {},
  ]) {
    // The spy is shared by all the fights, so its calls are cleared to count each fight alone.
    sounded.mockClear();
    await (await showBattle(game, duel([[cut()]]), args)).toEnd();
    counts.push(sounded.mock.calls.length);
  }
  // A boss fight of the story is heard like any other, because it isn't an idle one.
  expect(counts).toEqual([0, 2, 2]);
});

test('a unit without a life of its own is whole, one with none is not, and clothes replace its body', async () => {
  await play();
  const clothes = ServiceCenter.cfgService.userContainer.userClothesMap.values().at(-1)!.cfgData;
  // The first unit gives no hp and counts as full with 1000; the second says 0, which must not be
  // mistaken for a missing value.
  const { units } = duel([], {
    units: [unitAt(1), unitAt(2, { hp: 0, scale: 1.5, armourSkin: clothes.id })],
  });
  expect(units.map(BattleElementVo.parse)).toMatchObject([
    { hp: 1000, scale: 1, avatarId: 1001 },
    { hp: 0, scale: 1.5, avatarId: clothes.res },
  ]);
});

test('a player strikes in the manner of his weapon, on foot and riding, and the blow comes to its end', async () => {
  const game = await play();
  const spear = game.world.tables.userContainer.userWeaponMap.first({ res: 8004 })!.cfgData.id;
  const rider = (await simulated()).units.find(({ mountSkin }) => mountSkin)!;
  // A mount skin of 0 puts the fighter on foot; the second pass seats him on the mount found in
  // the simulated fight.
  for (const mountSkin of [0, rider.mountSkin]) {
    const units = [unitAt(3, { armourSkin: rider.armourSkin, weaponSkin: spear, mountSkin }), unitAt(13)];
    const battle = await showBattle(game, duel([[cut()]], { units }));
    const parts = [battle.fighters[3].getAvatarBody()!, battle.fighters[3].getAvatarWeapon()!];
    await battle.until(() => parts[0].skeleton.action.startsWith('catt'));
    // Body and weapon are separate skeletons that must play the same action, or the weapon would
    // not follow the hand.
    expect(parts.map(({ skeleton }) => skeleton.action)).toEqual(['catt_thrust', 'catt_thrust']);
    // The end is reached only if the swing reports that it is over, so this also proves that the
    // action finishes.
    await battle.toEnd();
    battle.close();
  }
});
