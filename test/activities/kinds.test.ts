/** Takes every kind of activity from its entrance to its reward. Each kind has its case in a "*.case.ts" beside this. */
import { openTestWorld } from '@server/testing/openTestWorld';
import { expect, test, vi } from 'vitest';
import { ActType } from '@/core/const/activity';
import { GameConst } from '@/core/const/GameConst';
import { NetManager } from '@/net/NetManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Play, play } from '../support/play';
import { type ActivityCase, type Ask, tables } from './ActivityCase';

/** Longer than a window's opening, and than the red dots' pause. */
const MOMENT_MS = 700;
const LONG_FRAME_MS = 100;
/** The events of the world and their previews have no reward of their own; their features' tests play them. */
const EVENTS: number[] = [1, 2, 3, 4, 5, 6, ActType.ActType10, ActType.ActType29];

const files = import.meta.glob<ActivityCase[]>('./*.case.ts', { eager: true, import: 'default' });
const cases = Object.values(files).flat();

const activities = () => ServiceCenter.activityService;
const rowOf = (actId: number) => tables().getActivityDefine(actId)!.cfgData;
const wait = (game: Play) => game.pass(MOMENT_MS, LONG_FRAME_MS);

/** The name of the node on the main screen. */
function entranceOf(actId: number): string | undefined {
  const entrances = ServiceCenter.cfgService.coreContainer.mainEnterMap.values();
  const row = entrances.find(({ conditon }) => rowOf(actId).entrance?.includes(conditon.actEnterId ?? 0));
  return row && `enter${row.cfgData.id}`;
}

async function enterByTaps(game: Play, actId: number): Promise<void> {
  await game.tap(entranceOf(actId)!);
  await wait(game);
  if (rowOf(actId).param?.id) await game.tap(`tab${actId}`);
}

/** An answer without awards counts as a refusal. */
async function isGranted(game: Play, { type, fields }: Ask): Promise<boolean> {
  const answer = NetManager.asyncRequest(type, fields).then(
    ({ data }) => Reflect.get(Object(data), 'awards')?.length !== 0,
    () => false,
  );
  await game.settle();
  return answer;
}

test.for(cases)('activity $actId pays once, neither early nor after its end', async kind => {
  const { actId, request } = kind;
  const game = await play(kind.as ?? 'new', { mainScreen: true });
  const isLit = () => kind.isLit?.() ?? activities().checkActRedState(actId);
  if (!activities().activityIsOpenByActId(actId)) await game.gm('activity', actId);
  await kind.prepare?.(game);
  await wait(game);
  await (kind.enter?.(game) ?? enterByTaps(game, actId));
  await wait(game);

  if (kind.progress) {
    expect(await isGranted(game, request), 'paid early').toBe(false);
    if (kind.dot !== 'stays') expect(isLit(), 'lit early').toBe(false);
    await kind.progress(game);
    await wait(game);
  }
  expect(isLit(), 'the dot before').toBe(kind.dot !== 'never');

  const prize = kind.prize?.() ?? [];
  const expected = prize.map(item => game.owned(item) + item.n);
  const asked = game.sent(request.type).length;
  await kind.take(game);
  expect(game.sent(request.type).slice(asked)).toMatchObject([request.fields]);
  expect(prize.map(game.owned), 'the prize').toEqual(expected);
  expect(isLit(), 'the dot after').toBe(kind.dot === 'stays');
  if (!kind.repeats) expect(await isGranted(game, request), 'paid twice').toBe(false);

  await game.gm('activity', actId, 0);
  await wait(game);
  expect([isLit(), game.find(`tab${actId}`), await isGranted(game, request)]).toEqual([
    false,
    undefined,
    false,
  ]);
  expect(game.errors.filter(line => !line.includes(request.type.command))).toEqual([]);
});

test('every kind that the world runs has a case', async () => {
  const world = await openTestWorld();
  const played = cases.map(
    ({ actId }) => world.tables.activityContainer.getActivityDefine(actId)?.cfgData.type,
  );
  const kinds = [...world.features.activityKinds.keys()];
  expect(kinds.filter(type => !played.includes(type) && !EVENTS.includes(type))).toEqual([]);
});

test('where recharge is closed, the kinds that sell are gone with their entrances', async () => {
  const game = await play('lv30', { mainScreen: true });
  vi.spyOn(ServiceCenter.rechargeService, 'isCloseRecharge').mockReturnValue(true);
  for (const { actId } of cases) await game.gm('activity', actId);
  await wait(game);
  const selling: readonly number[] = GameConst.activity_Recharge_list;
  for (const { actId } of cases) {
    const { type, entrance = [] } = rowOf(actId);
    expect(activities().activityIsOpenByActId(actId), `${actId} is open`).toBe(!selling.includes(type));
    if (entrance.length > 0 && !activities().activityIsOpenByActEnterId(entrance[0]))
      expect(game.find(entranceOf(actId)!), `the entrance of ${actId}`).toBeUndefined();
  }
});
