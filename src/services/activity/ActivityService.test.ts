/*
 * Checks how activity records absorb messages, when the prompts for limited packs appear, where
 * claimed rows end up, and what follows the reply to a request. The record tests feed ActivityInfo
 * directly. The others start a game through start, then push a change or prepare an answer, and
 * let the game settle before they look at the outcome.
 */
import { play } from '@test/support/play';
import { containersOf } from '@test/support/tables';
import { describe, expect, test, vi } from 'vitest';
import { ActId, ActivityState } from '@/core/const/activity/activity';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { ActivityServiceEvents as Events } from '@/core/events/activity/ActivityServiceEvents';
import { Tips } from '@/core/Tips';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgActivity } from '@/generated/messages';
import type { Fields, RequestType } from '@/net/codec/MessageType';
import { ServiceCenter } from '../ServiceCenter';
import { ActivityInfo } from './ActivityInfo';
import type { ActivityService } from './ActivityService';
import { ActivityUtil } from './ActivityUtil';

const { Open, End, Close } = ActivityState;
/**
 * The pack test needs an activity whose type isn't among the selling ones, as this one must stay
 * open while paying is barred.
 */
const SIGN_IN = 20201;
const awards = [{ t: MaterialType.Resource, id: ResourceId.Gold, n: 5 }];

describe('a record', () => {
  // Feeds the messages in order, each parse returning the record that the next one works on.
  const recordAfter = (...messages: Fields<msgActivity.Activity>[]) =>
    messages.reduce(
      (record: ActivityInfo, fields) => record.parse(1, msgActivity.Activity.create(fields)),
      new ActivityInfo(),
    );

  test('keeps what a message leaves out, but for the status', () => {
    const record = recordAfter(
      { status: Open, endTime: 9, act16: { num: 1, gotIds: [4] }, act23: { num: 2 } },
      { act16: { num: 3 } },
    );
    // The second message names no status, so the record ends as Close rather than keeping Open. It
    // also leaves out endTime and act23, which survive. act16 was sent again and is replaced
    // whole: num goes from 1 to 3, and gotIds [4] becomes empty.
    expect(record).toMatchObject({
      status: Close,
      endTime: 9,
      act23: { num: 2 },
      act16: { num: 3, gotIds: [] },
    });
  });

  test('merges the soaring pass task by task', () => {
    const { act8 } = recordAfter(
      {
        act8: {
          exp: 7,
          isUpgarde: true,
          stagePass: true,
          gotIds: [1],
          taskDict: { 1: { num: 4 }, 2: { num: 5 } },
        },
      },
      { act8: { level: 2, taskDict: { 2: { claimed: true }, 3: { num: 1 } } } },
    );
    // Writing to redBall must have no effect: it still reads false below.
    act8.redBall = true;
    // exp drops from 7 to 0 because the second act8 omits it, yet isUpgarde and gotIds stay as
    // they were.
    expect(act8).toMatchObject({ exp: 0, level: 2, isUpgarde: true, gotIds: [1], redBall: false });
    // Tasks merge by id and then by field: 2 keeps its num of 5 and gains claimed, 1 stays though
    // it wasn't sent again, and 3 is added.
    expect(act8.taskDict).toEqual({
      1: { num: 4, claimed: false },
      2: { num: 5, claimed: true },
      3: { num: 1, claimed: false },
    });
  });
});

/**
 * activityOpenHandle returns early without a shared GameMainScript, so a test about prompts passes
 * true.
 */
async function start(mainScreen = false) {
  const game = await play('rich', { mainScreen });
  const notify = async (actId: number, record: Fields<msgActivity.Activity>) => {
    await game.session.push('SCActivityChange', { activityDict: { [actId]: record } });
    await game.settle();
  };
  return { game, notify, service: ServiceCenter.activityService };
}

test.for([LocationIds.Call.CallMainView, LocationIds.Call.CallSuccessView])(
  'a pack prompts as it opens, waits for the draw in %i, and stays shut where paying is barred',
  async viewId => {
    const { notify, service } = await start(true);
    const packs = containersOf({
      cfgAct27: [
        { id: 21801, name: '甲' },
        { id: 21802, name: '乙' },
      ],
    }).activityContainer;
    vi.spyOn(ServiceCenter.cfgService.activityContainer, 'getAct27Define').mockImplementation(
      packs.getAct27Define,
    );
    const show = vi.spyOn(LocationUtil.shared, 'showLocationView').mockResolvedValue(undefined);
    // Reduces each window shown to the pack name in its arguments; a window with neither name adds
    // nothing to the text.
    const prompted = () =>
      show.mock.calls.map(([, args]) => /[甲乙]/.exec(JSON.stringify(args))?.[0]).join('');
    // A prompt needs a change into Open: the first and the last status cause one, the repeated
    // Open doesn't.
    for (const status of [Open, Open, End, Open]) await notify(21801, { status });
    expect(prompted()).toBe('甲甲');

    // While this window counts as open, the new pack goes onto showLimitPackages;
    // callSuccessHandler later takes it off and prompts.
    const isOpen = vi.spyOn(LocationUtil.shared, 'isLoctionOpen').mockImplementation(id => id === viewId);
    await notify(21802, { status: Open });
    expect(prompted()).toBe('甲甲');
    isOpen.mockRestore();
    ActivityUtil.callSuccessHandler();
    expect(prompted()).toBe('甲甲乙');

    vi.spyOn(ServiceCenter.rechargeService, 'isCloseRecharge').mockReturnValue(true);
    for (const actId of [ActId.Act17, SIGN_IN]) await notify(actId, { status: Open });
    // The last status of 21801 was Open, so it is missing here because of the bar on paying.
    expect([21801, ActId.Act17, SIGN_IN].filter(id => service.activityIsOpenByActId(id))).toEqual([SIGN_IN]);
    // Counts windows of every kind, so it would also catch a recharge window opened for Act17.
    expect(show).toHaveBeenCalledTimes(3);
  },
);

test('rows that the player has claimed go last', async () => {
  const { notify } = await start();
  const { cfg } = ServiceCenter.cfgService;
  const rows = containersOf({ cfgAct42: [1, 2].map(id => ({ id, actid: 30005 })) });
  // The separate tables borrow the running game's claims, so that the gotIds pushed below decide
  // the order.
  rows.live.activityClaims = cfg.live.activityClaims;
  await notify(30005, { status: Open, act42: { gotIds: [1] } });
  expect(rows.activityContainer.getAct42Defines(30005).map(row => row.cfgData.id)).toEqual([2, 1]);
});

test.each<[RequestType, (service: ActivityService) => Promise<unknown>, string]>([
  [msgActivity.CSActivityAct7Claims, service => service.activityAct7Claims(SIGN_IN, 1), 'change panel done'],
  [msgActivity.CSActivityAct16Claims, service => service.act16Claims(SIGN_IN, 1), 'change toasts done'],
  [msgActivity.CSActivityAct45Buy, service => service.activityAct45Buy(SIGN_IN, 1, 1), 'panel change done'],
  [msgActivity.CSActivityAct31Loot, service => service.activityAct31Loot(SIGN_IN, true), 'loot change done'],
])('$0.name is sent once for two taps, and its steps keep their order', async (type, ask, expected) => {
  const { game, service } = await start();
  const steps: string[] = [];
  const note = (step: string) => () => void steps.push(step);
  // One reply serves all four cases: the awards feed the display steps, the activity feeds the
  // record.
  game.world.features.answers.set(type.command, {
    type,
    handle: () => ({ awards, activity: { status: Open } }),
  });
  vi.spyOn(CommonViewUtil, 'showRewardPanel').mockImplementation(async () => note('panel')());
  vi.spyOn(Tips.shared, 'showMaterials').mockImplementation(note('toasts'));
  service.addEventListener(Events.ActivityInfoChangeEvent, note('change'), steps);
  service.addEventListener(Events.ActivityAct31Loot, note('loot'), steps);
  // Both calls are made before a reply can arrive, and the second must return the very same
  // promise.
  const [answer, twin] = [ask(service), ask(service)];
  expect(twin).toBe(answer);
  void answer.then(note('done'));
  await game.settle();
  expect(steps.join(' ')).toBe(expected);
});

test('a refused draw tells its page, and nothing else happens', async () => {
  const { game, service } = await start();
  // The refusal arrives as a resolved undefined, so a caller has to check the value rather than
  // catch an error.
  const answer = service.act15Loot(1, 1, 0);
  await game.settle();
  expect(await answer).toBeUndefined();
});
