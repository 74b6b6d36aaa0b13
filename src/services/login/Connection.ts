import { EnvManager } from '@/core/EnvManager';
import type { GameEvent } from '@/core/GameEvent';
import { LaunchManager } from '@/core/LaunchManager';
import { Moment } from '@/core/util/Moment';
import { timers } from '@/engine';
import { msgEntry } from '@/generated/entry';
import { NetManager } from '@/net/NetManager';
import { SocketClientEvent } from '@/net/SocketClientEvent';

const RECONNECT_MS = 2000;

type LostHandler = (event: GameEvent<object>) => void;

/** One line to one game server, from the first attempt to open it through the salt handshake until it is dropped. */
export class Connection {
  readonly #socket = NetManager.getInstance().socketClient;
  readonly #startTime = Date.now();
  readonly #onLost: LostHandler;
  readonly #handshake = new Moment();

  /** `onLost` runs when the line, once open, closes or falls silent. */
  constructor(url: string, onLost: LostHandler) {
    this.#onLost = onLost;
    this.#socket.disconnect();
    NetManager.getInstance().initSocketClient(url);
    this.#socket.addEventListener(SocketClientEvent.Connected, this.#onConnected, this);
    this.#socket.connect();
  }

  /** Answers once the server has accepted the handshake; never on a line that is given up before. */
  get handed(): Promise<void> {
    return this.#handshake.passed;
  }

  /** Gives the line up without a word. */
  drop(): void {
    timers.clearAll(this);
    this.#socket.removeEventListener(SocketClientEvent.Connected, this.#onConnected, this);
    this.#socket.removeEventListener(SocketClientEvent.Disconnected, this.#onLost, this);
    this.#socket.removeEventListener(SocketClientEvent.TimeOut, this.#onLost, this);
    this.#socket.clearNotifyListener('SCConnectSalt');
    this.#socket.disconnect();
  }

  #onConnected({ data }: GameEvent<{ suc: boolean }>): void {
    console.log('socket init 耗时', Date.now() - this.#startTime);
    if (!data.suc) {
      timers.once(this, RECONNECT_MS, this.#reconnect);
      return;
    }
    this.#socket.removeEventListener(SocketClientEvent.Connected, this.#onConnected, this);
    this.#socket.addEventListener(SocketClientEvent.Disconnected, this.#onLost, this);
    this.#socket.addEventListener(SocketClientEvent.TimeOut, this.#onLost, this);
    this.#socket.pushNotifyListener(
      'SCConnectSalt',
      notice => this.#answerSalt(notice.data?.randomSalt ?? ''),
      this,
    );
  }

  #reconnect(): void {
    this.#socket.connect();
  }

  #answerSalt(salt: string): void {
    this.#socket.clearNotifyListener('SCConnectSalt');
    const checkCode = LaunchManager.instance.md5((EnvManager.getInstance().get('connectKey') ?? '') + salt);
    this.#socket.request(
      msgEntry.CSConnectAuth,
      { checkCode },
      { onResult: () => this.#onAccepted(), onError: () => console.error('网络握手失败！') },
    );
  }

  #onAccepted(): void {
    console.warn('网络握手成功！');
    this.#socket.handShake();
    this.#handshake.happen();
  }
}
