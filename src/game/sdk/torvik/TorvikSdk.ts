/*
 * Adapts the page's Torvik SDK, whose calls answer through success and fail callbacks, to
 * promises. `init` waits for the preloader, then starts the SDK; the other methods look the SDK
 * object up anew at each use. Reports and payments are awaited inside `attempt`, so a refusal is
 * logged just like a thrown error and never reaches the caller.
 */
import { PlatformType } from '@/core/const/platform';
import { page } from '@/framework/adapter/platform/page';
import { GameManager } from '@/game/GameManager';
import type { LoginData, LoginParam } from '@/services/login/gate';
import { registerSdk } from '../adapters';
import { type Product, type Report, SdkBase } from '../SdkBase';
import { attempt, logAnswer, present } from '../shared/attempt';
import { Payment } from '../shared/Payment';
import { ownUser, publisherParam } from '../shared/player';
import { paymentRecord, roleRecord, type SubmitType, submitTypeOf } from './records';

export interface TorvikCallbacks<Result = unknown> {
  onSuccess(result: Result): void;
  onFail(failure: unknown): void;
}

/**
 * Also holds one value for each submit type, under the names listed in `records`.
 */
export interface TorvikSdkObject extends Record<SubmitType['constant'], unknown> {
  setLogoutListener(listener: { onLogout(): void }): void;
  init(callbacks: TorvikCallbacks): void;
  login(callbacks: TorvikCallbacks<LoginData>): void;
  submitRoleInfo(role: object, callbacks: TorvikCallbacks): void;
  pay(payment: object, callbacks: TorvikCallbacks): void;
}

declare module '@/framework/adapter/platform/page' {
  interface PageGlobals {
    TorvikSDKPreloader: { setGameNotifyListener(listener: { onPrepared(): void }): void };
    /** There once the preloader has said so. */
    TorvikSDK: TorvikSdkObject;
  }
}

/**
 * Turns one callback pair into a promise: `onFail` rejects it with the SDK's own failure, and
 * calls after the first have no effect.
 */
function answerOf(call: (callbacks: TorvikCallbacks) => void): Promise<unknown> {
  return new Promise((onSuccess, onFail) => call({ onSuccess, onFail }));
}

/** The Torvik publisher's pages. */
export class TorvikSdk extends SdkBase {
  get #sdk(): TorvikSdkObject {
    return present(page.global('TorvikSDK'), 'TorvikSDK');
  }

  override async init(): Promise<boolean> {
    const preloader = present(page.global('TorvikSDKPreloader'), 'TorvikSDKPreloader');
    // Has to finish before the first use of `#sdk`, which throws while the SDK object is absent.
    await new Promise<void>(onPrepared => preloader.setGameNotifyListener({ onPrepared }));
    this.#sdk.setLogoutListener({ onLogout() {} });
    // The SDK's failure is logged by code and words alone, then replaced by a plain error, so
    // `init` rejects rather than returning false.
    await answerOf(callbacks => this.#sdk.init(callbacks)).catch(failure => {
      logAnswer('SDK start failed:', failure);
      throw new Error('TorvikSDK did not start');
    });
    return true;
  }

  /**
   * Reloads the whole page, so the preloader and the SDK start afresh, where the default only
   * reopens the start scene.
   */
  override restart(): void {
    page.reload();
  }

  override login(): void {
    void attempt('login', () => this.#sdk.login({ onSuccess: data => GameManager.start(data), onFail() {} }));
  }

  override handlerParam(data: LoginData): LoginParam {
    return publisherParam(data);
  }

  override async reportData(...[kind]: Report): Promise<void> {
    const type = submitTypeOf(kind);
    if (!type) return;
    await attempt(`report ${kind}`, async () => {
      // The type's value is read from the live SDK: `levelup` sends whatever
      // `SUBMIT_TYPE_LEVEL_UP` holds there.
      const record = roleRecord(kind, this.#sdk[type.constant], ownUser().sid);
      logAnswer(`report ${kind}:`, await answerOf(callbacks => this.#sdk.submitRoleInfo(record, callbacks)));
    });
  }

  override recharge(_uid: string, product: Product, order: string): void {
    void attempt('payment', () => {
      const payment = new Payment(product, order);
      // `orderID` throws unless the extension is Base64 of a JSON record; the attempt then ends
      // before `pay`.
      const record = paymentRecord(payment, payment.orderID, ownUser().sid);
      // Returning the promise lets `attempt` wait for it and log a refusal; a success leaves no
      // line.
      return answerOf(callbacks => this.#sdk.pay(record, callbacks));
    });
  }
}

registerSdk(PlatformType.Torvik, TorvikSdk);
