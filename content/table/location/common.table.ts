/*
 * Declares the rows for the material info popups and the common windows: results, previews, skill
 * lookups, tips, shopping and rewards. Option objects kept in constants above the table are handed
 * to several rows, so one edit there reaches each row that names the constant.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../defineTables';
import { dialog, popup } from './location';

const { Common, Material } = LocationIds;

/**
 * Reaches four rows, not just battle results: CommonAwardPreview uses it too, next to the two
 * battle result dialogs and CommonPassSucResultView.
 */
const won = { sound: 'win.mp3' };
/**
 * Used by CommonBattleFailView and CommonPassFailResultView; CommonGetHeroFailView passes no
 * options and so does not follow changes here.
 */
const lost = { sound: 'lost.mp3' };
/** The mask catches taps but dims nothing. */
const undimmed = { typeParam: { m: 0 } };

/**
 * Several id keys differ from the last part of the path, so search for both: ShopBuyView maps to
 * CommonShoppingTips, PropLackView to CommonPropLackTips and RewardPanel to CommonRewardTips.
 */
export default defineTables({
  cfgLocation: [
    popup(Material.MaterialSimpleInfoView, 'material/MaterialSimpleInfoView'),
    popup(Material.MaterialEquipSimpleInfoView, 'material/MaterialEquipSimpleInfoView'),
    popup(Material.MaterialPetSimpleInfoView, 'material/MaterialPetSimpleInfoView'),

    dialog(Common.CommonBattleResultView, 'common/CommonBattleResultView', won),
    dialog(Common.CommonBattleResultView2, 'common/CommonBattleResultView2', won),
    dialog(Common.CommonArenaResultView, 'common/CommonArenaResultView'),
    popup(Common.CommonBattleFailView, 'common/CommonBattleFailView', lost),
    popup(Common.CommonPassSucResultView, 'common/CommonPassSucResultView', won),
    popup(Common.CommonPassFailResultView, 'common/CommonPassFailResultView', lost),
    popup(Common.CommonGetHeroFailView, 'common/CommonGetHeroFailView'),
    dialog(Common.CommonActivityResultView, 'common/CommonActivityResultView'),

    popup(Common.CommonAwardPreview, 'common/CommonAwardPreview', won),
    popup(Common.CommonGetHeroView, 'common/CommonGetHeroView', { sound: 'zywin.mp3' }),
    popup(Common.CommonSkillLookUpView, 'common/CommonSkillLookUpView'),
    popup(Common.CommonSkillLookUp2View, 'common/CommonSkillLookUp2View'),
    popup(Common.CommonHeroSkillLookUpView, 'common/CommonHeroSkillLookUpView'),
    popup(Common.CommonKillInfoTipsView, 'common/CommonKillInfoTips', undimmed),
    popup(Common.CommonPlayerInfoView, 'common/CommonPlayerInfoView'),
    popup(Common.CommonPropertyShowView, 'common/CommonPropertyShowView'),
    popup(Common.CommonRuleTipsView, 'common/CommonRuleTipsView', undimmed),

    popup(Common.ShopBuyView, 'common/CommonShoppingTips'),
    popup(Common.PropLackView, 'common/CommonPropLackTips'),

    popup(Common.RewardPanel, 'common/CommonRewardTips'),
    popup(Common.CommonRewardReceiveView, 'common/CommonRewardReceiveView'),
    dialog(Common.RewardPanel2, 'common/CommonRewardTips2', { name: 'common.CommonRewardTips' }),
  ],
});
