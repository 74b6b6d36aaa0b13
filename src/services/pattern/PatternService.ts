import { MaterialType } from '@/core/const/items';
import { PatternServiceEvents } from '@/core/events/PatternServiceEvents';
import { msgPattern } from '@/generated/messages';
import { OwnedItemService } from '../bag/OwnedItemService';
import { registerService } from '../ServiceCenter';
import { UserPattern } from './UserPattern';

/** The owned patterns, worn or in the bag. */
export class PatternService extends OwnedItemService<UserPattern> {
  readonly materialType = MaterialType.Pattern;
  protected readonly changeEvent = PatternServiceEvents.PatternChangeEvent;

  override init(): void {
    super.init();
    this.onNotice('SCPatternChange', ({ patterns }) => this.update(patterns));
    this.startQuery(msgPattern.CSPatternQuery, {}, ({ patterns }) => this.fill(patterns));
  }

  protected createItem(): UserPattern {
    return new UserPattern();
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    patternService: PatternService;
  }
}
registerService('patternService', PatternService, { place: 26 });
