/*
 * Declares the rows for battle, catch and CG battle, with battleEntry for the UI views,
 * battleScene for the scenes, one popup and one map screen.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { battleEntry, battleScene, mapScreen, popup, WITHOUT_MAIN_UI } from '../location';

const { Battle, Gm } = LocationIds;
/**
 * The rows using the shorthand share this one object. A row that needs another key must copy it,
 * as the map screen does by spreading it before disabledMainCityBtn.
 */
const typeParam = WITHOUT_MAIN_UI;

/**
 * BattleMain and CGBattleMain share the path battle/BattleScene; the CG row sets its own name,
 * battle.CGBattleScene.
 */
export default defineTables({
  cfgLocation: [
    battleEntry(Gm.BattleTestView, 'battle/BattleTest'),
    battleEntry(Battle.CoreBattleUI, 'battle/CoreBattleUI', { typeParam }),
    battleScene(Battle.BattleMain, 'battle/BattleScene', { typeParam }),
    battleEntry(Battle.CoreCatchUI, 'battle/CoreCatchUI', { typeParam }),
    battleScene(Battle.CatchMain, 'battle/CatchScene', { typeParam }),
    popup(Battle.CoreCatchFailView, 'battle/CoreCatchFailView', {
      scriptName: 'game/module/battle/CoreCatchFailViewScript',
      sound: 'zylost.mp3',
    }),
    mapScreen(Battle.CoreBattleMapUIView, 'battle/CoreBattleMapUIView', {
      typeParam: { ...typeParam, disabledMainCityBtn: true },
    }),
    battleEntry(Battle.CGBattleUIView, 'battle/CGBattleUI', { typeParam }),
    battleScene(Battle.CGBattleMain, 'battle/BattleScene', { name: 'battle.CGBattleScene', typeParam }),
  ],
});
