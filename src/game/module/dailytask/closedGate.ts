import type { StrongerDefine } from '@/config/rows/task';
import { ServiceCenter } from '@/services/ServiceCenter';

/** The function that bars a way to grow stronger: its own, or that of the window to which it leads. */
export function closedGate({ open, guide }: StrongerDefine): number | undefined {
  const { cfgService, functionOpenService } = ServiceCenter;
  return [open, cfgService.funcContainer.gateOf(guide[0].loc)].find(
    gate => !functionOpenService.isOpen(gate),
  );
}
