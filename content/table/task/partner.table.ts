/*
 * Declares the partner lessons: seating, levelling, merging and talents. Levelling recurs along
 * the chain, so `raise` builds those lessons and works out their cost, while the others are
 * written out. What a lesson consumes is paid by the reward of the task before it. The order of
 * the list is free, since the ids set the places in the chain.
 */
import { GuidePointer } from '@/core/const/adventure/task';
import { MaterialType, Quality, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { range, resource, rounded } from '../amounts';
import { heroExpToComplete } from '../curve';
import { PARTNERS } from '../lineup/heroIds';
import { type Lesson, lessons } from './lessons';
import { activated, closed, onBar, opened, showing, tour } from './steps';

const { GeneralView: ROLE, GeneralPartnerUpgrade: UPGRADE } = LocationIds.General;
const {
  PartnerMainView: PARTNER,
  PartnerHetiView: MERGE,
  PartnerHetiSelectView: PICKER,
} = LocationIds.Partner;
const PICTURE_STORY = LocationIds.Guide.GuideHetiView;
const [TALENT_TAB, CLOSE_ROLE, FIRST_PARTNER, LEVEL_UP, SPEND_TALENTS] = [1, 4, 6, 12, 101];
const [LINE_UP, TO_MERGING, CLOSE_PARTNERS, FIRST_CELL, FIRST_SEAT] = [0, 1, 2, 3, 101];
/**
 * `LEADS_ON` is used in the merging window and in the picker alike, and names whichever press
 * comes next there rather than one fixed button.
 */
const [CLOSE_MERGING, LEADS_ON] = [9, 1000];

/**
 * The reward and the tip of task 5 both read this entry, so the name shown is that of the partner
 * given.
 */
const FIRST_COMPANION = PARTNERS[2];

/**
 * Up to this task the levelling tour blocks the rest of the screen; the later ones, from 18 on,
 * leave it free.
 */
const FIRST_RAISE = 9;

/** The task before pays for the whole way up: a new partner may have taken the seat. */
function raise(id: number, count: number, tip: string): Lesson {
  const isFree = id > FIRST_RAISE;
  // Adds up the experience of every level below the target, starting from level 1: for count 5
  // these are levels 1 to 4. The reward then takes 1.1 times the sum, so a partner fresh at level
  // 1 can get there with some to spare.
  const price = range(1, count - 1).reduce((sum, level) => sum + heroExpToComplete(level), 0);
  // The last stop lies in the upgrade window and has no `until`, so it stays for as many presses
  // as the level takes. Should the player close that window early, the stop on `LEVEL_UP` starts
  // again.
  return {
    id,
    des: `伙伴升至${count}级`,
    kind: TaskType.HeroLevel,
    count,
    go: [{ loc: ROLE }],
    needs: [resource(ResourceId.HeroExp, rounded(price * 1.1, 2))],
    steps: tour(
      id,
      [
        { at: onBar('role'), until: opened(ROLE), tip, isFree },
        { at: [ROLE, FIRST_PARTNER], until: [GuideTrigger.TriggerHeroChangeIcon, 1], isFree },
        { at: [ROLE, LEVEL_UP], until: opened(UPGRADE), isFree },
        { at: [UPGRADE, 0], isFree },
      ],
      [
        [UPGRADE, 1],
        [ROLE, CLOSE_ROLE],
      ],
    ),
  };
}

const partners = ({ id }: { id: number }, n = 1) => ({ t: MaterialType.Hero, id, n });
/**
 * The first green partner is given twice and up to three further ones once each, five in all where
 * there are enough. At least one green partner must exist, or `partners` would fail on undefined
 * while the tables are built.
 */
const [twin, ...others] = PARTNERS.filter(({ qual }) => qual === Quality.Green);

/**
 * The picture story opens when the task begins, and the tour takes over from it. The last two
 * stops alternate: opening the picker starts the one and ends the other, and closing it does the
 * reverse, so the finger follows the player through any number of picks. For this reason `tour`
 * does not also restart the fourth stop when the picker closes.
 */
const merging: Lesson = {
  id: 28,
  des: '合成1位伙伴',
  kind: TaskType.HeroMerge,
  count: 1,
  go: [{ loc: PARTNER }],
  needs: [partners(twin, 2), ...others.slice(0, 3).map(other => partners(other))],
  steps: [
    showing(PICTURE_STORY, activated(28)),
    ...tour(
      28,
      [
        {
          from: GuideTrigger.TriggerHetiTweenComplete,
          at: [PICTURE_STORY, 0],
          until: closed(PICTURE_STORY),
          isFree: true,
        },
        { at: onBar('partner'), until: opened(PARTNER) },
        { at: [PARTNER, TO_MERGING], until: opened(MERGE) },
        { at: [MERGE, LEADS_ON], until: opened(PICKER), tip: '再选几位伙伴作为材料' },
        { at: [PICKER, LEADS_ON], until: closed(PICKER) },
        { at: [MERGE, LEADS_ON], until: opened(PICKER), isFree: true },
      ],
      [
        [MERGE, CLOSE_MERGING],
        [PARTNER, CLOSE_PARTNERS],
      ],
      // The new partner is presented first.
      [closed(LocationIds.Common.CommonGetHeroView)],
    ),
  ],
};

/**
 * Task 5 fills a seat directly, while task 14 first presses the occupied seat to empty it and then
 * takes cell `FIRST_CELL + 1`, node 4. In both the last stop is the close button, which saves the
 * line-up as the tip says, so it comes before the task is complete and not only among the exits.
 */
export default lessons(
  {
    id: 5,
    des: '让一位伙伴上阵',
    kind: TaskType.SeatedHeroes,
    count: 1,
    go: [{ loc: PARTNER }],
    needs: [partners(FIRST_COMPANION)],
    steps: tour(
      5,
      [
        { at: onBar('partner'), until: opened(PARTNER), tip: `${FIRST_COMPANION.name}愿与你同行` },
        { at: [PARTNER, LINE_UP], until: GuideTrigger.TriggerHeroShanzhenBtnClick },
        { at: [PARTNER, FIRST_CELL], until: GuideTrigger.TriggerHeroPackageItemClick },
        { at: [PARTNER, CLOSE_PARTNERS], tip: '关闭时会保存阵容', side: GuidePointer.Down, isFree: true },
      ],
      [[PARTNER, CLOSE_PARTNERS]],
    ),
  },
  raise(FIRST_RAISE, 5, '用灵元为伙伴提升等级'),
  {
    id: 14,
    des: '累计上阵2位伙伴',
    kind: TaskType.HeroSeat,
    count: 2,
    go: [{ loc: PARTNER }],
    // The bag lists the one who is seated, and then the best of the summons just made.
    steps: tour(
      14,
      [
        { at: onBar('partner'), until: opened(PARTNER), tip: '让新来的SSR伙伴出战' },
        { at: [PARTNER, LINE_UP], until: GuideTrigger.TriggerHeroShanzhenBtnClick },
        { at: [PARTNER, FIRST_SEAT], until: GuideTrigger.TriggerHeroItemClick, tip: '先空出阵位' },
        { at: [PARTNER, FIRST_CELL + 1], until: GuideTrigger.TriggerHeroPackageItemClick },
        { at: [PARTNER, CLOSE_PARTNERS], isFree: true },
      ],
      [[PARTNER, CLOSE_PARTNERS]],
    ),
  },
  raise(18, 14, '新伙伴等级尚低，快去提升'),
  raise(26, 20, '灵元又攒足了，提升伙伴吧'),
  merging,
  raise(52, 35, '灵元充足，再助伙伴一程'),
  raise(95, 50, '灵元充足，再助伙伴一程'),
  {
    id: 63,
    des: '提升1次天赋',
    kind: TaskType.SkillUpgrade,
    count: 1,
    go: [{ loc: ROLE }],
    needs: [resource(ResourceId.Talent, 10)],
    steps: tour(
      63,
      [
        { at: onBar('role'), until: opened(ROLE), tip: '天赋已开启' },
        { at: [ROLE, TALENT_TAB], until: [GuideTrigger.TriggerJueseTabChange, TALENT_TAB] },
        { at: [ROLE, SPEND_TALENTS] },
      ],
      [[ROLE, CLOSE_ROLE]],
    ),
  },
);
