/*
 * Builds the rows of `cfgCG`, each a list of spoken lines under the round number that serves as
 * its id. Four small helpers fix the speaker's icon, name and `type`, 1 for `own` and `king` and 2
 * for `ogre` and `lady`, so that a line needs only its words; spreading the result adds extras
 * such as `shake`.
 */
import { PlayerSpeaker } from '@/core/const/adventure/task';
import { defineTables } from '../defineTables';

const own = (des: string) => ({ type: 1, icon: PlayerSpeaker, name: '', des });
const king = (des: string) => ({ type: 1, icon: 2014, name: '轩辕昭', des });
const ogre = (des: string) => ({ type: 2, icon: 4006, name: '赤炎鬼王', des });
const lady = (des: string) => ({ type: 2, icon: 2029, name: '九天玄女', des });

/** What is said in the opening story's battle, by the round before which it is said. */
export default defineTables({
  cfgCG: [
    {
      id: 1,
      story: [
        { ...ogre('凌云城今日便要易主！谁敢拦我？'), shake: 1 },
        king('玄女娘娘竟与妖魔同行……她被魔气迷了心窍！'),
        own('身后便是满城百姓。诸位，随我一战！'),
      ],
    },
    { id: 9, story: [lady('区区凡躯，也想撼动九天？'), own('便是散尽这一身修为，也要斩断你身上的魔气！')] },
    {
      id: 10,
      story: [{ ...lady('我的神力……收不住了！快走！'), shake: 1 }, own('来不及了。若有来世，再续此道。')],
    },
  ],
});
