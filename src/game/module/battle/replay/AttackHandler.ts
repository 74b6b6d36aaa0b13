/*
 * Turns one attack of a record into motion, effects, sounds and damage on the fighters. The
 * skill's row decides whether the actor first runs to a goal; then its swing starts, and the hit,
 * the target effects and the sounds follow after their own delays. landHit applies the damage,
 * while the end of the swing sends the actor home. Two flags join these strands, and whichever
 * finishes last applies the after-attack values and schedules the caller's next step.
 */
import type { SkillDefine } from '@/config/rows/battle';
import { SkillKind } from '@/config/rows/skillRules';
import { AttackPhase } from '@/core/const/battle/battle';
import { GameSound } from '@/core/GameSound';
import type { Point } from '@/core/util/MathUtil';
import { timers } from '@/engine';
import type { msgBattle } from '@/generated/messages';
import { BattleState } from '@/services/battle/BattleState';
import { ServiceCenter } from '@/services/ServiceCenter';
import { BattlePosUtil } from '../BattlePosUtil';
import { NO_BUFF } from '../element/BattleMovieClipScript';
import type { BattleElementRuntime, BattleElements } from '../runtime/BattleElementRuntime';
import { ActivteHandler } from './ActivteHandler';
import { landHit, strikes } from './landHit';

type Skill = Partial<SkillDefine['cfgData']>;

const PAUSE_MS = 200;
const Move = { ToTarget: 1, ToGroup: 2 };
/** How a skill plays that the tables don't know. */
const PLAIN_ATTACK: Skill = { move: Move.ToTarget, skillAction: 1, hitDelay: 230 };

/** A delay of the tables in the time of the battle. */
const played = (ms = 0) => ms / BattleState.getInstance().battlePlayRate;

/** Plays one attack. The actor's way out and back and the hit run side by side; it is over when both are. */
export class AttackHandler {
  /** Seconds, of the way out and of the way back. */
  static readonly moveTime = 0.15;

  /** `next` runs a short pause after the end. */
  static handler(attack: msgBattle.Attack, elements: BattleElements, next: () => void): void {
    new AttackHandler(attack, elements, next).#begin();
  }

  /**
   * A pending `next` is dropped too, so nothing carries the record on after this.
   */
  static clear(): void {
    timers.clearAll(AttackHandler);
  }

  /**
   * Each flag is set once, by the actor's return and by the end of the hit. Either may come first.
   */
  #isAttackEnd = false;
  #isBeAttackEnd = false;

  private constructor(
    private readonly attack: msgBattle.Attack,
    private readonly elements: BattleElements,
    private readonly next: () => void,
  ) {}

  #begin(): void {
    const { uid, skillId } = this.attack;
    const actor = this.elements[uid];
    if (!skillId || !actor) {
      // This must come before the hit: landHit calls back at once when nobody reels, and no later
      // check would follow to end the attack.
      this.#isAttackEnd = true;
      this.#hit();
      return;
    }
    const row = ServiceCenter.cfgService.battleContainer.getSkillDefine(skillId);
    if (!row) console.error('找不到的技能ID', skillId);
    const skill: Skill = row?.cfgData ?? PLAIN_ATTACK;
    if (skill.type === SkillKind.Active) actor.battleExpressScript.showSkillLabel(skillId);
    const goal = this.#goalOf(actor, skill);
    if (goal) move(actor, AttackPhase.Attak, goal, () => this.#launch(actor, skill));
    else this.#launch(actor, skill);
  }

  #goalOf(actor: BattleElementRuntime, { move }: Skill): Point | undefined {
    const vo = actor.getBattleVo();
    if (move === Move.ToGroup) return BattlePosUtil.getGroupSkillAttackPos(vo.camp);
    if (move !== Move.ToTarget) return undefined;
    // The goal is the first fighter that is struck and present; one that is merely healed doesn't
    // count. Without any the actor swings from where it stands.
    const struck = this.attack.activtes.find(activte => strikes(activte) && this.elements[activte.uid]);
    if (!struck) {
      console.error(this.attack.skillId, struck, Object.keys(this.elements), '移动找不到移动目标');
      return undefined;
    }
    const { place } = this.elements[struck.uid].getBattleVo();
    // The distance kept from the target comes from the actor's own row, not from the target's.
    return BattlePosUtil.getAttackBattlePos(place, vo.getCfgDefine()?.cfgData.shift);
  }

  #launch(actor: BattleElementRuntime, skill: Skill): void {
    const { uid, camp } = actor.getBattleVo();
    // An actor that dies of its own attack must finish its swing first, so its hit waits for the
    // end of the action instead of the hit delay.
    const diesOfIt = this.attack.activtes.some(activte => activte.isDead && activte.uid === uid);
    actor.battleBehaviorScript.attack(skill.skillAction, () => {
      this.#return(actor, skill);
      if (!diesOfIt) return;
      this.#hit();
      // The swing is already over, so the effects get no delay here.
      this.#showTargetEffects(skill, 0);
    });
    for (const id of skill.startSkillEffects ?? []) {
      actor.battleMovieClipScript.playSkillEffect(NO_BUFF, id, actor, played(skill.startEffectDelay?.[camp]));
    }
    playSound(skill.startSoundRes);
    if (diesOfIt) return;
    // At a play rate of 1.755 a delay of 230 comes to about 131 ms.
    after(played(skill.hitDelay), () => this.#hit());
    this.#showTargetEffects(skill, played(skill.hitEffectDelay));
    playSound(skill.hitSoundRes);
  }

  #return(actor: BattleElementRuntime, skill: Skill): void {
    const stand = () => {
      actor.battleBehaviorScript.toStand();
      this.#isAttackEnd = true;
      this.#checkEnd();
    };
    // A skill with a move always takes the way back, even when no goal was found on the way out.
    if (!skill.move) stand();
    else move(actor, AttackPhase.Back, BattlePosUtil.getRealBattlePos(actor.getBattleVo().place), stand);
  }

  #showTargetEffects({ skillEffects = [], groupEffect }: Skill, delay: number): void {
    // Uids without a fighter are left out, so a record may name targets that aren't on the field.
    const targets = this.attack.defUids.flatMap(uid => this.elements[uid] ?? []);
    const isOneForAll = groupEffect === 1;
    // One effect for the whole group is played through the first target, but at the point of its
    // camp.
    for (const target of isOneForAll ? targets.slice(0, 1) : targets) {
      const at = isOneForAll ? BattlePosUtil.getGroupSkillEffectPos(target.getBattleVo().camp) : target;
      for (const id of skillEffects) target.battleMovieClipScript.playSkillEffect(NO_BUFF, id, at, delay);
    }
  }

  #hit(): void {
    landHit(this.attack, this.elements, () => {
      this.#isBeAttackEnd = true;
      this.#checkEnd();
    });
  }

  #checkEnd(): void {
    if (!this.#isAttackEnd || !this.#isBeAttackEnd) return;
    // Speed, distance and energy change only now, so the run bar doesn't jump while the attack is
    // still shown.
    for (const activte of this.attack.activtes) {
      const element = this.elements[activte.uid];
      if (element) ActivteHandler.take().handlerAfterAttack(activte, element);
    }
    // This pause isn't divided by the play rate, unlike the delays of the tables.
    after(PAUSE_MS, this.next);
  }
}

/** All that is pending belongs to the class, so that `clear` also ends the sounds of attacks that are over. */
function after(ms: number, run: () => void): void {
  timers.once(AttackHandler, ms, run);
}

function move(actor: BattleElementRuntime, phase: AttackPhase, { x, y }: Point, done: () => void): void {
  actor.battleBehaviorScript.moveTo(phase, x, y, AttackHandler.moveTime, done);
}

function playSound(sound: Skill['hitSoundRes']): void {
  // Leaving before the timer is set keeps idle fights from queueing sounds at all.
  if (!sound || BattleState.getInstance().isIdleFight) return;
  const play = () => GameSound.playSound(GameSound.getSoundUrl(`${sound.res}.mp3`));
  if (sound.delay > 0) after(played(sound.delay), play);
  else play();
}
