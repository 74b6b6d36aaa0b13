/*
 * Keeps the opponents offered for field battles. Match and battle replies both bring a whole list,
 * which #keep puts in place of the last one. At the start a list is requested only if the function
 * is open; until a reply comes the list is empty.
 */
import { FIELD_FUNCTION } from '@/core/const/contest/yezhan';
import { TimesId } from '@/core/const/TimesId';
import { msgYezhan } from '@/generated/messages';
import { ImmediateService } from '../ImmediateService';
import { registerService, ServiceCenter } from '../ServiceCenter';

/** The field battles. The start doesn't wait for the opponents. */
export class YeZhanService extends ImmediateService {
  readonly funcId = FIELD_FUNCTION;
  readonly #match = this.perLogin(() => ({ targets: [] as readonly msgYezhan.Target[] }));

  override init(): void {
    // The request isn't awaited, so init goes on without the reply. If the function is closed, the
    // list stays empty until yezhanMatch is called.
    if (ServiceCenter.functionOpenService.isOpen(this.funcId)) this.yezhanMatch();
    super.init();
  }

  /** The hardest first. */
  getTargets(): msgYezhan.Target[] {
    // toSorted returns a copy, so the kept list retains the server's order. Difficulties 1, 3, 2
    // come out as 3, 2, 1.
    return this.#match.targets.toSorted((a, b) => b.difficulty - a.difficulty);
  }

  yezhanMatch() {
    return this.ask(msgYezhan.CSYezhanMatch, {}, reply => this.#keep(reply));
  }

  /** One fight at a time, whomever it is against. */
  yezhenBattle(uid: string) {
    return this.ask(msgYezhan.CSYezhenBattle, { uid }, reply => this.#keep(reply), ['wild duel']);
  }

  checkYeZhanRedState(): boolean {
    return ServiceCenter.timesService.getSubNumById(TimesId.Yezhan) > 0;
  }

  #keep({ targets }: Pick<msgYezhan.SCYezhanMatch, 'targets'>): void {
    // No event is raised, so a caller has to wait for the returned request before it reads the new
    // targets.
    this.#match.targets = targets;
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    yeZhanService: YeZhanService;
  }
}
registerService('yeZhanService', YeZhanService, { place: 37 });
