/*
 * Shows the result of one knockout match, passed in whole through the window's arguments, so the
 * match itself needs no request. The attacker is side 0 and the defender side 1, and the score,
 * names and heads all keep this order.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { Image, Label, node, nodes } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { msgWudaohui } from '@/generated/messages';
import { gamesWon } from '@/services/wudaohui/winnerOf';
import { askPlayer } from '../kit/askPlayer';
import { headPictureOf } from '../main/heads';

interface ReportArgs {
  math: msgWudaohui.Match;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Wudaohui.WudaohuiReportView]: ReportArgs;
  }
}

/** The window is as high as its games: three to five. */
const HEIGHT = { around: 302, row: 108 };

/** A match of the knockout: its two sides and its games. */
export class WudaohuiReportScript extends ViewScriptBase<ReportArgs> {
  heads = nodes(Image);
  names = nodes(Label);
  labelWins = node(Label);
  gameList = node(CustomListScript<msgWudaohui.Log>);

  override onEnable(): void {
    const { math } = this.args;
    const sides = [math.attUid, math.defUid];
    // Gives a score such as "3 : 1", attacker first.
    this.labelWins.text = sides.map(uid => gamesWon(math, uid)).join(' : ');
    for (const [side, uid] of sides.entries())
      askPlayer(this.names[side], uid, { nick: true, head: true, leadid: true }, player => {
        this.names[side].text = player.nick;
        this.heads[side].skin = headPictureOf(player);
      });
    // Three games make 302 + 3 * 108 = 626 high, five make 842.
    this.node.height = HEIGHT.around + HEIGHT.row * math.logs.length;
    this.gameList.setParam(math.logs);
  }
}
