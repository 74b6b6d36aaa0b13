import { ForgeDataKey } from '@/core/const/equipment/forge';

/** How the page looks for each kind. The parts are drawn as the item icons from `icons` on: steel, jade, gold. */
export const FORGE_LOOKS = {
  [ForgeDataKey.EquipStreng]: {
    caption: 'forge.streng',
    picture: 'texture/bigImage/bg_qianghua.png',
    icons: 2030,
    stage: undefined,
  },
  [ForgeDataKey.EquipRefine]: {
    caption: 'forge.refine',
    picture: 'texture/bigImage/bg_qianghua2.png',
    icons: 2040,
    stage: { icon: 'atlas/main/tb_jlds.png', title: 'forge.refineTitle', rate: 'hurt' },
  },
  [ForgeDataKey.EquipForge]: {
    caption: 'forge.forge',
    picture: 'texture/bigImage/bg_duanzao.png',
    icons: 2050,
    stage: { icon: 'atlas/main/tb_zzds.png', title: 'forge.forgeTitle', rate: 'ahurt' },
  },
} as const;

export type StagedKind = ForgeDataKey.EquipRefine | ForgeDataKey.EquipForge;
