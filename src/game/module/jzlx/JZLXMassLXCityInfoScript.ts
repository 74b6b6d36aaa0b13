/*
 * Shows which server holds the hall and lists the progress of the others. The board is fetched and
 * sorted before the window opens, then split by the holder's sid: the holder's rank becomes a
 * medal, the other rows form the list. A button leads to the holder's island unless the own server
 * is the holder.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewUtil } from '@/game/view/ViewUtil';
import type { msgJuezhanlingxiao } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { medalOf } from '../kit/RankRowBase';
import type { Standing } from './sub/JZLXSignupSimpleItemScript';
import { WarWindowBase } from './WarWindowBase';

/** Who holds the Lingxiao hall, and how far the others have come. */
export class JZLXMassLXCityInfoScript extends WarWindowBase {
  panelList = node(CustomListScript<Standing>);
  imageBattle = node(Node);
  labDes2 = node(Node);
  ImageOccpy = node(Node);
  labDes3 = node(Label);
  /** The holder's place, which the list leaves out. */
  imageRank = node(Image);

  #progress: readonly msgJuezhanlingxiao.OccupyProgressLeaderboard[] = [];

  protected override async prepare(): Promise<boolean> {
    const reply = await ServiceCenter.jzlxService.juezhanlingxiaoOccupyProgressLeaderboard();
    // toSorted makes a sorted copy and leaves the reply's own list as it came.
    this.#progress = reply?.occupyProgressLeaderboard.toSorted((a, b) => a.rank - b.rank) ?? [];
    // An empty board still opens the window; only a missing reply refuses it.
    return reply !== undefined;
  }

  override onEnable(): void {
    const { lingxiaoOccupy: holder, mainSid } = ServiceCenter.jzlxService.getJzlxInfo();
    // Without a holder this compares with undefined, so no row matches and all of them stay in the
    // list.
    const holds = ({ sid }: { sid: string }) => sid === holder?.sid;
    const challengers = this.#progress.filter(row => !holds(row));
    this.panelList.setParam(
      challengers.map(({ rank, sid, score }) => ({
        rank,
        name: sid,
        value: `${score}%`,
        isOwn: sid === mainSid,
      })),
    );
    this.labDes2.visible = holder?.sid === mainSid;
    this.imageBattle.visible = !this.labDes2.visible;
    this.ImageOccpy.visible = holder !== undefined;
    // Rank 0 stands in when the board has no row of the holder.
    this.imageRank.skin = medalOf(this.#progress.find(holds)?.rank ?? 0);
    this.labDes3.text = `${LANG('jzlx.occpydec')}：${holder?.sid ?? ''}`;
    this.onClick(this.imageBattle, this.#toHolder);
  }

  #toHolder(): void {
    // Read again at the click, since the hall may have changed hands while the window was open.
    const holder = ServiceCenter.jzlxService.getJzlxInfo().lingxiaoOccupy;
    if (!holder) return;
    ViewUtil.shared.removeAllDialog();
    LocationUtil.shared.showLocationView(LocationIds.JZLX.JZLXCityMainView, { sid: holder.sid });
  }
}
