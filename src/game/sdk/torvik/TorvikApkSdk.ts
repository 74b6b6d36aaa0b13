/*
 * Sends Torvik's login, reports and payments through a native bridge, with records built by the
 * helpers in `records`. `init` opens the bridge and must come first. Failures while building or
 * sending a record end in the log through `attempt`; answers arrive later in callbacks and, apart
 * from the login's, are only logged.
 */
import { PlatformType } from '@/core/const/platform';
import { GameManager } from '@/game/GameManager';
import type { LoginData, LoginParam } from '@/services/login/gate';
import { registerSdk } from '../adapters';
import { type Product, type Report, SdkBase } from '../SdkBase';
import { attempt, logAnswer } from '../shared/attempt';
import { Bridge } from '../shared/Bridge';
import { Payment } from '../shared/Payment';
import { ownUser, publisherParam, serverNumber } from '../shared/player';
import { paymentRecord, roleRecord, submitTypeOf } from './records';

/** The Torvik publisher's Android shell. */
export class TorvikApkSdk extends SdkBase {
  readonly #bridge = new Bridge();

  override async init(): Promise<boolean> {
    this.#bridge.open('demo.JSBridge');
    return true;
  }

  override login(): void {
    // The raw text goes on to the game; its parsed form serves only to prove that it is JSON.
    void attempt('login', () => this.#bridge.ask('login', {}, (_answer, text) => GameManager.start(text)));
  }

  override handlerParam(data: LoginData): LoginParam {
    return publisherParam(data);
  }

  override async reportData(...[kind]: Report): Promise<void> {
    const type = submitTypeOf(kind);
    if (!type) return;
    await attempt(`report ${kind}`, () => {
      // The shell takes numbers where the page takes SDK constants and the id as text: a level-up
      // on "s12" is sent as type 4 with server 12.
      const record = roleRecord(kind, type.inShell, serverNumber(ownUser().sid));
      this.#bridge.ask('submitRoleInfo', record, answer => logAnswer(`report ${kind}:`, answer));
    });
  }

  override recharge(_uid: string, product: Product, order: string): void {
    void attempt('payment', () => {
      // The order id is left empty, so the extension is passed on without being decoded.
      const record = paymentRecord(new Payment(product, order), '', serverNumber(ownUser().sid));
      this.#bridge.ask('pay', record, answer => logAnswer('payment:', answer));
    });
  }
}

registerSdk(PlatformType.TorvikAndroid, TorvikApkSdk);
