/**
 * Who and what is drawn, as plain data for the tables. An `id` is both the number of a figure's skeletons
 * (`res`, `avatarId`, `avatar`, `show`) and of its head pictures (`icon`).
 */

export type Sex = 'm' | 'f';

/**
 * What every list below has in common. The lists are declared `as const satisfies`, which checks
 * each row against this shape yet keeps its literal values. `IdOf` can therefore turn a list into
 * the union of its exact ids, such as 5001 to 5007 for `SPIRITS`; a plain `Member[]` annotation
 * would widen that to `number`, and a lookup by an unlisted id would no longer be caught. Lists
 * that need more, such as `boss` or `pieces`, add it in their own `satisfies`.
 */
export interface Member {
  /**
   * Unique within its list but not across all of them: 1001 is both a robe in `CLOTHES` and a clip
   * in `SKILL_CLIPS`, and 2001 both a partner and a shield. An id therefore means something only
   * together with its list.
   */
  id: number;
  name: string;
  /**
   * Describes the picture in words and does not steer it: the pet, monster and spirit skeletons
   * are built from the `id` alone, so a change here needs its match in the figure that is looked
   * up by that id.
   */
  look: string;
}

/** Bodies of players: they ride, and wear weapons and wings that are drawn apart. */
export const CLOTHES = [
  { id: 1001, name: '青云剑袍', sex: 'm', look: 'the leading man in white and jade' },
  { id: 1002, name: '桃夭霓裳', sex: 'f', look: 'the leading woman in a rose gown' },
  { id: 1011, name: '赤焰战甲', sex: 'm', look: 'red armour and cape' },
  { id: 1012, name: '星河夜袍', sex: 'm', look: 'night blue robe, silver hair' },
  { id: 1013, name: '竹影游侠', sex: 'm', look: 'bamboo hat, green gauze' },
  { id: 1014, name: '九幽魔尊', sex: 'm', look: 'horns, black and crimson' },
  { id: 1021, name: '碧海戎装', sex: 'f', look: 'teal riding coat, red hair' },
  { id: 1022, name: '广寒仙衣', sex: 'f', look: 'snow white gauze and scarf' },
  { id: 1023, name: '青丘狐裘', sex: 'f', look: 'fox ears and fur' },
  { id: 1024, name: '凤仪华服', sex: 'f', look: 'phoenix crown, gold brocade' },
  { id: 3001, name: '布衣', sex: 'm', look: 'plain tunic of whoever wears nothing else' },
] as const satisfies (Member & { sex: Sex })[];

/** Partners, each with a weapon of their own. */
export const HEROES = [
  { id: 2001, name: '石敢当', sex: 'm', look: 'a brown lad with a staff' },
  { id: 2002, name: '小铃儿', sex: 'f', look: 'a girl with twin buns and a staff' },
  { id: 2003, name: '凌沧海', sex: 'm', look: 'a swordsman in sky blue' },
  { id: 2004, name: '燕飞飞', sex: 'f', look: 'an archer in amber' },
  { id: 2005, name: '花想容', sex: 'f', look: 'a lady in red with a parasol' },
  { id: 2006, name: '玄机子', sex: 'm', look: 'a bearded hermit with a whisk' },
  { id: 2007, name: '柳含烟', sex: 'f', look: 'a flute player in blue' },
  { id: 2008, name: '厉千锋', sex: 'm', look: 'a rebel in black with a saber' },
  { id: 2009, name: '金小蛮', sex: 'f', look: 'a blond girl with a spear' },
  { id: 2010, name: '岳长松', sex: 'm', look: 'an archer in pine green' },
  { id: 2011, name: '紫萝', sex: 'f', look: 'a healer in wisteria with a staff' },
  { id: 2012, name: '慕容辞', sex: 'm', look: 'a prince in fur with a flute' },
  { id: 2013, name: '夜无霜', sex: 'f', look: 'a knight in silver with a sword' },
  { id: 2014, name: '轩辕昭', sex: 'm', look: 'a young emperor in golden armour with a sword' },
  { id: 2015, name: '洛神音', sex: 'f', look: 'a river goddess with a fan' },
  { id: 2016, name: '敖烈', sex: 'm', look: 'a dragon prince with a spear' },
  { id: 2017, name: '阿牛', sex: 'm', look: 'a herdsman in a straw hat' },
  { id: 2018, name: '采菱', sex: 'f', look: 'a fisher girl with a spear' },
  { id: 2019, name: '宋小乙', sex: 'm', look: 'a young scholar with a fan' },
  { id: 2020, name: '铁无咎', sex: 'm', look: 'a grey veteran in armour' },
  { id: 2021, name: '胡灵儿', sex: 'f', look: 'a fox girl with a fan' },
  { id: 2022, name: '叶知秋', sex: 'm', look: 'a wandering doctor in green' },
  { id: 2023, name: '秦红玉', sex: 'f', look: 'a general in red with a spear' },
  { id: 2024, name: '墨千机', sex: 'm', look: 'a star reader in night blue' },
  { id: 2025, name: '白素雪', sex: 'f', look: 'a lady in white with a parasol' },
  { id: 2026, name: '凤九歌', sex: 'f', look: 'a phoenix queen with a bow' },
  { id: 2027, name: '太虚真人', sex: 'm', look: 'a white immortal with a whisk' },
  { id: 2028, name: '幽冥君', sex: 'm', look: 'a horned lord in black' },
  { id: 2029, name: '九天玄女', sex: 'f', look: 'a goddess in violet with a sword' },
] as const satisfies (Member & { sex: Sex })[];

/** People of the towns; they can fight like anybody else. */
export const TOWNSFOLK = [
  { id: 3002, name: '老村长', sex: 'm', look: 'an old man with a staff' },
  { id: 3003, name: '钱掌柜', sex: 'm', look: 'a merchant with a fan' },
  { id: 3004, name: '铁匠', sex: 'm', look: 'a smith, arms akimbo' },
  { id: 3005, name: '药师', sex: 'f', look: 'a herbalist in green' },
  { id: 3006, name: '天兵', sex: 'm', look: 'a guard with a spear' },
  { id: 3007, name: '接引仙子', sex: 'f', look: 'a fairy with a whisk' },
  { id: 3008, name: '渔翁', sex: 'm', look: 'an old fisherman in a hat' },
  { id: 3009, name: '道童', sex: 'f', look: 'a child with a whisk' },
  { id: 3010, name: '镖头', sex: 'f', look: 'an escort leader with a saber' },
  { id: 3011, name: '山贼', sex: 'm', look: 'a bandit with a saber' },
  { id: 3012, name: '玉皇大帝', sex: 'm', look: 'the bearded emperor of heaven in gold' },
] as const satisfies (Member & { sex: Sex })[];

/** A boss is drawn a third larger than its kin. */
export const MONSTERS = [
  { id: 4001, name: '山魈', boss: false, look: 'a green ogre' },
  { id: 4002, name: '石灵', boss: false, look: 'a mossy golem' },
  { id: 4003, name: '提灯鬼', boss: false, look: 'a wraith with a lantern' },
  { id: 4004, name: '碧毒蛛', boss: false, look: 'a green spider' },
  { id: 4005, name: '青鳞蛇妖', boss: false, look: 'a teal cobra' },
  { id: 4011, name: '熊罴怪', boss: false, look: 'a brown bear with a club' },
  { id: 4006, name: '赤炎鬼王', boss: true, look: 'a red ogre' },
  { id: 4007, name: '熔岩巨灵', boss: true, look: 'a golem of lava' },
  { id: 4008, name: '业火判官', boss: true, look: 'a crimson wraith' },
  { id: 4009, name: '盘丝蛛后', boss: true, look: 'a violet spider' },
  { id: 4010, name: '幽冥蛇皇', boss: true, look: 'a crowned violet cobra' },
  { id: 4101, name: '撼山魔猿', boss: true, look: 'a black ogre with a white mane' },
  { id: 4102, name: '玄冰巨灵', boss: true, look: 'a golem of ice' },
  { id: 4103, name: '吞天金蟒', boss: true, look: 'a crowned golden cobra' },
  { id: 4104, name: '血月蛛皇', boss: true, look: 'a blood-red spider' },
  { id: 4105, name: '白骨无常', boss: true, look: 'a white wraith' },
  { id: 4106, name: '青面阎罗', boss: true, look: 'a blue ogre with red hair' },
  { id: 4107, name: '金甲神将', boss: true, look: 'a golem of gold' },
  { id: 4108, name: '紫霄雷君', boss: true, look: 'a violet ogre with golden horns' },
  { id: 4109, name: '吼天虎尊', boss: true, look: 'a tiger' },
  { id: 4110, name: '焚天麒麟', boss: true, look: 'a black qilin that burns' },
  { id: 4111, name: '烛阴古龙', boss: true, look: 'a dragon of ink and gold' },
  { id: 4112, name: '九霄雷鹏', boss: true, look: 'a great violet bird' },
  { id: 4113, name: '九尾妖后', boss: true, look: 'a violet fox of many tails' },
  { id: 4114, name: '骷髅兵', boss: true, look: 'a skeleton in old armour' },
] as const satisfies (Member & { boss: boolean })[];

/**
 * Each id is looked up in `PET_FIGURES` and turned into a fighter's skeletons in the order of
 * these rows, so a row added here needs a figure there. Pets go through the same templates as
 * monsters. An animal that is also a companion or a mount has a row and an id of its own in that
 * list: the rabbit is 20011 here and 5002 among the spirits, the tiger 20006 here and 6001 among
 * the mounts.
 */
export const PETS = [
  { id: 20001, name: '赤尾狐', look: 'a fox' },
  { id: 20002, name: '灵猴', look: 'a monkey' },
  { id: 20003, name: '啸月狼', look: 'a wolf' },
  { id: 20004, name: '食铁兽', look: 'a panda' },
  { id: 20005, name: '玄晶龟', look: 'a turtle with crystals' },
  { id: 20006, name: '白虎', look: 'a white tiger' },
  { id: 20007, name: '朱雀', look: 'a phoenix' },
  { id: 20008, name: '九尾天狐', look: 'a white fox of many tails' },
  { id: 20009, name: '碧水麒麟', look: 'a qilin' },
  { id: 20010, name: '青龙', look: 'a jade dragon' },
  { id: 20011, name: '捣药兔', look: 'a peach-coloured rabbit' },
  { id: 20012, name: '雪灵狐', look: 'an ice-blue fox' },
  { id: 20013, name: '丹霞鹤', look: 'a crane with rose tips' },
  { id: 20014, name: '紫电狼', look: 'a violet wolf' },
  { id: 20015, name: '通臂雪猿', look: 'a white ape' },
  { id: 20016, name: '赤焰麒麟', look: 'a red qilin' },
  { id: 20017, name: '青鸾', look: 'a green and gold phoenix' },
  { id: 20018, name: '墨云虎', look: 'a black tiger with gold stripes' },
  { id: 20019, name: '玄武', look: 'a dark turtle' },
  { id: 20020, name: '烛龙', look: 'a crimson dragon' },
] as const satisfies Member[];

/** Small companions that float behind their owner. */
export const SPIRITS = [
  { id: 5001, name: '锦鲤', look: 'a koi' },
  { id: 5002, name: '玉兔', look: 'a rabbit' },
  { id: 5003, name: '丹顶', look: 'a crane' },
  { id: 5004, name: '墨鲤', look: 'a black and gold koi' },
  { id: 5005, name: '月兔', look: 'a golden rabbit' },
  { id: 5006, name: '冰鸾', look: 'a frost bird' },
  { id: 5007, name: '金龙', look: 'a gold dragon' },
] as const satisfies Member[];

/** `pieces` is a mount skin's `avatarType`: one piece, or head and body. */
export const MOUNTS = [
  { id: 6001, name: '斑斓虎', pieces: 2, look: 'a tiger' },
  { id: 6002, name: '筋斗云', pieces: 1, look: 'a cloud' },
  { id: 6003, name: '霜月狼', pieces: 2, look: 'a wolf' },
  { id: 6004, name: '青冥剑', pieces: 1, look: 'a flying sword' },
  { id: 6005, name: '云中鹤', pieces: 2, look: 'a crane' },
  { id: 6006, name: '九尾灵狐', pieces: 2, look: 'a white fox of many tails' },
  { id: 6007, name: '瑞麒麟', pieces: 2, look: 'a qilin' },
  { id: 6008, name: '浴火凤', pieces: 2, look: 'a phoenix' },
] as const satisfies (Member & { pieces: 1 | 2 })[];

/**
 * Wings are pictures of their own, apart from the bodies in `CLOTHES`, so one pair can go with
 * different robes. Rows carry no flag for their build: feathers, butterfly, leather and swords are
 * told apart only by `look`, and the ids follow no grouping by kind, with feathers at 7001 and
 * again from 7008 on.
 */
export const WINGS = [
  { id: 7001, name: '流霞羽', look: 'white and orange feathers' },
  { id: 7002, name: '幻蝶翼', look: 'a blue butterfly' },
  { id: 7003, name: '青锋剑翼', look: 'a fan of swords' },
  { id: 7004, name: '赤龙翼', look: 'crimson leather' },
  { id: 7005, name: '霜天羽', look: 'white and blue feathers' },
  { id: 7006, name: '桃花蝶', look: 'a rose butterfly' },
  { id: 7007, name: '幽冥翼', look: 'violet leather' },
  { id: 7008, name: '金乌羽', look: 'gold and red feathers' },
  { id: 7009, name: '青雀羽', look: 'green feathers' },
  { id: 7010, name: '沧澜羽', look: 'teal feathers' },
  { id: 7011, name: '碧落羽', look: 'azure feathers' },
  { id: 7012, name: '紫电羽', look: 'violet feathers' },
  { id: 7013, name: '绛云羽', look: 'rose feathers' },
  { id: 7014, name: '丹凤羽', look: 'scarlet feathers' },
  { id: 7015, name: '孔雀翎', look: 'peacock feathers' },
  { id: 7016, name: '玄夜羽', look: 'black and cyan feathers' },
  { id: 7017, name: '星河羽', look: 'indigo and gold feathers' },
  { id: 7018, name: '曜日羽', look: 'white and gold feathers' },
] as const satisfies Member[];

/** The id is also the `show` number of the weapon shown alone. */
export const WEAPONS = [
  { id: 8001, name: '青锋剑', look: 'a plain sword' },
  { id: 8002, name: '山河扇', look: 'a painted fan' },
  { id: 8003, name: '烈焰刀', look: 'a burning saber' },
  { id: 8004, name: '碧涛枪', look: 'a spear' },
  { id: 8005, name: '落英伞', look: 'a parasol' },
  { id: 8006, name: '太乙拂尘', look: 'a whisk' },
  { id: 8007, name: '寒星剑', look: 'a sword of blue light' },
  { id: 8008, name: '诛仙剑', look: 'a golden sword' },
] as const satisfies Member[];

/** The `mountPos` of every wing and weapon row: how far a rider's shoulders are above a walker's. */
export const MOUNT_POS = [
  { x: 0, y: -20 },
  { x: 0, y: -20 },
];

/** Things that stand on maps as NPCs. */
export const SCENERY = [
  { id: 9001, name: '传送阵', look: 'the circle of an exit' },
  { id: 9002, name: '灵光', look: 'drifting lights' },
] as const satisfies Member[];

/** The `res` of effect rows. Clips that `loop` stay on a fighter; those with `sides` come from the caster's side and need `camp`. */
export const SKILL_CLIPS = [
  { id: 1001, name: '捕捉', look: 'a seal that closes on its catch' },
  { id: 1002, name: '斩击', look: 'two crossed cuts' },
  { id: 1003, name: '火球', look: 'a ball of fire', sides: true },
  { id: 1004, name: '落雷', look: 'lightning' },
  { id: 1005, name: '回春', look: 'healing leaves' },
  { id: 1006, name: '万剑', look: 'a rain of swords' },
  { id: 1007, name: '冰刺', look: 'spikes of ice' },
  { id: 1008, name: '毒雾', look: 'a burst of poison' },
  { id: 1009, name: '重击', look: 'a blunt blow' },
  { id: 1010, name: '箭雨', look: 'arrows', sides: true },
  { id: 1011, name: '蓄力', look: 'power gathers at the caster' },
  { id: 1012, name: '复生', look: 'a pillar of gold' },
  { id: 1013, name: '凝水', look: 'blue power gathers at the caster' },
  { id: 1014, name: '聚火', look: 'red power gathers at the caster' },
  { id: 1015, name: '引木', look: 'green power gathers at the caster' },
  { id: 1016, name: '唤幽', look: 'violet power gathers at the caster' },
  { id: 1101, name: '刀劈', look: 'one heavy red arc' },
  { id: 1102, name: '枪刺', look: 'three thrusts', sides: true },
  { id: 1103, name: '飞矢', look: 'one arrow', sides: true },
  { id: 1104, name: '音波', look: 'notes and rings of sound', sides: true },
  { id: 1105, name: '扇风', look: 'a gust that whirls up', sides: true },
  { id: 1106, name: '拂扫', look: 'threads and a talisman' },
  { id: 1107, name: '飞花', look: 'a burst of petals' },
  { id: 1108, name: '爪击', look: 'three scratches' },
  { id: 1109, name: '撕咬', look: 'jaws that snap' },
  { id: 1110, name: '灵弹', look: 'a violet orb', sides: true },
  { id: 1111, name: '乱爪', look: 'claws from three sides' },
  { id: 1201, name: '落岩', look: 'a boulder splits the ground' },
  { id: 1202, name: '地刺', look: 'crags break out of the ground' },
  { id: 1203, name: '铃音', look: 'a bell and its rings' },
  { id: 1204, name: '沧浪', look: 'two breakers', sides: true },
  { id: 1205, name: '穿云', look: 'a great arrow through rings of cloud', sides: true },
  { id: 1206, name: '落英', look: 'a whirl of petals' },
  { id: 1207, name: '断岳', look: 'a huge red arc' },
  { id: 1208, name: '燎原', look: 'a pillar of fire' },
  { id: 1209, name: '霜华', look: 'a snowflake that shatters' },
  { id: 1210, name: '剑阵', look: 'golden swords over a whole camp', sides: true },
  { id: 1211, name: '莲华', look: 'a lotus opens' },
  { id: 1212, name: '龙啸', look: 'a blue dragon', sides: true },
  { id: 1213, name: '摄魂', look: 'wisps close in' },
  { id: 1214, name: '毒网', look: 'a web' },
  { id: 2001, name: '护盾', look: 'a shield', loop: true },
  { id: 2002, name: '眩晕', look: 'stars round the head', loop: true },
  { id: 2003, name: '灼烧', look: 'flames', loop: true },
  { id: 2004, name: '中毒', look: 'green fumes', loop: true },
  { id: 2005, name: '冰封', look: 'ice round the feet', loop: true },
  { id: 2006, name: '战意', look: 'a red seal and rising sparks', loop: true },
  { id: 2007, name: '生机', look: 'rising leaves', loop: true },
  { id: 2008, name: '流血', look: 'falling drops', loop: true },
  { id: 2009, name: '衰弱', look: 'sinking arrows', loop: true },
  { id: 2010, name: '封印', look: 'a talisman on the chest', loop: true },
] as const satisfies (Member & { sides?: boolean; loop?: boolean })[];

/** The ids of one of the lists above. */
export type IdOf<List extends readonly Member[]> = List[number]['id'];
