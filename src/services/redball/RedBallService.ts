import type { RedBallDefine } from '@/config/rows/task';
import type { ItemRef } from '@/core/const/items';
import { TaskServiceEventNames } from '@/core/events/adventure/TaskServiceEventNames';
import { RedBallEvents } from '@/core/events/RedBallEvents';
import { timers } from '@/engine/timers';
import { ImmediateService } from '../ImmediateService';
import { DayTurn, ServiceEvents } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { declaredRedDots } from './declareRedDots';
import { RedBallChangeType } from './RedBallChangeType';
import type { RedBallNode } from './RedBallNode';
import { RedBallRegister, type RedCheck } from './RedBallRegister';
import { RedBallTree } from './RedBallTree';

const TICK_MS = 300;

/** Decides which red dots are on. Changes queue dots; a tree with a queued dot is looked at once a tick. */
export class RedBallService extends ImmediateService {
  readonly #dots = this.perLogin(() => ({
    checks: new Map<number, RedBallRegister>(),
    queue: new Set<number>(),
  }));

  override init(): void {
    for (const { checks = {}, changes = [] } of declaredRedDots) {
      for (const [id, check] of Object.entries(checks)) {
        const { func, param } =
          typeof check === 'function' ? { func: check as RedCheck<unknown>, param: undefined } : check;
        this.registerRedBallFunc(Number(id), func, this, param);
      }
      for (const { source, event, kind, when } of changes) {
        this.listen(ServiceCenter[source], event, ({ data }) => {
          if (when && !when(data)) return;
          this.eventChangeByType(kind, kind === RedBallChangeType.MaterialChanged ? (data as ItemRef[]) : []);
        });
      }
    }
    this.listen(ServiceCenter.taskService, TaskServiceEventNames.TargetTaskChange, this.#refreshGated);
    for (const service of ServiceCenter.instance.services)
      this.listen(service, ServiceEvents.RecordsRenewed, this.#refreshAll);
    // Many a reward waits for its day, and no notice tells that it has come.
    this.everyDay(DayTurn.Midnight, () => this.#refreshAll());
    timers.every(this, TICK_MS, this.branchRedBall);
    super.init();
  }

  override clear(): void {
    this.unRegisterAllRedBallFuncs();
    super.clear();
  }

  registerRedBallFunc<Param>(id: number, func: RedCheck<Param>, caller?: object, param?: Param): void {
    this.unRegisterRedBallFunc(id);
    this.#dots.checks.set(id, new RedBallRegister(id, func as RedCheck<unknown>, caller, param));
  }

  unRegisterRedBallFunc(id: number): void {
    this.#dots.checks.get(id)?.clear();
    this.#dots.checks.delete(id);
  }

  unRegisterAllRedBallFuncs(): void {
    for (const id of this.#dots.checks.keys()) this.unRegisterRedBallFunc(id);
  }

  refreshBall(id: number): void {
    this.#dots.queue.add(id);
  }

  /** Queues the dots that wait for a kind of change; those that name items, only when one of them changed. */
  eventChangeByType(kind: RedBallChangeType, items: readonly { id: number }[] = []): void {
    for (const row of ServiceCenter.cfgService.coreContainer.getRedBallDefineByType(kind)) {
      const narrowed = items.length > 0 && row.eventsParam.length > 0;
      if (!narrowed || items.some(item => row.eventsParam.includes(item.id))) this.refreshBall(row.id);
    }
  }

  isRedBallOpend(row: RedBallDefine): boolean {
    if ((row.condition.level ?? 0) > ServiceCenter.playerService.userInfo.level) return false;
    return ServiceCenter.functionOpenService.isOpen(row.funId);
  }

  /** The tick. */
  branchRedBall(): void {
    const roots = new Set(
      [...this.#dots.queue].flatMap(id => RedBallTree.shared.getCoreNode(id)?.root ?? []),
    );
    this.#dots.queue.clear();
    for (const root of roots) this.#evaluate(root, true);
    if (roots.size > 0) this.dispatchEvent(RedBallEvents.DotsShown);
  }

  #refreshAll(): void {
    for (const { id } of ServiceCenter.cfgService.coreContainer.redBallMap.values()) this.refreshBall(id);
  }

  /** A function that has just opened may have had something to do all along. */
  #refreshGated(): void {
    for (const row of ServiceCenter.cfgService.coreContainer.redBallMap.values())
      if (row.funId) this.refreshBall(row.id);
  }

  /** A dot is on when it and all above it are open, and its own check or a dot below it is on. */
  #evaluate(node: RedBallNode, isReached: boolean): boolean {
    const isOpen = isReached && this.isRedBallOpend(node.content);
    const own = isOpen && this.#dots.checks.get(node.content.id)?.check(node);
    const below = node.children.map(child => this.#evaluate(child, isOpen));
    node.active = own || below.includes(true);
    node.show();
    return node.active;
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    redBallService: RedBallService;
  }
}
registerService('redBallService', RedBallService, { place: 29 });
