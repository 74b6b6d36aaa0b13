/*
 * Draws the banner and the pack list of the flash sale whose activity id the window was opened
 * with. The look comes from the sale's resource row and the packs from their own table, so a
 * missing look still leaves the list filled.
 */
import type { Act44Define } from '@/config/rows/activityTypes';
import { bigImage } from '@/config/rows/paths';
import { ActType } from '@/core/const/activity/activity';
import type { LocationIds } from '@/core/const/LocationIds';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { Image, Label, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type ActivityViewArgs, ActivityViewBase } from '../ActivityViewBase';

/** The packs of one flash sale. */
export class XsmsPackMainViewScript extends ActivityViewBase {
  protected readonly actType = ActType.ActType44;

  imageBg = node(Image);
  bannerTitle = node(Label);
  rows = node(CustomListScript<Act44Define>);

  protected draw(): void {
    const { activityService, cfgService } = ServiceCenter;
    const look = cfgService.activityContainer.getAct44resDefine(this.actId)?.cfgData;
    this.imageBg.skin = look && bigImage(look.res);
    this.bannerTitle.text = look?.name ?? '';
    this.rows.updateView(cfgService.activityContainer.getAct44Defines(this.actId));
    // Sent on each draw and after the list is filled; the sale rows in the window behind listen
    // for it and work out their red dots again.
    activityService.dispatchEvent(ActivityServiceEvents.Activity44Click, this.actId);
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.XsmsBuyMainView]: ActivityViewArgs;
  }
}
