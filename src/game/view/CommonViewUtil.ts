import type { Properties } from '@/config/rows/properties';
import type { ShopDefine } from '@/config/rows/shop';
import { registerName } from '@/core/byName';
import type { BattleType, GetHeroViewType } from '@/core/const/battle/battle';
import { type ItemRef, MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import type { SkillShowSource } from '@/core/const/views';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import type { Node } from '@/engine';
import type { msgBattle } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { BattleMapArgs } from '../module/battle/CoreBattleMapUIScript';
import type { SkillCondition } from '../module/common/CommonSkillLookUp2Script';
import { answerOf } from './answerOf';
import { buyTimes } from './buyTimes';
import { JumpUtil } from './JumpUtil';
import { LocationUtil } from './LocationUtil';
import { mainScreen } from './mainScreen';
import { type BattleEnd, playBattle } from './playBattle';
import * as shortage from './shortage';
import { showGain } from './showGain';
import type { ArgsOf, Opening } from './ViewArgs';
import { ViewUtil } from './ViewUtil';

const { Activity, Battle, Boss, Common, MainCity, Market, Pet } = LocationIds;
const MONEY_TREE = { actEnterId: 70105, actId: 21401 };

type Callback = () => void;

export interface BattleStart {
  battle: msgBattle.Battle;
  /** The map to fight on, where the map screen is switched for the battle. */
  map?: number;
  /** Switches the map screen even outside the main city. */
  forceMap?: boolean;
  battleFrom?: BattleType;
  /** Told whether the map screen was switched; the result is in the record. */
  endHandler?: (switchedMap: boolean) => void;
}

function open<Id extends number>(id: Id, ...opening: Opening<Id>): void {
  LocationUtil.shared.showLocationView(id, ...opening);
}

/** An opener that hands its popup's arguments on as they are. */
const opener =
  <Id extends number>(id: Id) =>
  (args: ArgsOf<Id>) =>
    open<number>(id, args as object);

async function playOnOwnMap(args: BattleMapArgs): Promise<BattleEnd> {
  const locations = LocationUtil.shared;
  const ground = Battle.CoreBattleMapUIView;
  for (const id of [Battle.CoreBattleUI, ground]) locations.removeLocationView(id);
  const end = await answerOf<BattleEnd>(tell =>
    locations.switchMapUI(ground, { ...args, endHandler: (_, end) => tell(end) }),
  );
  return end ?? (locations.isComing(ground) ? 'replaced' : 'over');
}

/** What many features need around spending and rewards: the shared popups, cost checks, battles and jumps. */
export class CommonViewUtil {
  /** By the `type` column of skills. */
  static readonly skillNames: readonly string[] = ['', '主动', '被动', '', '普攻'];

  static getCommonSkillTypeString(type: number): string {
    return CommonViewUtil.skillNames[type] ?? '';
  }

  // ---- costs

  static readonly verifyMaterialEnough = shortage.verifyMaterialEnough;
  static readonly goldEnoughTips = shortage.goldEnoughTips;
  static readonly diamondEnoughTips = shortage.diamondEnoughTips;
  static readonly coinEnoughTips = shortage.coinEnoughTips;
  static readonly showPropLackPanel = shortage.showPropLackPanel;
  static readonly showBuyTimesView = buyTimes;

  static showShopBuyView(shopData: ShopDefine, buyNum?: number, buyCb?: Callback): void {
    open(Common.ShopBuyView, { shopData, buyNum, buyCb });
  }

  static showCommonGoldTree(): void {
    Tips.shared.showTips(LANG('common.coinnotenough'));
    open(Activity.ActivityCommonListView, { ...MONEY_TREE });
  }

  // ---- rewards and results

  /** Answers once the player is back from it, however he has closed it, and at once where tips have told him. */
  static async showRewardPanel(args: Omit<ArgsOf<typeof Common.RewardPanel>, 'cb'>): Promise<void> {
    await showGain(Common.RewardPanel, args, [args.materials ?? []].flat());
  }

  static readonly showRewardPanel2 = opener(Common.RewardPanel2);
  static readonly showRewardReceiveView = opener(Common.CommonRewardReceiveView);
  static readonly showBattleResoutView = opener(Common.CommonBattleResultView);
  static readonly showBattleResoutView2 = opener(Common.CommonBattleResultView2);
  static readonly showArenaResultView = opener(Common.CommonArenaResultView);
  static readonly showReviveView = opener(Boss.BossReviveView);

  static showBattleFailView(cb?: Callback, second?: number): void {
    open(Common.CommonBattleFailView, { cb, second });
  }

  static showPassSucResultView(tips?: string, cb?: Callback): void {
    open(Common.CommonPassSucResultView, { tips, cb });
  }

  static showPassFailResultView(tips?: string, cb?: Callback): void {
    open(Common.CommonPassFailResultView, { tips, cb });
  }

  static showCommonGetHeroView(type: GetHeroViewType, heroId: number, cb?: Callback): void {
    open(Common.CommonGetHeroView, { type, heroId, cb, itemType: MaterialType.Hero });
  }

  static showCommonGetPetView(
    type: GetHeroViewType,
    heroId: number,
    more: { petCid?: number; cb?: Callback } = {},
  ): void {
    open(Common.CommonGetHeroView, { type, heroId, ...more, itemType: MaterialType.Pet });
  }

  static showCommonGetHeroFailView(cb?: Callback): void {
    open(Common.CommonGetHeroFailView, { cb });
  }

  // ---- information

  static readonly showCommonEquipInfoView = opener(Common.CommonEquipInfoView);
  static readonly showMarketItem = opener(Market.MarketItem);

  static showAwardPreview(titleStr: string, materials?: readonly ItemRef[], rewardId?: number): void {
    open(Common.CommonAwardPreview, { rewardId, materials, titleStr });
  }

  static showRuleTipsView(ruleId: number): void {
    open(Common.CommonRuleTipsView, { ruleId });
  }

  static showPropertyShowView(data: Properties): void {
    open(Common.CommonPropertyShowView, { data });
  }

  static showCommonSkillSimpleView(id: number, isShowYBg = false): void {
    open(Common.CommonSkillLookUpView, { id, isShowYBg });
  }

  static showCommonSkillSimple2View(id: number, ext?: SkillCondition, type?: SkillShowSource): void {
    open(Common.CommonSkillLookUp2View, { id, ext, type });
  }

  static showHeroSkillView(heroCid: number, skillId: number): void {
    open(Common.CommonHeroSkillLookUpView, { skillId, heroCid });
  }

  static showKillInfoTips(isSelfKill: boolean, name: string): void {
    open(Common.CommonKillInfoTipsView, { isSelfKill, name });
  }

  static showPlayerInfoView(uid: string): void {
    open(Common.CommonPlayerInfoView, { uid });
  }

  static showCommonEquipChangeView(type: MaterialType, part: number, seatId?: number): void {
    open(Pet.PetEquipChangeView, { type, part, seatId });
  }

  // ---- battles and jumps

  /** Shows a battle: over the present map, or on a map of its own when the player is in the main city. */
  static async showBattleMapUIView(start: BattleStart): Promise<BattleEnd> {
    const { battle, map, forceMap, battleFrom, endHandler } = start;
    const locations = LocationUtil.shared;
    const switchesMap = forceMap || locations.isLoctionOpen(MainCity.MainCityMapView);
    let end: BattleEnd;
    if (switchesMap) {
      end = await playOnOwnMap({ battleInfo: battle, map, battleFrom });
    } else {
      end = await playBattle({ battle, battleFrom });
      if (end === 'over') locations.removeLocationView(Battle.CoreBattleUI);
    }
    endHandler?.(switchesMap);
    return end;
  }

  /** Whether a new battle may start; if not, a tip says why. */
  static isCanEnterBattle(): boolean {
    const inCopy = LocationUtil.shared.isInCopy;
    const inBossFight = mainScreen()?.battleScene?.isBoss() ?? false;
    if (inCopy) Tips.shared.showTips(LANG('common.fubenFightTips'));
    else if (inBossFight) Tips.shared.showTips(LANG('common.enterbattledes'));
    return !inCopy && !inBossFight;
  }

  /** Takes the player where a row of the jump table leads; all dialogs close, unless he doesn't get there. */
  static async jumpToView(jumpId: number): Promise<void> {
    const steps = ServiceCenter.cfgService.coreContainer.getJumpInfoById(jumpId)?.cfgData.guide;
    if (!steps?.length) return;
    const { funcid } = steps[0];
    const locations = LocationUtil.shared;
    if (funcid && !locations.isFunOpened(funcid)) return;
    const dialogs = ViewUtil.shared.currentDialogs.toReversed();
    const close = (view: Node) => view.destroyed || ViewUtil.shared.removeView(view);
    // One that it leads to opens anew, on the page that is meant.
    const targets = steps.map(({ loc }) => loc && locations.getLocationView(loc));
    dialogs.filter(view => targets.includes(view)).forEach(close);
    if ((await JumpUtil.runAction(steps)) === 'arrived') dialogs.forEach(close);
  }
}

declare module '@/core/byName' {
  interface NamedClasses {
    CommonViewUtil: typeof CommonViewUtil;
  }
}
registerName('CommonViewUtil', CommonViewUtil);
