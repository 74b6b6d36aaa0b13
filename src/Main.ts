import { LoadError } from '@/core/LoadError';
import { ReleaseWatch } from '@/core/ReleaseWatch';
import { type AtlasMap, keepMemoryLow, loader, scenes, setAtlasMap, stage } from '@/engine';
import { UPRIGHT } from '@/engine/formats';
import { device } from '@/framework/adapter/platform/device';
import { page } from '@/framework/adapter/platform/page';
import { versionFile } from '@/framework/adapter/platform/release';
import { runtime } from '@/framework/adapter/platform/runtime';
import { JSBCall } from '@/game/JSBCall';
import { loadLoginFonts } from '@/game/login/loadFonts';
import { engineSettings } from './engineSettings';

/** Turns a page load into a running engine that shows the start scene. A restart of the game doesn't come back here. */
export class Main {
  /** A mini-game has no fonts at hand: they come once it knows where its resources are. */
  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly options = { hasFonts: true },
  ) {}

  async start(): Promise<void> {
    console.log('native shell:', runtime.isNativeShell(), 'wechat:', runtime.isWechat());
    try {
      const [versions] = await Promise.all([
        this.#need<Record<string, string>>(versionFile(), 'json'),
        this.#startEngine(),
      ]);
      loader.versions = versions;
      ReleaseWatch.shared.start();
      await this.onVersionLoaded();
    } catch (error) {
      const isExpected = error instanceof LoadError;
      page.showFailure(isExpected ? `资源加载失败：${error.path}` : '游戏启动失败');
      if (!isExpected) throw error;
    }
  }

  async #need<T>(path: string, kind?: 'json'): Promise<T> {
    const resource = await loader.load<T>(path, { kind });
    if (resource === undefined) throw new LoadError(path.replace(/\?.*/, ''));
    return resource;
  }

  async #startEngine(): Promise<void> {
    await stage.start(this.canvas, engineSettings.width, engineSettings.height);
    stage.scaleMode = engineSettings.scaleMode;
    stage.screenMode = engineSettings.screenMode;
    stage.debugPanel = engineSettings.debug || /[?&]debug=true(&|$)/.test(page.query());
    stage.statistics = engineSettings.stat;
    // Until the start script knows the settings and decides for good.
    stage.errorAlert = true;
    stage.once('graphicslost', () => page.offerReload('画面已中断，轻触重新载入'));
    keepMemoryLow();
  }

  private async onVersionLoaded(): Promise<void> {
    const [atlases] = await Promise.all([
      this.#need<AtlasMap>('fileconfig.json'),
      this.options.hasFonts && loadLoginFonts(),
    ]);
    // A mini-game has no other screen, and no room in its package for what lies beside it.
    const staysUpright = runtime.isMiniGame() || (device.isMobile() && page.matches(UPRIGHT.media));
    setAtlasMap(atlases, { staysUpright });
    await this.onConfigLoaded();
  }

  private async onConfigLoaded(): Promise<void> {
    page.setGlobal('JSBCall', JSBCall);
    const scene = await scenes.open(engineSettings.startScene, { closeOthers: true });
    if (!scene) throw new LoadError(engineSettings.startScene);
  }
}
