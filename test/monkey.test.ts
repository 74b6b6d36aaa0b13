/**
 * An hour of blind taps on the richest account, with every event open, on a line that lags, refuses and breaks.
 * `MONKEY=word npm test -- monkey` plays another hour than the usual one.
 */
import { DAY, HOUR, MINUTE } from '@server/kit/calendar';
import { pick, seededRandom } from '@server/kit/random';
import { Connection } from '@server/socket/Connection';
import { dealLuck } from '@server/testing/luck';
import { expect, onTestFinished, test, vi } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { host } from '@/engine';
import { GameLayerScript } from '@/game/module/GameLayerScript';
import { JumpUtil } from '@/game/view/JumpUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { NetManager } from '@/net/NetManager';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Game, openGame, restart } from './support/game';
import { Monkey } from './support/Monkey';

const SEED = process.env.MONKEY ?? 'vantreth';
const STEP_MS = 600;
const FRAME_MS = 200;
/** From the main screen into some feature, before he must find his way back. */
const STEPS_AN_OUTING = 40;
/** Long enough to sit out the experience copy, which lets nobody go before it is over. */
const MOST_STEPS_HOME = 1500;
const HOMES: number[] = [LocationIds.Copy.MainCopyMapUI, LocationIds.MainCity.MainCityMapView];
const SLIPS = /undefined|NaN|\bnull\b|Infinity|\[object |\{p?\d+\}|^[a-zA-Z]\w+(\.[a-zA-Z]\w*)+$/;

const locations = LocationUtil.shared;
const isHome = () =>
  HOMES.some(id => locations.isLoctionOpen(id)) &&
  !locations.busy &&
  !GameLayerScript.shared?.arrayLayerMask.length;
const isCutOff = () => !NetManager.getInstance().socketClient.handed;

/** Holds back what the world sends, in its order, until it is let go. */
function lagging() {
  const { send } = Connection.prototype;
  let held: (() => void)[] | undefined;
  Connection.prototype.send = function (frame) {
    if (held) held.push(() => send.call(this, frame));
    else send.call(this, frame);
  };
  onTestFinished(() => {
    Connection.prototype.send = send;
  });
  return {
    begin: () => (held ??= []),
    end() {
      for (const deliver of held ?? []) deliver();
      held = undefined;
    },
  };
}

class Hour {
  /** Each with the taps that led to it. */
  readonly findings = new Map<string, string>();
  readonly seen = new Set<number>();
  played = 0;
  readonly #random = seededRandom(SEED);
  readonly #lag = lagging();
  readonly #monkey: Monkey;

  constructor(private readonly game: Game) {
    this.#monkey = new Monkey(game, this.#random);
    vi.spyOn(host, 'reportError').mockImplementation(error =>
      this.#find((error as Error).stack ?? `${error}`),
    );
  }

  async outing(): Promise<void> {
    const jump = pick(ServiceCenter.cfgService.coreContainer.jumpMap.values(), this.#random);
    if (this.#random() < 0.5) JumpUtil.runAction(jump.cfgData.guide);
    for (let step = 0; step < STEPS_AN_OUTING && !isCutOff(); step++) {
      this.#changeWeather();
      await this.#monkey.tap();
      await this.#wait();
    }
    this.#calm();
    await this.#goHome();
  }

  /** Moves both clocks, the world's and the device's. */
  skip(ms: number): void {
    vi.setSystemTime(Date.now() + ms);
    this.game.world.shiftClock(ms);
  }

  #changeWeather(): void {
    const { world } = this.game;
    const dice = this.#random();
    if (dice < 0.001) world.loseLines();
    else if (dice < 0.04) this.#lag.begin();
    else if (dice < 0.08)
      for (const command of world.features.answers.keys())
        world.switches.refuse[command] = ResultCode.Maintenance;
    else if (dice < 0.6) this.#calm();
  }

  #calm(): void {
    this.#lag.end();
    this.game.world.resetSwitches();
  }

  async #goHome(): Promise<void> {
    for (let step = 0; step < MOST_STEPS_HOME && !isCutOff(); step++) {
      await this.#wait();
      if (isHome()) return;
      await this.#monkey.tapWayOut();
    }
    if (!isCutOff()) this.#find(`No way back from ${locations.openIds}`);
    await restart(this.game);
  }

  async #wait(): Promise<void> {
    this.played += STEP_MS;
    this.skip(STEP_MS);
    await this.game.pass(STEP_MS, FRAME_MS);
    for (const id of locations.openIds) this.seen.add(id);
    for (const text of this.game.texts()) if (SLIPS.test(text)) this.#find(`"${text}" is on the screen`);
  }

  #find(what: string): void {
    if (this.findings.has(what)) return;
    this.findings.set(what, `in ${locations.openIds} after ${this.#monkey.trail.join(' → ')}`);
  }
}

test('a monkey breaks nothing, reads no slip, and always finds his way back', {
  timeout: HOUR / 2,
}, async () => {
  dealLuck(`${SEED} luck`);
  const game = await openGame('rich', { inStory: true });
  const hour = new Hour(game);
  while (hour.played < 30 * MINUTE) await hour.outing();
  hour.skip(DAY);
  while (hour.played < HOUR) await hour.outing();

  process.stdout.write(`The monkey was in ${hour.seen.size} windows.\n`);
  expect(Object.fromEntries(hour.findings)).toEqual({});
});
