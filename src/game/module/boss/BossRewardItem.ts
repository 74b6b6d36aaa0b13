/*
 * Draws one drop as a material icon with a badge picked by the drop's mark. The caller hands the
 * whole drop to setParam, which settles the display flags, draws the icon and then the badge.
 */
import { DropMark } from '@/core/const/contest/boss';
import { Image, node, Script } from '@/engine';
import type { BossDrop } from '@/services/boss/BossUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

function badgeOf(mark: DropMark): string | undefined {
  if (mark === DropMark.Kill) return 'atlas/boss/tb_jisha.png';
  if (mark === DropMark.Sure) return 'atlas/boss/tb_bidiao.png';
  // Only the multiplied mark has two pictures; hasZhiZun is asked at each draw, so the badge
  // follows the player's present state.
  if (mark !== DropMark.Multiplied) return undefined;
  return ServiceCenter.playerService.userInfo.hasZhiZun()
    ? 'atlas/boss/tb_beishu.png'
    : 'atlas/boss/tb_beishu0.png';
}

/** One drop with its badge. */
export class BossRewardItem extends Script {
  item = node(MaterialIconSimpleScript);
  imageMark = node(Image);

  setParam({ material, icontype, isShowNum = true, isShowName = false }: BossDrop): void {
    // The flags are set first, so that they are in place when updataView draws.
    Object.assign(this.item, { isShowNum, isShowName });
    this.item.updataView(material);
    this.imageMark.skin = badgeOf(icontype);
    this.imageMark.visible = icontype !== DropMark.None;
  }
}
