import { type Constructor, Node, registry, Script } from '@/engine';

/** Registers those that are scripts or nodes, each under its file's path: "game/module/GameMainScript". */
export function registerClasses(classes: Record<string, unknown>): void {
  for (const [key, type] of Object.entries(classes)) {
    if (canBeDescribed(type)) registry.register(key, type);
  }
}

/** Registers what the login screens name, and brings in the platforms' adapters. */
export function registerLoginClasses(): void {
  const modules = import.meta.glob<Record<string, unknown>>(
    [
      './{framework,game/login,game/sdk}/**/*.ts',
      './game/module/core/tips/TipsScript.ts',
      '!**/*.{test,samples}.ts',
      '!**/{testing,minigame}/**',
    ],
    { eager: true },
  );
  for (const [file, exported] of Object.entries(modules)) {
    const key = file.replace(/^\.\/|\.ts$/g, '');
    registerClasses({ [key]: exported[key.slice(key.lastIndexOf('/') + 1)] });
  }
}

function canBeDescribed(value: unknown): value is Constructor {
  return (
    typeof value === 'function' && (value.prototype instanceof Script || value.prototype instanceof Node)
  );
}
