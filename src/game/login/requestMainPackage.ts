import { EnvManager } from '@/core/EnvManager';
import { loader } from '@/engine';
import { page } from '@/framework/adapter/platform/page';
import { runtime } from '@/framework/adapter/platform/runtime';

/** The setting may come from the launch service, which must not point at code from elsewhere. */
const OWN_PATH = /^[\w-][\w./-]*$/;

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
  const file = EnvManager.getInstance().get('mainJs') ?? 'bundle.js';
  if (OWN_PATH.test(file)) loadLib(`${loader.address(file)}?${Math.random()}`);
  else console.error("The setting mainJs is no path below the game's own address");
}
