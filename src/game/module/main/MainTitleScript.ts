/*
 * Draws the player's name, picture, level, power, VIP state and currencies, and opens the matching
 * view when one of the parts is clicked. Nothing is stored here: the draw methods read the
 * services afresh. Listeners are set up once in `onAwake`, and `onEnable` redraws everything.
 * After that a property change redraws just the parts that depend on its key, while a claimed card
 * or a VIP task event redraws the whole bar.
 */
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { type PlayerProperty, PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { VipTaskEvent } from '@/core/events/trade/VipTaskEvent';
import { Digits, Image, Label, Node, node, Script, timers } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ActivityUtil } from '@/services/activity/ActivityUtil';
import { listenToBag } from '@/services/bag/listenToBag';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ownHeadPicture } from './heads';
import { fitBar, followSize } from './screenWidth';

const SUPREME_CARD_FUNCTION = 4;
/** The room for the power figure, up to the slope of the bar. */
const POWER_WIDTH = 146;
/** Where the bar is taller, for the player's face. */
const FACE_WIDTH = 344;

/**
 * Looked up at each call, so a draw method sees the current record even if the service has
 * replaced it.
 */
const user = () => ServiceCenter.playerService.userInfo;

/** The top bar: who the player is, how strong and how rich. */
export class MainTitleScript extends Script {
  main = node(Node);
  imageBg = node(Node);
  floatingGround = node(Node);
  boxUserInfo = node(Node);
  imageHead = node(Image);
  imageLabel = node(Image);
  labelName = node(Label);
  labelLevel = node(Label);
  clipPower = node(Digits);
  nodeVip = node(Node);
  clipVip = node(Digits);
  imgVipRed = node(Node);
  imgZzCard = node(Image);
  labelDiamond = node(Label);
  labelGold = node(Label);
  labelCoin = node(Label);
  imageAdd = node(Node);

  override onAwake(): void {
    const open = (id: number) => LocationUtil.shared.showLocationView(id);
    this.onClick(this.imageHead, open, LocationIds.Main.UserInfoView);
    this.onClick(this.nodeVip, open, LocationIds.Vip.VipMainView);
    this.onClick(this.imgZzCard, open, LocationIds.Zhizun.ZhizunCardMainView);
    this.onClick(this.imageAdd, ActivityUtil.showRechargeView);
    followSize(this, () => fitBar(this.node, this, 'right'));

    const { playerService, vipTaskService } = ServiceCenter;
    // The redraw goes through `timers.later` and does not run inside the bag's own event.
    listenToBag(this, () => timers.later(this, this.#drawCurrencies));
    this.listen(playerService, PlayerServiceEvent.PropertyChange, ({ data }) =>
      this.#onPropertyChange(data.key),
    );
    this.listen(playerService, PlayerServiceEvent.PlayerReName, this.#drawName);
    this.listen(playerService, PlayerServiceEvent.PlayerChangeHead, this.#drawHead);
    this.listen(playerService, PlayerServiceEvent.ClaimedZhiZun, this.updateView);
    for (const event of Object.values(VipTaskEvent)) this.listen(vipTaskService, event, this.updateView);
  }

  override onEnable(): void {
    console.log('MainTitleScript onEnable');
    this.updateView();
  }

  updateView(): void {
    this.#drawHead();
    this.#drawName();
    this.#drawLevel();
    this.#drawPower();
    this.#drawVip();
    this.#drawCard();
    this.#drawCurrencies();
    this.imageAdd.visible = !ServiceCenter.rechargeService.isCloseRecharge();
  }

  /**
   * Without the user box the background starts 344 to the left of the edge, which pushes its
   * taller part out of sight.
   */
  changeBoxUserInfoState(shown: boolean): void {
    this.boxUserInfo.visible = shown;
    this.imageBg.left = shown ? 0 : -FACE_WIDTH;
  }

  getGuideNode(): Node {
    return this.nodeVip;
  }

  /**
   * The tests are not exclusive: 'level' redraws both the level and the card, as the card's
   * function may open with it. A key that is not named here changes nothing.
   */
  #onPropertyChange(key: PlayerProperty): void {
    if (key === 'level') this.#drawLevel();
    if (key === 'level' || key === 'zhizun') this.#drawCard();
    if (key === 'power') this.#drawPower();
    if (key === 'vip') this.#drawVip();
    if (key === 'label') this.#drawName();
  }

  #drawHead(): void {
    this.imageHead.skin = ownHeadPicture();
  }

  /**
   * The title picture is hidden both when the player has no label and when the label's id has no
   * row in the table.
   */
  #drawName(): void {
    const { nick, label } = user();
    const title = label ? ServiceCenter.cfgService.userContainer.labelMap.get(label) : undefined;
    this.labelName.text = nick;
    this.imageLabel.skin = title?.titlePath;
    this.imageLabel.visible = title !== undefined;
  }

  #drawLevel(): void {
    this.labelLevel.text = String(user().level);
  }

  /**
   * The value is set before the width is read, because the scale has to suit the new digits. A
   * figure 292 wide is scaled to 146 / 292 = 0.5, and one narrower than 146 keeps scale 1.
   */
  #drawPower(): void {
    this.clipPower.value = user().power;
    this.clipPower.scale.set(Math.min(POWER_WIDTH / this.clipPower.width, 1));
  }

  #drawVip(): void {
    this.nodeVip.visible = user().vip > 0;
    this.clipVip.value = user().vip;
    const { vipTaskService } = ServiceCenter;
    this.imgVipRed.visible = vipTaskService.isTaskOver() || vipTaskService.isLevelReady();
  }

  /**
   * The card needs its function open and recharging allowed. The picture then tells whether the
   * player holds it.
   */
  #drawCard(): void {
    const isOpen = LocationUtil.shared.isFunOpened(SUPREME_CARD_FUNCTION, false);
    this.imgZzCard.visible = isOpen && !ServiceCenter.rechargeService.isCloseRecharge();
    this.imgZzCard.skin = user().zhizun ? 'atlas/main/tb_zzcard1.png' : 'atlas/main/tb_zzcard0.png';
  }

  #drawCurrencies(): void {
    const labels = [
      [ResourceId.Coin, this.labelCoin],
      [ResourceId.Gold, this.labelGold],
      [ResourceId.Diamond, this.labelDiamond],
    ] as const;
    for (const [id, label] of labels) {
      label.text = String(ServiceCenter.resourceService.getUserCountById(id));
    }
  }
}
