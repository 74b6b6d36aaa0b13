/** What a click on an element leads to, once the role is near enough. */
import { DRAGON_KING_PALACE } from '@/core/const/adventure/copy';
import { LocationIds } from '@/core/const/LocationIds';
import { SceneEventKey } from '@/core/events/adventure/SceneEventKey';
import { LANG } from '@/core/text/LANG';
import { AlertAnswer, AlertUtil } from '@/game/view/AlertUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { SceneEventDispatcher } from '@/services/map/SceneEventDispatcher';
import { ServiceCenter } from '@/services/ServiceCenter';
import { showFight } from '../../battle/showFight';
import { GameLayerScript } from '../../GameLayerScript';
import type { SceneElementVo } from '../element/SceneElementVo';

const OTHER_PALACES = 8;

/** Opens the NPC's window, sends its event, and reports the visit. */
export function actOnNpc(vo: SceneElementVo): void {
  const { cfgNpc: row, customData: record } = vo;
  // An element without an NPC row gets no window, no event and no visit report.
  if (!row) return;
  const { loc, evt, param } = row.cfgData.openParam ?? {};
  // The uid and id are written last, so they win over keys of the same name in the row's param.
  // Where there is a record, the hero is the record's, even if its heroCid is 0.
  const args = { ...param, heroId: record ? record.heroCid : row.cfgData.heroId, uid: vo.uid, id: vo.id };

  if (loc && vo.isExit() && skipsPalaces(loc, param)) {
    AlertUtil.show(LANG('longgong.cantPassTips'), {
      handler: answer => answer === AlertAnswer.Ok && LocationUtil.shared.showLocationView(loc, args),
    });
    // Leaves before the event and the visit report, so neither follows, whatever the answer; Ok
    // merely opens the window.
    return;
  }
  if (loc) LocationUtil.shared.showLocationView(loc, { ...args, huntsId: record?.huntsId });
  if (evt)
    SceneEventDispatcher.shared.handlerEvent(evt, { ...args, isWudaohuiRobot: record?.isWudaohuiRobot });
  ServiceCenter.taskService.visitNpc(row.cfgData.id);
}

/** The way to the dragon king forfeits what the palaces that weren't searched hold. */
function skipsPalaces(loc: number, param: Record<string, unknown> | undefined): boolean {
  if (loc !== LocationIds.Treasure.TreasureMapUIView || param?.lgId !== DRAGON_KING_PALACE) return false;
  // Missing info counts as no palace passed. With 7 passed the question is put, since 7 is less
  // than 8; with 8 the window opens straight away.
  return (ServiceCenter.treasureService.getLonggongInfo()?.passIds.length ?? 0) < OTHER_PALACES;
}

export async function challengePlayer(uid: string): Promise<void> {
  const reply = await ServiceCenter.mapService.requestBattle(uid);
  // Without a reply, or without a game layer to show it on, no fight is shown.
  if (reply && GameLayerScript.shared) await showFight(GameLayerScript.shared, reply);
}

export function announcePlayerClick({ uid, cfgData }: SceneElementVo): void {
  SceneEventDispatcher.shared.handlerEvent(SceneEventKey.ClickPlayer, { uid, sectName: cfgData?.sectName });
}
