import { FIELD_FUNCTION } from '@/core/const/contest/yezhan';
import { TimesId } from '@/core/const/TimesId';
import { msgYezhan } from '@/generated/messages';
import { ImmediateService } from '../ImmediateService';
import { registerService, ServiceCenter } from '../ServiceCenter';

/** The field battles. The start doesn't wait for the opponents. */
export class YeZhanService extends ImmediateService {
  readonly funcId = FIELD_FUNCTION;
  readonly #match = this.perLogin(() => ({ targets: [] as readonly msgYezhan.Target[], isAsking: false }));

  override init(): void {
    if (ServiceCenter.functionOpenService.isOpen(this.funcId)) this.yezhanMatch();
    super.init();
  }

  /** The hardest first. */
  getTargets(): msgYezhan.Target[] {
    return this.#match.targets.toSorted((a, b) => b.difficulty - a.difficulty);
  }

  yezhanMatch(onDone?: () => void, onFailed?: () => void): void {
    const keep = ({ targets }: msgYezhan.SCYezhanMatch) => {
      this.#match.targets = targets;
      onDone?.();
    };
    this.request(msgYezhan.CSYezhanMatch, {}, keep, onFailed, onFailed);
  }

  /** One fight at a time, whomever it is against. */
  yezhenBattle(uid: string, show?: (reply: msgYezhan.SCYezhenBattle) => void): void {
    const match = this.#match;
    if (match.isAsking) return;
    match.isAsking = true;
    const onReply = (reply: msgYezhan.SCYezhenBattle) => {
      Object.assign(match, { targets: reply.targets, isAsking: false });
      show?.(reply);
    };
    this.requestOnce(msgYezhan.CSYezhenBattle, { uid }, onReply, () => {
      match.isAsking = false;
    });
  }

  checkYeZhanRedState(): boolean {
    return ServiceCenter.timesService.getSubNumById(TimesId.Yezhan) > 0;
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    yeZhanService: YeZhanService;
  }
}
registerService('yeZhanService', YeZhanService, { place: 37 });
