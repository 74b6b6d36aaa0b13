import '@/services/allServices';
import folders from 'virtual:features';
import { LoadError } from '@/core/LoadError';
import { loader, registry } from '@/engine';
import { engineSettings } from './engineSettings';
import { registerClasses, registerLoginClasses } from './registerClasses';

/** The whole game: what the engine is started with, and the way to every class that a description may name. */
export const GameConfig = {
  ...engineSettings,

  init(): void {
    registerLoginClasses();
    for (const [folder, code] of Object.entries(folders)) {
      registry.registerFolder(folder, async () => {
        const classes = await loader.loadCode(folder, code);
        if (!classes) throw new LoadError(folder);
        registerClasses(classes.default);
      });
    }
  },
} as const;
