/** What robots say. */
import { ChatChannel } from '@/core/const/social/social';

/** Deals its words in turn, from anywhere, so that none comes again before all the others have. */
function dealer(...words: string[]): () => string {
  // The start is random, and the counter then only grows while the remainder wraps it: with five
  // entries and a start of 3, the indexes dealt are 3, 4, 0, 1, 2, then 3 again. It lives in the
  // closure, so whoever calls the same dealer shares one turn.
  let next = Math.floor(Math.random() * words.length);
  return () => words[next++ % words.length];
}

/**
 * Shared by all visitors, so two newcomers in a row are met with different words, whichever robot
 * greets them.
 */
export const greeting = dealer(
  '又有道友到了，幸会幸会！',
  '这位道友看着面善#1',
  '欢迎来到栖云城，先四处逛逛吧。',
  '道友好，今日也来修行？',
  '有客自远方来，快请快请#36',
);

/**
 * Each channel has a dealer of its own, so talk on one doesn't use up another's turn. The entries
 * are functions: look one up by channel, then call it for the next line.
 */
export const REMARKS = {
  [ChatChannel.World]: dealer(
    '有道友一起去秘境吗？',
    '今日手气不错，召唤出了紫色伙伴！#6',
    '栖云城的桃花开得真好。',
    '谁来切磋两招？点到为止#33',
    '宗门招人，天天都热闹。',
    '新得的坐骑，带出来遛遛。',
    '闭关三日，总算突破了。',
    '拍卖行又上好东西了，手慢无。',
    '互加好友，每天送爱心#25',
    '首领打不过，先回去强化装备了#17',
    '材料副本别忘了扫荡。',
    '洗了一晚上装备，元宝见底了#27',
    '请问宠物的技能怎么学？',
    '西天路远，又卡在半道上了。',
    '挂了一夜，醒来连升两级#2',
    '龙宫的宝箱，有人开出过好东西吗？',
    '翅膀升阶之后真好看。',
    '排行榜上的前辈们，受我一拜#30',
    '友情点攒够了，去试试手气。',
    '日常做完，喝口茶歇一歇#36',
  ),
  [ChatChannel.Global]: dealer(
    '隔壁服的道友们，幸会！',
    '你们那边的榜一有多少战力？',
    '凌霄殿上见真章#33',
    '路过，顺便问候各服的前辈。',
    '千里传音，听得见吗？#11',
    '我们服今天可热闹了。',
    '改日来我们这边做客#35',
  ),
  [ChatChannel.Sect]: dealer(
    '同门们，今日的宴席别忘了。',
    '宝库里有箱子，快去领#38',
    '神兽又饿了，谁去喂一喂？',
    '师兄师姐们好#1',
    '宗门任务刷到了五星，运气不错。',
    '大家加把劲，争取早日升级宗门！',
    '新来的同门有不懂的尽管问。',
  ),
};

export const privateAnswer = dealer(
  '道友好！我正在打首领，稍后细聊。',
  '哈哈，说得是#2',
  '记得每天互送爱心呀#25',
  '改日一同去秘境走走？',
  '容我想想……',
  '有空来切磋两招#33',
);
