/*
 * Lets the player create a role and hands over to the start script, which opens the next screen. A
 * tap on the start button and the end of the countdown both lead to #start, which waits for the
 * socket, checks the name and asks the server for the role. Names are fetched per sex and kept in
 * #names as a stock for the random button and for retries. Since much of this waits for answers,
 * the code checks after a wait whether the screen, the sex or the typed text is still the same.
 */
import { LoadGroup } from '@/core/const/LoadGroup';
import { Gender } from '@/core/const/login';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { Tips } from '@/core/Tips';
import { TypeUtil } from '@/core/util/TypeUtil';
import { Image, Label, loader, Node, node, Script, TextInput, timers } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { SceleImageRunTime } from '@/framework/runTime/SceleImageRunTime';
import { GameManager } from '@/game/GameManager';
import { NetManager } from '@/net/NetManager';
import { ResultCode } from '@/net/ResultCode';
import { LoginLogic } from '@/services/login/LoginLogic';
import { LINE_LOST } from './StartScript';

const COUNTDOWN_SECONDS = 40;
const START_COOLDOWN_MS = 3000;
const START_LOADING_MS = 300;
const RETRY_MS = 1000;
const SOCKET_WAIT_MS = 5000;
/** A line that isn't there after so many seconds won't come. */
const SOCKET_PATIENCE_SECONDS = 30;
const MAX_NAME_BYTES = 12;

const AVATAR_GROUP = 'avatarcreate';
const AVATARS = {
  [Gender.Male]: 'dragonbone/avatar/avatar_create_1001.sk',
  [Gender.Female]: 'dragonbone/avatar/avatar_create_1002.sk',
};

/** The refusals that another name can cure. */
const NAME_ERRORS = [
  ResultCode.NameNotAllowed,
  ResultCode.NameTaken,
  ResultCode.NameSensitive,
  ResultCode.NameCharacters,
  ResultCode.NameTooLong,
];

/** The player picks a sex and a name; for one who only waits, a countdown creates the role. */
export class CreateRoleScript extends Script {
  imgBg = node(Image);
  avatar = node(MovieClipScript);
  inputName = node(TextInput);
  btnRandom = node(Node);
  btnStart = node(SceleImageRunTime);
  btnBack = node(Node);
  btnMale = node(Node);
  btnFemale = node(Node);
  markMale = node(Node);
  markFemale = node(Node);
  labHealthy = node(Label);
  labTime = node(Label);

  readonly #game = GameManager.getInstance();
  readonly #login = LoginLogic.getInstance();
  #sex = Math.random() < 0.5 ? Gender.Female : Gender.Male;
  #timeSecond = COUNTDOWN_SECONDS;
  /**
   * Counts the ticks since the screen awoke. Unlike #timeSecond it isn't reset by a change of sex,
   * so it tells how long the socket has had to connect.
   */
  #showTime = 0;
  #names: string[] = [];
  #isLeaving = false;

  override onAwake(): void {
    loader.setGroup(this.imgBg.skin, LoadGroup.Login);
    this.btnStart.setButtonCD(START_COOLDOWN_MS);
    this.labHealthy.text = this.#login.getLang('login.healthy');
    this.onClick(this.btnStart, this.#start);
    this.onClick(this.btnRandom, this.#nextName);
    this.onClick(this.btnMale, this.#choose, Gender.Male);
    this.onClick(this.btnFemale, this.#choose, Gender.Female);
    this.onClick(this.btnBack, this.#back);
    void this.#askForNames();
    timers.every(this, 1000, this.#tick);
  }

  override onEnable(): void {
    this.#showLook();
    // The game's loading begins behind this screen; if the screen is disabled within these 300 ms,
    // onDisable cancels the call.
    timers.once(this, START_LOADING_MS, () => this.#game.startScrit?.startLoading());
  }

  override onDisable(): void {
    timers.clearAll(this);
  }

  override onDestroy(): void {
    DragonBonesRes.shared.clearGroup(AVATAR_GROUP);
  }

  #back(): void {
    // The role is there, and the loading screen on its way.
    if (this.#game.startScrit?.isEntering) return;
    // The gate may take a while to load, and nothing is to be created meanwhile.
    this.#isLeaving = true;
    // Stops the countdown and a pending retry, either of which would call #start. A #start that is
    // still checking the name sees #isLeaving and gives up.
    timers.clearAll(this);
    void this.#game.startScrit?.enterGateView();
  }

  #showLook(): void {
    this.markMale.visible = this.#sex === Gender.Male;
    this.markFemale.visible = this.#sex === Gender.Female;
    this.avatar.setSkin(AVATARS[this.#sex], AVATAR_GROUP);
  }

  #choose(sex: Gender): void {
    if (sex !== this.#sex) {
      this.#sex = sex;
      this.#timeSecond = COUNTDOWN_SECONDS;
      void this.#askForNames();
    }
    this.#showLook();
  }

  /**
   * The sex and the text are noted before the request, so an answer for the other sex is dropped
   * and a name typed during the wait isn't overwritten. If no names come, the field stays as it
   * is.
   */
  async #askForNames(): Promise<void> {
    const sex = this.#sex;
    const shown = this.inputName.text;
    const names = await this.#login.randomName(sex);
    if (!names || this.destroyed || sex !== this.#sex) return;
    this.#names = names;
    const name = await this.#game.currentSDK?.pickName(names);
    // What the player has typed meanwhile stays.
    if (!this.destroyed && this.inputName.text === shown) this.inputName.text = name ?? '';
  }

  /**
   * Takes names from the end of the stock. When it is empty, the field changes only once a new
   * list has arrived.
   */
  #nextName(): void {
    const name = this.#names.pop();
    if (name === undefined) void this.#askForNames();
    else this.inputName.text = name;
  }

  /**
   * From 40 the first call shows 39s and the fortieth 0s; the forty-first gets to -1, ends the
   * ticking and starts with the name in the field.
   */
  #tick(): void {
    this.#showTime++;
    this.#timeSecond--;
    if (this.#timeSecond >= 0) {
      this.labTime.text = `${this.#timeSecond}s`;
      return;
    }
    timers.clear(this, this.#tick);
    void this.#start();
  }

  async #start(): Promise<void> {
    if (!NetManager.getInstance().socketClient.handed) await this.#waitForSocket();
    // Read after the wait for the socket, so what was typed meanwhile counts.
    const name = this.inputName.text;
    const objection = await this.whileEnabled(this.#checkName(name));
    if (this.#isLeaving) return;
    if (objection) {
      Tips.shared.showTips(this.#login.getLang(objection));
      this.#tryAnotherName();
      return;
    }
    // A refusal comes through the callback with its code, and only the codes in NAME_ERRORS lead
    // to another name. Once the role exists the game is entered even if the player has gone back
    // in the meantime, so #isLeaving isn't asked again.
    const isCreated = await this.#login.createRole(this.#sex, name, code => {
      this.#login.showEntryError(code);
      if (NAME_ERRORS.includes(code) && !this.destroyed) this.#tryAnotherName();
    });
    if (isCreated) this.#game.startScrit?.onLoginComplete();
  }

  /** The key of the text that says what is wrong with a name. */
  async #checkName(name: string): Promise<string | undefined> {
    // Exactly 12 bytes still pass. The check by the SDK objects only on a plain false, so without
    // an SDK the name goes on to the server.
    if (TypeUtil.getStrBytes(name) > MAX_NAME_BYTES) return 'login.shuzi6ge';
    if ((await this.#game.currentSDK?.checkString(name)) === false) return 'login.minggangci';
    return undefined;
  }

  async #waitForSocket(): Promise<void> {
    Tips.shared.showTips('网络初始化中，请等待!');
    // With #showTime at 10 the alert waits five more seconds for the line; above 30 it comes at
    // once. A start by the countdown finds at least 41 here.
    if (this.#showTime > SOCKET_PATIENCE_SECONDS) this.#alertLineLost();
    else timers.once(this, SOCKET_WAIT_MS, this.#alertLineLost);
    await this.whileEnabled(this.#login.handed);
    // The line is there: an alert still to come is cancelled, and one already showing is taken
    // away.
    timers.clear(this, this.#alertLineLost);
    this.#game.startScrit?.removeAlertView();
  }

  #alertLineLost(): void {
    this.#game.startScrit?.alertRestart(LINE_LOST);
  }

  /** Once the countdown has run out, nobody is there to do it. */
  #tryAnotherName(): void {
    // With 20 seconds left the player can choose another name himself. At -1 the next name is
    // tried after a second, and so on until one is accepted or another kind of error comes.
    if (this.#timeSecond > 0) return;
    this.#nextName();
    timers.once(this, RETRY_MS, this.#start);
  }
}
