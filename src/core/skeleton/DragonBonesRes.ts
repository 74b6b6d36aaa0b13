import { guarded, loader, type SkeletonTemplate } from '@/engine';
import { LoadGroup } from '../const/LoadGroup';

export interface TempletWaiter {
  /** By which `cancelLoadCallBack` calls the wait off. */
  owner: object;
  /** Gets nothing when the file can't be loaded. */
  onLoaded(template: SkeletonTemplate | undefined): void;
}

/** The group of the two templates that stay until a restart. */
const RESIDENT = Symbol('resident');

/** These are wanted at a moment's notice. The others may be swept away while nothing shows them, and then load anew. */
const HELD: Entry['group'][] = [RESIDENT, LoadGroup.AvatarBattle, LoadGroup.SkillMoviceClip];

interface Entry {
  group: string | typeof RESIDENT;
  template: SkeletonTemplate;
}

/**
 * The cache of skeleton templates, in groups that a screen releases in one call.
 * A released template stays in memory for as long as some skeleton still shows it.
 */
export class DragonBonesRes {
  static readonly shared = new DragonBonesRes();
  static readonly defauletTempletUrl = 'dragonbone/avatar/avatar_0.sk';
  static readonly bossTempletUrl = 'dragonbone/common/bossmove.sk';

  readonly #cache = new Map<string, Entry>();
  readonly #loading = new Map<string, TempletWaiter[]>();
  /** Those whose template has just come and who haven't heard yet: one may still call another off. */
  #answering: TempletWaiter[] = [];

  /** The figure that stands in while an avatar loads. */
  get defaultTemplet(): SkeletonTemplate | null {
    return this.getTemplet(DragonBonesRes.defauletTempletUrl);
  }
  set defaultTemplet(template: SkeletonTemplate) {
    this.#keep(DragonBonesRes.defauletTempletUrl, { group: RESIDENT, template });
  }

  /** The entrance of a boss. */
  get bossTemplet(): SkeletonTemplate | null {
    return this.getTemplet(DragonBonesRes.bossTempletUrl);
  }
  set bossTemplet(template: SkeletonTemplate) {
    this.#keep(DragonBonesRes.bossTempletUrl, { group: RESIDENT, template });
  }

  getTemplet(url: string): SkeletonTemplate | null {
    const template = this.#cache.get(url)?.template;
    return template && !template.destroyed ? template : null;
  }

  setTemplet(url: string, group: string, template: SkeletonTemplate): void {
    this.#keep(url, { group, template });
  }

  /** Answers at once from the cache. The first request names the group; a template that nobody waits for isn't kept. */
  loadTemplet(url: string, group: string, waiter?: TempletWaiter): void {
    const cached = this.getTemplet(url);
    if (cached) {
      waiter?.onLoaded(cached);
      return;
    }
    const running = this.#loading.get(url);
    const waiters = running ?? [];
    if (waiter) waiters.push(waiter);
    if (running) return;
    this.#loading.set(url, waiters);
    void this.#load(url, group, waiters);
  }

  /** Loads a template ahead of its use, and keeps it unless its owner has called the wait off by then. */
  keepReady(url: string, group: string, owner: object): void {
    this.loadTemplet(url, group, { owner, onLoaded() {} });
  }

  cancelLoadCallBack(owner: object): void {
    for (const waiters of [...this.#loading.values(), this.#answering]) {
      waiters.splice(0, waiters.length, ...waiters.filter(waiter => waiter.owner !== owner));
    }
  }

  clearTemplet(url: string): void {
    const entry = this.#cache.get(url);
    if (!entry) return;
    this.#cache.delete(url);
    if (HELD.includes(entry.group)) loader.letGo(url);
    loader.release(url);
  }

  clearGroup(group: string): void {
    for (const [url, entry] of this.#cache) {
      if (entry.group === group) this.clearTemplet(url);
    }
  }

  clearAll(): void {
    for (const url of this.#cache.keys()) this.clearTemplet(url);
  }

  async #load(url: string, group: string, waiters: TempletWaiter[]): Promise<void> {
    const template = await loader.load<SkeletonTemplate>(url);
    if (template && !this.getTemplet(url)) {
      if (waiters.length > 0) this.setTemplet(url, group, template);
      else loader.release(url);
    }
    this.#loading.delete(url);
    this.#answering = waiters;
    while (waiters.length > 0) guarded(() => waiters.shift()?.onLoaded(template));
  }

  #keep(url: string, entry: Entry): void {
    const before = this.#cache.get(url);
    if (HELD.includes(entry.group)) loader.hold(url);
    if (before && HELD.includes(before.group)) loader.letGo(url);
    this.#cache.set(url, entry);
  }
}
