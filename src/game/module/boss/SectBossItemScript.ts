/*
 * Draws one sect boss in the list and leads into its field or its ranking. updateItem draws what
 * comes from the config and then the state, which the listeners redraw alone when the activity or
 * the boss changes. The base class runs the drawer and asks for room through askForRoom, and the
 * request travels as a service event to the page that owns the list.
 */
import type { CropsBossDefine } from '@/config/rows/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import type { DrawerSize } from '@/core/events/CustomListEvents';
import { SectBossServiceEvents } from '@/core/events/sect/SectBossServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Button, Image, Label, Node, node } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { DrawerItemBase } from '../kit/DrawerItemBase';
import { MaterialListScript } from '../material/MaterialListScript';
import { enterField } from './enterField';

const { Boss } = LocationIds;
const { SectBossChangeEvent, SectbossDeadEvent, SectbossSectChangeEvent } = SectBossServiceEvents;

/** A sect boss with its hours; the way in and its drops are in the drawer. */
export class SectBossItemScript extends DrawerItemBase<CropsBossDefine> {
  imageIcon = node(Image);
  labelName = node(Label);
  labelTime = node(Label);
  bar = node(CustomProgressBar);
  labelHp = node(Label);
  labelJoin = node(Label);
  drops = node(MaterialListScript);
  btnJoin = node(Button);
  labelRank = node(Node);

  override onEnable(): void {
    const { activityService, sectBossService } = ServiceCenter;
    this.onClick(this.btnJoin, this.#join);
    // The id is read at the tap and not here, so a row that has since been given another boss
    // opens the right ranking.
    this.onClick(this.labelRank, () =>
      LocationUtil.shared.showLocationView(Boss.SectBossHurtRankView, { bossId: this.data.cfgData.id }),
    );
    this.listen(activityService, ActivityServiceEvents.ActivityInfoRefreshEvent, this.#drawState);
    for (const event of [SectBossChangeEvent, SectbossSectChangeEvent, SectbossDeadEvent])
      this.listen(sectBossService, event, this.#drawState);
  }

  override updateItem(): void {
    this.imageIcon.skin = this.data.iconPath;
    this.labelName.text = this.data.name;
    this.drops.updateReward(this.data.cfgData.show);
    this.#drawState();
  }

  protected askForRoom(room: DrawerSize): void {
    // The row does not reach for its list: SectBossScript listens for this event and passes index
    // and size on.
    ServiceCenter.sectBossService.dispatchEvent(SectBossServiceEvents.ChangSectBossItemSize, room);
  }

  #drawState(): void {
    const { activityService, sectBossService, sectService } = ServiceCenter;
    const { id, actid } = this.data.cfgData;
    const info = sectBossService.getSectBossInfo();
    const run = activityService.getActivityDataByActId(actid);
    const hasSect = Boolean(sectService.getUserSectInfo().sect);
    // For a player without a sect the boss counts as not on, even during its hours.
    const isOn = hasSect && activityService.activityIsOpenByActId(actid);
    // Off its hours the bar is full, whatever life the records still hold.
    const life = isOn ? info.lifeOf(id) : 1;
    // Without activity data there are no times, and the join below gives an empty label; with data
    // it gives the opening and the end with a dash between.
    const hours = run ? [run.openTime, run.endTime] : [];
    this.labelTime.text = hours
      .map(time => ServerTimeUtil.formatDate(time, DateUtil.DATE_PATTERN_HHNN))
      .join('-');
    this.bar.value = life;
    // Rounded up, so that a living boss never shows 0%: a life of 0.002 gives 1%.
    this.labelHp.text = `${Math.ceil(100 * life)}%`;
    this.labelJoin.text = LANG(
      'boss.sectbossnumberdes',
      (isOn && info.getSectInfoByBossId(id)?.joinNum) || 0,
    );
    // Grey and disabled are kept apart. A player in a sect cannot tap a grey button, while one
    // without a sect still can and reaches the tip in #join.
    this.btnJoin.grey = !isOn || life <= 0;
    // Who has no sect is told so by a tap.
    this.btnJoin.disabled = hasSect && this.btnJoin.grey;
  }

  async #join(): Promise<void> {
    const { id: bossId, actid: actId } = this.data.cfgData;
    // The sect is asked for again at the tap, and before the battle check, so that the tip about
    // the sect comes first.
    if (!ServiceCenter.sectService.getUserSectInfo().sect) {
      Tips.shared.showTips(LANG('sect.sectdes1'));
    } else if (CommonViewUtil.isCanEnterBattle()) {
      await enterField(Boss.SectBossMapUIView, { bossId, actId });
    }
  }
}
