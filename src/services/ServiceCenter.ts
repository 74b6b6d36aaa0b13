import { registerName } from '@/core/byName';
import type { MaterialSource } from './bag/MaterialSource';
import { type ServiceBase, ServiceEvents, ServiceState } from './ServiceBase';

/**
 * Every service by the name of its getter. Each adds its own line, beside its class:
 *
 *     declare module '@/services/ServiceCenter' {
 *       interface Services {
 *         mailService: MailService;
 *       }
 *     }
 *     registerService('mailService', MailService, { place: 20 });
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the services themselves
export interface Services {}

export interface ServiceOptions {
  /** Where it stands among all services: they are started within a wave, and cleared, in this order. */
  place: number;
  /** Its wave; higher ones start earlier, and 0 is the last. */
  priority?: number;
}

interface Entry extends ServiceOptions {
  name: string;
  service: ServiceBase;
}

type Progress = (share: number) => void;

const entries: Entry[] = [];
const materialServices = new Map<number, ServiceBase & MaterialSource>();

/** Holds the one instance of every service, starts them in waves of falling priority and clears them. */
class Center {
  static readonly instance = new Center();

  /** Completions since the last clear. */
  userInitedService = 0;
  #onProgress: Progress | undefined;
  #starting = false;

  static get<S extends ServiceBase>(type: new () => S): S | undefined {
    return Center.instance.getService(type);
  }

  /** The service that owns an item kind; none for a kind without items. */
  static getMaterialService(kind: number): MaterialSource | undefined {
    return materialServices.get(kind);
  }

  get userTotalService(): number {
    return entries.length;
  }

  /** The names of the services that are not complete: what a loading bar that stands still is waiting for. */
  get incomplete(): string[] {
    return entries.filter(entry => entry.service.status !== ServiceState.Complete).map(entry => entry.name);
  }

  get services(): ServiceBase[] {
    return entries.map(entry => entry.service);
  }

  getService<S extends ServiceBase>(type: new () => S): S | undefined {
    const entry = entries.find(candidate => candidate.service.constructor === type);
    return entry?.service as S | undefined;
  }

  /** For a window that is about to open: answers once everybody has asked again for what was refused at the start. */
  async repeatRefusedQueries(): Promise<void> {
    await Promise.all(this.services.map(service => service.repeatRefusedQueries()));
  }

  /** Starts what is not complete yet. The handler sees the share of complete services, and 1 once more at the end. */
  startUpUserServices(onProgress?: Progress): void {
    this.#onProgress = onProgress ?? this.#onProgress;
    if (this.#starting) return;
    this.#starting = true;
    this.#startNextWave();
  }

  clear(): void {
    this.#starting = false;
    this.userInitedService = 0;
    for (const service of this.services) service.clear();
  }

  #startNextWave(): void {
    const waiting = this.services.filter(service => service.status !== ServiceState.Complete);
    if (waiting.length === 0) {
      this.#finish();
      return;
    }
    const priority = Math.max(...waiting.map(service => service.priority));
    const wave = waiting.filter(service => service.priority === priority);
    let running = wave.length;
    const onComplete = () => {
      this.userInitedService++;
      this.#onProgress?.(this.userInitedService / this.userTotalService);
      if (--running === 0) this.#startNextWave();
    };
    for (const service of wave) {
      service.onceEventListener(ServiceEvents.ServiceComplete, onComplete, this);
      service.init();
    }
  }

  #finish(): void {
    const onProgress = this.#onProgress;
    this.#onProgress = undefined;
    this.#starting = false;
    onProgress?.(1);
  }
}

export const ServiceCenter = Center as typeof Center & Readonly<Services>;

/** Creates a service's one instance and gives it its getter. Its constructor must not use other services. */
export function registerService<Name extends keyof Services>(
  name: Name,
  type: new () => Services[Name] & ServiceBase,
  options: ServiceOptions,
): void {
  const taken = entries.find(entry => entry.name === name || entry.place === options.place);
  if (taken) throw new Error(`${name} has the name or the place of ${taken.name}`);
  const service = new type();
  service.name = name;
  service.priority = options.priority ?? 0;
  entries.push({ ...options, name, service });
  entries.sort((a, b) => a.place - b.place);
  if (ownsItemKind(service)) materialServices.set(service.materialType, service);
  Object.defineProperty(Center, name, { value: service, configurable: true });
}

function ownsItemKind(service: ServiceBase): service is ServiceBase & MaterialSource {
  return 'materialType' in service;
}

declare module '@/core/byName' {
  interface NamedClasses {
    ServiceCenter: typeof ServiceCenter;
  }
}
registerName('ServiceCenter', ServiceCenter);
