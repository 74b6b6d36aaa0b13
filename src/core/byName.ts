import { type Constructor, registry } from '@/engine/registry';

/**
 * The classes that lower rooms reach without importing them. Each adds its own line, beside its class:
 *
 *     declare module '@/core/byName' {
 *       interface NamedClasses {
 *         LocationUtil: typeof LocationUtil;
 *       }
 *     }
 *     registerName('LocationUtil', LocationUtil);
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the classes themselves
export interface NamedClasses {}

export function registerName<Name extends keyof NamedClasses>(name: Name, type: NamedClasses[Name]): void {
  registry.register(name, type as Constructor);
}

/** The class registered under a plain name; none where its room isn't loaded, as in a test of a lower one. */
export function byName<Name extends keyof NamedClasses>(name: Name): NamedClasses[Name] | undefined {
  return registry.get(name) as NamedClasses[Name] | undefined;
}
