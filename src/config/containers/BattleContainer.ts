/*
 * Pairs each battle table with a lookup by key and adds two scans over rows, for a speaker's
 * dialogue ids and for the levels of a skill.
 */
import { CfgContainer } from '../CfgContainer';
import { byKey } from '../CfgTable';
import { BuffIconDefine, DialogueDefine, EffectDefine, SkillDefine, SkillEffectDefine } from '../rows/battle';
import { MapDefine, NpcDefine } from '../rows/map';

/** Maps, NPCs, skills and what a battle shows of them. */
export class BattleContainer extends CfgContainer {
  readonly mapMap = this.table('cfgMap', MapDefine);
  readonly getMapDefine = byKey(this.mapMap);

  readonly skillMap = this.table('cfgSkills', SkillDefine);
  readonly getSkillDefine = byKey(this.skillMap);

  readonly skillEffectMap = this.table('cfgSkillEffects', SkillEffectDefine);
  readonly getSkillEffectDefine = byKey(this.skillEffectMap);

  readonly effectMap = this.table('cfgEffect', EffectDefine);
  readonly getEffectDefine = byKey(this.effectMap);

  readonly npcMap = this.table('cfgNpc', NpcDefine);
  readonly getNpcDefine = byKey(this.npcMap);

  readonly buffMap = this.table('cfgBuffIcon', BuffIconDefine);
  readonly getBuffDefine = byKey(this.buffMap);

  readonly dialogueMap = this.table('cfgDialogue', DialogueDefine);
  readonly getDialogueDefine = byKey(this.dialogueMap);

  getDialogueIds(speaker: number): number[] {
    // Returning an empty array makes `flatMap` drop that line, so filtering and mapping take one
    // pass; a speaker without lines gives an empty list.
    return this.dialogueMap.values().flatMap(line => (line.speaker === speaker ? line.cfgData.id : []));
  }

  /** The level steps of one skill, lowest first. */
  getSameSkillDefines(same: number): SkillDefine[] {
    // Rows with an equal `same` are levels of one skill; subtraction sorts them as numbers, so
    // levels 10, 2, 1 come back as 1, 2, 10.
    return this.skillMap.where({ same }).sort((a, b) => a.cfgData.level - b.cfgData.level);
  }
}
