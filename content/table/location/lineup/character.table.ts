/*
 * Declares the windows of the General and Partner id groups as dialogs, except for the talent info
 * and partner info popups.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { dialog, popup } from '../location';

const { General, Partner } = LocationIds;

/**
 * PartnerHetiView and PartnerJibanView have separate funIds, 2020012 and 2020011, while
 * PartnerHetiSelectView has none. Id key and path can differ in spelling, as with
 * GeneralZhuangsheng and general/GeneralZhuanSheng.
 */
export default defineTables({
  cfgLocation: [
    dialog(General.GeneralView, 'general/GeneralView'),
    dialog(General.GeneralPartnerUpgrade, 'general/GeneralPartnerUpgrade'),
    dialog(General.GeneralZhuangsheng, 'general/GeneralZhuanSheng'),
    dialog(General.GeneralExpRefiningView, 'general/GeneralExpRefining'),
    popup(General.GeneralTalentInfo, 'general/GeneralTalentInfo', { typeParam: { m: 0 } }),

    dialog(Partner.PartnerMainView, 'partner/PartnerMainView'),
    popup(Partner.PartnerInfoView, 'partner/PartnerInfoView'),
    dialog(Partner.PartnerAwakeView, 'partner/PartnerAwakeView'),
    dialog(Partner.PartnerHetiView, 'partner/PartnerHetiView', { funId: 2020012 }),
    dialog(Partner.PartnerHetiSelectView, 'partner/PartnerHetiSelectView'),
    dialog(Partner.PartnerJibanView, 'partner/PartnerJibanView', { funId: 2020011 }),
  ],
});
