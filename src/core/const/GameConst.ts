import { CurrencyId, type ItemRef, MaterialType, ResourceId } from './items';

interface ChatLimit {
  level?: number;
  vip?: number;
  /** A target task that must be complete. */
  taskId?: number;
}

function resource(id: number, n: number): Readonly<ItemRef> {
  return { t: MaterialType.Resource, id, n };
}

function props(id: number, n: number): Readonly<ItemRef> {
  return { t: MaterialType.Props, id, n };
}

/** Lets a map be read with any number, not only with the keys written here. */
function byNumber<T>(map: Record<number, T>): Readonly<Record<number, T>> {
  return map;
}

/** Tuning values built into the client, by feature prefix. They change what is shown and checked; the server decides. */
export const GameConst = {
  /** Weight of each attribute in a power figure. */
  common_power_const: {
    hpmax: 1,
    speed: 0,
    att: 3.1,
    def: 3.1,
    cure: 1.3,
    crit: 3.2,
    acrit: 3.2,
    crithurt: 2.1,
    acrithurt: 2.1,
    hurt: 5.7,
    ahurt: 5.7,
    hit: 1.3,
    ahit: 1.3,
    pvphurt: 2.9,
    pvpahurt: 2.9,
    pvehurt: 2.9,
    pveahurt: 2.9,
    crit2: 3.9,
    acrit2: 3.9,
    crithurt2: 1.3,
    acrithurt2: 1.3,
  },
  /** Walking speed on maps, in pixels a second. */
  common_user_move: 200,
  common_user_move_maincity: 250,
  /** Hour of the daily reset. */
  common_reset_time: 5,
  /** Battle map used when a battle names none. */
  common_no_scene_map: 11005,
  common_item_pack_max: 200,
  /** Ingots that one diamond stands for. */
  common_diamonds_to_gold: 2,
  /** The main views from which a battle may be started. */
  common_jump_license: [400002, 600001, 740001],
  /** Full energy of a battle unit. */
  common_max_fire: 1000,
  /** Skill effect types whose targets play the hit reaction. */
  skill_hit_action: [1],
  mail_max: 20,
  friends_max: 50,
  friends_blacklist_max: 50,
  /** What it takes to write in a chat tab, by tab index. */
  chatlimit: byNumber<ChatLimit>({ 0: { level: 40 }, 1: { level: 40 } }),
  vip_max: 10,

  /** Order in which strengthening walks the `EquipPart` slots. */
  equip_streng_order: [2, 1, 8, 7, 6, 5, 4, 3],
  /** This and the like caps are factors of the player level, rounded down. */
  equip_streng_maxlevel: 1,
  equip_refine_maxlevel: 0.8,
  equip_forge_maxlevel: 0.5,
  /** Wash items added to a washing's cost by the number of locked lines. */
  equip_wash_cost: byNumber({ 0: 0, 1: 1, 2: 2, 3: 3, 4: 4 }),
  /** Grade of a washed attribute: the first whose threshold is at least its share of the range. */
  equip_wash_prop_qual: byNumber({ 2: 0.3, 3: 0.5, 4: 0.7, 5: 0.9, 6: 1 }),
  equip_pack_max: 200,
  /** Lowest wear level of god equipment, and the player level needed to activate it. */
  equip_initial_level: 30,
  wing_equip_streng_order: [1, 2, 3, 4],
  wing_equip_streng_maxlevel: 1,
  mount_equip_streng_order: [1, 2, 3, 4],
  mount_equip_streng_maxlevel: 1,
  /** Wash items added to a magic-treasure washing by the number of locked lines. */
  fabao_wash_cost: byNumber({ 0: 0, 1: 3, 2: 6 }),
  zhanwen_pack_max: 600,
  zhanwen_max_level: 20,
  /** Every so many levels a pattern gains or raises a second property. */
  zhanwen_secondPro_upgrade: 4,

  /** VIP level that opens lineup seats 2, 3 and 4 (seat 1 is always open). */
  hero_limitOpen: [0, 3, 5],
  /** Lowest hero quality (purple) that can be awakened and merged. */
  hero_awaken_qual: 4,
  hero_pack_max: 200,
  hero_reborn_cost: resource(ResourceId.Gold, 100),
  user_talent_maxlevel: 116,
  user_talent_reset_cost: resource(ResourceId.Gold, 800),
  /** Experience that one refining uses. */
  user_exp_refine: 500000,
  zhaohuan_score_max: 1000,

  pet_zizhi_wash_cost: props(ResourceId.PetZizhi, 2),
  /** Skills that may be locked while learning, by the least number of base skills. */
  pet_study_lock: byNumber({ 3: 1, 5: 2 }),
  /** Growth grade of a pet: the first whose threshold is at least its growth, else 6. */
  pet_chengzhang_qual: byNumber({ 2: 1.139, 3: 1.278, 4: 1.361, 5: 1.444, 6: 1.5 }),
  /** Divine-beast mark kind by pet quality (0 none, 1 or 2 a mark kind). */
  pet_qual: byNumber({ 1: 0, 3: 0, 4: 2, 5: 1, 6: 1 }),
  pet_equip_streng_order: [1, 2, 3, 4],
  pet_equip_streng_max: 199,
  /** Wash items added to a pet equipment washing by the number of locked lines. */
  pet_equip_wash_cost: byNumber({ 0: 0, 1: 4, 2: 8, 3: 12, 4: 16 }),
  /** Player level that unlocks each inner-core slot, by slot index. */
  pet_neidan_unlock: byNumber({ 0: 50, 1: 30, 2: 20, 3: 10 }),
  pet_rename_cost: resource(ResourceId.Gold, 20),
  pet_pack_max: 20,

  crops_establish_cost: resource(ResourceId.Diamond, 200),
  crops_box_max: 50,
  /** Seconds for which a treasury box can be claimed. */
  crops_box_time: 43_200,
  /** Treasury score needed to open the gift box. */
  crops_box_gift_score: 300,
  crops_box_gift_score_max: 3000,
  /** Reward id shown for the gift box. */
  crops_box_gift_score_reward: 21600004,
  crops_task_refresh_cost: resource(ResourceId.Gold, 20),
  /** Experience of the sect beast, by feed item. */
  crops_beast_exp: byNumber({ 120000025: 10, 120000026: 50, 120000027: 100 }),
  crops_beast_contribute: byNumber({ 120000025: 5, 120000026: 25, 120000027: 50 }),
  crops_guare_revive_cost: resource(ResourceId.Gold, 10),
  /** Seconds that a defeated player waits, and between two waves of monsters. */
  crops_guare_revive_cd: 20,
  crops_guare_refresh_time: 20,
  crops_guare_monster_num: 20,
  crops_guare_purple_monster_mininum: 3,
  crops_guare_contribu_max: 1000,
  /** Rewards shown for the sect guard event. */
  crops_guare_reward: [
    resource(ResourceId.SectDevote, 1),
    props(120000026, 1),
    props(ResourceId.Wash, 1),
    resource(ResourceId.Coin, 1),
  ],
  /** Damage bonus per inspiration. */
  crops_boss_inspire_prop: 0.1,
  crops_boss_inspire_cost: resource(ResourceId.Gold, 20),
  crops_boss_inspire_max: 20,

  /** Damage bonus per inspiration (shown as a percentage of the inspirations made). */
  boss_inspire_prop: 0.1,
  boss_inspire_cost: resource(ResourceId.Gold, 2),
  boss_inspire_max: 20,
  /** Hours at which shenyu bosses return. */
  shenyuboss_refresh: [0, 10, 12, 14, 16, 18, 20, 22],
  /** Seconds after entering a mingyu boss fight before the next one may begin. */
  mingyuboss_exit_cd: 120,
  /** Havoc-in-heaven buff per stack (its attack part is shown). */
  tiangong_pk_buff: { hpmax: 0.1, att: 0.1 },
  /** The deaths at the hands of players that give no stack yet. */
  tiangong_pk_buff_activation: 3,
  tiangong_pk_score: 80,
  /** Every so many waves of the top floor bring its boss. */
  tiangong_boss_group_num: 3,
  tiangong_revive_cd: 20,
  tiangong_revive_cost: resource(ResourceId.Gold, 10),
  /** Monster siege attack bonus per tier. */
  gongcheng_buff: { att: 0.1 },
  gongcheng_revive_cost: resource(ResourceId.Gold, 20),
  gongcheng_revive_cd: 20,
  /** Team-dungeon auto-start countdown in seconds. */
  teamdungeon_auto: 10,
  /** Team-dungeon auto-add countdown in seconds. */
  teamdungeon_matching_time: 3,
  /** Bonus hours; rewards are multiplied by `rate` + 1. */
  teamdungeon_addition_time: [
    { begin: 11, end: 14, rate: 0.5 },
    { begin: 21, end: 23, rate: 0.5 },
  ],
  /** Bonus of a full team. */
  teamdungeon_full_load_rate: 0.3,
  escort_lucky_cost: resource(ResourceId.Gold, 40),
  /** The discount shown beside that cost, in tenths of the price. */
  escort_lucky_discount: 4,
  Longgong_refresh_cost: resource(ResourceId.Coin, 8000),
  /** System shop row from which the battle view buys catching nets. */
  zhuoyao_buyid: 7,

  wudaohui_refresh_cost: resource(ResourceId.Coin, 2000),
  /** Start of each knockout round, from the top 8 to the final. */
  wudaohui_open_time: byNumber<readonly [hour: number, minute: number]>({
    0: [21, 0],
    1: [21, 30],
    2: [21, 0],
    3: [21, 30],
  }),
  /** Reward id shown for the top-8 forecast. */
  wudaohui_forecast_reward: 22000001,
  /** Reward id shown for the champion forecast. */
  wudaohui_forecast_reward2: 22000002,
  /** Reward id of worshipping the champion. */
  wudaohui_worship_reward: 32150001,
  JZLX_revive_cost: resource(ResourceId.Gold, 200),
  /** Plunders allowed. */
  JZLX_plunder_times: 2,
  /** Daily attack window. */
  JZLX_att_time: ['08:00:00', '23:59:59'],
  /** Members needed for a mass attack. */
  JZLX_att_min: 5,
  /** Entries fetched of a competition ranking. */
  competion_rank: 20,

  activity_Act19_cost: resource(ResourceId.Diamond, 880),
  /** Activity types that count as closed while recharge is. */
  activity_Recharge_list: [7, 8, 9, 14, 21, 22, 25, 26, 27, 28, 30, 33, 34, 37, 40, 42, 44, 45],
  grabGhost_refresh_cost: resource(ResourceId.Gold, 20),
  /** The target task from which on the VIP talk may show. */
  XSYD_smxr: 15,

  /** The currencies shown at the top of a shop, by `ShopType`. */
  shop_resource: byNumber<readonly Readonly<ItemRef>[]>({
    1: [resource(ResourceId.Jinquan, 0)],
    2: [resource(ResourceId.Coin, 0)],
    3: [resource(ResourceId.Honour, 0)],
    4: [resource(CurrencyId.Soul, 0)],
    5: [resource(ResourceId.SectDevote, 0)],
    6: [resource(ResourceId.Coin, 0)],
    7: [props(120000017, 0), props(120000016, 0), resource(ResourceId.HuntPoints, 0)],
    8: [resource(ResourceId.Merit, 0)],
    9: [props(120000040, 0)],
  }),
};
