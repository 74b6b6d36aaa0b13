import { msgMount } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The player's mount: grade, skins and what is worn. */
export class MountService extends ServiceBase {
  readonly mount = this.startRecord(msgMount.CSMountQuery);

  /** The grade. */
  get level(): number {
    return this.mount.value.level;
  }

  get exp(): number {
    return this.mount.value.exp;
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    mountService: MountService;
  }
}
registerService('mountService', MountService, { place: 25 });
