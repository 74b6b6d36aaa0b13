/*
 * Shows what one stretch of idle fighting brought: its length, chapter, resources, equipment by
 * quality and refining stones, beside the extra that the card adds. The figures are read from the
 * story service's hook each time the window is enabled, and the window declines to open without
 * one. The button leads to the card and is hidden from players who own it.
 */
import { bigPhoto } from '@/config/rows/paths';
import { type ItemRef, MaterialType, Quality, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { DateUtil } from '@/core/util/DateUtil';
import { Image, Label, Node, node, nodes } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

/** In the order of their lines. */
const RESOURCES = [ResourceId.Exp, ResourceId.Coin, ResourceId.HeroExp];
const REFINE_STONE = 120000013;
const { Equip, PetEquip, FabaoEquip, WingEquip, MountEquip } = MaterialType;
const EQUIPMENT_KINDS = [Equip, PetEquip, FabaoEquip, WingEquip, MountEquip];

/**
 * Takes the last entry of that id without adding up duplicates; an id that is absent reads 0.
 */
const countOf = (items: readonly ItemRef[], id: number) => items.findLast(item => item.id === id)?.n ?? 0;

function piecesOf(items: readonly ItemRef[], quality: Quality): number {
  // An item that its service does not know has no quality and is not counted.
  const isOfQuality = ({ t, id }: ItemRef) =>
    EQUIPMENT_KINDS.includes(t) &&
    ServiceCenter.getMaterialService(t)?.getMaterialById(id)?.cfgData.qual === quality;
  return items.filter(isOfQuality).reduce((sum, { n }) => sum + n, 0);
}

/** What the idle fights earned while the player was away. */
export class OffLineRewardScript extends ViewScriptBase {
  imageRest = node(Image);
  labelTime = node(Label);
  labelMap = node(Label);
  gainLabels = nodes(Label);
  cardLabels = nodes(Label);
  labelGreen = node(Label);
  labelBlue = node(Label);
  labelSmelted = node(Label);
  btnActivate = node(Node);

  protected override prepare(): boolean {
    // onEnable reads the hook without a check of its own and depends on this one.
    return ServiceCenter.mainCopyService.hook !== undefined;
  }

  override onAwake(): void {
    this.onClick(this.btnActivate, async () => {
      const card = LocationUtil.shared.showLocationView(LocationIds.Zhizun.ZhizunCardMainView);
      // The reward stays open unless the wait for the card's window ends in a truthy answer.
      if (await this.whileEnabled(card)) this.close();
    });
  }

  override onEnable(): void {
    const { mainCopyService, playerService, cfgService } = ServiceCenter;
    const { hookTime, chapterId, hookAwards, decomposeAwards, zhizunAwards } = mainCopyService.hook!;
    const time = DateUtil.formartSec(Math.floor(hookTime / DateUtil.TimeSecond));
    this.imageRest.skin = bigPhoto(`bg_offline${playerService.userInfo.leadid}`);
    // A whole day, 86,400,000 ms, has to read 24:00:00 even when the formatter wraps it round to
    // zero.
    this.labelTime.text = time === '00:00:00' ? '24:00:00' : time;
    this.labelMap.text = cfgService.copyContainer.getStoryChapterDefine(chapterId)?.cfgData.name ?? '';
    for (const [line, id] of RESOURCES.entries()) {
      // The labels are matched by position, so their order in the layout must be that of
      // RESOURCES.
      this.gainLabels[line].text = String(countOf(hookAwards, id));
      this.cardLabels[line].text = `+${countOf(zhizunAwards, id)}`;
    }
    this.labelGreen.text = `×${piecesOf(hookAwards, Quality.Green)}`;
    this.labelBlue.text = `×${piecesOf(hookAwards, Quality.Blue)}`;
    this.labelSmelted.text = `×${countOf(decomposeAwards, REFINE_STONE)}`;
    this.btnActivate.visible = !playerService.userInfo.hasZhiZun();
  }
}
