/*
 * Declares the boss views: dialogs for the main, revive, reward, rank and inspire views, a prompt
 * for the tips and two map screens. The main dialog is tied to BossFunction.Vip and passes tab 0
 * in args.
 */
import { BossFunction } from '@/core/const/contest/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog, mapScreen, prompt, WITHOUT_MAIN_UI } from '../location';

const { Boss } = LocationIds;

/**
 * Both map screens copy WITHOUT_MAIN_UI before adding disabledMainCityBtn, which leaves the shared
 * constant as it was. On BossReviveView, m: undefined is a present key: in an object spread it
 * overrides an earlier value, whereas a missing key would not.
 */
export default defineTables({
  cfgLocation: [
    dialog(Boss.BossMainView, 'boss/BossMainView', {
      funId: BossFunction.Vip,
      sound: 'hit.mp3',
      args: { tab: 0 },
    }),
    dialog(Boss.BossShenyuMainView, 'boss/ShenyuBossMainView'),
    dialog(Boss.WorldBossReviveView, 'boss/WorldBossReviveView'),
    prompt(Boss.BossTipsView, 'boss/BossTips'),
    mapScreen(Boss.BossMapUIView, 'boss/BossMapUIView', {
      typeParam: { ...WITHOUT_MAIN_UI, disabledMainCityBtn: true },
    }),
    mapScreen(Boss.SectBossMapUIView, 'boss/SectBossMapUIView', {
      typeParam: { ...WITHOUT_MAIN_UI, disabledMainCityBtn: true },
    }),
    dialog(Boss.SectBossRewardView, 'boss/SectBossRewardView'),
    dialog(Boss.SectBossHurtRankView, 'boss/SectBossHurtRankView'),
    dialog(Boss.BossInspireView, 'boss/BossInspireView'),
    dialog(Boss.BossRewardView, 'boss/BossRewardView'),
    dialog(Boss.BossReviveView, 'boss/BossReviveView', { typeParam: { m: undefined } }),
  ],
});
