/*
 * Turns a log record into a line with a flag, the time, a text and a seal. The record's id picks
 * all but the time: the wording comes from the config and is filled with the record's params, the
 * seal from the verdict table, and the flag from the list of foes' raids.
 */
import { WarLog } from '@/core/const/sect/jzlx';
import { FormatUtil } from '@/core/text/FormatUtil';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Image, Label, node, Script } from '@/engine';
import type { msgJuezhanlingxiao } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

/** How the player's side came out of it; what has only begun has no verdict. */
const VERDICTS: Partial<Record<number, 'won' | 'lost'>> = {
  [WarLog.CityTaken]: 'won',
  [WarLog.CityMissed]: 'lost',
  [WarLog.RaidWon]: 'won',
  [WarLog.RaidLost]: 'lost',
  [WarLog.RaidRepelled]: 'won',
  [WarLog.Plundered]: 'lost',
  [WarLog.BossSlain]: 'won',
  [WarLog.BossFled]: 'lost',
  [WarLog.HallTaken]: 'won',
  [WarLog.HallRaidLost]: 'lost',
};
/**
 * These two ids get the foe's flag, all others the own one. Flag and seal are independent:
 * RaidRepelled shows the foe's flag with the seal for won.
 */
const FOES_RAIDS: number[] = [WarLog.RaidRepelled, WarLog.Plundered];

/** One line of the sect war's log, under the flag of the attackers. */
export class JZLXLogItemScript extends Script {
  imageFlag = node(Image);
  labelTime = node(Label);
  labelDes = node(Label);
  imageVerdict = node(Image);

  updateView({ id, time, params }: msgJuezhanlingxiao.Log): void {
    const verdict = VERDICTS[id];
    // An id without a notice gives an empty text instead of failing.
    const body = ServiceCenter.cfgService.jzlxContainer.getJZLXNoticeDefine(id)?.cfgData.body ?? '';
    this.imageFlag.skin = `atlas/juezhanls/flag-${FOES_RAIDS.includes(id) ? 'foe' : 'own'}.png`;
    this.labelTime.text = ServerTimeUtil.formatDate(time, DateUtil.DATE_PATTERN_HHNN);
    this.labelDes.text = FormatUtil.replaces(body, params);
    // Without a verdict the skin becomes undefined, which replaces the seal of a log drawn here
    // earlier.
    this.imageVerdict.skin = verdict && `atlas/juezhanls/seal-${verdict}.png`;
  }
}
