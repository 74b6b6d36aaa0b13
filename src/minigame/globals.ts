/** Runs before all other code of a mini-game, which uses these globals as soon as it is read. */
import '../arrayMethods';
import { supplyGlobals } from '@/framework/adapter/minigame/supplyGlobals';

supplyGlobals();
