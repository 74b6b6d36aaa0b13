import { LoadingStyle } from '@/core/const/views';
import type { GameEvent } from '@/core/GameEvent';
import { NEW_PAGE_NEEDED, ReleaseWatch } from '@/core/ReleaseWatch';
import { LANG } from '@/core/text/LANG';
import { Script } from '@/engine';
import { NetManager } from '@/net/NetManager';
import { SocketClientEvent } from '@/net/SocketClientEvent';
import { LoginLogic } from '@/services/login/LoginLogic';
import { GameManager } from '../GameManager';
import { AlertUtil } from '../view/AlertUtil';
import { LoadingViewMgr } from '../view/LoadingViewMgr';

/**
 * Watches the line during the game: an overlay while an answer is late, the restart when none will come, or when
 * only a new page can go on.
 */
export class LineWatchScript extends Script {
  override onEnable(): void {
    const { socketClient } = NetManager.getInstance();
    this.listen(socketClient, SocketClientEvent.TimeDelay, this.#onDelay);
    this.listen(socketClient, SocketClientEvent.ClearTimeDelay, this.#onDelayOver);
    this.listen(socketClient, SocketClientEvent.TimeOut, this.#onTimeOut);
    this.listen(socketClient, SocketClientEvent.Disconnected, this.#onDisconnected);
    this.listen(ReleaseWatch.shared, NEW_PAGE_NEEDED, this.#onEnd);
    // Both may have been told to a start scene that was about to close.
    if (ReleaseWatch.shared.end) this.#onEnd();
    else if (!socketClient.handed) this.#offerRestart(LANG('login.disconnectedDes'));
  }

  #onDelay({ data }: GameEvent<{ route: string }>): void {
    console.log('延时提示', data.route);
    LoadingViewMgr.instance.show(0, LoadingStyle.Nomal);
  }

  #onDelayOver({ data }: GameEvent<{ route: string }>): void {
    console.log('清理延时提示', data.route);
    LoadingViewMgr.instance.hide();
  }

  #onTimeOut(): void {
    console.log('超时');
    this.#offerRestart(LANG('login.timeout'));
  }

  #onDisconnected({ data }: GameEvent<{ replaced?: boolean }>): void {
    console.log('断线');
    const replaced = data.replaced && LoginLogic.getInstance().getLang('login.replaced');
    this.#offerRestart(replaced || LANG('login.disconnectedDes'));
  }

  #onEnd(): void {
    this.#offerRestart(ReleaseWatch.shared.end!);
  }

  #offerRestart(text: string): void {
    AlertUtil.showFatal(text, () => GameManager.getInstance().restart());
  }
}
