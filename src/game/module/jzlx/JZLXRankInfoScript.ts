/*
 * Shows a ranking that its opener hands over, with no query of its own. The same list serves sects
 * and members; isSect chooses only the title, while the names depend on the fields of each row.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { NumberUtil } from '@/core/util/NumberUtil';
import { Label, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import type { Standing } from './sub/JZLXSignupSimpleItemScript';
import { WarWindowBase } from './WarWindowBase';

export interface FightRankArgs {
  isSect: boolean;
  data: readonly { rank: number; score: number; sectName?: string; nick?: string }[];
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.JZLX.JZLXRankInfoView]: FightRankArgs;
  }
}

/** The sects of a fight, or the own sect's members in it. */
export class JZLXRankInfoScript extends WarWindowBase<FightRankArgs> {
  labTitleName = node(Label);
  panelList = node(CustomListScript<Standing>);

  override onEnable(): void {
    const { isSect, data = [] } = this.args;
    this.labTitleName.text = isSect ? LANG('jzlx.ranktitledes2') : LANG('jzlx.ranktitledes1');
    // A row's sectName comes before its nick, and a row with neither gets an empty name. The order
    // and the ranks are kept as given.
    this.panelList.setParam(
      data.map(({ rank, sectName, nick = '', score }) => ({
        rank,
        name: sectName ?? nick,
        value: NumberUtil.num2Str(score),
      })),
    );
  }
}
