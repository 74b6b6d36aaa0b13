/*
 * Draws the state of one fighter on its node and keeps life and energy in the fighter's vo in step
 * with the bars. `initScript` runs whenever the node gets a new fighter: it dresses the figure,
 * sets the bars at a usual height and corrects that once the body is shown. Numbers, names and
 * talk rise through one `FloatingLabels` for each kind, while the signs of buffs stay in
 * `BuffIcons` until their buff is removed. Talk and the loading of files start some frames later,
 * so `clear` must run before the node is given up, or they would reach whoever comes next.
 */
import { atlasPicture } from '@/config/rows/paths';
import { MountLookType } from '@/core/const/adventure/map';
import type { HurtType } from '@/core/const/battle/battle';
import { GameConst } from '@/core/const/GameConst';
import { LoadGroup } from '@/core/const/LoadGroup';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { ArrayUtil } from '@/core/util/ArrayUtil';
import { type Image, Label, Node, node, prefab, Script, timers } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { ServiceCenter } from '@/services/ServiceCenter';
import { BattleBuffLabel } from '../effect/BattleBuffLabel';
import { BattleSkillLabel } from '../effect/BattleSkillLabel';
import { BattleTalkScript } from '../effect/BattleTalkScript';
import { HurtLabelScript } from '../effect/HurtLabelScript';
import type { BattleElementRuntime } from '../runtime/BattleElementRuntime';
import { BuffIcons } from './BuffIcons';
import { dressFighter, fightingFilesOf } from './dressFighter';
import { FloatingLabels } from './FloatingLabels';
import { BUFF_NAME, NUMBER, NUMBER_LOOKS, SKILL_NAME, TALK } from './labelKinds';

/** How high the bars stand over the feet, unless the figure is taller. */
const BAR_HEIGHT = { walker: 130, rider: 150 };
const LIFE_SKINS = { attacker: 'atlas/battle/p9g_hp_own.png', defender: 'atlas/battle/p9g_hp_foe.png' };
/** Where its words come from: over its bars, or from beside the head of a larger one, over whom the run bar lies. */
const MOUTH = { usual: { x: 0, y: -150 }, large: { x: 100, y: -62 } };
/**
 * Counted from `initScript`, so that loading the fighting files doesn't compete with dressing the
 * figure.
 */
const PRELOAD_FRAMES = 5;
const DIGITS = '0123456789';

const tables = () => ServiceCenter.cfgService.battleContainer;

/** What a fighter shows: its avatars, its bars and buffs, and the numbers and words that rise from it. */
export class BattleExpressScript extends Script {
  declare node: BattleElementRuntime;

  boxBar = node(Node);
  hpBar = node(CustomProgressBar);
  energyBar = node(CustomProgressBar);
  boxBuffBottom = node(Node);
  boxBuffTop = node(Node);
  labelName = node(Label);
  hurtPrefab = prefab();
  skillPrefab = prefab();
  buffPrefab = prefab();
  talkPrefab = prefab();

  /**
   * Each kind counts its own labels for the stagger, so a skill name is not held up by numbers
   * still in the air.
   */
  readonly #numbers = new FloatingLabels(NUMBER);
  readonly #skillNames = new FloatingLabels(SKILL_NAME);
  readonly #buffNames = new FloatingLabels(BUFF_NAME);
  readonly #talks = new FloatingLabels(TALK);
  /**
   * Made in `onAwake`, because the two rows it fills are not there before; `addBuff`, `removeBuff`
   * and `clear` rely on it.
   */
  #icons!: BuffIcons;
  /** How much higher than a walker's its bars stand; what belongs above them goes up as much. */
  #lift = 0;

  get avatarHpLayer(): Node {
    return this.node.avatarHpBar;
  }

  override onAwake(): void {
    this.#icons = new BuffIcons(this.boxBuffBottom, this.boxBuffTop);
  }

  /** Sets all that it shows, so that nothing is left of whom the node showed before. */
  initScript(): void {
    const vo = this.node.getBattleVo();
    // Comes before the bars are raised, as `getAvatarBody` below asks for the body of the new
    // figure.
    dressFighter(this.node, vo);
    this.labelName.text = vo.name;
    (this.hpBar.node as Image).skin = vo.isAttacker ? LIFE_SKINS.attacker : LIFE_SKINS.defender;
    // The height of the body is unknown until it is shown, so the usual height serves until then.
    // Upwards is negative, hence the minus before `top`: a top of -180 makes a stature of 180.
    this.#raiseBars(0);
    this.node.getAvatarBody()?.whenShown(body => this.#raiseBars(-body.contentBounds.top));
    // A change of nothing draws the bar from the vo's own life; `changeEnergy` without a value
    // does the same for energy.
    this.changeHurt(0);
    this.changeEnergy();
    const dialogueId = ArrayUtil.randomOneInArray(vo.unit.dialogueIds);
    // Breaking its lines takes as long as dressing several fighters.
    if (dialogueId !== undefined) timers.afterFrames(this, 1, this.showTalk, dialogueId);
    timers.afterFrames(this, PRELOAD_FRAMES, this.#preload);
  }

  /** Takes so much life; less than nothing heals. */
  changeHurt(delta: number): void {
    const vo = this.node.getBattleVo();
    // Life stays between 0 and `hpMax`. With 30 of 100 left, a blow of 50 gives 0 rather than -20,
    // and a healing of -90 gives 100 rather than 120.
    vo.hp = Math.min(Math.max(vo.hp - delta, 0), vo.hpMax);
    this.hpBar.value = vo.hp / vo.hpMax;
  }

  changeEnergy(energy?: number): void {
    const vo = this.node.getBattleVo();
    // Only a missing value keeps the old energy; a 0 empties the bar.
    vo.energy = energy ?? vo.energy;
    this.energyBar.value = vo.energy / GameConst.common_max_fire;
  }

  showHurtLabel(type: HurtType, value: number): void {
    const look = NUMBER_LOOKS[type];
    // A type without a look is logged and shows no number.
    if (!look) {
      console.log('未知ActivteEffect', type);
      return;
    }
    const { digits, sign, word } = look;
    // Fills both rows if there is a word, otherwise only the first. With a sign of "-" and a value
    // of 35, a word gives the rows "0" and "-35", where "0" stands for the whole word as a single
    // character; without a word the first row is "-35" and the second is hidden.
    const both = (ofWord: string | undefined, ofDigits: string): [string, string?] =>
      word && ofWord ? [ofWord, ofDigits] : [ofDigits];
    this.#numbers.launch(this.hurtPrefab, label => {
      const script = label.getComponent(HurtLabelScript)!;
      script.setSkin(...both(word, digits));
      script.setSheet(...both('0', sign + DIGITS));
      script.setText(...both('0', sign + value));
      // Set at every launch, since the first step starts from the scale that is left here.
      label.scale.set(0.5);
      // Placed by the fighter's own position, unlike the other labels, whose places are relative
      // to the figure. It is read at launch, even if the stagger makes the number appear later.
      this.node.addPendHurtLabel(label, { x: this.node.x, y: this.node.y - 140 - this.#lift });
    });
  }

  showSkillLabel(skillId: number): void {
    const skill = tables().getSkillDefine(skillId);
    if (!skill) return;
    this.#skillNames.launch(this.skillPrefab, label => {
      label.getComponent(BattleSkillLabel)?.setText(skill.cfgData.name);
      this.node.addPendLabel(label, { x: 20, y: -150 });
    });
  }

  showBuffLabel(buffId: number): void {
    const buff = tables().getBuffDefine(buffId);
    if (buff?.cfgData.iconName) this.#showWord(buff.cfgData.iconName);
  }

  /**
   * An effect may show several words; an unknown one shows none.
   */
  showEffectLabel(effectId: number): void {
    for (const word of tables().getSkillEffectDefine(effectId)?.exhibition ?? []) this.#showWord(word);
  }

  showTalk(dialogueId: number): void {
    const dialogue = tables().getDialogueDefine(dialogueId);
    if (!dialogue) return;
    this.#talks.launch(this.talkPrefab, bubble => {
      bubble.getComponent(BattleTalkScript)?.setTalk(dialogue.cfgData.talk);
      this.node.addPendLabel(bubble, this.node.getBattleVo().scale > 1 ? MOUTH.large : MOUTH.usual);
    });
  }

  addBuff(buffUid: number, effectId: number): void {
    const effect = tables().getSkillEffectDefine(effectId);
    // An unknown effect leaves no sign behind, and a later `removeBuff` with its uid does no harm.
    if (!effect) return;
    for (const id of effect.buffIds) this.showBuffLabel(id);
    this.#icons.add(buffUid, effect.buffIds);
  }

  removeBuff(buffUid: number): void {
    this.#icons.remove(buffUid);
  }

  hideHpBarLayer(): void {
    this.node.avatarHpBar.visible = false;
  }

  hideNameLayer(): void {
    this.node.avatarName.visible = false;
  }

  clear(): void {
    for (const labels of [this.#numbers, this.#skillNames, this.#buffNames, this.#talks]) labels.clear();
    this.#icons.clear();
    // Drops the talk and the loading that still wait for their frame.
    timers.clearAll(this);
    // Works because `#preload` passes this script as the owner of its requests.
    DragonBonesRes.shared.cancelLoadCallBack(this);
  }

  #raiseBars(stature: number): void {
    const { mountLookType, scale } = this.node.getBattleVo();
    const usual = mountLookType === MountLookType.None ? BAR_HEIGHT.walker : BAR_HEIGHT.rider;
    // The larger of the usual height and the measured one counts, then both scales apply. A walker
    // with a stature of 180 and scales of 1 gets 180 and a lift of 50; at a scale of 0.8 and a
    // stature of 0 he gets 104 and a lift of -26.
    const height = Math.round(Math.max(usual, stature) * scale * this.node.stature);
    this.boxBar.bottom = height;
    this.#lift = height - BAR_HEIGHT.walker;
    const { synchroPosScript: follower, avatarName } = this.node;
    // The name follows the figure by an offset of its own, so it has to be moved along with the
    // bars.
    follower.initNodeOffsetXY(follower.nodes.indexOf(avatarName), { x: 0, y: -this.#lift });
  }

  #showWord(word: number): void {
    this.#buffNames.launch(this.buffPrefab, label => {
      label.getComponent(BattleBuffLabel)?.setSkin(atlasPicture(`battle/wz_bf${word}`));
      this.node.addPendLabel(label, { x: 0, y: -60 + this.#lift });
    });
  }

  #preload(): void {
    for (const url of fightingFilesOf(this.node))
      DragonBonesRes.shared.keepReady(url, LoadGroup.AvatarBattle, this);
  }
}
