/*
 * Gives sample arguments for the windows that show information, under names such as full, empty
 * and long, and refused for arguments that shouldn't get a window. Each sample is a function, so
 * tables and the player's data are read when a sample is used, not when the module loads. The
 * closing satisfies checks the whole against WindowSamples and still keeps the exact types.
 */
import { PROPERTY_KEYS } from '@/config/rows/properties';
import { GetHeroViewType } from '@/core/const/battle/battle';
import { MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { SkillShowSource } from '@/core/const/views';
import type { WindowSamples } from '@/game/view/ViewArgs';
import { ServiceCenter } from '@/services/ServiceCenter';
import { LONG_NAME, manyRows, sampleItems, twoRows } from '../material/testing/sampleItems';

const { Common } = LocationIds;
const { partner, fox, net, stones, coins, mountGear } = sampleItems;
const NORMAL_ATTACK = 1000001;
const THUNDER = 2000603;
const PASSIVE = 3000102;
/** The strongest and the weakest robot of the local world's home server. */
const ROBOTS = { first: '9010000', last: '9010059' };

/**
 * The assertion holds only for ids that the system shop's table has.
 */
const offer = (id: number) => ServiceCenter.cfgService.shopContainer.getSystemShopDefine(id)!;

const LONG_RULE =
  "每轮开赛前可竞猜<span style='color:#5b9014'>1次</span>，猜中者的奖励在本轮结束后由邮件发放，猜错不退还。<br/>";
const SAMPLE_RULE = 999_999;

/** The table has no rule as odd as these, so the sample adds its own row. */
function rule(title: string, content: string) {
  // Writes into the shared tables, so the row has to be there before the window looks it up;
  // that's why the samples call this when they are used.
  const { coreContainer, cfg } = ServiceCenter.cfgService;
  coreContainer.ruleTipsMap.fill([{ id: SAMPLE_RULE, title, content }], cfg);
  return { ruleId: SAMPLE_RULE };
}

export default {
  [Common.CommonAwardPreview]: {
    full: () => ({ titleStr: 'BOSS掉落', materials: twoRows }),
    empty: () => ({ titleStr: '' }),
    long: () => ({ titleStr: '神域深渊BOSS最后一击的击杀奖励', materials: manyRows }),
  },
  [Common.CommonGetHeroView]: {
    full: () => ({ type: GetHeroViewType.HuoBanHuode, heroId: partner.id }),
    empty: () => ({ type: GetHeroViewType.ZhuBuChengGong, itemType: MaterialType.Pet, petCid: 160100101 }),
    long: () => {
      // A pet is named by the uid of the player's own copy, not by its table id as the partner
      // above. If the player has no such pet, heroId is undefined.
      const owned = ServiceCenter.petService.getUserMaterials().find(pet => pet.materialId === fox.id);
      return { type: GetHeroViewType.ChongWuHuode, itemType: MaterialType.Pet, heroId: owned?.uid };
    },
  },
  [Common.CommonSkillLookUpView]: {
    full: () => ({ id: PASSIVE }),
    empty: () => ({ id: NORMAL_ATTACK }),
    long: () => ({ id: THUNDER, isShowYBg: true }),
    refusedUnknown: () => ({ id: 1 }),
  },
  [Common.CommonSkillLookUp2View]: {
    // For a spirit the flag decides, so this shows the skill as activated and leaves out the line
    // with the grade. The const assertion keeps the pair a tuple, as SkillCondition wants it.
    full: () => ({ id: PASSIVE, type: SkillShowSource.Sprite, ext: [2, true] as const }),
    // Without a type there is no condition, and the box for it is hidden.
    empty: () => ({ id: NORMAL_ATTACK }),
    // Grade 100 is compared with the level of the player's wings.
    long: () => ({ id: THUNDER, type: SkillShowSource.Wing, ext: 100 }),
  },
  [Common.CommonHeroSkillLookUpView]: {
    full: () => ({ skillId: PASSIVE }),
    empty: () => ({ skillId: NORMAL_ATTACK }),
    long: () => ({ skillId: THUNDER }),
  },
  [Common.CommonKillInfoTipsView]: {
    full: () => ({ isSelfKill: false, name: '慕容清歌' }),
    empty: () => ({ isSelfKill: true, name: '' }),
    long: () => ({ isSelfKill: true, name: LONG_NAME }),
  },
  [Common.CommonPlayerInfoView]: {
    full: () => ({ uid: ROBOTS.first }),
    empty: () => ({ uid: ROBOTS.last }),
    // The player's own uid, in contrast to the robots above.
    long: () => ({ uid: ServiceCenter.playerService.userInfo.uid }),
    refusedUnknown: () => ({ uid: '404' }),
  },
  [Common.CommonPropertyShowView]: {
    full: () => ({
      data: { hpmax: 18640, att: 2465, def: 1180, speed: 112, crit: 1500, acrit: 3250, hurt: 12000 },
    }),
    empty: () => ({ data: {} }),
    // Every known property at the largest signed 32-bit number, ten digits wide.
    long: () => ({ data: Object.fromEntries(PROPERTY_KEYS.map(key => [key, 2_147_483_647])) }),
    // No data at all, as opposed to the empty record above, which still opens the window.
    refusedNoData: () => ({}),
  },
  [Common.CommonRuleTipsView]: {
    full: () => ({ ruleId: 1001 }),
    // With an empty title the label keeps the text it had.
    empty: () => rule('', ''),
    long: () => rule('跨服武道会淘汰赛竞猜与献花规则', LONG_RULE.repeat(12)),
    // Meant to match no rule, in which case the popup closes itself.
    refusedUnknown: () => ({ ruleId: 0 }),
  },
  [Common.ShopBuyView]: {
    full: () => ({ shopData: offer(7), buyNum: 5 }),
    // Without buyNum the popup starts at 1.
    empty: () => ({ shopData: offer(1) }),
    // Asks for a count of nine digits, to try the width of the count and the price.
    long: () => ({ shopData: offer(11), buyNum: 999_999_999 }),
  },
  [Common.PropLackView]: {
    full: () => ({ material: stones }),
    empty: () => ({ material: { ...coins, n: 0 } }),
    long: () => ({ material: net, num: 999_999_999 }),
    gear: () => ({ material: mountGear }),
  },
} satisfies WindowSamples;
