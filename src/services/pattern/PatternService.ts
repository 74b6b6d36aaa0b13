import { MaterialType } from '@/core/const/items';
import { PatternServiceEvents } from '@/core/events/equipment/PatternServiceEvents';
import { Tips } from '@/core/Tips';
import { msgPattern } from '@/generated/messages';
import { OwnedItemService } from '../bag/OwnedItemService';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { UserPattern } from './UserPattern';

/** A pattern is broken up only as the player sees it, and so not while it is being strengthened. */
const STOCK = ['patterns'] as const;

/** The owned patterns, worn or in the bag. */
export class PatternService extends OwnedItemService<UserPattern> {
  readonly materialType = MaterialType.Pattern;
  protected readonly changeEvent = PatternServiceEvents.PatternChangeEvent;

  override init(): void {
    super.init();
    this.onNotice('SCPatternChange', ({ patterns }) => this.update(patterns));
    this.startQuery(msgPattern.CSPatternQuery, {}, ({ patterns }) => this.fill(patterns));
  }

  getPatternByUid(uid: number): UserPattern | null {
    return this.getUserMaterialByUnique(uid);
  }

  /** The patterns of a slot, or with 0 of all; the best first. */
  getPatternByType(stype: number, includeWorn = true): UserPattern[] {
    const { battleListService, petService } = ServiceCenter;
    const onSeats = battleListService.getBattleInfoList().flatMap(seat => seat.patternUids);
    const hidden = includeWorn ? [] : [...onSeats, ...petService.getPatternUids()];
    return this.getUserMaterials()
      .filter(({ uid, define }) => !hidden.includes(uid) && (stype === 0 || define.cfgData.stype === stype))
      .sort((a, b) => {
        const [rowA, rowB] = [a.define.cfgData, b.define.cfgData];
        return b.stre - a.stre || rowB.star - rowA.star || rowA.suit - rowB.suit || rowA.stype - rowB.stype;
      });
  }

  /** With `isAuto` the server goes as far as the bag allows. */
  strePattern(patternUid: number, isAuto: boolean) {
    const keep = ({ pattern }: msgPattern.SCPatternStre) => {
      this.update([pattern]);
      this.dispatchEvent(PatternServiceEvents.PatternStreEvent);
    };
    return this.ask(msgPattern.CSPatternStre, { patternUid, isAuto }, keep, STOCK);
  }

  decomposePattern(patternUids: number[]) {
    const keep = ({ awards }: msgPattern.SCPatternDecompose) => {
      Tips.shared.showMaterials(awards);
      this.dispatchEvent(PatternServiceEvents.PatternDecomposeEvent);
    };
    return this.ask(msgPattern.CSPatternDecompose, { patternUids }, keep, STOCK);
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
