import type { VipTaskDefine } from '@/config/rows/vip';
import type { msgViptask } from '@/generated/messages';
import { ServiceCenter } from '../ServiceCenter';

/** One task of the VIP level that is being worked towards. */
export class VipTaskInfo {
  num = 0;
  claimed = false;

  constructor(readonly define: VipTaskDefine) {}

  get id(): number {
    return this.define.cfgData.id;
  }

  /** Whether the function that it needs is open. */
  get isWorkable(): boolean {
    return ServiceCenter.functionOpenService.isOpen(this.define.cfgData.open);
  }

  get isClaimable(): boolean {
    return !this.claimed && this.num >= this.define.cfgData.taskMax && this.isWorkable;
  }

  /** What the message doesn't carry stays as it was. */
  parse(message: msgViptask.Viptask): this {
    return Object.assign(this, message);
  }
}
