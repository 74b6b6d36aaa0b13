import '@/services/allServices';
import folders from 'virtual:features';
import { registry } from '@/engine';
import { engineSettings } from './engineSettings';
import { registerClasses, registerLoginClasses } from './registerClasses';

/** The whole game: what the engine is started with, and the way to every class that a description may name. */
export const GameConfig = {
  ...engineSettings,

  init(): void {
    registerLoginClasses();
    for (const [folder, load] of Object.entries(folders)) {
      registry.registerFolder(folder, async () => registerClasses((await load()).default));
    }
  },
} as const;
