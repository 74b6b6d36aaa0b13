/** The subpackage "plugins" of a mini-game: what the maker's SDK script expects to find. The script itself follows. */
import { LaunchManager } from '@/core/LaunchManager';
import { sdkSetting } from '@/game/sdk/shared/sdkSetting';

Reflect.set(globalThis, sdkSetting('md5Global'), (text: string) => LaunchManager.instance.md5(text));
