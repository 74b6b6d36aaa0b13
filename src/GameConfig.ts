import '@/services/allServices';
import { engineSettings } from './engineSettings';
import { registerClasses } from './registerClasses';

const modules = import.meta.glob<Record<string, unknown>>(
  ['./{framework,game}/**/*.ts', '!**/*.{test,samples}.ts', '!**/{testing,minigame}/**'],
  { eager: true },
);

/** The whole game: what the engine is started with, and every class that a description may name. */
export const GameConfig = {
  ...engineSettings,

  init(): void {
    registerClasses(modules);
  },
} as const;
