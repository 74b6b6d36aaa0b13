import { BattleCamp } from '@/core/const/battle/battle';
import { ResPath } from '@/core/const/ResPath';
import { row } from '../CfgDefine';
import { each, file, type Key, list, map, num, opt, plain, ref, shape, text } from '../column';
import { hero, point } from './common';
import { atlasPicture } from './paths';
import { properties } from './properties';
import type { Boosts, Deed, StateRule } from './skillRules';

const effects = opt(list(ref('cfgEffect')));
const delayedSound = opt(shape({ res: text, delay: num }));

export class SkillDefine extends row({
  id: num,
  name: text,
  /** 1 active, 2 passive, 4 normal attack. */
  type: num,
  level: num,
  /** The family of a skill's level steps. */
  same: opt(num),
  icon: text,
  des: text,
  awakeDes: opt(text),
  ...each(['cost', 'cold', 'move', 'groupEffect', 'skillAction', 'hitDelay', 'hitEffectDelay'], opt(num)),
  /** By the actor's camp. */
  startEffectDelay: opt(list(num)),
  startSoundRes: delayedSound,
  hitSoundRes: delayedSound,
  startSkillEffects: effects,
  skillEffects: effects,
  /** For the server alone: what an active skill does, what a passive one gives its owner, and his whole side. */
  deeds: opt(plain<Deed[]>()),
  boosts: opt(plain<Boosts>()),
  sideBoosts: opt(plain<Boosts>()),
}) {
  readonly startSkillEffects = this.cfgData.startSkillEffects ?? [];
  readonly skillEffects = this.cfgData.skillEffects ?? [];

  get iconPath(): string {
    return `${ResPath.TextureBase}${this.cfgData.icon}.png`;
  }
}

const buffLabel = (name: Key) => atlasPicture(`battle/wz_bf${name}`);

export class SkillEffectDefine extends row(
  {
    id: num,
    type: num,
    effectIds: effects,
    buff: opt(list(ref('cfgBuffIcon'))),
    exhibition: opt(list(file<number>(buffLabel))),
    /** For the server alone. */
    state: opt(plain<StateRule>()),
  },
  'id',
  'type',
  'exhibition',
) {
  readonly effectIds = this.cfgData.effectIds ?? [];
  readonly buffIds = this.cfgData.buff ?? [];
}

export class EffectDefine extends row({
  id: num,
  res: num,
  /** 1 on the field, 2 on the fighter. */
  show: num,
  ...each(['isLoop', 'scale'], opt(num)),
  /** The camps that show it, each in a skeleton of its own. */
  camp: opt(list(num)),
  pos: opt(point),
}) {
  readonly pos = this.cfgData.pos ?? { x: 0, y: 0 };

  /** None for a camp that doesn't show it. */
  skeletonFor(camp: BattleCamp): string | undefined {
    const { res, camp: camps } = this.cfgData;
    if (camps && !camps.includes(camp)) return undefined;
    const side = camp === BattleCamp.Attacker ? 'atk_' : 'def_';
    return `${ResPath.DragonboneBase}skill/smc_${camps ? side : ''}${res}.sk`;
  }

  get isLoop(): boolean {
    return this.cfgData.isLoop === 1;
  }
}

export class BuffIconDefine extends row({ id: num, icon: num, iconName: num, des: opt(text) }) {
  get iconPath(): string | null {
    return this.cfgData.icon > 0 ? atlasPicture(`battle/bf_${this.cfgData.icon}`) : null;
  }

  get iconNamePath(): string {
    return buffLabel(this.cfgData.iconName);
  }
}

const LINES_A_SPEAKER = 100;

/** The id of a line. Its speaker is the row of an NPC, or the figure of a monster. */
export const lineId = (speaker: number, index: number) => speaker * LINES_A_SPEAKER + index + 1;

export class DialogueDefine extends row({ id: num, talk: text }) {
  get speaker(): number {
    return Math.floor(this.cfgData.id / LINES_A_SPEAKER);
  }
}

export class BattlePosDefine extends row({ id: num, pos: point }, 'pos') {}

/** The monsters of a stage, by position 1 to 5, and the properties that they share out among them. */
export class GroupDefine extends row(
  {
    id: num,
    group: map(num, hero),
    ...each(['show', 'diff', 'level'], opt(num)),
    ...properties,
  },
  'id',
  'group',
) {}
