import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { ActivityServiceEvents as Events, type Loot } from '@/core/events/activity/ActivityServiceEvents';
import type { EventName } from '@/core/GameEvent';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { msgActivity as msg, type msgBattle } from '@/generated/messages';
import type { Fields, RequestType } from '@/net/codec/MessageType';
import { registerService } from '../ServiceCenter';
import { windows } from '../windows';
import { ActivityClaimStates } from './ActivityClaimStates';

/** One thing that follows a reply. */
type Step<Reply> = (reply: Reply) => void;
type Done = () => void;
type Awarded = { awards: readonly ItemRef[] };
type Recorded = { activity?: msg.Activity };

const panel = ({ awards }: Awarded) => windows.showRewards(awards);
const toasts = ({ awards }: Awarded) => Tips.shared.showMaterials(awards);

/** The timed activities: their records, and the requests of every kind. A draw's `onFailed` frees its buttons. */
export class ActivityService extends ActivityClaimStates {
  showRewardView(awards: readonly ItemRef[], asToasts = false): void {
    (asToasts ? toasts : panel)({ awards });
  }

  activityAct7Claims(actId: number, act7Id: number, onDone?: Done): void {
    this.#ask(msg.CSActivityAct7Claims, { actId, act7Id }, panel, onDone);
  }

  activityAct8Battle(
    actId: number,
    onDone?: (result: { battle: msgBattle.Battle; rewards: readonly ItemRef[] }) => void,
  ): void {
    this.#ask(msg.CSActivityAct8Battle, { actId }, ({ battle, awards }) =>
      onDone?.({ battle, rewards: awards }),
    );
  }

  /** With `offersCard`, the soaring card is offered afterwards. */
  activityAct8TaskClaims(actId: number, taskId: number, offersCard = false): void {
    this.#ask(msg.CSActivityAct8TaskClaims, { actId, taskId }, toasts, () => {
      if (offersCard) windows.show(LocationIds.Soaring.SoaringBuyView, { actId });
    });
  }

  activityAct8LevelClaims(actId: number): void {
    this.#ask(msg.CSActivityAct8LevelClaims, { actId }, reply =>
      reply.awards.length > 0 ? panel(reply) : Tips.shared.showTips(LANG('common.noreward')),
    );
  }

  act11SinginClaims(actId: number, act11Id: number): void {
    this.#ask(msg.CSActivityAct11SignClaims, { actId, act11Id }, toasts);
  }

  act11DayClaims(actId: number, act11Id: number): void {
    this.#ask(msg.CSActivityAct11DayClaims, { actId, act11Id }, toasts);
  }

  activityAct12Claims(actId: number, act12Id: number): void {
    this.#ask(msg.CSActivityAct12Claims, { actId, act12Id }, panel);
  }

  activityAct13Claims(actId: number, act13Id: number): void {
    this.#ask(msg.CSActivityAct13Claims, { actId, act13Id }, panel);
  }

  act15Loot(
    actId: number,
    act15Id: number,
    costIdx: number,
    onDone?: Step<msg.SCActivityAct15Loot>,
    onFailed?: Done,
  ): void {
    const steps = [this.#record(actId), this.#loot(Events.Act15Loot), onDone];
    this.#send(msg.CSActivityAct15Loot, { actId, act15Id, costIdx }, steps, onFailed);
  }

  act15Claims(actId: number, luckyId: string, onDone?: Done): void {
    this.#ask(msg.CSActivityAct15Claims, { actId, luckyId }, toasts, onDone);
  }

  act15Refresh(actId: number, act15Id: number, onDone?: Done): void {
    this.#ask(msg.CSActivityAct15Refresh, { actId, act15Id }, onDone);
  }

  act16Claims(actId: number, act16Id: number): void {
    this.#ask(msg.CSActivityAct16Claims, { actId, act16Id }, toasts);
  }

  act17Buy(actId: number, act17Id: number): void {
    this.#ask(msg.CSActivityAct17Buy, { actId, act17Id }, toasts);
  }

  act18Claims(actId: number, act18Id: number): void {
    this.#ask(msg.CSActivityAct18Claims, { actId, act18Id }, toasts);
  }

  act19Buy(actId: number): void {
    this.#ask(msg.CSActivityAct19Buy, { actId }, () => Tips.shared.showTips(LANG('common.buysuccess')));
  }

  act19Claims(actId: number, act19Id: number): void {
    this.#ask(msg.CSActivityAct19Claims, { actId, act19Id }, toasts);
  }

  act20ServerClaims(actId: number, act20Id: number): void {
    this.#ask(msg.CSActivityAct20ServerClaims, { actId, act20Id }, toasts);
  }

  act20PersonalClaims(actId: number, act20Id: number): void {
    this.#ask(msg.CSActivityAct20PersonalClaims, { actId, act20Id }, toasts);
  }

  taskClaimsAct21(actId: number, taskId: number): void {
    this.#send(msg.CSActivityAct21TaskClaims, { actId, taskId }, [panel, this.#record(actId)]);
  }

  endClaimsAct21(actId: number): void {
    this.#send(msg.CSActivityAct21EndClaims, { actId }, [panel, this.#record(actId)]);
  }

  buyAct22(actId: number): void {
    this.#send(msg.CSActivityAct22Buy, { actId }, [panel, this.#record(actId)]);
  }

  activityAct23Buy(actId: number, onDone?: Step<msg.SCActivityAct23Buy>, onFailed?: Done): void {
    this.#send(msg.CSActivityAct23Buy, { actId }, [this.#record(actId), onDone], onFailed);
  }

  activityAct24Claims(actId: number, act24Id: number, onDone?: Done): void {
    this.#ask(msg.CSActivityAct24Claims, { actId, act24Id }, toasts, onDone);
  }

  act25Claims(actId: number, act25Id: string): void {
    this.#ask(msg.CSActivityAct25Claims, { actId, act25Id }, toasts);
  }

  activirtAct26Claims(actId: number, act26Id: number): void {
    this.#ask(msg.CSActivityAct26Claims, { actId, act26Id: String(act26Id) }, panel, () => {
      if (!this.activityIsOpenByActId(actId)) windows.close(LocationIds.Activity.ZeroRmbView);
    });
  }

  activityAct28Buy(actId: number): void {
    this.#ask(msg.CSActivityAct28Buy, { actId }, panel);
  }

  activityAct30Claims(actId: number, act30Id: number, onDone?: Done): void {
    this.#ask(msg.CSActivityAct30Claims, { actId, act30Id }, toasts, onDone);
  }

  activityAct31Claims(actId: number, giftId: number, onDone?: Done): void {
    this.#ask(msg.CSActivityAct31Claims, { actId, giftId }, toasts, onDone);
  }

  activityAct31Loot(
    actId: number,
    isTen: boolean,
    onDone?: Step<msg.SCActivityAct31Loot>,
    onFailed?: Done,
  ): void {
    this.#send(
      msg.CSActivityAct31Loot,
      { actId, isTen },
      [onDone, this.#loot(Events.ActivityAct31Loot), this.#changed(actId)],
      onFailed,
    );
  }

  /** Reports that the player has shared the game. */
  activityAct32Invite(actId: number): void {
    this.#ask(msg.CSActivityAct32Invite, { actId }, ({ activity }) =>
      this.dispatchEvent(Events.ActivityAct32Invite, activity?.act32),
    );
  }

  activityAct32Claim(actId: number): void {
    this.#ask(msg.CSActivityAct32Claims, { actId }, ({ awards }) =>
      this.dispatchEvent(Events.ActivityAct32Cliam, { awards }),
    );
  }

  activityAct33Claims(actId: number, act33Id: number, onDone?: Done): void {
    this.#ask(msg.CSActivityAct33Claims, { actId, act33Id }, panel, onDone, this.#changed(actId));
  }

  activityAct34Claims(actId: number, optionalIdxs: number[]): void {
    this.#ask(msg.CSActivityAct34Claims, { actId, optionalIdxs }, toasts, this.#changed(actId));
  }

  activityAct34FreeClaims(actId: number): void {
    this.#ask(msg.CSActivityAct34ClaimsFree, { actId }, toasts, this.#changed(actId));
  }

  activityAct35ClaimsOnline(actId: number, rewardId: number): void {
    this.#ask(msg.CSActivityAct35ClaimsOnline, { actId, rewardId }, toasts);
  }

  activityAct35ClaimsRecharge(actId: number, rewardId: number): void {
    this.#ask(msg.CSActivityAct35ClaimsRecharge, { actId, rewardId }, toasts);
  }

  activityAct35ClaimsConsume(actId: number, rewardId: number): void {
    this.#ask(msg.CSActivityAct35ClaimsConsume, { actId, rewardId }, toasts);
  }

  activityAct35Loot(
    actId: number,
    isTen: boolean,
    onDone?: Step<msg.SCActivityAct35Loot>,
    onFailed?: Done,
  ): void {
    this.#send(
      msg.CSActivityAct35Loot,
      { actId, isTen },
      [onDone, this.#loot(Events.ActivityAct35Loot), this.#changed(actId)],
      onFailed,
    );
  }

  activityAct36Loot(actId: number, onDone?: Step<msg.SCActivityAct36Loot>, onFailed?: Done): void {
    this.#send(msg.CSActivityAct36Loot, { actId }, [this.#record(actId), onDone], onFailed);
  }

  activityAct37Claims(actId: number, onDone?: Step<msg.SCActivityAct37Claims>): void {
    this.#ask(msg.CSActivityAct37Claims, { actId }, panel, onDone);
  }

  activityAct38Claims(actId: number, act38Id: number, onDone?: Step<msg.SCActivityAct38Claims>): void {
    this.#ask(msg.CSActivityAct38Claims, { actId, act38Id }, panel, onDone);
  }

  activityAct39Battle(actId: number, onDone?: Step<msg.SCActivityAct39Battle>): void {
    this.#send(msg.CSActivityAct39Battle, { actId }, [onDone]);
  }

  activityAct40Buy(actId: number, act40Id: number, onDone?: Step<msg.SCActivityAct40Buy>): void {
    this.#ask(msg.CSActivityAct40Buy, { actId, act40Id }, panel, onDone);
  }

  activityAct41Buy(actId: number, act41Id: number, onDone?: Step<msg.SCActivityAct41Buy>): void {
    this.#ask(msg.CSActivityAct41Buy, { actId, act41Id }, panel, onDone, () =>
      this.dispatchEvent(Events.Activity41BuyEvent),
    );
  }

  activityAct42Claims(actId: number, act42Id: number, onDone?: Step<msg.SCActivityAct42Claims>): void {
    this.#ask(msg.CSActivityAct42Claims, { actId, act42Id }, panel, onDone);
  }

  activityAct43Claims(actId: number, act43NumId: number, onDone?: Step<msg.SCActivityAct43Claims>): void {
    this.#ask(msg.CSActivityAct43Claims, { actId, act43NumId }, panel, onDone);
  }

  activityAct45Buy(actId: number, act45Id: number, num: number, onDone?: Done): void {
    this.#send(msg.CSActivityAct45Buy, { actId, act45Id, num }, [panel, this.#record(actId), onDone]);
  }

  /** Reports that the player has done what a promotion asks: added the game to the desktop, or subscribed. */
  promotionSuccess(actId: number): void {
    this.#send(msg.CSActivityActPromotionSuccess, { ID: actId }, [
      this.#record(actId),
      ({ activity }) => this.dispatchEvent(Events.ActivityPromotionSuccess, activity?.actPromotion),
    ]);
  }

  promotionClaims(actId: number): void {
    this.#send(msg.CSActivityActPromotionClaims, { ID: actId }, [
      this.#record(actId),
      ({ awards }) => this.dispatchEvent(Events.ActivityPromotionClaim, { awards }),
    ]);
  }

  /** The usual request, whose reply first updates the record. */
  #ask<Request extends object, Reply extends Recorded>(
    type: RequestType<Request, Reply>,
    fields: Fields<Request> & { actId: number },
    ...steps: (Step<NoInfer<Reply>> | undefined)[]
  ): void {
    this.#send(type, fields, [this.#record(fields.actId), ...steps]);
  }

  #send<Request extends object, Reply extends object>(
    type: RequestType<Request, Reply>,
    fields: Fields<Request>,
    steps: (Step<NoInfer<Reply>> | undefined)[],
    onFailed?: Done,
  ): void {
    const follow = (reply: Reply) => {
      for (const step of steps) step?.(reply);
    };
    this.requestOnce(type, fields, follow, onFailed);
  }

  #record(actId: number): Step<Recorded> {
    return ({ activity }) => this.updateRecord(actId, activity);
  }

  #changed(actId: number): Done {
    return () => this.dispatchEvent(Events.ActivityInfoChangeEvent, { actId });
  }

  #loot(event: EventName<Loot>): Step<Awarded> {
    return ({ awards }) => this.dispatchEvent(event, { rewards: awards });
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    activityService: ActivityService;
  }
}
registerService('activityService', ActivityService, { place: 55 });
