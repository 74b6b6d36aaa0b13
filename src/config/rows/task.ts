/*
 * Describes the rows of target tasks, guides, spoken scenes, offers and daily tasks. Some optional
 * columns get an empty list or object when read through the fields and getters here, while a read
 * from cfgData still gives undefined. The definitions `triggers`, `triggerParams` and `dailyTask`
 * are shared, so a change to one reaches each place that uses it. Task pictures go through
 * taskIcon, which adds the `tb_` prefix.
 */
import { PlayerSpeaker } from '@/core/const/adventure/task';
import { row } from '../CfgDefine';
import { each, file, type Key, list, map, num, opt, plain, ref, shape, text } from '../column';
import {
  counter,
  funId,
  items,
  jumpSteps,
  location,
  openArgs,
  point,
  reward,
  rewardRow,
  task,
} from './common';
import { speakerPortrait, strongIcon } from './paths';

export class RedBallDefine extends row(
  {
    id: num,
    children: opt(list(ref('cfgRedBall'))),
    funId: opt(funId),
    events: opt(list(num)),
    eventsParam: opt(list(num)),
    condition: opt(shape({ level: opt(num) })),
  },
  'id',
  'funId',
) {
  /**
   * Filled in once when the row is built, after the base constructor has set cfgData. Rows that
   * lack the column don't share a list: each gets its own empty one.
   */
  readonly children = this.cfgData.children ?? [];
  readonly events = this.cfgData.events ?? [];
  readonly eventsParam = this.cfgData.eventsParam ?? [];

  /**
   * A row without a condition gives a fresh empty object, so `condition.level` can be read without
   * a check and is then undefined.
   */
  get condition() {
    return this.cfgData.condition ?? {};
  }
}

/** A link of the chain of target tasks. */
export class TaskDefine extends row({
  id: num,
  next: opt(ref('cfgTask')),
  previous: opt(ref('cfgTask')),
  ...task,
  taskDes: text,
  reward,
  gIds: opt(list(ref('cfgGuide'))),
  guide: opt(jumpSteps),
}) {}

const triggers = opt(plain<string[] | string>());
const triggerParams = opt(list(shape({ trigger: text, param: list(plain<Key>()) })));

export class GuideDefine extends row(
  {
    id: num,
    des: opt(text),
    type: num,
    trigger: triggers,
    triggerParam: triggerParams,
    finish: triggers,
    finishParam: triggerParams,
    complete: opt(text),
    ...each(['skip', 'show', 'locId'], opt(num)),
    param: opt(
      shape({
        ...each(['nIdx', 'arraw', 'checkVisible'], opt(num)),
        des: opt(text),
        pos: opt(point),
        loc: opt(location),
        locParam: opt(openArgs),
      }),
    ),
  },
  'triggerParam',
  'finishParam',
) {
  /**
   * May be a single string as well as a list, so a caller has to handle both; only a missing
   * column becomes an empty list.
   */
  get startTrigger() {
    return this.cfgData.trigger ?? [];
  }

  get finishTrigger() {
    return this.cfgData.finish ?? [];
  }

  get param() {
    return this.cfgData.param ?? {};
  }

  /**
   * Has no fallback, unlike the two triggers above: undefined when the column is missing.
   */
  get commoleteTrigger() {
    return this.cfgData.complete;
  }
}

/**
 * PlayerSpeaker becomes portrait 4, the one that leadPortrait gives for Gender.Male; other icons
 * are portrait numbers already, so 12 gives `Half_12.png`.
 */
const speaker = file<number>(icon => speakerPortrait(icon === PlayerSpeaker ? 4 : icon));

export class CGDefine extends row({
  id: num,
  story: list(shape({ type: opt(num), icon: speaker, name: text, des: text, shake: opt(num) })),
}) {}

export class OfferListDefine extends row({
  id: num,
  name: text,
  qual: num,
  time: num,
  /** The least quality of each hero, the highest first. */
  hero: list(num),
  star: num,
  reward,
  des: text,
}) {}

export class OfferDefine extends row({
  id: num,
  level: num,
  total: num,
  task: map(ref('cfgOfferList'), num),
  refresh: items,
}) {}

const taskIcon = (icon: string) => strongIcon(`tb_${icon}`);

const dailyTask = {
  id: num,
  icon: text,
  name: text,
  type: num,
  frequency: opt(counter),
  ...each(['taskType', 'taskMax', 'active', 'max'], opt(num)),
  /** The type of activity during which alone it takes place. */
  acttype: opt(num),
  open: opt(funId),
  guide: opt(jumpSteps),
  ...each(['time', 'dailyDes1', 'dailyDes2'], opt(text)),
  reward: opt(items),
};

export class DailyTaskDefine extends row(dailyTask) {
  get iconPath(): string {
    return taskIcon(this.cfgData.icon);
  }

  /**
   * The row has no `des` column, so the text comes from `dailyDes2`, which may be missing;
   * DailyTaskTimeDefine has a required `des` of its own.
   */
  get des() {
    return this.cfgData.dailyDes2;
  }
}

export class DailyTaskTimeDefine extends row({ ...dailyTask, des: text }, 'des') {
  get iconPath(): string {
    return taskIcon(this.cfgData.icon);
  }
}

export class DailyTaskBoxDefine extends row(rewardRow, 'id', 'reward') {}

export class DailyTaskRetrieveDefine extends row(
  { id: num, name: text, icon: text, frequency: counter, cost: num },
  'id',
  'name',
  'frequency',
  'cost',
) {
  get iconPath(): string {
    return taskIcon(this.cfgData.icon);
  }
}

export class StrongerDefine extends row(
  { id: num, name: text, icon: text, star: num, des: text, open: opt(funId), guide: jumpSteps },
  'id',
  'star',
  'des',
  'open',
  'guide',
) {
  get iconPath(): string {
    return taskIcon(this.cfgData.icon);
  }
}
