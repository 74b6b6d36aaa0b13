/*
 * Binds tables that many parts of the game draw on, and derives lookups by key and full lists from
 * them. Some row classes come from the battle, map and pet rows, so a change there can reach this
 * container. Red dots can also be found by the event that touches them, through a scan of their
 * table.
 */
import { CfgContainer } from '../CfgContainer';
import { allOf, byKey } from '../CfgTable';
import { BattlePosDefine } from '../rows/battle';
import {
  ErrorCodeDefine,
  JumpDefine,
  LangDefine,
  NotchInSceneDefine,
  RuleTipsDefine,
  TimesDefine,
} from '../rows/core';
import { MainEnterDefine } from '../rows/map';
import { PetStudyProbDefine } from '../rows/pet';
import { CGDefine, GuideDefine, OfferDefine, OfferListDefine, RedBallDefine, TaskDefine } from '../rows/task';

/** Texts, error codes, entrances, jumps, counters, red dots, tasks and guides. */
export class CoreContainer extends CfgContainer {
  readonly langMap = this.table('cfgLang', LangDefine);
  readonly getLang = byKey(this.langMap);

  readonly mainEnterMap = this.table('cfgMainEnter', MainEnterDefine);
  readonly getAllEnters = allOf(this.mainEnterMap);
  readonly getEnterDefine = byKey(this.mainEnterMap);

  readonly battlePosMap = this.table('cfgBattlePos', BattlePosDefine);
  readonly getBattlePos = byKey(this.battlePosMap);

  readonly errorCodeMap = this.table('cfgErrorCode', ErrorCodeDefine);
  readonly getErrorCode = byKey(this.errorCodeMap);

  /**
   * Offers the full list only; there is no accessor by key as for most tables here.
   */
  readonly notchInScene = this.table('cfgNotchInScene', NotchInSceneDefine);
  readonly getAllNotichDefine = allOf(this.notchInScene);

  readonly jumpMap = this.table('cfgJump', JumpDefine);
  readonly getJumpInfoById = byKey(this.jumpMap);

  readonly redBallMap = this.table('cfgRedBall', RedBallDefine);
  readonly getRedBallDefine = byKey(this.redBallMap);
  readonly getAllRedBallDefines = allOf(this.redBallMap);

  /**
   * The table is called `cfgFrequency`, while the field, the accessor and the row class speak of
   * times.
   */
  readonly timesMap = this.table('cfgFrequency', TimesDefine);
  readonly getTimesInfoById = byKey(this.timesMap);

  readonly ruleTipsMap = this.table('cfgRuleTips', RuleTipsDefine);
  readonly getRuleTipsDefine = byKey(this.ruleTipsMap);

  /**
   * Holds the rows of `cfgTask`; the daily tasks are a separate table in `DailyTaskContainer`.
   */
  readonly targetTaskMap = this.table('cfgTask', TaskDefine);
  readonly getTargetTaskDefine = byKey(this.targetTaskMap);
  readonly getAllTargetTaskDefines = allOf(this.targetTaskMap);

  readonly petStudyProbMap = this.table('cfgPetStudyProb', PetStudyProbDefine);
  readonly getPetStudyProbDefine = byKey(this.petStudyProbMap);

  readonly guideMap = this.table('cfgGuide', GuideDefine);
  readonly getGuideDefine = byKey(this.guideMap);

  readonly cgMap = this.table('cfgCG', CGDefine);
  readonly getCGDefine = byKey(this.cgMap);

  /**
   * The two offer tables are easy to mix up: the tasks come from `cfgOfferList`, while the levels
   * below come from `cfgOffer`.
   */
  readonly offerTaskMap = this.table('cfgOfferList', OfferListDefine);
  readonly getOfferTaskDefine = byKey(this.offerTaskMap);
  readonly getAllOfferTaskDefines = allOf(this.offerTaskMap);

  readonly offerTaskLevelMap = this.table('cfgOffer', OfferDefine);
  readonly getOfferTaskLevelDefine = byKey(this.offerTaskLevelMap);
  readonly getAllOfferTaskLevelDefines = allOf(this.offerTaskLevelMap);

  getRedBallDefineByType(changeType: number): RedBallDefine[] {
    // A row can list several events and is found under each: one with events 3 and 7 is returned
    // for 3 and for 7, but not for 4. If no row lists the event, the result is an empty array.
    return this.redBallMap.values().filter(row => row.events.includes(changeType));
  }
}
