import type { ItemRef } from '@/core/const/items';
import type { Fields, RequestType } from '@/net/codec/MessageType';
import { RedBallTree } from '@/services/redball/RedBallTree';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { Play } from '../support/play';

type Step = (game: Play) => Promise<unknown>;

/** One kind's way from its entrance to its reward. A "*.case.ts" in this folder exports a list of them by default. */
export interface ActivityCase {
  /** It is opened by the GM where the calendar hasn't. */
  actId: number;
  /** "new" unless given. */
  as?: 'new' | 'lv30' | 'rich';
  /** Before the entrance: what makes that appear, or what the price takes. */
  prepare?: Step;
  /** In place of the taps on its entrance and its tab. */
  enter?: Step;
  /** Earns the reward while the window is open. Until then the dot must be dark, and the request refused. */
  progress?: Step;
  /** Takes the reward by taps, the last of them a `doubleTap`, and waits until it is shown. */
  take: Step;
  /** What `take` sends, once. */
  request: Ask;
  /** Whether that request may rightly succeed again: a draw, an offer with some left. */
  repeats?: boolean;
  /** What the player has more of afterwards; unless it is drawn by chance. */
  prize?(): readonly ItemRef[];
  /** By default it is lit before `take`, and dark after it. */
  dot?: 'never' | 'stays';
  /** Where the dot isn't the activity's own red rule. */
  isLit?(): boolean;
}

/** The same for an event of the world, which is played on a map; the test of its feature goes into the details. */
export interface EventCase {
  actId: number;
  /** From the city to where it takes place. */
  enter: Step;
  /** Takes part until the reward is paid. */
  take: Step;
  /** The request that earns the reward; after the end it is refused. */
  deed: RequestType;
  /** How much the player has of the reward. */
  gain(game: Play): number;
  /** The dot, button or banner that calls the player while it is open. */
  isLit?(): boolean;
}

export interface Ask {
  type: RequestType;
  fields: object;
}

export const ask = <Request extends object, Reply extends object>(
  type: RequestType<Request, Reply>,
  fields: Fields<Request>,
): Ask => ({ type, fields });

export const tables = () => ServiceCenter.cfgService.activityContainer;

/** What a reward package shows. */
export const shown = (rewardId: number | undefined) =>
  ServiceCenter.cfgService.recoveryContainer.getShownItems(rewardId!);

export const isDotLit = (id: number) => RedBallTree.shared.getCoreNode(id)!.active;
