/** The blessings of the dragon palace, for its table and its icons. */
import type { Stuff } from '@content/art/pen/colours';
import type { Boosts } from '@/config/rows/skillRules';

/** `effect` says "#" for each of the boosts, which are those of the lowest quality. */
type Kind = [name: string, glyph: string, stuff: Stuff, effect: string, boosts: Boosts];

/**
 * The icon of a blessing is this number plus its position in `BLESSINGS`, so the 23 entries take
 * 24201 to 24223 without a gap.
 */
export const FIRST_BLESSING_ICON = 24201;

/**
 * The position of an entry is its identity: icons and the ids of the palace's blessings are
 * counted from it, so new entries belong at the end. The first two are also the dragon king's own.
 * The "#" marks are filled in the order in which the boosts are written, so both must agree in
 * order and number: 贝盾 names acrit first and def second, and at strength 1.5 reads 9% and then
 * 12%.
 */
export const BLESSINGS: Kind[] = [
  ['怒涛', 'big-wave', 'water', '攻击提高#', { att: 8 }],
  ['鲸息', 'whale-tail', 'sapphire', '生命上限提高#', { hpmax: 10 }],
  ['玄甲', 'sea-turtle', 'jade', '防御提高#', { def: 16 }],
  ['逐浪', 'dolphin', 'water', '速度提高#', { speed: 6 }],
  ['鲨齿', 'shark-jaws', 'bone', '暴击率提高#', { crit: 12 }],
  ['贝盾', 'scallop', 'plum', '抗暴击率提高#，防御提高#', { acrit: 6, def: 8 }],
  ['裂海', 'harpoon-trident', 'fire', '暴击伤害提高#', { crithurt: 40 }],
  ['龙威', 'sea-dragon', 'gold', '造成的伤害提高#', { hurt: 10 }],
  ['定海', 'anchor', 'steel', '受到的伤害降低#', { ahurt: 8 }],
  ['鲛泪', 'oyster-pearl', 'cloth', '治疗效果提高#，生命上限提高#', { cure: 20, hpmax: 4 }],
  ['蜃惑', 'jellyfish', 'amethyst', '效果命中提高#，攻击提高#', { hit: 20, att: 4 }],
  ['澄心', 'nautilus-shell', 'paper', '效果抵抗提高#，防御提高#', { ahit: 20, def: 8 }],
  ['渊瞳', 'angler-fish', 'night', '致命一击提高#', { crit2: 6 }],
  ['游影', 'manta-ray', 'ink', '闪避率提高#', { dodge: 7 }],
  ['破鳞', 'crab-claw', 'ruby', '攻击时无视目标#的防御', { pierce: 18 }],
  ['叠浪', 'wave-crest', 'sapphire', '普通攻击后有#的几率连击', { combo: 15 }],
  ['回潮', 'spiral-shell', 'bronze', '受到普通攻击后有#的几率反击', { counter: 15 }],
  ['噬血', 'piranha', 'ruby', '将造成伤害的#化为自身生命', { leech: 10 }],
  ['润泽', 'algae', 'leaf', '每次行动时恢复#的生命', { regen: 3 }],
  ['还魂', 'sea-star', 'fire', '每场战斗首次倒下时，以#的生命复苏', { revive: 10 }],
  ['潮生', 'bubbles', 'water', '开战时额外获得#的怒气', { energy: 20 }],
  ['蛟腾', 'sea-serpent', 'jade', '攻击提高#，速度提高#', { att: 4, speed: 3 }],
  ['珊瑚', 'coral', 'clay', '生命上限提高#，防御提高#', { hpmax: 5, def: 8 }],
];
