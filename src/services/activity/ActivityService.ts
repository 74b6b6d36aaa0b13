/*
 * Sends the players' claims, purchases and draws for the timed activities, and carries out what
 * follows each reply. A public method picks a message type, its fields and an ordered list of
 * steps, such as updating the record, showing the awards or dispatching an event. #act puts the
 * record's update ahead of the given steps, while #send runs exactly the list it gets. Both end in
 * the inherited ask, which hands a repeated tap the promise of the request still under way. The
 * order of the steps matters, because listeners and windows read the record as it stands when
 * their step runs.
 */
import { byName } from '@/core/byName';
import type { ItemRef } from '@/core/const/items';
import { ActivityServiceEvents as Events, type Loot } from '@/core/events/activity/ActivityServiceEvents';
import type { EventName } from '@/core/GameEvent';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { msgActivity as msg } from '@/generated/messages';
import type { Fields, RequestType } from '@/net/codec/MessageType';
import type { About } from '../asks';
import { registerService } from '../ServiceCenter';
import { ActivityClaimStates } from './ActivityClaimStates';

/** One thing that follows a reply. */
type Step<Reply> = (reply: Reply) => void;
/**
 * The steps ask just for the part of a reply they use, so one step fits many message types.
 */
type Awarded = { awards: readonly ItemRef[] };
type Recorded = { activity?: msg.Activity };

/**
 * Does nothing where no CommonViewUtil is registered. The steps after it don't wait for the panel
 * to be closed.
 */
const panel = ({ awards }: Awarded) => byName('CommonViewUtil')?.showRewardPanel({ materials: awards });
const toasts = ({ awards }: Awarded) => Tips.shared.showMaterials(awards);

/** One draw at a time, whichever button was tapped. */
const DRAW = ['draw'] as const;

/** The timed activities: their records, and the requests of every kind. */
export class ActivityService extends ActivityClaimStates {
  /**
   * Gives awards that didn't come through a request of this class the same two displays.
   */
  showRewardView(awards: readonly ItemRef[], asToasts = false): void {
    (asToasts ? toasts : panel)({ awards });
  }

  /**
   * The record is updated before the panel is asked for, so whatever reads the record from then on
   * finds this reward claimed.
   */
  activityAct7Claims(actId: number, act7Id: number) {
    return this.#act(msg.CSActivityAct7Claims, { actId, act7Id }, panel);
  }

  activityAct8Battle(actId: number) {
    return this.#act(msg.CSActivityAct8Battle, { actId });
  }

  activityAct8TaskClaims(actId: number, taskId: number) {
    return this.#act(msg.CSActivityAct8TaskClaims, { actId, taskId }, toasts);
  }

  /**
   * A reply without awards is a normal outcome here, and gets a tip instead of an empty panel.
   */
  activityAct8LevelClaims(actId: number) {
    return this.#act(msg.CSActivityAct8LevelClaims, { actId }, reply =>
      reply.awards.length > 0 ? panel(reply) : Tips.shared.showTips(LANG('common.noreward')),
    );
  }

  act11SinginClaims(actId: number, act11Id: number) {
    return this.#act(msg.CSActivityAct11SignClaims, { actId, act11Id }, toasts);
  }

  act11DayClaims(actId: number, act11Id: number) {
    return this.#act(msg.CSActivityAct11DayClaims, { actId, act11Id }, toasts);
  }

  activityAct12Claims(actId: number, act12Id: number) {
    return this.#act(msg.CSActivityAct12Claims, { actId, act12Id }, panel);
  }

  activityAct13Claims(actId: number, act13Id: number) {
    return this.#act(msg.CSActivityAct13Claims, { actId, act13Id }, panel);
  }

  /**
   * The record comes first, so a listener to the draw's event already finds the new score. The
   * awards travel in that event; no panel or toast is shown from here.
   */
  act15Loot(actId: number, act15Id: number, costIdx: number) {
    const steps = [this.#record(actId), this.#loot(Events.Act15Loot)];
    return this.#send(msg.CSActivityAct15Loot, { actId, act15Id, costIdx }, steps, DRAW);
  }

  /**
   * luckyId is text, like the milestone ids that ActivityUtil.getAct15LuckyIdByScore returns.
   */
  act15Claims(actId: number, luckyId: string) {
    return this.#act(msg.CSActivityAct15Claims, { actId, luckyId }, toasts);
  }

  act15Refresh(actId: number, act15Id: number) {
    return this.#act(msg.CSActivityAct15Refresh, { actId, act15Id });
  }

  act16Claims(actId: number, act16Id: number) {
    return this.#act(msg.CSActivityAct16Claims, { actId, act16Id }, toasts);
  }

  act17Buy(actId: number, act17Id: number) {
    return this.#act(msg.CSActivityAct17Buy, { actId, act17Id }, toasts);
  }

  act18Claims(actId: number, act18Id: number) {
    return this.#act(msg.CSActivityAct18Claims, { actId, act18Id }, toasts);
  }

  /**
   * Shows a plain success tip and ignores the rest of the reply; the rewards are claimed
   * separately through act19Claims.
   */
  act19Buy(actId: number) {
    return this.#act(msg.CSActivityAct19Buy, { actId }, () =>
      Tips.shared.showTips(LANG('common.buysuccess')),
    );
  }

  act19Claims(actId: number, act19Id: number) {
    return this.#act(msg.CSActivityAct19Claims, { actId, act19Id }, toasts);
  }

  act20ServerClaims(actId: number, act20Id: number) {
    return this.#act(msg.CSActivityAct20ServerClaims, { actId, act20Id }, toasts);
  }

  act20PersonalClaims(actId: number, act20Id: number) {
    return this.#act(msg.CSActivityAct20PersonalClaims, { actId, act20Id }, toasts);
  }

  /**
   * Uses #send because the panel has to come ahead of the record's update, the reverse of what
   * #act does.
   */
  taskClaimsAct21(actId: number, taskId: number) {
    return this.#send(msg.CSActivityAct21TaskClaims, { actId, taskId }, [panel, this.#record(actId)]);
  }

  endClaimsAct21(actId: number) {
    return this.#send(msg.CSActivityAct21EndClaims, { actId }, [panel, this.#record(actId)]);
  }

  buyAct22(actId: number) {
    return this.#send(msg.CSActivityAct22Buy, { actId }, [panel, this.#record(actId)]);
  }

  /**
   * Updates the record and shows nothing, so a page learns of the purchase from the record.
   */
  activityAct23Buy(actId: number) {
    return this.#send(msg.CSActivityAct23Buy, { actId }, [this.#record(actId)]);
  }

  activityAct24Claims(actId: number, act24Id: number) {
    return this.#act(msg.CSActivityAct24Claims, { actId, act24Id }, toasts);
  }

  act25Claims(actId: number, act25Id: string) {
    return this.#act(msg.CSActivityAct25Claims, { actId, act25Id }, toasts);
  }

  /**
   * The message carries this id as text, so 7 goes out as "7".
   */
  activirtAct26Claims(actId: number, act26Id: number) {
    return this.#act(msg.CSActivityAct26Claims, { actId, act26Id: String(act26Id) }, panel);
  }

  activityAct28Buy(actId: number) {
    return this.#act(msg.CSActivityAct28Buy, { actId }, panel);
  }

  activityAct30Claims(actId: number, act30Id: number) {
    return this.#act(msg.CSActivityAct30Claims, { actId, act30Id }, toasts);
  }

  activityAct31Claims(actId: number, giftId: number) {
    return this.#act(msg.CSActivityAct31Claims, { actId, giftId }, toasts);
  }

  /**
   * This reply doesn't touch the record. Listeners get the awards first, then a change event that
   * makes them read the record as it already stands. DRAW covers both values of isTen, so a tap on
   * the other button during a draw starts no second one.
   */
  activityAct31Loot(actId: number, isTen: boolean) {
    return this.#send(
      msg.CSActivityAct31Loot,
      { actId, isTen },
      [this.#loot(Events.ActivityAct31Loot), this.#changed(actId)],
      DRAW,
    );
  }

  /** Reports that the player has shared the game. */
  activityAct32Invite(actId: number) {
    // The event carries the act32 part of the reply itself, which is undefined if the reply has no
    // activity.
    return this.#act(msg.CSActivityAct32Invite, { actId }, ({ activity }) =>
      this.dispatchEvent(Events.ActivityAct32Invite, activity?.act32),
    );
  }

  activityAct32Claim(actId: number) {
    return this.#act(msg.CSActivityAct32Claims, { actId }, toasts, ({ awards }) =>
      this.dispatchEvent(Events.ActivityAct32Cliam, { awards }),
    );
  }

  /**
   * Updating the record already tells listeners of a change; the last step tells them again once
   * the panel has been asked for.
   */
  activityAct33Claims(actId: number, act33Id: number) {
    return this.#act(msg.CSActivityAct33Claims, { actId, act33Id }, panel, this.#changed(actId));
  }

  activityAct34Claims(actId: number, optionalIdxs: number[]) {
    return this.#act(msg.CSActivityAct34Claims, { actId, optionalIdxs }, toasts, this.#changed(actId));
  }

  activityAct34FreeClaims(actId: number) {
    return this.#act(msg.CSActivityAct34ClaimsFree, { actId }, toasts, this.#changed(actId));
  }

  activityAct35ClaimsOnline(actId: number, rewardId: number) {
    return this.#act(msg.CSActivityAct35ClaimsOnline, { actId, rewardId }, toasts);
  }

  activityAct35ClaimsRecharge(actId: number, rewardId: number) {
    return this.#act(msg.CSActivityAct35ClaimsRecharge, { actId, rewardId }, toasts);
  }

  activityAct35ClaimsConsume(actId: number, rewardId: number) {
    return this.#act(msg.CSActivityAct35ClaimsConsume, { actId, rewardId }, toasts);
  }

  /**
   * Same order as activityAct31Loot: the awards' event, then the change, with the record left
   * alone.
   */
  activityAct35Loot(actId: number, isTen: boolean) {
    return this.#send(
      msg.CSActivityAct35Loot,
      { actId, isTen },
      [this.#loot(Events.ActivityAct35Loot), this.#changed(actId)],
      DRAW,
    );
  }

  /**
   * Unlike the draws that pass DRAW, this one dispatches no event with awards.
   */
  activityAct36Loot(actId: number) {
    return this.#send(msg.CSActivityAct36Loot, { actId }, [this.#record(actId)]);
  }

  activityAct37Claims(actId: number) {
    return this.#act(msg.CSActivityAct37Claims, { actId }, panel);
  }

  activityAct38Claims(actId: number, act38Id: number) {
    return this.#act(msg.CSActivityAct38Claims, { actId, act38Id }, panel);
  }

  /**
   * With no steps, the reply alters nothing here, and the caller has to act on the returned
   * promise.
   */
  activityAct39Battle(actId: number) {
    return this.#send(msg.CSActivityAct39Battle, { actId }, []);
  }

  activityAct40Buy(actId: number, act40Id: number) {
    return this.#act(msg.CSActivityAct40Buy, { actId, act40Id }, panel);
  }

  /**
   * The event has no payload and follows the record's update, so a listener can read the purchase
   * from the record.
   */
  activityAct41Buy(actId: number, act41Id: number) {
    return this.#act(msg.CSActivityAct41Buy, { actId, act41Id }, panel, () =>
      this.dispatchEvent(Events.Activity41BuyEvent),
    );
  }

  activityAct42Claims(actId: number, act42Id: number) {
    return this.#act(msg.CSActivityAct42Claims, { actId, act42Id }, panel);
  }

  activityAct43Claims(actId: number, act43NumId: number) {
    return this.#act(msg.CSActivityAct43Claims, { actId, act43NumId }, panel);
  }

  /**
   * The key names the item but not the amount. Asking for 2 of an item while a purchase of 1 is
   * pending counts as the same request, whereas another item gets its own.
   */
  activityAct45Buy(actId: number, act45Id: number, num: number) {
    const steps = [panel, this.#record(actId)];
    return this.#send(msg.CSActivityAct45Buy, { actId, act45Id, num }, steps, ['bargain', act45Id]);
  }

  /** Reports that the player has done what a promotion asks: added the game to the desktop, or subscribed. */
  promotionSuccess(actId: number) {
    // The field is called ID in this message, so #act, which reads fields.actId, doesn't fit and
    // the record's step is listed by hand.
    return this.#send(msg.CSActivityActPromotionSuccess, { ID: actId }, [
      this.#record(actId),
      ({ activity }) => this.dispatchEvent(Events.ActivityPromotionSuccess, activity?.actPromotion),
    ]);
  }

  /**
   * The event comes last, when the record is up to date and the toasts have been requested.
   */
  promotionClaims(actId: number) {
    return this.#send(msg.CSActivityActPromotionClaims, { ID: actId }, [
      this.#record(actId),
      toasts,
      ({ awards }) => this.dispatchEvent(Events.ActivityPromotionClaim, { awards }),
    ]);
  }

  /** The usual request, whose reply first updates the record. */
  #act<Request extends object, Reply extends Recorded>(
    type: RequestType<Request, Reply>,
    fields: Fields<Request> & { actId: number },
    ...steps: Step<NoInfer<Reply>>[]
  ) {
    // actId serves twice: it goes out with the request and names the record that the reply
    // updates.
    return this.#send(type, fields, [this.#record(fields.actId), ...steps]);
  }

  /**
   * Hands the request to ask with all its steps folded into one callback, and returns the promise
   * of ask unchanged, so that two taps can share it.
   */
  #send<Request extends object, Reply extends object>(
    type: RequestType<Request, Reply>,
    fields: Fields<Request>,
    steps: Step<NoInfer<Reply>>[],
    about?: About,
  ) {
    // The steps run synchronously in list order, and one that throws keeps the later ones from
    // running.
    const follow = (reply: Reply) => {
      for (const step of steps) step(reply);
    };
    return this.ask(type, fields, follow, about);
  }

  /**
   * Ties the update to the activity the request was made for. A reply without an activity passes
   * undefined on to updateRecord.
   */
  #record(actId: number): Step<Recorded> {
    return ({ activity }) => this.updateRecord(actId, activity);
  }

  /**
   * Takes no reply, so it can stand in the list of any request.
   */
  #changed(actId: number): () => void {
    return () => this.dispatchEvent(Events.ActivityInfoChangeEvent, { actId });
  }

  /**
   * The reply's awards are called rewards in the event.
   */
  #loot(event: EventName<Loot>): Step<Awarded> {
    return ({ awards }) => this.dispatchEvent(event, { rewards: awards });
  }
}

/**
 * Makes ServiceCenter.activityService known to the type checker; the name must match the one
 * registered below.
 */
declare module '@/services/ServiceCenter' {
  interface Services {
    activityService: ActivityService;
  }
}
registerService('activityService', ActivityService, { place: 55 });
