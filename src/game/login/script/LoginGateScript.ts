/*
 * Shows one server as the player's choice and lets him start there, pick another from a popup, or
 * read the notice and two documents. Enabling wires the taps, fills in the server, opens the
 * notice and lets `StartScript` begin loading. The methods share `#sid`: `#showServer` writes it,
 * `#start` connects with it, and `#onListClosed` compares it before and after a visit to the list.
 * A start greys the button, and `#allowStart` gives it back.
 */
import { LoadGroup } from '@/core/const/LoadGroup';
import { ServerStatus } from '@/core/const/login';
import { ViewUrl } from '@/core/const/ResPath';
import { AlertStyle } from '@/core/const/views';
import { Tips } from '@/core/Tips';
import { Image, Label, loader, Node, node, Script, timers } from '@/engine';
import { GameManager } from '@/game/GameManager';
import type { ServerId } from '@/services/login/gate';
import { LoginLogic } from '@/services/login/LoginLogic';
import { isServerFull } from '../isServerFull';
import { openPopup } from '../openPopup';
import { DocViewScript } from './DocViewScript';
import { NoticeViewScript } from './NoticeViewScript';
import { ServerSelectViewScript } from './ServerSelectViewScript';

/**
 * How long the start button stays grey, 10 seconds, when neither a refusal nor a new choice frees
 * it sooner.
 */
const START_PAUSE_MS = 10_000;
/** Which of the status skins a server shows; the first is for maintenance. */
const SKIN_OF_STATUS: Partial<Record<ServerStatus, number>> = {
  [ServerStatus.Hot]: 1,
  [ServerStatus.New]: 2,
};

/** The screen of a returning player: the server last chosen, the start button, notice and documents. */
export class LoginGateScript extends Script {
  btnStart = node(Node);
  btnNotice = node(Node);
  btnProtocol = node(Node);
  btnPrivacy = node(Node);
  boxServer = node(Node);
  imgBall = node(Image);
  imgStatus = node(Image);
  labServer = node(Label);
  /**
   * Both skin lists are read with the same index, 0 to 2, so their orders must agree.
   */
  ballSkins: string[] = [];
  statusSkins: string[] = [];

  readonly #login = LoginLogic.getInstance();
  readonly #user = this.#login.userInfo;
  #sid?: ServerId;

  override onEnable(): void {
    this.onClick(this.btnStart, this.#start);
    this.onClick(this.btnNotice, this.#openNotice);
    this.onClick(this.boxServer, this.#openServerList);
    this.onClick(this.btnProtocol, this.#openDocument, 'login.userProtocol', 'doc/userProtocol.txt');
    this.onClick(this.btnPrivacy, this.#openDocument, 'login.privatePolicy', 'doc/privatePolicy.txt');
    this.#showServer();
    this.#openNotice();
    // `StartScript` ignores this call until `protuBuffInited` is set, which is why `#start` calls
    // it again.
    GameManager.getInstance().startScrit?.startLoading();
  }

  #showServer(): void {
    // Falls back to the last server of the list. With an empty list `#sid` stays undefined, and a
    // tap on start only shows a tip.
    const server = this.#user.getServer(this.#user.getCanEnterServer()) ?? this.#user.getServerLists().at(-1);
    if (!server) return;
    const skin = SKIN_OF_STATUS[server.status] ?? 0;
    this.#sid = server.sid;
    this.labServer.text = server.name;
    this.imgBall.skin = this.ballSkins[skin];
    this.imgStatus.skin = this.statusSkins[skin];
  }

  #openNotice(): void {
    if (!this.#user.isLook || this.#user.notice.length === 0) return;
    void openPopup(this.node, ViewUrl.NoticeView, NoticeViewScript);
  }

  async #openServerList(): Promise<void> {
    const list = await openPopup(this.node, ViewUrl.ServerSelectView, ServerSelectViewScript);
    if (!list) return;
    // He may be logged in by now, which no other choice takes back.
    if (GameManager.getInstance().startScrit?.isEntering) list.node.destroy();
    else list.setCloseHandler(() => this.#onListClosed());
  }

  #onListClosed(): void {
    const start = GameManager.getInstance().startScrit;
    // Kept before `#showServer` overwrites the field; the comparison below needs the old value.
    const former = this.#sid;
    // His new role has been confirmed meanwhile: he goes to its server, and the choice comes to nothing.
    if (start?.isEntering) this.#user.setSelectServer(this.#user.getServer(former));
    this.#showServer();
    // Closing the list without a change leaves a start that is under way untouched.
    if (this.#sid === former) return;
    // Also resets the wanted view, so a screen still loading for the former server is destroyed
    // when it arrives.
    start?.stayAtGate();
    this.#allowStart();
  }

  async #openDocument(titleKey: string, path: string): Promise<void> {
    const mainName = this.#login.getLang(titleKey);
    const popup = await openPopup(this.node, ViewUrl.DocView, DocViewScript);
    if (!popup) return;
    // The title fills the body until the text has loaded, and remains there if nothing arrives.
    popup.setNotice({ mainName, content: mainName });
    const content = await loader.load<string>(path, { group: LoadGroup.Login });
    if (content && !popup.destroyed) popup.setNotice({ mainName, content });
  }

  async #start(): Promise<void> {
    const start = GameManager.getInstance().startScrit;
    const sid = this.#sid;
    if (!start) return;
    if (sid === undefined) return Tips.shared.showTips(this.#login.getLang('login.machServerTips'));
    if (isServerFull(this.#user, sid)) return start.alert('服务器人数已满', AlertStyle.SingleButton);

    this.btnStart.greyedOut = true;
    // The next screen is on its way, however long that takes, and another choice would cut its line.
    if (start.currentViewUrl !== ViewUrl.LoginGateView) return;
    timers.once(this, START_PAUSE_MS, this.#allowStart);
    // Not awaited yet: for a player with a role the loading screen opens while the server is still
    // being asked.
    const selection = start.selectServer(sid);
    if (this.#user.hasServerRole(sid)) {
      start.enterLoadingView();
      start.startLoading();
    }
    // By now a refusal may have replaced this screen, hence the check. After a success the button
    // stays grey until the timer runs out.
    if (!(await selection) && !this.destroyed) this.#allowStart();
  }

  #allowStart(): void {
    // Reached from the timer, a refusal or a new choice; a timer left running could free the
    // button in the middle of the next attempt.
    timers.clear(this, this.#allowStart);
    this.attendAnew();
    this.btnStart.greyedOut = false;
  }
}
