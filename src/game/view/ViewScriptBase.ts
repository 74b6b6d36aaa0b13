import { host, Node, optional, Script } from '@/engine';
import { NetManager } from '@/net/NetManager';
import { RequestError } from '@/net/RequestError';
import { ResultCode } from '@/net/ResultCode';
import { SocketClientEvent } from '@/net/SocketClientEvent';
import { ViewUtil } from './ViewUtil';

/** Takes a window's answer: `ResultCode.Error` refuses, anything else lets it show. */
export type ReadyHandler = (answer?: unknown) => void;

/** `false` refuses. */
// biome-ignore lint/suspicious/noConfusingVoidType: most windows return nothing
export type Prepared = boolean | void;

/**
 * The script on the root of a window. It overrides `prepare` to ask, load or refuse before it shows, binds its buttons
 * in `onAwake`, and listens and draws in `onEnable`; `args` is set before all three. One that finds nothing to draw
 * closes itself there, before anybody has seen it: whoever asked for it is told that it isn't coming.
 */
export class ViewScriptBase<Args extends object = object> extends Script {
  /** What it was opened with; an empty object where it got nothing. */
  args!: Args;
  /** Closes the window by itself, where the description has one. */
  btnClose = optional(Node);

  /**
   * For the location system. No other window loads until this one has answered, so it answers here, exactly once,
   * whatever becomes of `prepare`, of the line or of the window itself.
   */
  setParam(args: Args | undefined, ready: ReadyHandler): void {
    this.args = args ?? ({} as Args);
    if (this.btnClose) this.onClick(this.btnClose, this.close);
    let prepared: Prepared | Promise<Prepared>;
    try {
      prepared = this.prepare(this.args);
    } catch (error) {
      prepared = this.#fail(error);
    }
    const answer = (result: Prepared) => ready(result === false || this.destroyed ? ResultCode.Error : this);
    if (prepared instanceof Promise) void this.#await(prepared).then(answer);
    else answer(prepared);
  }

  /**
   * Runs before the window shows, with its nodes bound. It refuses by returning false or by throwing, so a request
   * needs nothing but `await`: the server's refusal has been shown as a tip by then.
   */
  protected prepare(_args: Args): Prepared | Promise<Prepared> {}

  /** The nodes that guide steps point at, by their index. */
  protected guideNodes(): Partial<Record<number, Node>> {
    return {};
  }

  getGuideNode(index: number): Node | undefined {
    return this.guideNodes()[index];
  }

  /** Closes and destroys the window. */
  close(): void {
    ViewUtil.shared.removeView(this.node);
  }

  async #await(prepared: Promise<Prepared>): Promise<Prepared> {
    const line = NetManager.getInstance().socketClient;
    let giveUp = () => {};
    const givenUp = new Promise<false>(resolve => {
      giveUp = () => resolve(false);
    });
    line.addEventListener(SocketClientEvent.Disconnected, giveUp, this);
    line.addEventListener(SocketClientEvent.TimeOut, giveUp, this);
    this.node.once('destroyed', giveUp);
    const result = await Promise.race([prepared.catch(error => this.#fail(error)), givenUp]);
    line.removeEventListener(SocketClientEvent.Disconnected, giveUp, this);
    line.removeEventListener(SocketClientEvent.TimeOut, giveUp, this);
    return result;
  }

  /** A refused request is no fault of the program, and neither is drawing into a window that has gone. */
  #fail(error: unknown): false {
    if (!(error instanceof RequestError) && !this.destroyed) host.reportError(error);
    return false;
  }
}
