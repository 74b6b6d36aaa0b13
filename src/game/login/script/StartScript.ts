import { LoadGroup } from '@/core/const/LoadGroup';
import { GameStatus } from '@/core/const/login';
import { PlatformType } from '@/core/const/platform';
import { PrefabUrl, ResPath, SceneUrl, ViewUrl } from '@/core/const/ResPath';
import { AlertStyle } from '@/core/const/views';
import { EnvManager } from '@/core/EnvManager';
import type { GameEvent } from '@/core/GameEvent';
import { LaunchManager } from '@/core/LaunchManager';
import { LoadError } from '@/core/LoadError';
import { NEW_PAGE_NEEDED, ReleaseWatch } from '@/core/ReleaseWatch';
import { Tips } from '@/core/Tips';
import { Image, keepView, loader, type Node, node, Script, scenes, timers } from '@/engine';
import { page } from '@/framework/adapter/platform/page';
import { GameManager } from '@/game/GameManager';
import { NetManager } from '@/net/NetManager';
import type { LoginParam, ServerId } from '@/services/login/gate';
import { LoginEvents, LoginLogic } from '@/services/login/LoginLogic';
import { LoadingLogic } from '../LoadingLogic';
import { LoginAlerts } from '../LoginAlerts';
import { loadFonts } from '../loadFonts';
import { prepareStart } from '../prepareStart';
import type { LoginAlert } from './LoginAlertViewScript';

const LOGIN_ATLAS = `${ResPath.Atlas}login.atlas`;
const SERVER_LIST_TIMEOUT_MS = 30_000;
const WITH_ACCOUNT_FORM: string[] = [PlatformType.PCBrowser, PlatformType.Apk];

export const LINE_LOST = '网络断开连接！';

/** Drives the client from its settings to the game scene, and owns the login screens and alerts on the way. */
export class StartScript extends Script {
  bgImage = node(Image);

  currentView?: Node;
  /** The view that shows, or is on its way to. */
  currentViewUrl?: ViewUrl;

  readonly #game = GameManager.getInstance();
  readonly #login = LoginLogic.getInstance();
  readonly #loading = LoadingLogic.getInstance();
  #alerts!: LoginAlerts;
  #askingGate = false;
  /** Why only a restart can help, once that is so. */
  #end?: string;

  override onAwake(): void {
    this.#game.startScrit = this;
    this.#alerts = new LoginAlerts(this.node);
    this.listen(this.#login, LoginEvents.LineLost, this.#onLineLost);
    this.listen(ReleaseWatch.shared, NEW_PAGE_NEEDED, this.#onNewPageNeeded);
  }

  override onEnable(): void {
    this.#game.startScrit = this;
    // The alert, like this scene, stays out of the login group: both are needed when the network is gone.
    void keepView(ViewUrl.LoginAlertView);
    prepareStart()
      .then(() => this.#startScene())
      .catch(error => this.#onFailure(error))
      .finally(() => page.removeElement('divlogo'));
    this.#game.noSleep();
  }

  override onDestroy(): void {
    if (this.#game.startScrit === this) this.#game.startScrit = undefined;
    loader.releaseGroup(LoadGroup.Login);
  }

  /** Fetches the server list; then the gate for a player with a role, the newest open server for any other. */
  async enterGame(secrets?: LoginParam): Promise<void> {
    if (this.#askingGate) return;
    this.#askingGate = true;
    try {
      if (await this.#queryServerList(secrets)) await this.#chooseServer();
    } finally {
      this.#askingGate = false;
    }
  }

  /** Connects to a server, to log in or to create a role there. False when the gate refused. */
  async selectServer(sid: ServerId): Promise<boolean> {
    const user = this.#login.userInfo;
    const selected = await this.#login.selectServer(sid);
    if (this.destroyed) return false;
    if (!selected) {
      this.#backToGate();
      return false;
    }
    this.#game.updateGameStatus(GameStatus.SelectServer);
    if (user.hasServerRole(sid)) void this.doLoginRole();
    else await this.openView(ViewUrl.CreateRoleView);
    return true;
  }

  async doLoginRole(): Promise<void> {
    const { connected, connecting } = NetManager.getInstance().socketClient;
    console.log('StartScript.doLoginRole: 开始登录服务器', connected, connecting);
    await this.whileEnabled(this.#login.handed);
    if (await this.whileEnabled(this.#login.loginServer())) this.onLoginComplete();
    else this.#backToGate();
  }

  onLoginComplete(): void {
    this.#game.updateGameStatus(GameStatus.LoginComplete);
    this.enterLoadingView();
    this.#loading.onLoginComplete();
  }

  startLoading(): void {
    if (this.#game.protuBuffInited) this.#loading.startLoading(error => this.#onFailure(error));
  }

  enterGateView(): Promise<void> {
    return this.openView(ViewUrl.LoginGateView);
  }

  /** For a player who picks another server there: whatever is under way to the first comes to nothing. */
  stayAtGate(): void {
    this.#login.clear();
    this.currentViewUrl = ViewUrl.LoginGateView;
  }

  /** Whether the loading screen shows, or is on its way to. */
  get isEntering(): boolean {
    return this.currentViewUrl === ViewUrl.LoadingGameView;
  }

  enterLoadingView(): void {
    if (!this.isEntering) void this.openView(ViewUrl.LoadingGameView);
  }

  async enterGameScene(): Promise<void> {
    const onProgress = (value: number) => console.log('打开游戏场景进度:', value);
    const template = await loader.load(SceneUrl.GameScene, { group: LoadGroup.Login, onProgress });
    if (this.destroyed) return;
    if (this.#end) return this.alertRestart(this.#end);
    if (!template) return this.#onFailure(new LoadError(SceneUrl.GameScene));
    await scenes.open(SceneUrl.GameScene, { closeOthers: true });
    this.#game.updateGameStatus(GameStatus.EnterGame);
  }

  /** Replaces the login screen and closes the alerts so far; those raised while it loads stay, above it. */
  async openView(url: ViewUrl): Promise<void> {
    this.#alerts.closeAll();
    this.currentViewUrl = url;
    const [view] = await Promise.all([
      LaunchManager.instance.loadView(url).catch(error => this.#onFailure(error)),
      // All screens but the form show names and texts that only the server knows.
      url !== ViewUrl.LoginView && loadFonts(),
    ]);
    if (!view) return;
    if (this.destroyed || this.currentViewUrl !== url) return view.destroy();
    console.log('StartScript open view', url);
    this.currentView?.destroy();
    this.currentView = view;
    this.node.addChildAt(view, this.node.getChildIndex(this.bgImage) + 1);
    loader.setGroup(url, LoadGroup.Login);
  }

  /** `des` may be a key of the language pack. */
  alert(des: string, style?: AlertStyle, handler?: LoginAlert['handler']): void {
    if (!this.destroyed) this.#alerts.show({ des, style, handler });
  }

  /** An alert whose every button restarts the game; the same text is not queued twice. */
  alertRestart(des: string, style = AlertStyle.SingleButton): void {
    if (this.#alerts.pending.some(alert => alert.des === des)) return;
    this.alert(des, style, () => this.#game.restart());
  }

  removeAlertView(): void {
    this.#alerts.close();
  }

  async #startScene(): Promise<void> {
    if (this.destroyed) return;
    const { initBgRes } = EnvManager.getInstance();
    if (initBgRes) this.bgImage.skin = ResPath.BigImageBase + initBgRes;
    void Tips.shared.init(PrefabUrl.LoginPrefabUrl);
    void loader.loadAll([LOGIN_ATLAS, this.bgImage.skin], { group: LoadGroup.Login });
    if (WITH_ACCOUNT_FORM.includes(LaunchManager.instance.platform)) await this.openView(ViewUrl.LoginView);
    else this.#game.currentSDK?.login();
    void loadFonts().then(() => this.#loading.fetchAhead());
  }

  async #queryServerList(secrets?: LoginParam): Promise<boolean> {
    timers.once(this, SERVER_LIST_TIMEOUT_MS, this.#onServerListTimeOut);
    const arrived = await this.#login.queryServerList(secrets);
    timers.clear(this, this.#onServerListTimeOut);
    return arrived && !this.destroyed;
  }

  #onServerListTimeOut(): void {
    // With an alert up, the gate has answered and it is the player who is waited for.
    if (this.#alerts.pending.length === 0) this.alertRestart('请求服务器初列表超时');
  }

  async #chooseServer(): Promise<void> {
    const user = this.#login.userInfo;
    void this.#game.currentSDK?.reportData('selectServer', {});
    if (user.hasRole()) return this.enterGateView();

    void this.#game.currentSDK?.reportData('active', {});
    const newest = user.getNewestServer();
    if (newest) {
      user.setSelectServer(newest);
      await this.selectServer(newest.sid);
      return;
    }
    const text = this.#login.getLang('login.getServerfail');
    Tips.shared.showTips(text);
    this.alert(text, AlertStyle.SingleButton);
  }

  /** The loading screen opens before the server has agreed. Unless a restart is offered, it must give way again. */
  #backToGate(): void {
    const waitsInVain = this.isEntering && this.#alerts.pending.length === 0;
    if (waitsInVain) void this.enterGateView();
  }

  #onLineLost({ data }: GameEvent<{ replaced: boolean }>): void {
    // At the gate no line is needed: its start button opens a new one.
    if (this.currentViewUrl === ViewUrl.LoginGateView) return;
    this.#endWith(data.replaced ? this.#login.getLang('login.replaced') : LINE_LOST);
  }

  #onNewPageNeeded(): void {
    // It explains what other alerts may have said, and all of them would lead to the same restart.
    this.#alerts.closeAll();
    this.#endWith(ReleaseWatch.shared.end!);
  }

  #endWith(text: string): void {
    this.#end = text;
    this.alertRestart(text);
  }

  #onFailure(error: unknown): void {
    console.error(error);
    const text = error instanceof LoadError ? `资源加载失败：${error.path}` : '游戏启动失败，请重试！';
    this.alertRestart(this.#end ?? text);
  }
}
