import { msgDailydungeon } from '@/generated/messages';
import { ImmediateService } from '../ImmediateService';
import { registerService } from '../ServiceCenter';

/** The material copies. The start doesn't wait for their record. */
export class MaterialCopyService extends ImmediateService {
  readonly copies = this.perLogin(() => ({ passIds: [] as readonly number[] }));

  override init(): void {
    this.request(msgDailydungeon.CSDailydungeonQuery, {}, ({ passIds }) => {
      this.copies.passIds = passIds;
    });
    super.init();
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    materialCopyService: MaterialCopyService;
  }
}
registerService('materialCopyService', MaterialCopyService, { place: 35 });
