import { msgFashion, msgTitle } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** Weapon skins, clothes and titles. */
export class AttireService extends ServiceBase {
  readonly #attire = this.startRecord(msgFashion.CSFashionQuery);
  readonly titles = this.startRecord(msgTitle.CSTitleQuery);

  getAttireInfo(): msgFashion.SCFashionQuery {
    return this.#attire.value;
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    attireService: AttireService;
  }
}
registerService('attireService', AttireService, { place: 57 });
