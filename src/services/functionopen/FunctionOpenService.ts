import { LocationIds } from '@/core/const/LocationIds';
import { SECT_WAR_FUNCTION } from '@/core/const/sect/jzlx';
import { FunctionOpenEvents } from '@/core/events/FunctionOpenEvents';
import { FormatUtil } from '@/core/text/FormatUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { ImmediateService } from '../ImmediateService';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';
import { conditionHolds, type OpenCondition, type Standing } from './conditionHolds';

const UNLOCK_VIEW = LocationIds.Function.FunctionOpenView;

/** Knows which functions are open to the player, and announces those that a task or a VIP level opens. */
export class FunctionOpenService extends ImmediateService {
  /** Announced, and not yet with the popup: that may still be loading, or waiting for its turn to load. */
  readonly #announced = this.perLogin(() => ({ ids: [] as number[] }));

  override init(): void {
    ServiceCenter.cfgService.cfg.live.isFunOpened = funId => this.isOpen(funId);
    super.init();
  }

  /** What has no gate, or a gate without a condition, is open. */
  isOpen(funId: number | undefined): boolean {
    const condition = rowOf(funId)?.condition;
    return !condition || conditionHolds(condition, standing());
  }

  /** What to tell a player who finds the function closed; empty when the row says nothing. */
  closedText(funId: number): string {
    const { openDes = '', condition: { taskId, taskAct = 0 } = {} } = rowOf(funId) ?? {};
    return FormatUtil.replace(openDes, taskId ? standing().tasksToGo(taskId, taskAct > 0) : 0);
  }

  /** Whether the preview's reward for a function waits to be taken. */
  canClaimPreview(funId: number): boolean {
    const { playerService, jzlxService } = ServiceCenter;
    if (playerService.userInfo.systemOpenGotIds.includes(funId) || !this.isOpen(funId)) return false;
    return funId !== SECT_WAR_FUNCTION || jzlxService.getJzlxInfo().isOpened;
  }

  /** For the unlock popup. */
  takeAnnounced(): number[] {
    return this.#announced.ids.splice(0);
  }

  checkTaskChange(taskId: number | undefined): void {
    if (taskId) this.#announce(condition => condition.taskId === taskId);
  }

  checkVipChange(vip: number): void {
    if (vip) this.#announce(condition => condition.vip === vip);
  }

  #announce(opens: (condition: OpenCondition) => boolean): void {
    const { funcContainer } = ServiceCenter.cfgService;
    const rows = funcContainer.getAllFunOpenDefines().map(row => row.cfgData);
    const funcOpenIds = rows
      .filter(row => row.icon && row.condition && opens(row.condition) && !funcContainer.isWithheld(row.id))
      .map(row => row.id);
    if (funcOpenIds.length === 0) return;
    this.#announced.ids.push(...funcOpenIds);
    if (windows()?.isComing(UNLOCK_VIEW)) this.dispatchEvent(FunctionOpenEvents.AddFunctionOpen, funcOpenIds);
    else windows()?.showLocationView(UNLOCK_VIEW, { funcOpenIds: [...this.#announced.ids] });
    this.dispatchEvent(FunctionOpenEvents.NewFunctionOpen, funcOpenIds);
  }
}

function rowOf(funId: number | undefined) {
  return ServiceCenter.cfgService.funcContainer.getFunOpenDefine(funId)?.cfgData;
}

function standing(): Standing {
  const { level, vip, serverOpenTime } = ServiceCenter.playerService.userInfo;
  return {
    level,
    vip,
    sectLevel: () => ServiceCenter.sectService.getUserSectInfo().sect?.sectLevel ?? 0,
    isExpFull: () => ServiceCenter.playerService.surplusExp >= 0,
    tasksToGo: (taskId, mustComplete) => ServiceCenter.taskService.getUnCompleteTaskNum(taskId, mustComplete),
    serverDays: () => ServerTimeUtil.getSubDay(ServerTimeUtil.now(), serverOpenTime),
  };
}

declare module '@/services/ServiceCenter' {
  interface Services {
    functionOpenService: FunctionOpenService;
  }
}
registerService('functionOpenService', FunctionOpenService, { place: 61 });
