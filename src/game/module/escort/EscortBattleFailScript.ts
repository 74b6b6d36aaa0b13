import { ForgeType } from '@/core/const/equipment/forge';
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { TweenUtil } from '@/game/view/TweenUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { askPlayer } from '../kit/askPlayer';
import { countDown } from '../kit/countDown';
import { headPictureOf, ownHeadPicture } from '../main/heads';

interface EscortFailArgs {
  /** Without one, his half stays empty. */
  rivalUid?: string;
  second?: number;
  cb?: () => void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Sect.EscortBattleFailView]: EscortFailArgs;
  }
}

const SECONDS = 5;

const powerText = (power: number) => `${LANG('common.power')}：${power}`;

/** A lost escort battle: the two who fought, and ways to grow stronger. */
export class EscortBattleFailScript extends ViewScriptBase<EscortFailArgs> {
  boxMain = node(Node);
  imageOwnHead = node(Image);
  labelOwnName = node(Label);
  labelOwnPower = node(Label);
  imageRivalHead = node(Image);
  labelRivalName = node(Label);
  labelRivalPower = node(Label);
  button1 = node(Node);
  button2 = node(Node);
  button3 = node(Node);
  button4 = node(Node);
  buttonQueding = node(Node);
  label = node(Label);

  override onAwake(): void {
    const { Forge, Partner } = LocationIds;
    for (const button of [this.button1, this.button4, this.buttonQueding]) this.onClick(button, this.close);
    this.onClick(this.button2, () => this.#jump(Forge.ForgeMainView, { tab: ForgeType.EquipStre }));
    this.onClick(this.button3, () => this.#jump(Partner.PartnerMainView));
  }

  override onEnable(): void {
    const { nick, power } = ServiceCenter.playerService.userInfo;
    TweenUtil.viewPop(this.boxMain);
    this.imageOwnHead.skin = ownHeadPicture();
    this.labelOwnName.text = nick;
    this.labelOwnPower.text = powerText(power);
    askPlayer(this.node, this.args.rivalUid, { nick: true, leadid: true, power: true, head: true }, rival => {
      this.imageRivalHead.skin = headPictureOf(rival);
      this.labelRivalName.text = rival.nick;
      this.labelRivalPower.text = powerText(rival.power);
    });
    countDown(this, {
      from: this.args.second || SECONDS,
      show: seconds => {
        this.label.text = `${LANG('common.queding')}(${seconds})`;
      },
      end: () => this.close(),
    });
  }

  override onDisable(): void {
    this.args.cb?.();
  }

  #jump(id: number, args?: object): void {
    this.close();
    LocationUtil.shared.showLocationView(id, args);
  }
}
