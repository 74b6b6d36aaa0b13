import { EnvManager } from '@/core/EnvManager';
import { loader } from '@/engine';
import { page } from '@/framework/adapter/platform/page';
import { runtime } from '@/framework/adapter/platform/runtime';

/** Asks for the rest of the game's code, which reports itself with `LoadingLogic.mainJsLoadedCall`. */
export function requestMainPackage(): void {
  const miniGame = runtime.miniGame();
  if (miniGame) {
    miniGame.loadSubpackage({ name: 'bundle', fail: requestMainPackage });
    return;
  }
  const loadLib = page.global('loadLib');
  if (!loadLib) {
    console.error('没有加载函数 loadLib');
    return;
  }
  loadLib(`${loader.address(EnvManager.getInstance().get('mainJs') ?? 'bundle.js')}?${Math.random()}`);
}
