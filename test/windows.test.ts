/**
 * Opens and closes every window of the location table with each of its samples, on every road, and counts what is
 * left. A new window is tested as soon as it has its row; one that needs arguments has them in a "*.samples.ts".
 * `npm test -- windows:shop` takes only the windows with that word in their path, or with that id.
 */
import { describe, expect, test } from 'vitest';
import { CfgArchive } from '@/config/CfgArchive';
import type { LocationDefine } from '@/config/rows/func';
import { LoadGroup } from '@/core/const/LoadGroup';
import { LocationIds } from '@/core/const/LocationIds';
import { LayerType, LocationType } from '@/core/const/views';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { byState, type FullSample, prepareState, samplesOf } from '@/dev/samples';
import { windowIsMeant } from '@/dev/windowIsMeant';
import { clock, loader } from '@/engine';
import { GameLayerScript } from '@/game/module/GameLayerScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { NetManager } from '@/net/NetManager';
import { ResultCode } from '@/net/ResultCode';
import { BattleState } from '@/services/battle/BattleState';
import { paintlessRenderer } from './bench/paintlessRenderer';
import { type Game, openGame, startEngine } from './support/game';
import { countActivity, countDrawn, countStock } from './support/leftovers';

const OPENINGS = 30;
/** Whom a map or a fight shows, and so what it pools, is a matter of chance; more openings tell that from a leak. */
const CROWDED: readonly unknown[] = [
  LocationType.Map,
  LocationType.MapUI,
  LocationType.Battle,
  LocationType.BattleUI,
];
const CROWDED_OPENINGS = 100;
/** A round takes every road once. They go on until there were so many openings; `WINDOW_ROUNDS=100` is the long run. */
const ROUNDS = Number(process.env.WINDOW_ROUNDS ?? 3);
/** The runner starts this file once for each core, and each takes its share of the windows. */
const [SHARE, SHARES] = (process.env.WINDOW_SHARE ?? '0/1').split('/').map(Number);
const MOST_MS_A_ROUND = 80_000;
/** Longer than any opening movement. */
const OPENING_MS = 500;
/** Longer than any floating tip or other afterglow of a closed window. */
const AFTERGLOW_MS = 2500;
const LONG_FRAME_MS = 250;
/** In which all figures of the city have appeared. */
const CITY_FRAMES = 80;
/** These do without their answer. */
const SHOWN_WHEN_REFUSED: readonly number[] = [LocationIds.Gm.GMView];

type Row = LocationDefine['cfgData'];

const renderer = await paintlessRenderer();
const locations = LocationUtil.shared;
const { socketClient } = NetManager.getInstance();

interface Road {
  /** The sample; by default the first. */
  name?: string;
  meanwhile?(args?: object): unknown;
  /** Hears the requests that the window waits for. */
  onAsk?(command: string): void;
}

/** One window, with the roads on which it is opened. Each ends with all windows closed. */
class Trial {
  /** What it asks the server on its way to the screen, each with a sample that makes it ask. */
  readonly questions = new Map<string, string>();
  openings = 0;

  constructor(
    readonly game: Game,
    readonly row: Row,
    /** They share one state of the world. */
    readonly samples: FullSample[],
  ) {}

  /** The first sample that shows. */
  get #usual(): string | undefined {
    return this.samples.find(({ name }) => !name.startsWith('refused'))?.name;
  }

  async round(): Promise<void> {
    for (const { name } of this.samples) await this.ready(name);
    for (const [command, name] of this.questions) {
      await this.refused(command, name);
      await this.lineLostWhileAsking(command, name);
      await this.closedWhileAsking(command, name);
    }
    if (this.#usual) {
      await this.lineLostWhileLoading();
      await this.closedWhileLoading();
      await this.openedTwice();
      await this.closedWhileOpening();
    }
    await this.game.pass(AFTERGLOW_MS, LONG_FRAME_MS);
  }

  async ready(name: string): Promise<void> {
    const isRefusal = name.startsWith('refused');
    this.game.errors.length = 0;
    const shown = await this.#open({
      name,
      onAsk: command => isRefusal || this.questions.set(command, name),
    });
    expect(shown, `sample "${name}" shows; ${this.game.errors}`).toBe(isRefusal ? 0 : 1);
    await this.game.pass(OPENING_MS, LONG_FRAME_MS);
    // Texts get their textures only when they are drawn.
    const view = locations.getLocationView(this.row.id);
    if (view) renderer.render(view);
    await this.closeAll();
    if (shown) expect(this.game.errors, `errors of sample "${name}"`).toEqual([]);
  }

  async refused(command: string, name: string): Promise<void> {
    const { world } = this.game;
    world.switches.refuse[command] = ResultCode.Maintenance;
    expect(await this.#open({ name }), `shown when ${command} is refused`).toBe(
      SHOWN_WHEN_REFUSED.includes(this.row.id) ? 1 : 0,
    );
    world.resetSwitches();
    await this.closeAll();
  }

  async lineLostWhileAsking(command: string, name: string): Promise<void> {
    this.game.world.switches.loseLineOn.push(command);
    expect(await this.#open({ name }), `shown though ${command} was lost`).toBe(0);
    await this.#reconnect();
  }

  /** Then it is opened once more, with no line at all. */
  async lineLostWhileLoading(): Promise<void> {
    await this.#open({ meanwhile: () => this.game.world.loseLines() });
    await this.closeAll();
    await this.#open();
    await this.#reconnect();
  }

  async closedWhileLoading(): Promise<void> {
    expect(await this.#open({ meanwhile: () => locations.removeLocationView(this.row.id) })).toBe(0);
    await this.closeAll();
  }

  /** The answer then reaches a window that has gone. */
  async closedWhileAsking(command: string, name: string): Promise<void> {
    const close = () => locations.removeLocationView(this.row.id);
    expect(await this.#open({ name, onAsk: asked => asked === command && queueMicrotask(close) })).toBe(0);
    await this.closeAll();
  }

  /** While it loads, and again when it is open: only a window with a group then opens anew. */
  async openedTwice(): Promise<void> {
    const again = (args?: object) =>
      locations.showLocationView(this.row.id, args, () => expect.fail('opened twice'));
    expect(await this.#open({ meanwhile: again })).toBe(1);
    expect(await this.#open()).toBe(this.row.group ? 1 : 0);
    await this.closeAll();
  }

  async closedWhileOpening(): Promise<void> {
    expect(await this.#open()).toBe(1);
    clock.step(OPENING_MS / 5);
    await this.closeAll();
  }

  /** A window that closes may open the next. */
  async closeAll(): Promise<void> {
    for (let turn = 0; turn < 5 && locations.openIds.length > 0; turn++) {
      for (const id of locations.openIds.toReversed()) locations.removeLocationView(id);
      await this.game.settle();
    }
    expect(locations.openIds).toEqual([]);
    expect(GameLayerScript.shared?.arrayLayerMask).toEqual([]);
  }

  async #reconnect(): Promise<void> {
    expect(socketClient.handed, 'the line is lost').toBe(false);
    this.game.world.resetSwitches();
    await this.closeAll();
    await this.game.connect();
  }

  /** How often the window was reported shown. Whatever happens, it must have answered. */
  async #open({ name = this.#usual, meanwhile, onAsk }: Road = {}): Promise<number> {
    const { id } = this.row;
    const args = await this.samples.find(sample => sample.name === name)!.args();
    const { request } = socketClient;
    const { addToLayer } = GameLayerScript.prototype;
    let placed = false;
    GameLayerScript.prototype.addToLayer = function (view, layer, options) {
      placed ||= layer !== this.getLayer(LayerType.Tips);
      return addToLayer.call(this, view, layer, options);
    };
    socketClient.request = (type, ...rest) => {
      if (!placed && locations.isLocationLoading(id)) onAsk?.(type.command);
      request.call(socketClient, type, ...rest);
    };
    let shown = 0;
    this.openings += 1;
    try {
      locations.showLocationView(id, args, () => shown++);
      meanwhile?.(args);
      await this.game.settle();
    } finally {
      socketClient.request = request;
      GameLayerScript.prototype.addToLayer = addToLayer;
    }
    expect(locations.busy, 'a window has not answered its ready handler').toBe(false);
    return shown;
  }
}

/** Battles leave files for the map and for every third battle to release; after any since `battles`, that is done now. */
function countKept(battles: number) {
  if (BattleState.id !== battles) {
    DragonBonesRes.shared.clearGroup(LoadGroup.Map);
    loader.releaseUnused();
  }
  return { ...countStock(), ...countDrawn() };
}

/** The counts that have grown, with both their values. */
function grown(before: Record<string, number>, after: Record<string, number>): string[] {
  return Object.keys(before)
    .filter(what => after[what] > before[what])
    .map(what => `${what}: ${before[what]} → ${after[what]}`);
}

await startEngine();
const archive = new CfgArchive(new Uint8Array((await loader.load<ArrayBuffer>('cfg/config.bin'))!));
const rows = archive.read(['cfgLocation.json'])[0] as Row[];

const openingsOf = ({ type }: Row) => (CROWDED.includes(type) ? CROWDED_OPENINGS : OPENINGS);

const words = process.env.WINDOWS?.split(',');
const windows = rows.filter(row => row.path && (words?.some(word => windowIsMeant(word, row)) ?? true));
if (windows.length === 0) throw new Error(`No window has "${words}" in its path`);

const trials: { title: string; row: Row; samples: FullSample[]; openings: number }[] = [];
for (const row of windows.filter((_, index) => index % SHARES === SHARE)) {
  for (const [index, samples] of byState(await samplesOf(row.id)).entries()) {
    const title = `${row.id} ${row.path}: ${samples.map(({ name }) => name).join(', ')}`;
    trials.push({ title, row, samples, openings: index === 0 ? openingsOf(row) : 0 });
  }
}

describe('every window opens on every road and leaves nothing behind', () => {
  test.for(trials)('$title', { timeout: ROUNDS * MOST_MS_A_ROUND }, async ({ row, samples, openings }) => {
    const trial = new Trial(await openGame(samples[0].as), row, samples);
    await prepareState(samples[0]);
    // The city fills the pools once; later ones, with other strangers in them, would raise their marks by chance.
    if (row.type === LocationType.MapUI) await trial.game.pass(CITY_FRAMES, 1);
    trial.game.sendCrowdsAway();
    await trial.game.settle();
    await trial.closeAll();
    await trial.game.pass(AFTERGLOW_MS, LONG_FRAME_MS);
    const activity = countActivity();
    const battles = BattleState.id;

    await trial.round();
    // Counting empties the pools. What the start of the game had put there would else outweigh what a window leaves.
    if (!CROWDED.includes(row.type)) countKept(battles);
    await trial.round();
    const stock = countKept(battles);
    for (let round = 2; round < ROUNDS || trial.openings < openings; round++) await trial.round();

    expect([...grown(activity, countActivity()), ...grown(stock, countKept(battles))]).toEqual([]);
  });
});
