import { type Constructor, Node, registry, Script } from '@/engine';

/** Registers every script and node class that is named as its file, under the file's path: "game/module/GameMainScript". */
export function registerClasses(modules: Record<string, Record<string, unknown>>): void {
  for (const [file, exported] of Object.entries(modules)) {
    const key = file.replace(/^\.+\/|\.ts$/g, '');
    const type = exported[key.slice(key.lastIndexOf('/') + 1)];
    if (canBeDescribed(type)) registry.register(key, type);
  }
}

function canBeDescribed(value: unknown): value is Constructor {
  return (
    typeof value === 'function' && (value.prototype instanceof Script || value.prototype instanceof Node)
  );
}
