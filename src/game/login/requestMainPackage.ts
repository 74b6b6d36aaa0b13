import { EnvManager } from '@/core/EnvManager';
import { LoadError } from '@/core/LoadError';
import { type LateCode, loader } from '@/engine';
import { page } from '@/framework/adapter/platform/page';
import { runtime } from '@/framework/adapter/platform/runtime';

const MAIN_PACKAGE = 'bundle.js';
/** The setting may come from the launch service, which must not point at code from elsewhere. */
const OWN_PATH = /^[\w-][\w./-]*$/;

/** How the page's entry reaches the rest of the code. A mini-game or a host's page brings it in its own way. */
export const mainPackage: { code?: LateCode } = {};

/** Whether the code came without services and windows. */
export const hasOnlyEntry = () => Boolean(mainPackage.code ?? page.global('loadedEntry'));

/** Asks for the rest of the game's code, which reports itself with `LoadingLogic.mainJsLoadedCall`. */
export async function requestMainPackage(): Promise<void> {
  if (mainPackage.code) {
    if (!(await loader.loadCode(MAIN_PACKAGE, mainPackage.code))) throw new LoadError(MAIN_PACKAGE);
    return;
  }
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
  const file = EnvManager.getInstance().get('mainJs') ?? MAIN_PACKAGE;
  if (OWN_PATH.test(file)) loadLib(`${loader.address(file)}?${Math.random()}`);
  else console.error("The setting mainJs is no path below the game's own address");
}
