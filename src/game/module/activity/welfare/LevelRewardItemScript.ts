/*
 * Draws one row of the level gift list and decides what its button does. The inherited row turns
 * the result of `describe` into title, state, reward and buttons, while `updateItem` adds the
 * separate blessing icon. Both read the claimed ids through `claimsOf`, so the icon and the button
 * follow the same record. A row passes from gift, to offer or blessing, to done.
 */
import type { Act13Define } from '@/config/rows/activityTypes';
import { LocationIds } from '@/core/const/LocationIds';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { LANG } from '@/core/text/LANG';
import { node } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Claim, ClaimRowBase } from '../../kit/ClaimRowBase';
import { claimState, itemsIn } from '../../kit/claims';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';

const SHOWN_GIFTS = 3;
const BLESSING_TAB = 1;

/**
 * Spreads each item into a new object, so the flag `f` is not written onto what `itemsIn`
 * returned.
 */
const marked = (reward: number, isGot: boolean) =>
  itemsIn(reward).map(item => ({ ...item, f: isGot ? 1 : 0 }));

/**
 * An activity without a record yet counts as nothing claimed, since both lookups then fall to
 * false.
 */
function claimsOf({ cfgData: { id, actid } }: Act13Define) {
  const act = ServiceCenter.activityService.getActivityDataByActId(actid)?.act13;
  return { hasGift: !!act?.gotIds.includes(id), hasBlessing: !!act?.gotZhufuIds.includes(id) };
}

/** One level's gift and its blessing. Who has had the gift and holds no blessing is led to its card. */
export class LevelRewardItemScript extends ClaimRowBase<Act13Define> {
  blessing = node(MaterialIconSimpleScript);

  override updateItem(): void {
    super.updateItem();
    // The icon has room for one item, so just the first of the blessing's reward is shown.
    this.blessing.updataView(marked(this.data.cfgData.eternalreward, claimsOf(this.data).hasBlessing)[0]);
  }

  protected describe(row: Act13Define): Claim {
    const { activityService, playerService, rechargeService } = ServiceCenter;
    const { id, actid, level, reward } = row.cfgData;
    const { level: reached, zhufu } = playerService.userInfo;
    const { hasGift, hasBlessing } = claimsOf(row);
    // An offer needs the gift taken first and `zhufu` not set; with `zhufu` set the same row
    // claims the blessing instead.
    const isOffer = hasGift && !zhufu;
    // With recharging closed an offer could lead nowhere, so the row counts as done although its
    // blessing was never claimed.
    const isDone = hasGift && (hasBlessing || (isOffer && rechargeService.isCloseRecharge()));
    // Runs the step, then tells the guide without waiting for the step to settle, and hands the
    // step's answer back to the caller.
    const pressed = (step: () => unknown) => () => {
      const answer = step();
      GuideManager.getInstance().onTrigger(GuideTrigger.TriggerLevelGiftRewardClicked);
      return answer;
    };
    const offer = () =>
      LocationUtil.shared.showLocationView(LocationIds.Zhizun.ZhizunCardMainView, { tab: BLESSING_TAB });
    // For a row of level 30 and a player at 32 with the gift taken and no `zhufu`, `isOffer` keeps
    // the row from being claimable and sets `go`. Once `zhufu` is set, `go` is dropped and `claim`
    // sends the same request as for the gift, now under the blessing's caption.
    return {
      title: LANG('common.levelcondition', level),
      state: claimState(reached >= level && !isOffer, isDone),
      reward: marked(reward, hasGift).slice(0, SHOWN_GIFTS),
      progress: reached < level ? [reached, level] : undefined,
      claimCaption: hasGift ? LANG('levelreward.zhufu') : undefined,
      goCaption: LANG('levelreward.zhufu'),
      claim: pressed(() => activityService.activityAct13Claims(actid, id)),
      go: isOffer ? pressed(offer) : undefined,
    };
  }
}
