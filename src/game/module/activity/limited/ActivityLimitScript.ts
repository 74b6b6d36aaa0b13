/*
 * Draws the limited activities that share one page: the activity's type picks the banner, the note
 * and whether its rows go to the list of offers or of claims. Just one of the two lists is visible
 * at a time.
 */
import type { LimitedDefine } from '@/config/rows/activityTypes';
import { bigPhoto } from '@/config/rows/paths';
import { ActType } from '@/core/const/activity/activity';
import { LANG } from '@/core/text/LANG';
import { Image, Label, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PurseScript } from '../../kit/PurseScript';
import { ActivityBaseScript } from '../ActivityBaseScript';

/** By type. A hunt's picture is in its row. */
const FACES: Record<number, { picture?: string; note: () => string; sells?: boolean }> = {
  [ActType.ActType40]: { picture: 'bg_xxhl', note: () => LANG('activity.actlimitgifts'), sells: true },
  [ActType.ActType41]: { picture: 'bg_xxdh', note: () => LANG('activity.actlimitexchange'), sells: true },
  [ActType.ActType42]: { picture: 'bg_xxlc', note: () => LANG('activity.actlimittotals') },
  [ActType.ActType43]: { note: () => LANG('activity.actlimithunts') },
};

/** The four limited activities that are lists: two of offers, two of claims. */
export class ActivityLimitScript extends ActivityBaseScript {
  imageBanner = node(Image);
  bannerTitle = node(Label);
  bannerNote = node(Label);
  purse = node(PurseScript);
  rows = node(CustomListScript<LimitedDefine>);
  offers = node(CustomListScript<LimitedDefine>);

  protected override draw(): void {
    const tables = ServiceCenter.cfgService.activityContainer;
    const { type, name } = tables.getActivityDefine(this.actId)!.cfgData;
    // A type without an entry in FACES throws at this point, so a new one needs its face first.
    const { picture, note, sells = false } = FACES[type];
    const entries = tables.getActLimitDefines(this.actId) ?? [];
    // Types without a fixed picture take it from their activity's row.
    this.imageBanner.skin = bigPhoto(picture ?? tables.getAct43Define(this.actId)!.cfgData.res);
    this.bannerTitle.text = name;
    this.bannerNote.text = note();
    // The purse follows the cost of the first ware, so it shows what the exchange takes; for the
    // other types it gets undefined.
    this.purse.show(type === ActType.ActType41 ? entries[0]?.cfgData.cost : undefined);
    this.offers.node.visible = sells;
    this.rows.node.visible = !sells;
    // The hidden list isn't updated and keeps its old rows.
    (sells ? this.offers : this.rows).updateView(entries);
  }
}
