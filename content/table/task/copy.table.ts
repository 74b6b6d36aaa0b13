/*
 * Defines the lessons for the material, experience, treasure and west copies, which share one
 * window. Stops are put together from small helpers: a tab change, an entry into a fight and a way
 * home. What happens after a fight hangs on events, since each copy ends with a different window.
 */
import { COPY_WINDOW, CopyTab } from '@/core/const/adventure/copy';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType, timesSpent } from '@/core/const/TaskType';
import { TimesId } from '@/core/const/TimesId';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { type Lesson, lessons } from './lessons';
import { afterwards, closed, onBar, opened, outAndBack, type Step, type Stop } from './steps';

const { Common, ExpCopy, Treasure, West } = LocationIds;
/**
 * All of these are nodes of the copy window; the screens behind it are tapped at their own node 0.
 */
const [FIRST_MATERIAL, INTO_PALACE, INTO_WEST, OWN_LAYER, CLOSE] = [5, 20, 21, 22, 100];

/** The task box opens the window. A copy comes back to its window, which is then closed for the claim. */
function lesson(task: Omit<Lesson, 'count' | 'go'>, stops: Stop[], after: Step[] = []): Lesson {
  const steps = outAndBack(task.id, [COPY_WINDOW, CLOSE], stops, after);
  return { ...task, count: 1, go: [{ loc: COPY_WINDOW }], steps };
}

/**
 * Waiting for this very tab keeps the next stop from pointing at a button of another tab.
 */
const toTab = (tab: CopyTab, tip: string): Stop => ({
  at: [COPY_WINDOW, tab],
  until: [GuideTrigger.TriggerCopyTabChange, tab],
  tip,
});

/**
 * The second tap belongs to the new screen, so the first must wait until that screen has opened.
 */
const intoFight = (entry: number, screen: number): Stop[] => [
  { at: [COPY_WINDOW, entry], until: opened(screen) },
  { at: [screen, 0], isFree: true },
];

/**
 * The caller names the event that sets it off, as one copy ends with a wish to choose and another
 * with a result window. It is over when the copy's screen closes.
 */
const wayHome = (from: string, screen: number) =>
  afterwards(from, { at: onBar('city'), until: closed(screen), tip: '随时可以回城，进度会保留' });

/**
 * Task 93 shows the whole chain: treasure tab, palace entry, fight, wish choice, then home.
 * Closing the wish window ends one step and sets off the next, so both must name the same window.
 */
export default lessons(
  lesson({ id: 43, des: '通关1次材料副本', kind: TaskType.MaterialCopy }, [
    { at: [COPY_WINDOW, FIRST_MATERIAL], tip: '以后在主城找老村长即可进入' },
  ]),
  lesson(
    { id: 46, des: '挑战1次经验副本', kind: timesSpent(TimesId.Exdungeon) },
    [toTab(CopyTab.Exp, '经验副本已开启'), { at: [COPY_WINDOW, OWN_LAYER] }],
    [
      afterwards(GuideTrigger.TriggerExpCopySucViewPopComplete, {
        at: [ExpCopy.ExpCopyBattleSucView, 0],
        until: closed(ExpCopy.ExpCopyBattleSucView),
      }),
    ],
  ),
  lesson(
    { id: 93, des: '挑战1次龙宫守卫', kind: TaskType.TreasureFight },
    [toTab(CopyTab.Treasure, '龙宫寻宝已开启'), ...intoFight(INTO_PALACE, Treasure.TreasureMapUIView)],
    [
      afterwards(opened(Treasure.TreasureWishSelectView), {
        at: [Treasure.TreasureWishSelectView, 0],
        until: closed(Treasure.TreasureWishSelectView),
      }),
      wayHome(closed(Treasure.TreasureWishSelectView), Treasure.TreasureMapUIView),
    ],
  ),
  lesson(
    { id: 181, des: '挑战1次西天取经', kind: timesSpent(TimesId.XtqjChallenge) },
    [toTab(CopyTab.West, '西天取经已开启'), ...intoFight(INTO_WEST, West.WestMapUIView)],
    [wayHome(closed(Common.CommonBattleResultView), West.WestMapUIView)],
  ),
);
