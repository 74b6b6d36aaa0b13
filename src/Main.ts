import { type AtlasMap, keepMemoryLow, loader, scenes, setAtlasMap, stage } from '@/engine';
import { UPRIGHT } from '@/engine/formats';
import { device } from '@/framework/adapter/platform/device';
import { page } from '@/framework/adapter/platform/page';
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
    const [versions] = await Promise.all([this.#loadVersionMap(), this.#startEngine()]);
    loader.versions = versions ?? {};
    await this.onVersionLoaded();
  }

  async #startEngine(): Promise<void> {
    await stage.start(this.canvas, engineSettings.width, engineSettings.height);
    stage.scaleMode = engineSettings.scaleMode;
    stage.screenMode = engineSettings.screenMode;
    stage.debugPanel = engineSettings.debug || /[?&]debug=true(&|$)/.test(page.query());
    stage.statistics = engineSettings.stat;
    // Until the start script knows the settings and decides for good.
    stage.errorAlert = true;
    keepMemoryLow();
  }

  #loadVersionMap(): Promise<Record<string, string> | undefined> {
    // The map names every other file, so a browser must never take it from a cache.
    const fresh = runtime.isNativeShell() || runtime.isMiniGame() ? '' : `?v=${Math.random()}`;
    return loader.load(`version.json${fresh}`, { kind: 'json' });
  }

  private async onVersionLoaded(): Promise<void> {
    const [atlases] = await Promise.all([
      loader.load<AtlasMap>('fileconfig.json'),
      this.options.hasFonts && loadLoginFonts(),
    ]);
    // Without it no screen could be drawn, so the player is told rather than left with a blank page.
    if (!atlases) throw new Error('fileconfig.json could not be loaded');
    // A mini-game has no other screen, and no room in its package for what lies beside it.
    const staysUpright = runtime.isMiniGame() || (device.isMobile() && page.matches(UPRIGHT.media));
    setAtlasMap(atlases, { staysUpright });
    await this.onConfigLoaded();
  }

  private async onConfigLoaded(): Promise<void> {
    page.setGlobal('JSBCall', JSBCall);
    const scene = await scenes.open(engineSettings.startScene, { closeOthers: true });
    if (!scene) throw new Error(`${engineSettings.startScene} could not be loaded`);
  }
}
