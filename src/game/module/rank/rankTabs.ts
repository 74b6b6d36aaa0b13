import { RankType } from '@/core/const/social/social';

/** The lists of the rank window, by tab. */
export const RANK_TABS = [
  { caption: '战力榜', id: RankType.Power },
  { caption: '等级榜', id: RankType.Level },
  { caption: '伙伴榜', id: RankType.HeroPower },
  { caption: '宠物榜', id: RankType.PetPower },
  { caption: '精灵榜', id: RankType.SpiritPower },
  { caption: '坐骑榜', id: RankType.MountPower },
  { caption: '翅膀榜', id: RankType.WingPower },
  { caption: '通天榜', id: RankType.Immortal },
] as const;
