/*
 * Draws the card of one talent and sends the request that raises it. The id given on opening is
 * resolved to a config row in prepare, and both drawing and raising work from that row, asking
 * talentState afresh each time, so no progress is cached here. A talent upgrade event or a change
 * of the player's level redraws the card.
 */
import type { UserTalentDefine } from '@/config/rows/user';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer, tinted } from '@/core/const/palette';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { HeroServiceEvents } from '@/core/events/lineup/HeroServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, RichText } from '@/engine';
import { verifyMaterialEnough } from '@/game/view/shortage';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import { listenToLevel } from '@/services/player/listenToLevel';
import { ServiceCenter } from '@/services/ServiceCenter';
import { talentPoints, talentState } from './talentState';

export interface TalentInfoArgs {
  talentId: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.General.GeneralTalentInfo]: TalentInfoArgs;
  }
}

const asLevel = (level: number) => level + LANG('common.level');
/**
 * Returns markup rather than plain text, so the result goes into RichText nodes.
 */
const judged = (words: string | number, isMet: boolean) =>
  tinted(words, isMet ? onLacquer.good : onLacquer.bad);
const skillOf = (id: number) => ServiceCenter.cfgService.battleContainer.getSkillDefine(id)!.cfgData;

/** The card of a talent: what each of its levels does, and what the next one asks. */
export class GeneralTalentItemInfo extends ViewScriptBase<TalentInfoArgs> {
  imageSkill = node(Image);
  labelName = node(Label);
  labelProgress = node(Label);
  labelCooldown = node(Label);
  labelRage = node(Label);
  labelDes = node(Label);
  textLevels = node(RichText);
  boxNeeds = node(Node);
  textPre = node(RichText);
  textLevel = node(RichText);
  textPoints = node(RichText);
  btnUpgrade = node(Node);
  boxFull = node(Node);

  /**
   * Set in prepare, and only when the row exists; the drawing and the button both rely on it.
   */
  #talent!: UserTalentDefine;

  protected override prepare({ talentId }: TalentInfoArgs): boolean {
    const talent = ServiceCenter.cfgService.userContainer.getUserTalentInfo(talentId);
    if (talent) this.#talent = talent;
    return talent !== undefined;
  }

  override onEnable(): void {
    this.onClick(this.btnUpgrade, this.#raise);
    this.listen(ServiceCenter.heroService, HeroServiceEvents.HeroTalentUpGradeEvent, this.#draw);
    listenToLevel(this, this.#draw);
    this.#draw();
  }

  protected override guideNodes() {
    return { 0: this.btnUpgrade, 100: this.btnClose };
  }

  #draw(): void {
    const { des, skills } = this.#talent.cfgData;
    const { level, skill, prerequisite, hasPrerequisite, next } = talentState(this.#talent);
    // A skill without a rage cost shows 0, and one with no cooldown, or a cooldown of 0, shows the
    // common.wu text instead of rounds.
    const { name, cold, cost = 0 } = skill.cfgData;
    this.imageSkill.skin = skill.iconPath;
    this.labelName.text = name;
    this.labelProgress.text = `${level}/${skills.length}`;
    this.labelCooldown.text = `${LANG('common.cd')}:${cold ? cold + LANG('common.round') : LANG('common.wu')}`;
    this.labelRage.text = `${LANG('talent.nqxh')}:${cost}`;
    this.labelDes.text = des;
    // Skills are listed from index 0 but levels count from 1: at level 2, indexes 0 and 1 are
    // tinted as reached and the rest stay quiet.
    this.textLevels.text = skills
      .map((id, index) =>
        tinted(`${asLevel(index + 1)} ${skillOf(id).des}`, index < level ? onLacquer.good : onLacquer.quiet),
      )
      .join('<br/>');

    this.boxFull.visible = next === undefined;
    this.boxNeeds.visible = next !== undefined;
    // At the top the texts below keep their old content, which is hidden together with boxNeeds.
    if (!next) return;
    const playerLevel = ServiceCenter.playerService.userInfo.level;
    const points = MaterialUtil.getMeterialCount(talentPoints(0));
    // The prerequisite is named by its first skill at level 1, because any level above 0 satisfies
    // hasPrerequisite.
    this.textPre.text = prerequisite
      ? judged(`${skillOf(prerequisite.cfgData.skills[0]).name} ${asLevel(1)}`, hasPrerequisite)
      : judged(LANG('common.wu'), true);
    // Only the player's own figure is tinted: level 28 against a required 30 gives 28 in the bad
    // colour, then /30.
    this.textLevel.text = `${judged(asLevel(playerLevel), playerLevel >= next.playerLevel)}/${asLevel(next.playerLevel)}`;
    this.textPoints.text = `${judged(points, points >= next.points)}/${next.points}`;
  }

  async #raise(): Promise<void> {
    const { heroService } = ServiceCenter;
    const { id } = this.#talent.cfgData;
    const { next } = talentState(this.#talent);
    const obstacle = heroService.getTalentObstacle(id);
    // Fires on every click, including those refused below.
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerTalentUpgradeClick);
    // The top level is ruled out first, since the later branches read next. Points are checked
    // last, and the redraw after a success comes from the event listener, not from here.
    if (!next) Tips.shared.showTips(LANG('common.maxlevel'));
    else if (obstacle === 'prerequisite') Tips.shared.showTips(LANG('talent.unactivite'));
    else if (obstacle === 'playerLevel')
      Tips.shared.showTips(LANG('talent.levelUnGet') + asLevel(next.playerLevel));
    else if (verifyMaterialEnough(talentPoints(next.points))) await heroService.heroTalentUpGrade(id);
  }
}
