/*
 * Makes the siege's record from its start query and registers the service that holds it, with its
 * type, under the name monsterAttackService.
 */
import { msgGongcheng } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The monster siege. */
export class MonsterAttackService extends ServiceBase {
  readonly siege = this.startRecord(msgGongcheng.CSGongchengQuery);
}

declare module '@/services/ServiceCenter' {
  interface Services {
    monsterAttackService: MonsterAttackService;
  }
}
registerService('monsterAttackService', MonsterAttackService, { place: 49 });
