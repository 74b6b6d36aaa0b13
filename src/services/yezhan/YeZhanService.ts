import { msgYezhan } from '@/generated/messages';
import { ImmediateService } from '../ImmediateService';
import { registerService, ServiceCenter } from '../ServiceCenter';

const FIELD_BATTLE_FUNCTION = 6;

/** The field battles. The start doesn't wait for the opponents. */
export class YeZhanService extends ImmediateService {
  readonly match = this.perLogin(() => ({ targets: [] as readonly msgYezhan.Target[] }));

  override init(): void {
    if (ServiceCenter.functionOpenService.isOpen(FIELD_BATTLE_FUNCTION)) this.yezhanMatch();
    super.init();
  }

  yezhanMatch(onDone?: () => void): void {
    this.request(msgYezhan.CSYezhanMatch, {}, ({ targets }) => {
      this.match.targets = targets;
      onDone?.();
    });
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    yeZhanService: YeZhanService;
  }
}
registerService('yeZhanService', YeZhanService, { place: 37 });
