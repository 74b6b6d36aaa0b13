/*
 * Runs windows, maps and jumps through the shared `LocationUtil`, in a game that is opened anew
 * before each test. A few location rows are laid over the shipped ones, and those that can load
 * lead to one probe view whose script obeys its arguments, so a test decides how a window
 * prepares, waits, fails or closes. What comes of it is read back from the open ids, mask alphas,
 * tips, logged errors and calls to a recording main screen. Many openings are deliberately not
 * awaited, since what matters is how the next window fares meanwhile; the test then moves the
 * clock or lets the game settle.
 */
import { type Game, openGame } from '@test/support/game';
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { LocationDefine } from '@/config/rows/func';
import { LocationIds } from '@/core/const/LocationIds';
import { OsType } from '@/core/const/platform';
import { LayerType, LocationType } from '@/core/const/views';
import { MainCopyEvents } from '@/core/events/adventure/MainCopyEvents';
import { ReleaseWatch } from '@/core/ReleaseWatch';
import { clock, host, pointer, registry, timers } from '@/engine';
import type { ViewFile } from '@/engine/description';
import { device } from '@/framework/adapter/platform/device';
import { page } from '@/framework/adapter/platform/page';
import { release } from '@/framework/adapter/platform/release';
import { msgBag } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ResultCode } from '@/net/ResultCode';
import { SocketClientEvent } from '@/net/SocketClientEvent';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { GameLayerScript } from '../module/GameLayerScript';
import { AlertUtil } from './AlertUtil';
import { JumpUtil } from './JumpUtil';
import { LocationUtil } from './LocationUtil';
import { notchInsets } from './notchInsets';
import { type Prepared, ViewScriptBase } from './ViewScriptBase';
import { ViewUtil } from './ViewUtil';

interface ProbeArgs {
  /**
   * Returning false refuses the opening, and a promise keeps the window waiting. The script is
   * handed over so that a test can close the window from within.
   */
  prepare?(script: Probe): Prepared | Promise<Prepared>;
  enable?(script: Probe): void;
  complete?(): void;
}

/** A window that does what its arguments say. */
class Probe extends ViewScriptBase<ProbeArgs> {
  protected override prepare(args: ProbeArgs) {
    // Without a hook this yields undefined, which lets the window open.
    return args.prepare?.(this);
  }

  override onEnable(): void {
    this.args.enable?.(this);
  }
}

const [DIALOG, POPUP, CLEAR, BROKEN, LOCKED, FIELD] = [11, 12, 13, 14, 15, 16];
/**
 * The annotation widens the literal to number, the type that the destructured ids above have as
 * well.
 */
const CITY: number = 600001;
const STORY: number = 400002;
const ALERT = 10001;
const dialog = { type: LocationType.Dialog, path: 'test/Probe' };
const mapScreen = { type: LocationType.MapUI, path: 'test/Probe' };
/**
 * Each row differs in what one test needs: masks of 0.6, 0.65 and 0, a path that has no file, a
 * feature id that can be locked, and map screens with and without a group.
 */
const ROWS: LocationDefine['cfgData'][] = [
  { ...dialog, id: DIALOG, name: 'test.Dialog', args: { tab: 0 }, typeParam: { m: 0.6, mainTitle: false } },
  {
    ...dialog,
    id: POPUP,
    typeParam: { m: 0.65, clickBlankClose: true, mainUIShowArea: [1, 0, 1, 1, 1, 1, 1, 1, 1, 0] },
  },
  { ...dialog, id: CLEAR, typeParam: { m: 0 } },
  { ...dialog, id: BROKEN, path: 'test/Missing' },
  { ...dialog, id: LOCKED, funId: 77 },
  { ...mapScreen, id: FIELD, group: 'mapUI', typeParam: { disabledMainCityBtn: true } },
  { ...mapScreen, id: STORY, group: 'mapUI' },
  { ...mapScreen, id: CITY },
];
const PROBE_FILE: ViewFile = {
  requires: [],
  root: {
    type: 'Box',
    props: { width: 100, height: 100, touch: 'catch' },
    child: [{ type: 'Script', runtime: 'test/Probe' }],
  },
};
const BAG_QUERY = msgBag.CSBagQuery;
/**
 * The answer is dropped, so that a `prepare` made of this resolves with undefined and not with a
 * message.
 */
const askServer = async () => void (await NetManager.asyncRequest(BAG_QUERY));

const locations = LocationUtil.shared;
/**
 * Undefined while the window is not open, which lets a test check for absence too.
 */
const argsOf = (id: number) => locations.getLocationView(id)?.getComponent(Probe)?.args;
const maskAlphas = () => GameLayerScript.shared!.arrayLayerMask.map(mask => mask.alpha);
let game: Game;

beforeEach(async () => {
  game = await openGame('rich', { mainScreen: false });
  registry.register('test/Probe', Probe);
  const { cfgService } = ServiceCenter;
  const rows = ROWS.map(row => new LocationDefine(row, cfgService.cfg));
  // Taken before the spy is set, because calling `host.read` inside the mock would call the mock
  // again.
  const { read } = host;
  vi.spyOn(cfgService.funcContainer, 'getLocationDefine').mockImplementation(
    id => rows.find(row => row.key === id) ?? cfgService.funcContainer.locationMap.get(id),
  );
  vi.spyOn(host, 'read').mockImplementation(async url =>
    url === 'view/test/Probe.json' ? new TextEncoder().encode(JSON.stringify(PROBE_FILE)).buffer : read(url),
  );
  // Empties the array in place, so that a test sees just the errors logged after the game has
  // opened.
  game.errors.length = 0;
});

describe('opening', () => {
  test('windows load one at a time, each once, with their own arguments or those of their row', async () => {
    const shown: number[] = [];
    // The first POPUP loads and DIALOG queues behind it. The repeats are turned down, one as
    // loading and one as queued, and their callbacks never run, hence two entries in `shown` and
    // not four.
    for (const id of [POPUP, DIALOG, POPUP, DIALOG]) {
      locations.showLocationView(id, id === POPUP ? { prepare: askServer } : undefined, () => shown.push(id));
    }
    expect([locations.isLocationLoading(POPUP), locations.isLocationLoading(DIALOG)]).toEqual([true, false]);
    await game.settle();
    // DIALOG is open by now, so this logs the third error and its arguments stay those of the row,
    // tab 0 and not 3.
    await game.open(DIALOG, { tab: 3 });
    expect(shown).toEqual([POPUP, DIALOG]);
    expect(argsOf(DIALOG)).toEqual({ tab: 0 });
    expect([page.global('_LastLocId'), page.global('_LastScriptName')]).toEqual([DIALOG, 'test.Dialog']);
    expect(game.errors.map(line => line.split(' ')[0])).toEqual([
      '定位正在加载中',
      '定位已经在预打开列表中！！！！',
      '定位已经打开，请确认是不是单例定位:',
    ]);
  });

  test('a locked window says so; neither it nor one without a row blocks anything', async () => {
    vi.spyOn(ServiceCenter.functionOpenService, 'isOpen').mockImplementation(id => id !== 77);
    vi.spyOn(ServiceCenter.functionOpenService, 'closedText').mockReturnValue('18级开启');
    // Neither the id without a row nor the locked one may hold up the queue, so DIALOG has to open
    // after both.
    for (const id of [930001, LOCKED, DIALOG]) await game.open(id);
    expect(game.tips()).toEqual(['18级开启']);
    expect(locations.openIds).toEqual([DIALOG]);
  });

  test('a view that the server has twice said to be missing is asked for again after a while', async () => {
    const asked = () => vi.mocked(host.read).mock.calls.filter(([url]) => url.includes('Missing')).length;
    vi.mocked(host.read).mockRejectedValueOnce(new Error('offline'));
    vi.spyOn(release, 'isOutdated').mockResolvedValue(false);
    // Four tries make three reads: the first fails offline and does not count as missing, the next
    // two find no file, and the fourth is not sent at all. The player still gets a tip each time.
    for (const id of [BROKEN, BROKEN, BROKEN, BROKEN, DIALOG]) await game.open(id);
    expect([asked(), locations.openIds, game.tips()]).toEqual([
      3,
      [DIALOG],
      Array(4).fill('界面加载失败，请稍后再试'),
    ]);
    await game.pass(10_000);
    await game.open(BROKEN);
    expect(asked()).toBe(4);
  });

  test('a view that is not even asked for any more still lets the game learn of a new release', async () => {
    // The watch is shared between tests, and this resets it even when an expectation fails.
    onTestFinished(() => {
      ReleaseWatch.shared.end = undefined;
    });
    // Two missing answers use up the reads, so the third opening must learn of the release without
    // one. It ends the game instead of adding a third tip.
    for (const id of [BROKEN, BROKEN]) await game.open(id);
    vi.spyOn(release, 'isOutdated').mockResolvedValue(true);
    await game.open(BROKEN);
    expect([game.tips().length, ReleaseWatch.shared.end]).toEqual([2, expect.stringContaining('游戏已更新')]);
  });

  test('a window whose code does not come is not built without it, and opens once it does', async () => {
    const id = LocationIds.Main.UserInfoView;
    // Only the first load fails; the second opening has to ask again and not remember the failure.
    vi.spyOn(registry, 'load').mockRejectedValueOnce(new Error('offline'));
    expect(await game.open(id)).toBeUndefined();
    expect(await game.open(id)).toBeDefined();
  });

  test('the overlay swallows taps at once, shows after a second and goes with the answer', async () => {
    await game.open(POPUP);
    let answer = () => {};
    await game.open(DIALOG, { prepare: () => new Promise<void>(resolve => (answer = resolve)) });
    // The row of POPUP closes it on a tap at its mask, so its staying open shows that the overlay
    // took this tap while still invisible.
    pointer.press(700, 1200);
    pointer.release(700, 1200);
    await game.pass(950);
    expect([locations.openIds, game.find('正在加载中...')]).toEqual([[POPUP], undefined]);
    // 950 and 100 make 1050, just past the second after which the overlay shows.
    await game.pass(100);
    expect(game.find('正在加载中...')).toBeDefined();
    answer();
    await game.settle();
    expect([locations.openIds, game.find('LoadingView')]).toEqual([[POPUP, DIALOG], undefined]);
  });
});

describe('a window that does not show frees the way for the next', () => {
  const never = () => new Promise<void>(() => {});
  const fail = () => {
    throw new Error('broken');
  };
  // `before` sets the scene, `after` acts once both windows have been asked for, and `faults` is
  // how many errors must be reported, none if left out. Refusals by the window or the server, lost
  // lines and closing are ordinary ends and report nothing.
  const roads: Record<string, ProbeArgs & { before?(): void; after?(): unknown; faults?: number }> = {
    'it refuses': { prepare: () => false },
    'it throws': { prepare: fail, faults: 1 },
    'it throws later': { prepare: () => askServer().then(fail), faults: 1 },
    'the server refuses': {
      prepare: askServer,
      before: () =>
        Object.assign(game.world.switches.refuse, { [BAG_QUERY.command]: ResultCode.Maintenance }),
    },
    'the line is lost while it waits for anything': { prepare: never, after: () => game.world.loseLines() },
    'its request times out': {
      prepare: askServer,
      before: () => game.world.switches.unanswered.push(BAG_QUERY.command),
      after: () => clock.pass(20_100, 250),
    },
    'it is closed while it waits': { prepare: never, after: () => locations.removeLocationView(POPUP) },
    'it closes itself while it waits': { prepare: script => askServer().then(() => script.close()) },
    'it closes itself as it is enabled': { enable: script => script.close() },
  };

  test.for(Object.entries(roads))('%s', async ([, road]) => {
    const faults = vi.spyOn(host, 'reportError').mockImplementation(() => {});
    const shown = vi.fn();
    let probe: Probe | undefined;
    road.before?.();
    // Wraps the hook of the road to keep hold of the script, whose destruction is checked at the
    // end.
    const prepare = (script: Probe) => {
      probe = script;
      return road.prepare?.(script);
    };
    // Not awaited, since some roads never answer. DIALOG is asked for while this one may still be
    // in the way.
    locations.showLocationView(POPUP, { ...road, prepare }, shown);
    await game.open(DIALOG);
    road.after?.();
    await game.settle();
    // The single 0.6 is the mask of DIALOG; a mask left behind by POPUP would add a second entry.
    expect([locations.openIds, maskAlphas(), probe?.destroyed]).toEqual([[DIALOG], [0.6], true]);
    expect(ViewUtil.shared.currentDialogs).toHaveLength(1);
    expect(shown).not.toHaveBeenCalled();
    expect(faults).toHaveBeenCalledTimes(road.faults ?? 0);
  });

  test('one that a restart has left without an answer takes no later one with it', async () => {
    // Holds up the first opening alone; later calls get the real method again.
    vi.spyOn(ServiceCenter.instance, 'repeatRefusedQueries').mockImplementationOnce(never);
    await game.open(POPUP);
    locations.clear();
    clock.pass(59_000, 250);
    let answer = () => {};
    await game.open(DIALOG, { prepare: () => new Promise<void>(resolve => (answer = resolve)) });
    // The abandoned opening is now 61 000 old, but DIALOG has waited a mere 2000. A time limit
    // that still ran for the first must not close the second.
    clock.pass(2000, 250);
    answer();
    await game.settle();
    expect(locations.openIds).toEqual([DIALOG]);
  });

  test('what the game asks by itself waits for an open question, and for the next one that its answer brings', async () => {
    // The second question is asked only after the first is confirmed, so for a moment no alert is
    // open. The queued ones must not slip into that gap.
    const ask = async () => (await AlertUtil.show2('是否购买？', '')) && AlertUtil.show('是否充值？');
    void ask();
    await game.settle();
    for (const des of ['是否参战？', '是否前往？']) void locations.showInTurn(ALERT, () => ({ des }));
    const asked: string[] = [];
    // Each round notes the questions on screen and confirms. Two alerts open at once would put a
    // question into the list twice.
    for (const _answer of [1, 2, 3, 4]) {
      await game.pass(100, 50);
      asked.push(...game.texts().filter(text => text.startsWith('是否')));
      await game.tap('确定');
    }
    expect([asked, locations.openIds]).toEqual([
      ['是否购买？', '是否充值？', '是否参战？', '是否前往？'],
      [],
    ]);
  });

  test('a fatal alert waits for no window and no server, and replaces an open alert', async () => {
    const restart = vi.fn();
    await game.open(ALERT, { des: '是否刷新？' });
    await game.open(DIALOG, { prepare: never });
    await game.open(POPUP, { prepare: never });
    // From here on, an opening that waits for the server would hang, so the alert can show only by
    // going round that step.
    vi.spyOn(ServiceCenter.instance, 'repeatRefusedQueries').mockImplementation(never);
    // Its callback fails the test, because being replaced must not count as being answered.
    AlertUtil.showFatal('网络超时', () => expect.fail('the replaced alert answered'));
    AlertUtil.showFatal('已经断开连接', restart);
    // No overlay may swallow the tap, whatever else loads or waits.
    void game.open(POPUP, { prepare: never });
    NetManager.getInstance().socketClient.dispatchEvent(SocketClientEvent.TimeDelay, { route: 'late' });
    await game.settle();
    expect(game.find('LoadingView')?.name).toBeUndefined();
    // The full list of texts shows that both earlier alerts have gone, not merely been covered.
    expect(game.texts()).toEqual(['已经断开连接', '确定', '提示']);
    await game.tap('确定');
    expect([restart.mock.calls.length, locations.openIds]).toEqual([1, []]);
  });
});

describe('masks', () => {
  test('only the newest that wants to dims, and a tap on one closes its window where the row says so', async () => {
    for (const id of [DIALOG, POPUP, CLEAR]) await game.open(id);
    // CLEAR is on top but asks for 0, so the dimming falls to POPUP below it, and DIALOG gives up
    // its own 0.6.
    expect(maskAlphas()).toEqual([0, 0.65, 0]);
    const tapMask = () => game.tap(GameLayerScript.shared!.getLayer(LayerType.Dialog));
    // This tap lands on the mask of CLEAR, whose row does not close on taps. It must not fall
    // through to POPUP, which would.
    await tapMask();
    expect(locations.openIds).toEqual([DIALOG, POPUP, CLEAR]);
    locations.removeLocationView(CLEAR);
    await tapMask();
    expect([locations.openIds, maskAlphas()]).toEqual([[DIALOG], [0.6]]);
  });

  // The known size counts only under its own system. Otherwise the shape decides: 2700 / 1200 =
  // 2.25 is slender, 1920 / 1080 = 1.78 is not, and a desktop gets no insets however wide it is.
  test.for([
    ['a known phone', { isIOS: true, isMobile: true }, [1125, 2436], { top: 88, bottom: 34 }],
    [
      'its size under another system',
      { isAndroid: true, isMobile: true },
      [1125, 2436],
      { top: 50, bottom: 40 },
    ],
    ['a slender phone', { isAndroid: true, isMobile: true }, [1200, 2700], { top: 50, bottom: 40 }],
    ['a stout phone', { isAndroid: true, isMobile: true }, [1080, 1920], undefined],
    ['a wide desktop', {}, [3440, 1440], undefined],
  ] as const)('notch of %s', ([, kind, [width, height], expected]) => {
    for (const question of ['isIOS', 'isAndroid', 'isMobile'] as const) {
      // Being listed in `kind` is what counts, so a question left out is answered with false.
      vi.spyOn(device, question).mockReturnValue(question in kind);
    }
    vi.spyOn(device, 'screenSize').mockReturnValue({ width, height });
    // The shipped rows say what is assumed of any slender phone, and would prove nothing.
    const known = { id: 1, type: OsType.IOS, width: 1125, height: 2436, top: 88, bottom: 34 };
    vi.spyOn(ServiceCenter.cfgService.coreContainer, 'getAllNotichDefine').mockReturnValue([
      { cfgData: known },
    ] as never);
    const insets = notchInsets();
    expect(insets && { top: insets.top, bottom: insets.bottom }).toEqual(expected);
  });
});

describe('with a main screen', () => {
  // Calls in the order they came, each as its name followed by its arguments.
  const heard: unknown[][] = [];
  const hear =
    (what: string) =>
    (...values: unknown[]) =>
      void heard.push([what, ...values]);
  const npcs = ['106', '107'].map(cid => ({ getElementVo: () => ({ cid }) }));
  // The first argument of the newest call by that name, or undefined if there was none.
  const last = (what: string) => heard.findLast(([other]) => other === what)?.[1];

  beforeEach(() => {
    heard.length = 0;
    const shared = {
      mainUI: { updateButtons: hear('areas') },
      controlBar: { setDisabledMainCityBtnState: hear('cityDisabled') },
      mainTitle: { changeBoxUserInfoState: hear('title') },
      mapScene: {
        // The elements carry their cid as a string while jumps ask by number, hence the
        // conversion.
        findNpc: (cid: number) => npcs.find(npc => npc.getElementVo().cid === String(cid)),
        simulateClickElement: hear('npc'),
        clearClickTarget() {},
        mainPlayerAutoMove: hear('walk'),
        getMainPlayer: () => undefined,
      },
    };
    registry.register('GameMainScript', Object.assign(class {}, { shared }));
    vi.spyOn(GuideManager.getInstance(), 'onTrigger').mockImplementation(hear('trigger'));
  });

  test('open windows tell it what to hide, and the guide hears of each', async () => {
    // Each of the three rows sets a different thing: FIELD disables the city button, DIALOG hides
    // the title and POPUP picks the areas.
    for (const id of [FIELD, DIALOG, POPUP]) await game.open(id);
    expect([last('areas'), last('cityDisabled'), last('title')]).toEqual([
      [1, 0, 1, 1, 1, 1, 1, 1, 1, 0],
      true,
      false,
    ]);
    ViewUtil.shared.removeAllDialog();
    // With the dialogs gone, all ten areas are back. FIELD is a map screen and stays.
    expect([last('areas'), locations.openIds]).toEqual([Array(10).fill(1), [FIELD]]);
    // The closing events come newest first, 12 before 11.
    expect(heard.flatMap(([what, name]) => (what === 'trigger' ? name : [])).slice(-3)).toEqual([
      'trigger_loc_open_12',
      'trigger_loc_close_12',
      'trigger_loc_close_11',
    ]);
  });

  test.for([
    [CITY, { fromLocId: FIELD }],
    [STORY, { fromLocId: FIELD, chapterId: expect.any(Number) }],
  ] as const)('a map screen entered from %i leads back there', async ([home, args]) => {
    await game.open(home);
    locations.switchMapUI(FIELD);
    await game.settle();
    // The arguments carry the way back: FIELD remembers its origin, and the return trip names
    // FIELD in turn. The story also gets a chapter.
    expect([locations.openIds, argsOf(FIELD)]).toEqual([[FIELD], { fromLocId: home }]);
    locations.switchPreMapUI();
    await game.settle();
    expect([locations.openIds, argsOf(home), locations.getMainPanelLocId()]).toEqual([[home], args, home]);
  });

  test('a window with a group opens anew', async () => {
    const first = await game.open(STORY);
    // Unlike DIALOG, which stays as it is when asked for twice, a grouped window is destroyed and
    // built again.
    expect(await game.open(STORY)).not.toBe(first);
    expect(first?.destroyed).toBe(true);
  });

  test('a jump clicks its NPC a second after the map has shown, or at once where the player is there', async () => {
    const steps = [{ loc: CITY, map: 1 }, { npc: 107 }];
    JumpUtil.runAction(steps);
    await game.settle();
    // The probe does not report by itself that its map is ready, so the test does; the pause of
    // 1000 starts here.
    argsOf(CITY)?.complete?.();
    await game.pass(950);
    expect(last('npc')).toBeUndefined();
    await game.pass(100);
    expect(last('npc')).toBe(npcs[1]);

    // The city is already there, so the jump passes straight on to the dialog and the NPC. An
    // unchanged number of timers shows that no pause was begun.
    const pending = timers.pending;
    JumpUtil.runAction([steps[0], { loc: DIALOG, param: { tab: 2 } }, { npc: 106 }]);
    await game.settle();
    expect([argsOf(DIALOG), last('npc'), timers.pending]).toEqual([{ tab: 2 }, npcs[0], pending]);
  });

  test.for([
    [1, ['unlock', 'walk', MainCopyEvents.FirstBatte]],
    [2, [MainCopyEvents.BattleBoss]],
    [3, [MainCopyEvents.GrabClick]],
    [4, [MainCopyEvents.GhostClick]],
  ] as const)('a jump to the story ends in its action %i', async ([act, expected]) => {
    await game.open(STORY);
    // Opening the story has already triggered the guide, and that would spoil the exact list
    // below.
    heard.length = 0;
    vi.spyOn(GuideManager.getInstance(), 'clearMoveLock').mockImplementation(hear('unlock'));
    // Records the event type as the name of the call, so flattening `heard` gives the plain order
    // of steps. For action 1 the lock must go before the role walks.
    vi.spyOn(ServiceCenter.mainCopyService, 'dispatchEvent').mockImplementation(type => hear(type)());
    await JumpUtil.runAction([{ loc: STORY, map: 1 }, { act }]);
    expect(heard.flat()).toEqual(expected);
  });

  test('no jump leaves the map of the experience copy', async () => {
    // Only the experience copy counts as open, which is enough to refuse a step with a map.
    vi.spyOn(locations, 'isLoctionOpen').mockImplementation(
      id => id === LocationIds.ExpCopy.ExpCopyMapUIView,
    );
    expect(await JumpUtil.runAction([{ loc: CITY, map: 1 }, { npc: 107 }])).toBe('refused');
    // Nothing opened and nothing heard: the refusal comes before any window loads, and the NPC
    // step is never reached.
    expect([locations.openIds, heard]).toEqual([[], []]);
  });
});
