/*
 * Supplies the error texts for an unknown ranking and for a second worship on one day.
 */
import { RankRefusal } from '@/core/const/social/social';
import { defineTables } from '../defineTables';

export default defineTables({
  cfgErrorCode: [
    { key: 'RANK_NOT_FOUND', code: RankRefusal.NotFound, desc: '排行榜不存在' },
    { key: 'RANK_IS_WORSHIP', code: RankRefusal.IsWorship, desc: '每天只能膜拜一次' },
  ],
});
