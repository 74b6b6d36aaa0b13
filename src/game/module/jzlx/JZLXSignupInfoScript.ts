/*
 * Shows two ranked lists in one panel and swaps them, with their title, by tab. Both are read from
 * `jzlxService` once on enabling and no query is sent from here, so the sign-up query must have
 * been answered before the window opens.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Label, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { JzlxUtil } from '@/services/jzlx/JzlxUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';
import { byPower } from './byPower';
import type { Standing } from './sub/JZLXSignupSimpleItemScript';
import { WarWindowBase } from './WarWindowBase';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.JZLX.JZLXSignupInfoView]: { tab?: number };
  }
}

/**
 * Index of the members' tab; any other index shows the sects.
 */
const MEMBERS = 0;

/** The members and sects that the own server sends, as the last sign-up query told them. */
export class JZLXSignupInfoScript extends WarWindowBase<{ tab?: number }> {
  boxTab = node(TabsScript);
  labTitleName = node(Label);
  panelList = node(CustomListScript<Standing>);

  override onEnable(): void {
    const { jzlxService, playerService } = ServiceCenter;
    const { members, sects } = jzlxService.getSignupInfo();
    this.boxTab.open(this.args.tab, tab => {
      this.labTitleName.text = tab === MEMBERS ? LANG('jzlx.ranktitledes1') : LANG('jzlx.ranktitledes2');
      // The own row is found by comparing text, so an undefined sect name marks no row.
      this.panelList.setParam(
        tab === MEMBERS
          ? byPower(members, 'nick', playerService.userInfo.nick)
          : byPower(sects, 'name', JzlxUtil.ownSectName()),
      );
    });
  }
}
