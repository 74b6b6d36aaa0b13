import { msgSpirit } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The owned spirits, and which of them is worn. */
export class SpiritService extends ServiceBase {
  readonly #spirits = this.startRecord(msgSpirit.CSSpiritQuery);

  /** The id of the worn spirit; 0 for none. */
  getPutOnSpirit(): number {
    return this.#spirits.value.putonSpiritId;
  }

  getSpiritInfoById(id: number): msgSpirit.Spirit | undefined {
    return this.#spirits.value.spirits.find(spirit => spirit.id === id);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    spiritService: SpiritService;
  }
}
registerService('spiritService', SpiritService, { place: 41 });
