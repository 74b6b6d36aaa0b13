/** Takes every kind of activity from its entrance to its reward. Each kind has its case in a "*.case.ts" beside this. */
import { openTestWorld } from '@server/testing/openTestWorld';
import { expect, test, vi } from 'vitest';
import { ActType } from '@/core/const/activity/activity';
import { GameConst } from '@/core/const/GameConst';
import { NetManager } from '@/net/NetManager';
import { RedBallTree } from '@/services/redball/RedBallTree';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Play, play } from '../support/play';
import { type ActivityCase, type Ask, type EventCase, isDotLit, tables } from './ActivityCase';

/** Longer than a window's opening, and than the red dots' pause. */
const MOMENT_MS = 700;
/**
 * Coarse steps keep the waiting cheap: 700 ms are only 7 of them.
 */
const LONG_FRAME_MS = 100;

/**
 * Loaded eagerly, because `test.for` needs the cases while the tests are being registered. A new
 * "*.case.ts" joins without an import here.
 */
const files = import.meta.glob<(ActivityCase | EventCase)[]>('./*.case.ts', {
  eager: true,
  import: 'default',
});
const all = Object.values(files).flat();
/**
 * The two shapes are told apart by `request` and `deed` alone, so a case must have just one of
 * them.
 */
const cases = all.filter(kind => 'request' in kind);
const events = all.filter(kind => 'deed' in kind);

const activities = () => ServiceCenter.activityService;
const rowOf = (actId: number) => tables().getActivityDefine(actId)!.cfgData;
const wait = (game: Play) => game.pass(MOMENT_MS, LONG_FRAME_MS);

/**
 * The first entry on the main screen whose `actEnterId` is among the activity's entrances. An
 * entry without that id is looked up as 0, and an activity without entrances gets undefined.
 */
function entranceRowOf(actId: number) {
  const entrances = ServiceCenter.cfgService.coreContainer.mainEnterMap.values();
  return entrances.find(({ conditon }) => rowOf(actId).entrance?.includes(conditon.actEnterId ?? 0))?.cfgData;
}

/** The name of the node on the main screen. */
const entranceOf = (actId: number) => `enter${entranceRowOf(actId)?.id}`;

/** Others behind the same entrance may keep its dot lit, but it must have heard of every change. */
function expectEntranceDot(actId: number, isLit: boolean, moment: string): void {
  // An activity without an entry on the main screen has nothing to compare and passes.
  const { redBall, condition } = entranceRowOf(actId) ?? {};
  // A tree of dots has more reasons to be lit.
  if (!redBall || (!isLit && RedBallTree.shared.getCoreNode(redBall)!.children.length > 0)) return;
  // A dark activity may still have a lit neighbour: then the rule for the whole entrance says lit,
  // and the dot has to agree.
  const isDue = isLit || activities().checkActivityRedStateByActEnterId(condition!.actEnterId!);
  expect(isDotLit(redBall), `the entrance's dot ${moment}`).toBe(isDue);
}

async function enterByTaps(game: Play, actId: number): Promise<void> {
  await game.tap(entranceOf(actId));
  await wait(game);
  // Without a `param.id` the entrance alone leads there, and there is no tab to tap.
  if (rowOf(actId).param?.id) await game.tap(`tab${actId}`);
}

/** An answer without awards counts as a refusal. */
async function isGranted(game: Play, { type, fields }: Ask): Promise<boolean> {
  // A rejected request becomes false. So does a reply with `awards: []`, while one that has no
  // `awards` at all gives undefined, which isn't 0, and counts as granted.
  const answer = NetManager.asyncRequest(type, fields).then(
    ({ data }) => Reflect.get(Object(data), 'awards')?.length !== 0,
    () => false,
  );
  // The game has to run on for the reply to come, so this goes before the answer is awaited.
  await game.settle();
  return answer;
}

// Besides the case's own taps, it sends the same request directly: before `progress`, after the
// reward unless that repeats, and after the end. Each of these must be refused.
test.for(cases)('activity $actId pays once, neither early nor after its end', async kind => {
  const { actId, request } = kind;
  const game = await play(kind.as ?? 'new', { mainScreen: true });
  const isLit = () => kind.isLit?.() ?? activities().checkActRedState(actId);
  if (!activities().activityIsOpenByActId(actId)) await game.gm('activity', actId);
  await kind.prepare?.(game);
  await wait(game);
  // A given `enter` returns a promise, never undefined, so `??` falls back to the taps only where
  // the case has none.
  await (kind.enter?.(game) ?? enterByTaps(game, actId));
  await wait(game);

  // Without `progress` the reward is due at once, and an early request would take it away from
  // `take`.
  if (kind.progress) {
    expect(await isGranted(game, request), 'paid early').toBe(false);
    if (kind.dot !== 'stays') expect(isLit(), 'lit early').toBe(false);
    await kind.progress(game);
    await wait(game);
  }
  expect(isLit(), 'the dot before').toBe(kind.dot !== 'never');
  expectEntranceDot(actId, isLit(), 'before');

  const prize = kind.prize?.() ?? [];
  // Counted right before `take`, each item by itself: owning 3 with `n` 10 makes 13. An item
  // listed twice would break the sum. Without a prize both lists are empty and agree.
  const expected = prize.map(item => game.owned(item) + item.n);
  // The early request was of the same type, so only what comes after this count belongs to the
  // taps.
  const asked = game.sent(request.type).length;
  await kind.take(game);
  // Exactly one entry is allowed, which is how a double tap that sends twice is caught. Further
  // fields in the request don't matter.
  expect(game.sent(request.type).slice(asked)).toMatchObject([request.fields]);
  expect(prize.map(game.owned), 'the prize').toEqual(expected);
  expect(isLit(), 'the dot after').toBe(kind.dot === 'stays');
  if (!kind.repeats) expect(await isGranted(game, request), 'paid twice').toBe(false);
  await wait(game);
  expectEntranceDot(actId, isLit(), 'after');

  await game.gm('activity', actId, 0);
  await wait(game);
  expect([isLit(), game.find(`tab${actId}`), await isGranted(game, request)]).toEqual([
    false,
    undefined,
    false,
  ]);
  // The refusals provoked above leave errors that name the request's command; any other error
  // fails the test.
  expect(game.errors.filter(line => !line.includes(request.type.command))).toEqual([]);
});

test.for(events)('event $actId calls the player and pays him, but not after its end', async kind => {
  const { actId, deed, isLit } = kind;
  const game = await play('lv30', { mainScreen: true });
  // 0 hours close the activity. The tick lets the world act on the change at once, and the pause
  // lets the client hear of it before a dot is read.
  const setHours = async (id: number, hours: number) => {
    await game.gm('activity', id, hours);
    game.world.tick();
    await wait(game);
  };
  game.sendCrowdsAway();
  for (const event of events) {
    // Closes by type and not by the case's id, so that no other activity of the same kind keeps a
    // shared dot lit.
    for (const open of activities().getActIdsByActTypeId(rowOf(event.actId).type)) await setHours(open, 0);
  }
  if (isLit) expect(isLit(), 'lit early').toBe(false);
  await setHours(actId, 1);
  if (isLit) expect(isLit(), 'lit while open').toBe(true);

  await kind.enter(game);
  // Read after `enter`, so that whatever the way there pays isn't taken for the reward.
  const before = kind.gain(game);
  await kind.take(game);
  expect(kind.gain(game), 'the reward').toBeGreaterThan(before);
  expect(game.errors).toEqual([]);

  await setHours(actId, 0);
  if (isLit) expect(isLit(), 'lit after the end').toBe(false);
  // Repeats the last deed sent during the event, with its very fields, so that the end is what
  // makes it fail.
  const fields = game.sent(deed).at(-1)!;
  expect(await isGranted(game, { type: deed, fields }), 'paid after the end').toBe(false);
});

test('every kind has a case', async () => {
  const { activityContainer } = (await openTestWorld()).tables;
  const played = all.map(({ actId }) => activityContainer.getActivityDefine(actId)?.cfgData.type);
  // Types come from the code and from the tables, so one known to either side alone needs a case
  // too. The filter drops the names that a numeric enum lists among its values.
  const kinds = new Set([
    ...Object.values(ActType).filter(type => typeof type === 'number'),
    ...activityContainer.activityMap.values().map(row => row.cfgData.type),
  ]);
  expect([...kinds].filter(type => !played.includes(type))).toEqual([]);
});

test('where recharge is closed, the kinds that sell are gone with their entrances', async () => {
  const game = await play('lv30', { mainScreen: true });
  // In place before the activities are opened, so that each is judged with recharge closed.
  vi.spyOn(ServiceCenter.rechargeService, 'isCloseRecharge').mockReturnValue(true);
  for (const { actId } of cases) await game.gm('activity', actId);
  await wait(game);
  const selling: readonly number[] = GameConst.activity_Recharge_list;
  for (const { actId } of cases) {
    const { type, entrance = [] } = rowOf(actId);
    expect(activities().activityIsOpenByActId(actId), `${actId} is open`).toBe(!selling.includes(type));
    // An entrance may stay while something else behind it is open, so it must be gone only when
    // nothing is.
    if (entrance.length > 0 && !activities().activityIsOpenByActEnterId(entrance[0]))
      expect(game.find(entranceOf(actId)), `the entrance of ${actId}`).toBeUndefined();
  }
});
