import { NpcType, PreyNpc } from '@/core/const/adventure/map';
import type { SceneElementVo } from '../map/element/SceneElementVo';

interface HuntingGround<Npc> {
  getAllNpcs(): Npc[];
  getMainPlayerDistance(npc: Npc): number;
}

/** The figure to walk to for an entry of the grab or hunt list: the nearest one of the same monster. */
export function findPrey<Npc extends { getElementVo(): SceneElementVo }>(
  map: HuntingGround<Npc>,
  kind: PreyNpc,
  key: number,
): Npc | undefined {
  const npcs = map.getAllNpcs();
  const listed = npcs.findLast(npc => {
    const { cfgNpc, customData } = npc.getElementVo();
    if (cfgNpc?.cfgData.type !== NpcType.Placed || cfgNpc.cfgData.id !== kind) return false;
    return (kind === PreyNpc.Hero ? customData?.grabIdx : customData?.huntsId) === key;
  });
  if (!listed) return undefined;
  const monster = listed.getElementVo().customData?.heroCid;
  return npcs
    .filter(npc => npc.getElementVo().customData?.heroCid === monster)
    .reduce(
      (best, npc) => (map.getMainPlayerDistance(npc) < map.getMainPlayerDistance(best) ? npc : best),
      listed,
    );
}
