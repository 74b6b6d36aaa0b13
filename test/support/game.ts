/** The real client in Node, logged in to a world in the same process, with the game scene open. */

import folders from 'virtual:features';
import { HOME_SID } from '@server/gate/servers';
import { HOUR } from '@server/kit/calendar';
import { scenes as worldScenes } from '@server/scene/Scenes';
import { openTestWorld } from '@server/testing/openTestWorld';
import { ticketFor } from '@server/testing/ticketFor';
import type { World, WorldOptions } from '@server/World';
import { onTestFinished, vi } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { PrefabUrl, SceneUrl } from '@/core/const/ResPath';
import { LayerType } from '@/core/const/views';
import { EnvManager } from '@/core/EnvManager';
import { Tips } from '@/core/Tips';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import '@/dev/probe.dev';
import {
  type AtlasMap,
  clock,
  loader,
  type Node,
  pointer,
  scenes,
  setAtlasMap,
  stage,
  Template,
} from '@/engine';
import { GameConfig } from '@/GameConfig';
import { loadBasicResources } from '@/game/login/basicResources';
import { TipsScript } from '@/game/module/core/tips/TipsScript';
import { GameLayerScript } from '@/game/module/GameLayerScript';
import { leaveGame } from '@/game/sdk/restartGame';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { ArgsOf } from '@/game/view/ViewArgs';
import { LoginLogic } from '@/services/login/LoginLogic';
import { ServiceCenter } from '@/services/ServiceCenter';
import { arrivals, inTurn } from './arrivals';
import { LOCAL_ORIGIN, lineIsQuiet, plugIn } from './localLine';

const FRAME_MS = 1000 / 60;
const STARTING_FRAMES = 10;
const serverNow = ServerTimeUtil.now;

/** Answers and files, and what they set off. */
async function allHasArrived(): Promise<void> {
  do await arrivals();
  while (loader.busy);
}

export class Game {
  /** What the client wrote to the console as errors, a line each. */
  readonly errors: string[] = [];
  #skippedMs = 0;

  constructor(
    readonly world: World,
    readonly account: string,
  ) {}

  /** Lets loads and answers arrive and the frame end; game time stands still. */
  async settle(): Promise<void> {
    do {
      // A window that arrives after the frame's end isn't laid out yet, and a tap would miss.
      await allHasArrived();
      clock.step(0);
      await lineIsQuiet();
    } while (loader.busy);
  }

  /** Lets game time pass, with loads and answers arriving between the frames. */
  async pass(ms: number, frameMs = FRAME_MS): Promise<void> {
    for (let left = ms; left > 0; left -= frameMs) {
      clock.step(Math.min(frameMs, left));
      await allHasArrived();
    }
  }

  /** The server's time is read off the device's clock, which `pass` doesn't move. This does, for the client alone. */
  skipServerTime(ms: number): void {
    this.#skippedMs += ms;
    vi.spyOn(ServerTimeUtil, 'now').mockImplementation(() => serverNow() + this.#skippedMs);
  }

  /** The world's clock moves on, and its robots act. */
  passInWorld(ms: number): void {
    this.world.turn(turn => turn.shiftClock(ms));
    this.world.tick();
  }

  /** The window's view; none if it refused, or is still waiting for the server. */
  async open<Id extends number>(id: Id, args?: ArgsOf<Id>): Promise<Node | undefined> {
    LocationUtil.shared.showLocationView<number>(id, args as object | undefined);
    await this.settle();
    return LocationUtil.shared.getLocationView(id);
  }

  /** The topmost shown node of that name or text: "btnOk", "确定", "MailView/row#2". */
  find(target: string): Node | undefined {
    return vantreth.find(target);
  }

  /** Taps where that node is, as a player would: whatever covers it gets the tap. */
  async tap(target: string | Node): Promise<void> {
    const node = typeof target === 'string' ? this.find(target) : target;
    if (!node) throw new Error(`There is no "${target}" among: ${this.texts().join(' | ')}`);
    pointer.tap(node);
    await this.settle();
  }

  /** Every text that a player could see. */
  texts(): string[] {
    return vantreth.texts();
  }

  /** The floating tips on the screen, oldest first. */
  tips(): string[] {
    const layer = GameLayerScript.shared!.getLayer(LayerType.Tips);
    return layer.nodes.flatMap(node => node.getComponent(TipsScript)?.textTips.text ?? []);
  }

  /** Maps entered from now on have no robots and no townsfolk. */
  sendCrowdsAway(): void {
    this.world.turn(turn => {
      worldScenes(turn).isDeserted = true;
    });
  }

  /** Logs in; after a lost line, again, with the services keeping their records. */
  async connect(): Promise<void> {
    const login = LoginLogic.getInstance();
    const { pordaToken, ...account } = JSON.parse(ticketFor(this.world, this.account).pfData);
    login.userInfo.setLoginInfo(this.account, account);
    login.userInfo.pordaToken = pordaToken;
    await login.selectServer(HOME_SID);
    await login.handed;
    await login.loginServer();
  }
}

interface GameOptions extends Pick<WorldOptions, 'skipsTasks' | 'dataFile'> {
  mainScreen?: boolean;
  inStory?: boolean;
}

/**
 * Starts the game for the running test on a prepared account, past the login screens. It ends with the test,
 * and so do all spies.
 * Without `mainScreen` the scene has its layers and nothing on them. With it, the role leaves the story for the city,
 * where no fight comes between a test and its figures, unless it is to stay `inStory`.
 */
export async function openGame(
  account: 'new' | 'lv30' | 'rich' = 'rich',
  { mainScreen = true, inStory = false, ...world }: GameOptions = {},
): Promise<Game> {
  const game = new Game(await openTestWorld(world), account);
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation((...words) => game.errors.push(words.join(' ')));
  plugIn(game.world);
  onTestFinished(async () => {
    leaveGame();
    await game.settle();
    vi.restoreAllMocks();
  });

  await startEngine();
  EnvManager.getInstance().parseJson({ centerUrl: LOCAL_ORIGIN, connectKey: game.world.settings.connectKey });
  await enter(game, mainScreen);
  if (!inStory && LocationUtil.shared.isLoctionOpen(LocationIds.Copy.MainCopyMapUI)) {
    LocationUtil.shared.switchMapUI(LocationIds.MainCity.MainCityMapView);
    await game.pass(STARTING_FRAMES * FRAME_MS);
  }
  return game;
}

/** Leaves the game and comes back, as after a reload. */
export async function restart(game: Game): Promise<void> {
  leaveGame();
  await game.settle();
  await enter(game, true);
}

async function enter(game: Game, mainScreen: boolean): Promise<void> {
  await game.connect();
  await Promise.all(loadBasicResources());
  await new Promise(resolve =>
    ServiceCenter.instance.startUpUserServices(share => share >= 1 && resolve(share)),
  );
  if (mainScreen) await scenes.open(SceneUrl.GameScene, { closeOthers: true });
  else await openLayers();
  await Tips.shared.init(PrefabUrl.TipsPrefabUrl);
  await Tips.shared.initPowerChangePrefab(PrefabUrl.PowerChangePrefabUrl);
  // The main screen starts with the first frame, and loads its views one after another.
  await game.pass(STARTING_FRAMES * FRAME_MS);
}

async function openLayers(): Promise<void> {
  const { path, file } = (await loader.load<Template>(SceneUrl.GameScene))!;
  const child = file.root.child?.filter(
    part => part.props?.name === 'Layer' || part.runtime?.endsWith('/GameLayerScript'),
  );
  const scene = stage.addChild(new Template(path, { ...file, root: { ...file.root, child } }).create());
  onTestFinished(() => scene.destroy());
}

/** The stage at the design size, with the built content and every class registered; enough for a test of widgets. */
export async function startEngine(): Promise<void> {
  if (stage.onStage) return;
  Object.assign(window, { innerWidth: GameConfig.width, innerHeight: GameConfig.height });
  for (const code of Object.values(folders)) {
    const load = code.import;
    code.import = () => inTurn(load);
  }
  GameConfig.init();
  stage.becomeStage();
  stage.fit();
  Object.assign(loader, { retries: 0, timeout: HOUR });
  loader.versions = (await loader.load('version.json')) ?? {};
  setAtlasMap((await loader.load<AtlasMap>('fileconfig.json'))!);
}
