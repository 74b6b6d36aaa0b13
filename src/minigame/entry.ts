/** The entry package of a mini-game: all that the login road needs. Services and windows follow in bundle.ts. */
import { prepareRuntime } from '@/framework/adapter/minigame/prepareRuntime';
import { Main } from '../Main';
import { registerLoginClasses } from '../registerClasses';

registerLoginClasses();
void new Main(prepareRuntime(), { hasFonts: false }).start();
