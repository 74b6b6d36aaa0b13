import { ResPath } from '@/core/const/ResPath';
import { EnvManager } from '@/core/EnvManager';
import { ZipFileEvents } from '@/core/events/ZipFileEvents';
import { LoadError } from '@/core/LoadError';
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
interface Run {
  weights: Shares;
  values: Shares;
  stage: Stage;
  /** What it stands still for. */
  waitsFor?: 'package' | 'login' | 'callback';
  onFailure(error: unknown): void;
}

/**
 * The loading between start scene and game scene, in stages: main package, descriptions, and after the login the
 * basic resources and the services. It starts while the player is still choosing.
 */
export class LoadingLogic {
  static #instance?: LoadingLogic;

  static getInstance(): LoadingLogic {
    LoadingLogic.#instance ??= new LoadingLogic();
    return LoadingLogic.#instance;
  }

  #run?: Run;
  #loginComplete = false;
  #mainPackageLoaded = false;
  #onComplete?: () => void;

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
    const needsPackage = hasOnlyEntry() && !this.#mainPackageLoaded;
    const weights = needsPackage ? WEIGHTS_WITH_PACKAGE : WEIGHTS;
    const run: Run = { weights, values: { ...NOTHING }, stage: 'mainPackage', onFailure };
    this.#run = run;
    if (needsPackage) this.#loadMainPackage(run);
    else this.#loadDescriptions(run);
  }

  /** Uses the time in which the player types. Whatever fails here is asked for again by the load itself. */
  async fetchAhead(): Promise<void> {
    if (!mainPackage.import) return;
    await Promise.allSettled([mainPackage.import(), ...loadPacks()]);
    if (this.#mainPackageLoaded) await fetchBasicResources();
  }

  mainJsLoadedCall(): void {
    this.#mainPackageLoaded = true;
    const run = this.#takeWaiting('package');
    if (!run) return;
    timers.clearAll(this);
    run.values.mainPackage = 1;
    this.#loadDescriptions(run);
  }

  onLoginComplete(): void {
    this.#loginComplete = true;
    const run = this.#takeWaiting('login');
    if (run) this.#loadResources(run);
  }

  /** Runs once, when everything is loaded; at once, if that is so already. */
  setCompleteCallBack(onComplete: () => void): void {
    this.#onComplete = onComplete;
    const run = this.#takeWaiting('callback');
    if (run) this.#complete(run);
  }

  clear(): void {
    timers.clearAll(this);
    this.#run = undefined;
    this.#loginComplete = false;
    this.#onComplete = undefined;
  }

  #takeWaiting(reason: Run['waitsFor']): Run | undefined {
    const run = this.#run;
    if (!run || run.waitsFor !== reason) return undefined;
    run.waitsFor = undefined;
    return run;
  }

  #loadMainPackage(run: Run): void {
    run.waitsFor = 'package';
    timers.everyFrames(this, 1, () => {
      run.values.mainPackage = Math.min(run.values.mainPackage + PACKAGE_STEP, 1);
    });
    requestMainPackage().catch(error => run === this.#run && run.onFailure(error));
  }

  #loadDescriptions(run: Run): void {
    this.#follow(run, 'json', loadPacks(), () => {
      if (this.#loginComplete) this.#loadResources(run);
      else run.waitsFor = 'login';
    });
  }

  #loadResources(run: Run): void {
    this.#follow(run, 'resources', loadBasicResources(), () =>
      timers.afterFrames(this, 1, this.#startServices, run),
    );
  }

  #startServices(run: Run): void {
    run.stage = 'services';
    ServiceCenter.zipFileService.addEventListener(ZipFileEvents.Unreadable, ({ data }) =>
      run.onFailure(new LoadError(data)),
    );
    ServiceCenter.instance.startUpUserServices(share => {
      if (run !== this.#run) return;
      run.values.services = share;
      if (share >= 1) timers.afterFrames(this, 1, this.#complete, run);
    });
  }

  #complete(run: Run): void {
    const onComplete = this.#onComplete;
    this.#onComplete = undefined;
    if (onComplete) onComplete();
    else run.waitsFor = 'callback';
  }

  /** Counts the loads of one stage as they finish, and goes on after the last. */
  #follow(run: Run, stage: Stage, loads: Promise<unknown>[], next: () => void): void {
    run.stage = stage;
    let finished = 0;
    const count = () => {
      run.values[stage] = loads.length === 0 ? 1 : finished / loads.length;
      if (finished++ === loads.length && run === this.#run) next();
    };
    count();
    for (const load of loads) load.then(count, error => run === this.#run && run.onFailure(error));
  }
}

/** A development page has no packs: it reads each description when it is needed. */
function loadPacks(): Promise<boolean>[] {
  const packs = EnvManager.getInstance().publishDate ? DESCRIPTION_PACKS : [];
  return packs.map(path => loadDescriptionPack(path, { priority: 4, group: 'gameCore' }));
}
