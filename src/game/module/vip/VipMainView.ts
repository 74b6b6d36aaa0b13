/*
 * Pages through the rights of the VIP levels and shows the tasks on the page that is still ahead
 * of the player. #curLv is the page on show: #showPage checks and sets it, draws the rights and
 * hands on to #showTasks, which compares it with the player's level. A claim redraws the task part
 * alone, while a level change jumps to the new next page.
 */
import type { VipRightDefine } from '@/config/rows/vip';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { VipTaskEvent } from '@/core/events/trade/VipTaskEvent';
import { LANG } from '@/core/text/LANG';
import { Button, Image, Label, Node, node } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { VipTaskInfo } from '@/services/vip/VipTaskInfo';
import { VipTaskItem } from './VipTaskItem';

const [GUIDE_ACTIVATE, GUIDE_CLOSE] = [10, 100];

function levels() {
  const lv = ServiceCenter.playerService.userInfo.vip;
  // The highest level is the row count less one, which relies on rows running from 0 without gaps.
  // With a maximum of 10, level 3 has 4 as its next, and level 10 stays at 10.
  const maxLv = ServiceCenter.cfgService.vipTaskContainer.vipMap.size - 1;
  return { lv, maxLv, nextLv: Math.min(lv + 1, maxLv) };
}

/** A page of rights for each level up to the next, and on that one the tasks that lead to it. */
export class VipMainView extends ViewScriptBase {
  imgVip = node(Image);
  imgNext = node(Node);
  imgVipTip = node(Image);
  btnLeft = node(Button);
  btnRight = node(Button);
  listVipPower = node(CustomListScript<VipRightDefine>);
  boxHeading = node(Node);
  nodeUnVisible = node(Node);
  barTasks = node(CustomProgressBar);
  labelPercent = node(Label);
  listTasks = node(CustomListScript<VipTaskInfo>);
  boxStage = node(Node);
  labelBest = node(Label);
  btnActivate = node(Node);

  #curLv = 1;

  override onAwake(): void {
    this.onClick(this.btnLeft, () => this.#showPage(this.#curLv - 1));
    this.onClick(this.btnRight, () => this.#showPage(this.#curLv + 1));
    this.onClick(this.btnActivate, () => {
      ServiceCenter.vipTaskService.activateVipTask();
      GuideManager.getInstance().onTrigger(GuideTrigger.TriggerVipActiviteClick);
    });
  }

  override onEnable(): void {
    this.listen(ServiceCenter.vipTaskService, VipTaskEvent.VipTaskClaim, this.#showTasks);
    this.listen(ServiceCenter.vipTaskService, VipTaskEvent.VipLvChange, this.#showNextLevel);
    this.#showNextLevel();
  }

  override getGuideNode(index: number): Node | undefined {
    if (index === GUIDE_ACTIVATE) return this.btnActivate;
    if (index === GUIDE_CLOSE) return this.btnClose;
    // Other indexes are rows of the task list, so rows 10 and 100 could not be reached by the
    // guide.
    return this.listTasks.getItemByIndex(index)?.getComponent(VipTaskItem)?.btnClaim;
  }

  #showNextLevel(): void {
    this.#showPage(levels().nextLv);
    this.listTasks.scrollToItem(0);
  }

  #showPage(page: number): void {
    const { lv, nextLv } = levels();
    // The arrows pass on their target unchecked, and this line stops them at both ends: at level 3
    // the pages run from 1 to 4.
    if (page < 1 || page > nextLv) return;
    const { vipTaskContainer } = ServiceCenter.cfgService;
    // The dash keeps page 1 apart from level 10: "1-" fits "1-2" but not "10-2".
    const rights = vipTaskContainer.vipRightMap.values().filter(right => right.id.startsWith(`${page}-`));
    // Must be set before #showTasks runs below, since that reads it.
    this.#curLv = page;
    this.imgVip.skin = `atlas/vip/wz_vip${page}.png`;
    this.imgVipTip.skin = `atlas/vip/wz_v${vipTaskContainer.getVipMapDefine(page)!.res}.png`;
    this.imgNext.visible = this.imgVipTip.visible = page > lv;
    this.btnLeft.grey = page === 1;
    this.btnRight.grey = page === nextLv && page > 1;
    this.listVipPower.setParam(rights.sort((a, b) => b.isnew - a.isnew));
    this.listVipPower.scrollToItem(0);
    this.#showTasks();
  }

  #showTasks(): void {
    const { lv, maxLv } = levels();
    // A page already reached gets an empty list, so claimed and total are both 0: the list hides
    // and the texts about the level show instead.
    const tasks = this.#curLv > lv ? Object.values(ServiceCenter.vipTaskService.userTaskMap) : [];
    const claimed = tasks.filter(task => task.claimed).length;
    const hasTasks = tasks.length > 0;
    this.listTasks.updateView(tasks);
    this.listTasks.node.visible = claimed < tasks.length;
    this.boxStage.visible = claimed === tasks.length;
    this.nodeUnVisible.visible = this.btnActivate.visible = hasTasks;
    this.boxHeading.visible = this.labelBest.visible = !hasTasks;
    this.labelPercent.text = `${claimed}/${tasks.length}`;
    // Without tasks the division would be 0/0, which is NaN; 2 claimed of 5 gives 0.4.
    this.barTasks.value = hasTasks ? claimed / tasks.length : 0;
    if (this.#curLv > lv) this.labelBest.text = lv === 0 ? LANG('vip.noCard') : '';
    else this.labelBest.text = this.#curLv === maxLv ? LANG('vip.max') : LANG('vip.had');
  }
}
