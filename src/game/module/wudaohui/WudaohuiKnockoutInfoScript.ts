/*
 * Draws the knockout bracket from the rounds held by the tournament service. The position of a
 * node in its list is its only link to the data: plates, names and winner lines are numbered by
 * side, report buttons by match, and matchAt and uidAt turn these numbers into a match and a
 * participant. A change of the knockout redraws everything, a change of the king just the king.
 */
import { KNOCKOUT_PLAYERS } from '@/core/const/contest/wudaohui';
import { LocationIds } from '@/core/const/LocationIds';
import { WudaohuiServiceEvents as Events } from '@/core/events/contest/WudaohuiServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, nodes } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { msgWudaohui } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { winnerOf } from '@/services/wudaohui/winnerOf';
import { askPlayer } from '../kit/askPlayer';
import { headPictureOf } from '../main/heads';
import { WudaohuiOperateScript } from './sub/WudaohuiOperateScript';
import { WudaohuiTabBaseScript } from './WudaohuiTabBaseScript';

/** The bracket. Its fifteen matches are counted round by round, and match k has the sides 2k and 2k + 1. */
export class WudaohuiKnockoutInfoScript extends WudaohuiTabBaseScript {
  plates = nodes(Node);
  names = nodes(Label);
  winnerLines = nodes(Node);
  reportButtons = nodes(Node);
  imageKing = node(Image);
  labelKing = node(Label);
  operate = node(WudaohuiOperateScript);

  override onAwake(): void {
    for (const [side, plate] of this.plates.entries()) this.onClick(plate, () => this.#showMenu(side));
    for (const [match, button] of this.reportButtons.entries()) this.onClick(button, () => showReport(match));
  }

  override onEnable(): void {
    this.listen(ServiceCenter.wudaohuiService, Events.WudaohuiChangeKnockoutEvent, this.updateView);
    this.listen(ServiceCenter.wudaohuiService, Events.WudaohuiChangeKingUidEvent, this.#drawKing);
    this.updateView();
  }

  override updateView(): void {
    for (const [side, label] of this.names.entries())
      askPlayer(label, uidAt(side), { nick: true }, ({ nick }) => {
        label.text = nick;
      });
    // An undrawn match has neither winner nor sides, and comparing the two would light its lines;
    // hence the test for undefined first.
    for (const [side, line] of this.winnerLines.entries()) {
      const match = matchAt(side >> 1);
      line.visible = match !== undefined && winnerOf(match) === uidAt(side);
    }
    this.#drawKing();
  }

  /**
   * The empty name and the default picture are set first, so they stand until the player's data
   * arrives and remain if the place is vacant.
   */
  #drawKing(): void {
    this.labelKing.text = '';
    this.imageKing.skin = 'atlas/jjc/pic_champion1.png';
    askPlayer(
      this.imageKing,
      ServiceCenter.wudaohuiService.info.kingUid,
      { nick: true, head: true, leadid: true },
      king => {
        if (king.nick === LANG('arena.vacant')) return;
        this.labelKing.text = king.nick;
        this.imageKing.skin = headPictureOf(king);
      },
    );
  }

  /** Beside the name, towards the middle. */
  #showMenu(side: number): void {
    const { x, y, width, height } = this.plates[side];
    const uid = uidAt(side);
    // Plates of the first half open the menu at their right edge, the others at their left: a
    // plate at x 100 with width 120 puts it at 220.
    const left = side < KNOCKOUT_PLAYERS / 2 ? x + width : x - this.operate.node.width;
    if (uid) this.operate.updateView(uid, { x: left, y: y + height / 2 });
  }
}

/** None until its round is drawn. */
function matchAt(index: number): msgWudaohui.Match | undefined {
  return ServiceCenter.wudaohuiService.info.rounds.flatMap(round => round?.maths ?? [])[index];
}

/**
 * Side 5 belongs to match 5 >> 1 = 2, and being odd it is the defender; side 4 is the attacker of
 * the same match.
 */
function uidAt(side: number): string | undefined {
  return matchAt(side >> 1)?.[side % 2 === 0 ? 'attUid' : 'defUid'];
}

function showReport(index: number): void {
  const math = matchAt(index);
  // A match that is drawn but has no games yet gets the same tip as one that is not drawn.
  if (math?.logs.length)
    LocationUtil.shared.showLocationView(LocationIds.Wudaohui.WudaohuiReportView, { math });
  else Tips.shared.showTips(LANG('wudaohui.notBegun'));
}
