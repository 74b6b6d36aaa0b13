import { msgActivity } from '@/generated/messages';
import { type ActivityCase, ask, shown, tables } from './ActivityCase';

export default [
  {
    actId: 20401,
    progress: game => game.gm('level', 30),
    take: game => game.doubleTap('LevelRewardItem#0/btnClaim'),
    request: ask(msgActivity.CSActivityAct13Claims, { actId: 20401, act13Id: 1001 }),
    prize: () => shown(tables().act13Map.get(1001)?.cfgData.reward),
  },
] satisfies ActivityCase[];
