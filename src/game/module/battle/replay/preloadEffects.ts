/*
 * Walks through a whole record before it is played and collects the files of its skill and buff
 * effects. The set drops repeats but keeps the order of first use, in which the files are then
 * requested for the given owner.
 */
import { LoadGroup } from '@/core/const/LoadGroup';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import type { msgBattle } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

/** Fetches the effects that a record will show, in their order: one that is fetched when due would miss its blow. */
export function preloadEffects({ units, rounds }: msgBattle.Battle, owner: object): void {
  const tables = ServiceCenter.cfgService.battleContainer;
  const camps = new Map(units.map(({ uid, camp }) => [uid, camp]));
  const urls = new Set<string | undefined>();
  const note = (uid: number, ids: readonly number[] = []) => {
    // The file depends on the camp of the fighter that shows the effect; a uid that isn't among
    // the units counts as camp 0.
    for (const id of ids) urls.add(tables.getEffectDefine(id)?.skeletonFor(camps.get(uid) ?? 0));
  };
  for (const { uid, skillId, defUids, activtes } of rounds.flatMap(round => round.attacks)) {
    const skill = tables.getSkillDefine(skillId);
    note(uid, skill?.startSkillEffects);
    for (const target of defUids) note(target, skill?.skillEffects);
    for (const activte of activtes) {
      // The effects of a row are played only for added buffs, so other results need no file from
      // here.
      if (activte.addBuffs.length > 0)
        note(activte.uid, tables.getSkillEffectDefine(activte.effectId)?.effectIds);
    }
  }
  for (const url of urls) {
    if (url) DragonBonesRes.shared.keepReady(url, LoadGroup.SkillMoviceClip, owner);
  }
}
