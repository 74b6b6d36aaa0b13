/*
 * Fills one row of a list of copies from its config row, and turns a tap on its button into a
 * fight or a sweep. The lord's picture, name and rewards are written when the row gets its data,
 * while the state of the tries is redrawn by itself whenever a pass or a times event arrives.
 * Nothing about tries is stored here: passed, free and price are read anew from the services each
 * time, so the display and the tap follow the same rules.
 */
import type { DailyDungeonDefine } from '@/config/rows/copy';
import { COPY_WINDOW, CopyMap, CopyTab } from '@/core/const/adventure/copy';
import { MaterialCopyEvents } from '@/core/events/adventure/MaterialCopyEvents';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Button, Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { checkAndPay, followPrice, ingots } from '@/game/view/shortage';
import { ServiceCenter } from '@/services/ServiceCenter';
import { fightAwayFrom } from '../../battle/fightAwayFrom';
import { MaterialListScript } from '../../material/MaterialListScript';

/** One material copy: its free try, then its paid ones, fought or swept. */
export class MaterialCopyItemScript extends ListItemBase<DailyDungeonDefine> {
  imageLord = node(Image);
  labelName = node(Label);
  rewards = node(MaterialListScript);
  labelLock = node(Label);
  btnBattle = node(Button);
  redDot = node(Node);
  boxPaid = node(Node);
  labelTimes = node(Label);
  labelCost = node(Label);

  override onEnable(): void {
    this.onClick(this.btnBattle, this.#onBattle);
    this.listen(
      ServiceCenter.materialCopyService,
      MaterialCopyEvents.MaterialCopyPassIdChange,
      this.#showTries,
    );
    this.listen(ServiceCenter.timesService, TimesServiceEvents.RefreshTimes, this.#showTries);
  }

  override updateItem(): void {
    const { name, des, reward, monsters } = this.data.cfgData;
    this.imageLord.skin = ServiceCenter.cfgService.materialContainer.getHeroDefine(
      monsters[0],
    )?.iconCurclePath;
    this.labelName.text = name;
    this.labelLock.text = des;
    this.rewards.updateReward(reward);
    this.#showTries();
  }

  get #isPassed(): boolean {
    return ServiceCenter.materialCopyService.getMaterialCopyPassIds().includes(this.data.cfgData.id);
  }

  get #isFree(): boolean {
    return ServiceCenter.materialCopyService.materialCopyInfoById(this.data.cfgData.id);
  }

  /**
   * The price depends on how many times are already on record under the pay id; with no record
   * yet, the count is 0.
   */
  get #price(): number {
    return this.data.getCost(ServiceCenter.timesService.getTimesById(this.data.cfgData.pay)?.num ?? 0);
  }

  /**
   * Free and paid states exclude each other: a free try lights the red dot and hides the paid box,
   * which otherwise shows only while the copy is open.
   */
  #showTries(): void {
    const { timesService } = ServiceCenter;
    const { pay } = this.data.cfgData;
    const isOpen = this.data.isOpen();
    this.labelLock.visible = !isOpen;
    this.btnBattle.visible = isOpen;
    this.btnBattle.caption = this.#isPassed ? LANG('common.saodang') : LANG('common.wztz');
    followPrice(this.btnBattle, this.#isFree ? undefined : ingots(this.#price));
    this.redDot.visible = this.#isFree;
    this.boxPaid.visible = isOpen && !this.#isFree;
    this.labelTimes.text = `${LANG('common.subNumDec')}:${timesService.getSubNumById(pay)}/${timesService.getTimesMax(pay)}`;
    this.labelCost.text = this.#price;
  }

  async #onBattle(): Promise<void> {
    const { materialCopyService: copies, timesService } = ServiceCenter;
    const { id, pay } = this.data.cfgData;
    // Whether to sweep or fight is decided when this runs, not when it is created.
    const act = () => (this.#isPassed ? copies.dailydungeonSaodang(id) : fight(id));
    // A free try comes first and so skips both the limit and the payment. The limit is checked
    // before paying, so that no ingots are asked for with 0 tries left.
    if (this.#isFree) await act();
    else if (timesService.getSubNumById(pay) === 0) Tips.shared.showTips(LANG('arena.battleNumTips'));
    else await checkAndPay(ingots(this.#price), act);
  }
}

async function fight(id: number): Promise<void> {
  const reply = await ServiceCenter.materialCopyService.dailydungeonBattle(id);
  // Without a reply there is no battle to show, and the player stays where they are.
  if (!reply) return;
  const { battle, awards } = reply;
  await fightAwayFrom(COPY_WINDOW, { battle, awards, map: CopyMap.Material }, { tab: CopyTab.Material });
}
