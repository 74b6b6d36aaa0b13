/*
 * Brings the program from a bare page to the point where a login screen can be shown, one awaited
 * step after the other. The order matters: the loader gets its limits before the first request,
 * the settings are parsed before the launch request and the error reporting that reads them, and
 * the language file is known to the launch manager when it is loaded.
 */
import { FontConfig } from '@/core/const/FontConfig';
import { LoadGroup } from '@/core/const/LoadGroup';
import { EnvManager, type Settings } from '@/core/EnvManager';
import { LaunchManager } from '@/core/LaunchManager';
import { loader, setTranslations, textDefaults } from '@/engine';
import { page } from '@/framework/adapter/platform/page';
import { runtime } from '@/framework/adapter/platform/runtime';
import { GameManager } from '../GameManager';
import { loadFonts } from './loadFonts';
import { reportErrors } from './reportErrors';

const ENV_PATH = 'env.json';

/** All that comes before the first login screen: settings, launch request, language and platform adapter. */
export async function prepareStart(): Promise<void> {
  initGame();
  const launch = LaunchManager.instance;
  const settings = await launch.load<Partial<Settings>>(ENV_PATH, { priority: 5, group: LoadGroup.Login });
  EnvManager.getInstance().parseJson(settings);
  await launch.launch();

  reportErrors();
  textDefaults.font = FontConfig.DefaultFont;
  textDefaults.size = FontConfig.DefaultSize;
  await loadLanguage(launch);
  if (launch.basePath) {
    // Set only now, so env.json and the language pack, both already here, aren't affected; the
    // fonts loaded below come after the change.
    loader.baseUrl = launch.basePath;
    console.log('Resources come from', loader.baseUrl);
  }
  await GameManager.getInstance().initSDK();
  // After the adapter, from whose start on a mini-game keeps what it downloads.
  if (launch.basePath) await loadFonts();
}

function initGame(): void {
  if (runtime.isMiniGame()) {
    loader.maxLoads = 20;
  } else {
    // Outside a mini-game fewer files load at once, and failed ones get retries.
    loader.maxLoads = 10;
    loader.retries = 3;
    loader.retryDelay = 300;
  }
  const shell = runtime.shell();
  if (!shell) return;
  console.log(shell.getDeviceInfo?.());
  shell.setLoadingProgress?.(100);
}

async function loadLanguage(launch: LaunchManager): Promise<void> {
  const pack = await launch.load<Record<string, string>>(launch.langFile);
  setTranslations(pack);
  page.setGlobal('langPacks', pack);
  console.log('多语言文本加载完毕', launch.langFile);
}
