/*
 * Shows the player's name, head, power, level and sect on one card, opens the windows that change
 * name and head, and switches music and sound. All values come from a single redraw, run on
 * enabling, after a rename or head change reported by the player service, and after each toggle.
 * The card stores no state of its own but reads the services and GameSound anew each time.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { PlatformType } from '@/core/const/platform';
import { ViewUrl } from '@/core/const/ResPath';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { GameSound } from '@/core/GameSound';
import { LaunchManager } from '@/core/LaunchManager';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { openPopup } from '@/game/login/openPopup';
import { ServiceScript } from '@/game/login/script/ServiceScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ownHeadPicture } from './heads';

/** Where the OK button stands when it has the row to itself. */
const LONE_BUTTON_X = 281;

/** The player's own card, with the ways to change name and head, and the sound switches. */
export class UserInfoViewScript extends ViewScriptBase {
  imageHead = node(Image);
  labelName = node(Label);
  labelPower = node(Label);
  labelLevel = node(Label);
  labelSect = node(Label);
  btnReName = node(Node);
  btnChangeHead = node(Node);
  btnCode = node(Node);
  btnService = node(Node);
  btnOk = node(Node);
  boxMusic = node(Node);
  boxSound = node(Node);
  tickMusic = node(Node);
  tickSound = node(Node);

  override onAwake(): void {
    // The id arrives through the extra argument given to onClick, so three buttons can share this
    // function.
    const open = (id: number) => LocationUtil.shared.showLocationView(id);
    this.onClick(this.btnReName, open, LocationIds.Main.UserReNameView);
    this.onClick(this.btnChangeHead, open, LocationIds.Main.UserChangeHeadView);
    this.onClick(this.btnCode, open, LocationIds.Main.UserExchangeCodeView);
    this.onClick(this.btnService, () => openPopup(this.node, ViewUrl.ServiceView, ServiceScript));
    this.onClick(this.btnOk, this.close);
    this.onFirstClick(this.boxMusic, this.#toggleMusic);
    this.onFirstClick(this.boxSound, this.#toggleSound);
    // Name and head are changed in other windows, so the card learns of the result only through
    // these events.
    this.listen(ServiceCenter.playerService, PlayerServiceEvent.PlayerReName, this.#draw);
    this.listen(ServiceCenter.playerService, PlayerServiceEvent.PlayerChangeHead, this.#draw);
  }

  override onEnable(): void {
    this.btnService.visible = LaunchManager.instance.platform === PlatformType.Wechat;
    // Moved only when the service button is hidden; otherwise the OK button keeps the place it has
    // in the layout.
    if (!this.btnService.visible) this.btnOk.x = LONE_BUTTON_X;
    this.#draw();
  }

  #draw(): void {
    const { nick, power, level } = ServiceCenter.playerService.userInfo;
    this.imageHead.skin = ownHeadPicture();
    this.labelName.text = nick;
    this.labelPower.text = String(power);
    this.labelLevel.text = String(level);
    // Only a missing sect or name falls back to the default word; an empty name would be shown as
    // it is.
    this.labelSect.text = ServiceCenter.sectService.getUserSectInfo().sect?.sectName ?? LANG('common.wu');
    // The ticks mark what is switched off, so a visible one means silence.
    this.tickMusic.visible = GameSound.isCloseMusic;
    this.tickSound.visible = GameSound.isCloseSound;
  }

  #toggleMusic(): void {
    if (GameSound.isCloseMusic) GameSound.turnMusicOn();
    else GameSound.turnMusicOff();
    // The card listens to no sound event, so the tick would stay as it was without this redraw.
    this.#draw();
  }

  #toggleSound(): void {
    if (GameSound.isCloseSound) GameSound.turnSoundOn();
    else GameSound.turnSoundOff();
    this.#draw();
  }
}
