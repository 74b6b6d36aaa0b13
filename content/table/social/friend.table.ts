/*
 * Joins the daily task for giving hearts to friends with the texts of the friend refusals.
 * dailyTasks returns whole tables, which are spread into the same object that holds the error
 * rows.
 */
import { FriendRefusal, HEART_GIFT } from '@/core/const/social/chat';
import { TaskType } from '@/core/const/TaskType';
import { dailyTasks } from '../adventure/dailyTasks';
import { defineTables } from '../defineTables';
import { JumpId } from '../ids';

/**
 * The spread comes first, so a cfgErrorCode among the tables from dailyTasks would be replaced by
 * the list below, not joined to it.
 */
export default defineTables({
  ...dailyTasks({
    id: 23,
    name: '好友赠送',
    way: JumpId.Friends,
    open: 16,
    counts: { taskType: TaskType.FriendGift, taskMax: 1 },
    active: 1,
    max: 10,
    des: '向好友赠送爱心；领取好友的爱心可得友情点。',
    yields: [HEART_GIFT],
  }),
  cfgErrorCode: [
    { key: 'FRIEND_NO', code: FriendRefusal.NotFriend, desc: '未添加好友' },
    { key: 'FRIEND_GIVE', code: FriendRefusal.Given, desc: '已赠送爱心' },
    { key: 'FRIEND_CLAIM', code: FriendRefusal.NothingToClaim, desc: '无爱心可领取' },
    { key: 'FRINED_BLOCK_MAX', code: FriendRefusal.BlocksFull, desc: '黑名单已达上限' },
    { key: 'FRIEND_MAX', code: FriendRefusal.FriendsFull, desc: '好友已达上限' },
    { key: 'FRIEND_OTHER_MAX', code: FriendRefusal.OthersFull, desc: '对方的好友已达上限' },
    { key: 'FRIEND_BLOCKED', code: FriendRefusal.Blocked, desc: '请先将对方移出黑名单' },
  ],
});
