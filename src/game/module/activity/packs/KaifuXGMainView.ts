/*
 * Draws one list from the rows that the table holds for the view's activity id. It keeps no copy
 * of them, so each draw looks the rows up again and hands them to the list.
 */
import type { Act17Define } from '@/config/rows/activityTypes';
import { ActType } from '@/core/const/activity/activity';
import type { LocationIds } from '@/core/const/LocationIds';
import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type ActivityViewArgs, ActivityViewBase } from '../ActivityViewBase';

/** What a new server sells for diamonds. */
export class KaifuXGMainView extends ActivityViewBase {
  rows = node(CustomListScript<Act17Define>);

  protected readonly actType = ActType.ActType17;

  protected draw(): void {
    this.rows.updateView(ServiceCenter.cfgService.activityContainer.getAct17Defines(this.actId));
  }
}

/**
 * Declaration merging ties this location to its argument type.
 */
declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.KaifuXGMainView]: ActivityViewArgs;
  }
}
