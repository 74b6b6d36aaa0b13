/*
 * A small menu for one participant. updateView stores the uid, sizes and places the menu and shows
 * it, and the buttons then act on that uid. Both forecasts check first what is still possible and
 * then go through #confirm, which fetches the name, asks the player and sends the request only
 * after a yes. Either of two service events hides the menu.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { WudaohuiServiceEvents as Events } from '@/core/events/contest/WudaohuiServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { escapeMarkup, Node, node, Script } from '@/engine';
import { AlertUtil } from '@/game/view/AlertUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { WudaohuiUtil } from '@/services/wudaohui/WudaohuiUtil';
import { askPlayer } from '../../kit/askPlayer';

const HEIGHT = { flowersOnly: 85, withForecast: 150 };
const { WudaohuiChampionForecastView, WudaohuiFlowerView } = LocationIds.Wudaohui;

const tip = (text: string) => Tips.shared.showTips(text);

/** What can be done with a participant: give flowers or forecast. The forecast of the best eight is not on offer. */
export class WudaohuiOperateScript extends Script {
  btnFlower = node(Node);
  btnGuessTop8 = node(Node);
  btnGuessKing = node(Node);

  #uid = '';

  override onAwake(): void {
    this.onClick(this.btnFlower, () =>
      LocationUtil.shared.showLocationView(WudaohuiFlowerView, { uid: this.#uid }),
    );
    this.onClick(this.btnGuessTop8, this.#guessTop8);
    this.onClick(this.btnGuessKing, this.#guessKing);
  }

  override onEnable(): void {
    this.listen(ServiceCenter.wudaohuiService, Events.WudaohuiOperateEvent, this.hide);
    this.listen(ServiceCenter.wudaohuiService, Events.WudaohuiCloseOperateEvent, this.hide);
  }

  /** Hangs from that point of its page, as far as the page has room. */
  updateView(tarUid: string, { x, y }: { x: number; y: number }): void {
    const { isKingForecastOpen } = ServiceCenter.wudaohuiService.info;
    this.#uid = tarUid;
    this.btnGuessKing.visible = isKingForecastOpen;
    this.node.height = isKingForecastOpen ? HEIGHT.withForecast : HEIGHT.flowersOnly;
    // The height must be set before this line, as y is capped by it: on a page 800 high, a menu of
    // 150 asked for at 700 lands at 650.
    this.node.position.set(x, Math.min(y, this.node.parent!.height - this.node.height));
    this.node.visible = true;
  }

  hide(): void {
    this.node.visible = false;
  }

  #guessKing(): void {
    const { wudaohuiService } = ServiceCenter;
    // The uid is taken now, because updateView may point the menu at another participant while the
    // question is open.
    const [{ info }, uid] = [wudaohuiService, this.#uid];
    // updateView hides the button when this forecast is closed, so this branch serves a menu that
    // was already up when it closed.
    if (!info.isKingForecastOpen) LocationUtil.shared.showLocationView(WudaohuiChampionForecastView);
    else if (info.idolKing)
      tip(info.idolKing === uid ? LANG('wudaohui.alreadyKing') : LANG('wudaohui.forecastFull'));
    else
      this.#confirm(
        nick => LANG('wudaohui.fanskingdec', nick),
        async () => !info.idolKing && wudaohuiService.wudaohuiFansKing(uid),
      );
  }

  #guessTop8(): void {
    const { wudaohuiService } = ServiceCenter;
    const [{ info }, uid] = [wudaohuiService, this.#uid];
    // The slot is picked when sending, not when asking, since the forecast may have changed while
    // the question was open. Without a free slot the result is false, so nothing is sent and no
    // success is told.
    const send = async () => {
      const [slot] = WudaohuiUtil.getIdol8Idx();
      return slot !== undefined && wudaohuiService.wudaohuiFans8({ ...info.idol8Dict, [uid]: slot });
    };
    if (WudaohuiUtil.getIdol8Num() === 0) tip(LANG('wudaohui.forecastFull'));
    else if (uid in info.idol8Dict) tip(LANG('wudaohui.alreadyTop8'));
    else this.#confirm(nick => LANG('wudaohui.fansdec', nick, WudaohuiUtil.getIdol8Num()), send);
  }

  #confirm(questionAbout: (nick: string) => string, forecast: () => Promise<unknown>): void {
    askPlayer(this.node, this.#uid, { nick: true }, async ({ nick }) => {
      // The nick is escaped so that its characters aren't read as markup. The tip needs both a yes
      // and a truthy answer to the request.
      if ((await AlertUtil.show(questionAbout(escapeMarkup(nick)))) && (await forecast()))
        tip(LANG('wudaohui.forecastMade'));
    });
  }
}
