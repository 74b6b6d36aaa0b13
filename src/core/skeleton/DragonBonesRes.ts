import { guarded, keepAsking, loader, type SkeletonTemplate } from '@/engine';
import { LoadGroup } from '../const/LoadGroup';

export interface TempletWaiter {
  /** By which `cancelLoadCallBack` calls the wait off. */
  owner: object;
  /** Gets nothing when the file can't be loaded; where that is the line's doing, it is called again once the file comes. */
  onLoaded(template: SkeletonTemplate | undefined): void;
}

/** The group of the two templates that stay until a restart. */
const RESIDENT = Symbol('resident');

/** These are wanted at a moment's notice. The others may be swept away while nothing shows them, and then load anew. */
const HELD: Entry['group'][] = [RESIDENT, LoadGroup.AvatarBattle, LoadGroup.SkillMoviceClip];

interface Wait extends TempletWaiter {
  url: string;
  /** It has heard that the file doesn't come for now. */
  hasFailed?: boolean;
}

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
  readonly #waits = new Set<Wait>();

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
  loadTemplet(url: string, group: string, waiter: TempletWaiter): void {
    const cached = this.getTemplet(url);
    if (cached) {
      waiter.onLoaded(cached);
      return;
    }
    this.#waits.add({ url, ...waiter });
    const isWanted = () => this.#waitsFor(url).length > 0;
    void keepAsking(url, {
      load: async () => {
        const template = await loader.load<SkeletonTemplate>(url);
        if (!template || this.getTemplet(url)) return template;
        if (isWanted()) this.setTemplet(url, group, template);
        else loader.release(url);
        return template;
      },
      isWanted,
      show: template => this.#answer(url, template),
    });
  }

  /** Loads a template ahead of its use, and keeps it unless its owner has called the wait off by then. */
  keepReady(url: string, group: string, owner: object): void {
    this.loadTemplet(url, group, { owner, onLoaded() {} });
  }

  cancelLoadCallBack(owner: object): void {
    for (const wait of this.#waits) if (wait.owner === owner) this.#waits.delete(wait);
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

  #waitsFor(url: string): Wait[] {
    return [...this.#waits].filter(wait => wait.url === url);
  }

  #answer(url: string, template: SkeletonTemplate | undefined): void {
    for (const wait of this.#waitsFor(url)) {
      // One of them may have called another off.
      if (!this.#waits.has(wait) || (wait.hasFailed && !template)) continue;
      if (template) this.#waits.delete(wait);
      else wait.hasFailed = true;
      guarded(() => wait.onLoaded(template));
    }
  }

  #keep(url: string, entry: Entry): void {
    const before = this.#cache.get(url);
    if (HELD.includes(entry.group)) loader.hold(url);
    if (before && HELD.includes(before.group)) loader.letGo(url);
    this.#cache.set(url, entry);
  }
}
