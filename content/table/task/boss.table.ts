/*
 * Defines the lessons for the VIP, world and Mingyu bosses. All three go out from the boss window
 * and back to it through outAndBack. The latter two first switch the tab and then add a way off
 * the field after a lost fight.
 */
import { GuidePointer } from '@/core/const/adventure/task';
import { BossType, MINGYU_FIGHT } from '@/core/const/contest/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType, timesSpent } from '@/core/const/TaskType';
import { TimesId } from '@/core/const/TimesId';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { type Lesson, lessons } from './lessons';
import { afterwards, closed, outAndBack, type Step, type Stop } from './steps';

const { BossMainView: BOSSES, BossMapUIView: FIELD } = LocationIds.Boss;
const [FIRST_VIP, FIRST_WORLD, CLOSE, FIRST_MINGYU] = [4, 6, 8, 9];

/**
 * Fills in what the lessons share, a count of 1 and the boss window as goal, so a caller gives
 * only its own fields and stops.
 */
function lesson(task: Omit<Lesson, 'count' | 'go'>, stops: Stop[], after?: Step[]): Lesson {
  return {
    ...task,
    count: 1,
    go: [{ loc: BOSSES }],
    steps: outAndBack(task.id, [BOSSES, CLOSE], stops, after),
  };
}

/**
 * The tab number serves twice, as the node to tap and as the value that the tab change must report
 * before the second stop follows.
 */
const ontoField = (tab: BossType, button: number, tip: string): Stop[] => [
  { at: [BOSSES, tab], until: [GuideTrigger.TriggerBossTabChange, tab], tip },
  { at: [BOSSES, button], isFree: true },
];

/**
 * Starts once the defeat window has closed, and lasts until the field itself is closed.
 */
const wayOut = (tip: string) => [
  afterwards(closed(LocationIds.Common.CommonBattleFailView), { at: [FIELD, 0], until: closed(FIELD), tip }),
];

export default lessons(
  lesson({ id: 25, des: '击败1个VIP专属BOSS', kind: TaskType.VipBossKill }, [
    { at: [BOSSES, FIRST_VIP], tip: '专属BOSS，每天都能打', side: GuidePointer.Down, isFree: true },
  ]),
  lesson(
    { id: 57, des: '挑战1次世界BOSS', kind: timesSpent(TimesId.Worldboss) },
    ontoField(BossType.WorldBoss, FIRST_WORLD, '世界BOSS已开启'),
    wayOut('先走也无妨，奖励会寄给你'),
  ),
  lesson(
    { id: 98, des: '挑战1次冥域BOSS', kind: MINGYU_FIGHT },
    ontoField(BossType.MingYuBoss, FIRST_MINGYU, '冥域BOSS已开启'),
    wayOut('不敌可先退出，不扣次数'),
  ),
);
