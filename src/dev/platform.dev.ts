/**
 * `?platform=wechat` plays on a fake of that platform, which writes what it is asked to the console.
 * `&account=` names the player there, and `&channel=` the channel of the maker's H5 SDK.
 */
import { LaunchManager } from '@/core/LaunchManager';
import { UrlUtil } from '@/core/util/UrlUtil';
import { host } from '@/engine';
import { page } from '@/framework/adapter/platform/page';
import { Desk } from './platforms/Desk';
import { FAKE_SETTINGS, fakePlatform } from './platforms/fakePlatform';

function tellWorld(ext: string): void {
  const launch = LaunchManager.instance;
  void launch.post(`${launch.centerUrl}gate/paid`, { ext });
}

const { platform, account = platform, channel = 'brelan' } = UrlUtil.getURLSearchParam();
if (platform) {
  const onCall = (call: unknown[]) => console.debug('fake', ...call);
  Object.assign(
    globalThis,
    fakePlatform(platform, new Desk({ account, channel, onPaid: tellWorld, onCall })),
  );
  page.setGlobal('gEnv', { ...FAKE_SETTINGS, platform });

  // In a published game the version map leads from a shell's ".ogg" to the sound that exists.
  const { read } = host;
  host.read = (url, signal) => read(url.replace(/\.ogg$/, '.mp3'), signal);
}
