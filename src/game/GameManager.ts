import { registerName } from '@/core/byName';
import type { GameStatus } from '@/core/const/login';
import { LaunchManager } from '@/core/LaunchManager';
import { ReleaseWatch } from '@/core/ReleaseWatch';
import { device } from '@/framework/adapter/platform/device';
import { release } from '@/framework/adapter/platform/release';
import { runtime } from '@/framework/adapter/platform/runtime';
import { wakeLock } from '@/framework/adapter/platform/wakeLock';
import type { LoginData, LoginParam } from '@/services/login/gate';
import { LoginLogic } from '@/services/login/LoginLogic';
import type { StartScript } from './login/script/StartScript';
import { sdkFor } from './sdk/adapters';
import { restartGame } from './sdk/restartGame';
import type { SdkBase } from './sdk/SdkBase';

/** Ties the start-up road to the publishing platform. It and its adapter live as long as the page. */
export class GameManager {
  static #instance?: GameManager;

  static getInstance(): GameManager {
    GameManager.#instance ??= new GameManager();
    return GameManager.#instance;
  }

  /** Goes on with the result of a platform login or of the account form. `secrets` are shown to the gate once. */
  static async start(loginData: LoginData, secrets?: LoginParam): Promise<void> {
    const { currentSDK, startScrit } = GameManager.getInstance();
    if (!currentSDK || !startScrit) {
      console.warn('A login came while no start scene is open');
      return;
    }
    LoginLogic.getInstance().userInfo.setLoginInfo(loginData, currentSDK.handlerParam(loginData));
    await startScrit.enterGame(secrets);
  }

  /** The script of the start scene, while that is open. */
  startScrit?: StartScript;
  /** Whether the message schema is ready. It is part of the game's code, so it is from the start. */
  protuBuffInited = true;

  #currentSDK?: SdkBase;
  #keepsAwake = false;

  /** None before `initSDK`. */
  get currentSDK(): SdkBase | undefined {
    return this.#currentSDK;
  }

  /** Starts the platform's adapter: after a restart, the same one again. */
  async initSDK(): Promise<void> {
    if (!this.#currentSDK) {
      const { platform } = LaunchManager.instance;
      console.log('init sdk platform', platform);
      this.#currentSDK = sdkFor(platform);
    }
    await this.#currentSDK.init();
  }

  restart(): void {
    console.error('重启游戏');
    if (ReleaseWatch.shared.end) release.renew();
    else if (this.#currentSDK) this.#currentSDK.restart();
    else restartGame();
  }

  updateGameStatus(status: GameStatus): void {
    this.#currentSDK?.updateGameStatus(status);
  }

  /** Keeps a phone's screen on in the browser; shells and mini-games see to that themselves. */
  noSleep(): void {
    if (this.#keepsAwake || runtime.isNativeShell() || runtime.isMiniGame()) return;
    if (!device.isMobile() || !wakeLock.isOffered()) return;
    wakeLock.enable();
    this.#keepsAwake = true;
  }
}

declare module '@/core/byName' {
  interface NamedClasses {
    GameManager: typeof GameManager;
  }
}
registerName('GameManager', GameManager);
