/** The entry package of a mini-game: all that the login road needs. Services and windows follow in bundle.ts. */
import { prepareRuntime } from '@/framework/adapter/minigame/prepareRuntime';
import { Main } from '../Main';
import { registerClasses } from '../registerClasses';

registerClasses(
  import.meta.glob<Record<string, unknown>>(
    [
      '../{framework,game/login,game/sdk,game/module/core/tips}/**/*.ts',
      '!**/*.{test,samples}.ts',
      '!**/testing/**',
    ],
    { eager: true },
  ),
);
void new Main(prepareRuntime(), { hasFonts: false }).start();
