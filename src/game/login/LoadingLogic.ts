import { ResPath } from '@/core/const/ResPath';
import { EnvManager } from '@/core/EnvManager';
import { ZipFileEvents } from '@/core/events/ZipFileEvents';
import { LoadError } from '@/core/LoadError';
import { Moment } from '@/core/util/Moment';
import { loadDescriptionPack, timers } from '@/engine';
import { LoginLogic } from '@/services/login/LoginLogic';
import { ServiceCenter } from '@/services/ServiceCenter';
import { fetchBasicResources, loadBasicResources } from './basicResources';
import { hasOnlyEntry, mainPackage, requestMainPackage } from './requestMainPackage';

type Stage = 'mainPackage' | 'json' | 'resources' | 'services';
type Shares = Record<Stage, number>;

const NOTHING: Shares = { mainPackage: 0, json: 0, resources: 0, services: 0 };
const WEIGHTS: Shares = { mainPackage: 0, json: 0.2, resources: 0.4, services: 0.4 };
const WEIGHTS_WITH_PACKAGE: Shares = { mainPackage: 0.2, json: 0.2, resources: 0.3, services: 0.3 };
const STAGE_TEXTS: Record<Stage, string> = {
  mainPackage: 'login.mainJs',
  json: 'login.assets',
  resources: 'login.assets',
  services: 'login.initnet',
};
const DESCRIPTION_PACKS = ['scene.json', 'image.json'].map(name => ResPath.Json + name);
/** The package reports no progress of its own, so its bar creeps by this much a frame. */
const PACKAGE_STEP = 0.02;

/** One load, from `startLoading` to the restart. */
class Run {
  readonly values: Shares = { ...NOTHING };
  stage: Stage = 'mainPackage';
  isOver = false;

  constructor(readonly weights: Shares) {}

  /** Answers as `event` does, but never after a restart. */
  async until<T>(event: Promise<T>): Promise<T> {
    const answer = await event;
    if (this.isOver) await new Promise(() => {});
    return answer;
  }

  /** Answers when all loads of a stage have finished, and counts them meanwhile. */
  follow(stage: Stage, loads: Promise<unknown>[]): Promise<unknown> {
    let finished = 0;
    const count = () => {
      this.values[stage] = loads.length === 0 ? 1 : finished++ / loads.length;
    };
    this.stage = stage;
    count();
    return this.until(Promise.all(loads.map(load => load.then(count))));
  }

  nextFrame(): Promise<void> {
    return this.until(new Promise(resolve => timers.afterFrames(this, 1, resolve)));
  }
}

/**
 * The loading between start scene and game scene. It starts while the player is still choosing, and waits for his login
 * where that comes later.
 */
export class LoadingLogic {
  static #instance?: LoadingLogic;

  static getInstance(): LoadingLogic {
    LoadingLogic.#instance ??= new LoadingLogic();
    return LoadingLogic.#instance;
  }

  #run?: Run;
  #hasMainPackage = false;
  readonly #mainPackage = new Moment();
  #login = new Moment();
  #screen = new Moment<() => void>();

  /** All stages together, from 0 to 1. */
  get progress(): number {
    if (!this.#run) return 0;
    const { values, weights } = this.#run;
    return (Object.keys(values) as Stage[]).reduce((sum, stage) => sum + values[stage] * weights[stage], 0);
  }

  /** The present stage, from 0 to 1. */
  get subProgress(): number {
    return this.#run?.values[this.#run.stage] ?? 0;
  }

  get loadingDes(): string {
    return this.#run ? LoginLogic.getInstance().getLang(STAGE_TEXTS[this.#run.stage]) : '';
  }

  /** Only the first call of a start acts. After `onFailure` the loading stands still. */
  startLoading(onFailure: (error: unknown) => void): void {
    if (this.#run) return;
    const needsPackage = hasOnlyEntry() && !this.#hasMainPackage;
    const run = new Run(needsPackage ? WEIGHTS_WITH_PACKAGE : WEIGHTS);
    this.#run = run;
    this.#load(run, needsPackage).catch(error => run.isOver || onFailure(error));
  }

  async #load(run: Run, needsPackage: boolean): Promise<void> {
    if (needsPackage) await this.#loadMainPackage(run);
    await run.follow('json', loadPacks());
    await run.until(this.#login.passed);
    await run.follow('resources', loadBasicResources());
    await run.nextFrame();
    await this.#startServices(run);
    await run.nextFrame();
    const openGame = await run.until(this.#screen.passed);
    openGame();
  }

  /** Uses the time in which the player types. Whatever fails here is asked for again by the load itself. */
  async fetchAhead(): Promise<void> {
    if (!mainPackage.code) return;
    await Promise.allSettled([requestMainPackage(), ...loadPacks()]);
    if (this.#hasMainPackage) await fetchBasicResources();
  }

  mainJsLoadedCall(): void {
    this.#hasMainPackage = true;
    this.#mainPackage.happen();
  }

  onLoginComplete(): void {
    this.#login.happen();
  }

  /** Runs once, when everything is loaded; at once, if that is so already. */
  setCompleteCallBack(onComplete: () => void): void {
    this.#screen.happen(onComplete);
  }

  /** For a restart. The main package stays. */
  clear(): void {
    if (this.#run) {
      this.#run.isOver = true;
      timers.clearAll(this.#run);
    }
    this.#run = undefined;
    this.#login = new Moment();
    this.#screen = new Moment();
  }

  async #loadMainPackage(run: Run): Promise<void> {
    const { values } = run;
    timers.everyFrames(run, 1, () => {
      values.mainPackage = Math.min(values.mainPackage + PACKAGE_STEP, 1);
    });
    await run.until(Promise.all([requestMainPackage(), this.#mainPackage.passed]));
    timers.clearAll(run);
    values.mainPackage = 1;
  }

  #startServices(run: Run): Promise<void> {
    run.stage = 'services';
    const unreadable = new Promise<never>((_, fail) =>
      ServiceCenter.zipFileService.addEventListener(ZipFileEvents.Unreadable, ({ data }) =>
        fail(new LoadError(data)),
      ),
    );
    const started = new Promise<void>(resolve =>
      ServiceCenter.instance.startUpUserServices(share => {
        run.values.services = share;
        if (share >= 1) resolve();
      }),
    );
    return run.until(Promise.race([started, unreadable]));
  }
}

/** A development page has no packs: it reads each description when it is needed. */
function loadPacks(): Promise<boolean>[] {
  const packs = EnvManager.getInstance().publishDate ? DESCRIPTION_PACKS : [];
  return packs.map(path => loadDescriptionPack(path, { priority: 4, group: 'gameCore' }));
}
