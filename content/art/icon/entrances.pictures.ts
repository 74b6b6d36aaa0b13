/*
 * Draws the captioned medals for the main screen's buttons and the plain badges for ways to grow
 * stronger. Two tables map a short name to a glyph and a caption; the table they come from decides
 * the medal's look. The same two tables feed `NAMES`, so the picture `tb_shop` and the caption 商店
 * share one entry. The third table holds glyphs alone, and its badges go to another folder with no
 * caption and no place in `NAMES`.
 */
import type { Picture } from '../picture';
import { badge, entrance, type MedalLook } from '../ui/medal';

export const about = 'Entrances of the main screen, and the medals of ways to grow stronger';

type Entrances = Record<string, [glyph: string, caption: string]>;

const places: Entrances = {
  zhandou: ['sword-clash', '演武'],
  gm: ['cog', 'GM'],
  huanzhuang: ['hanfu', '装扮'],
  paimai: ['gavel', '拍卖'],
  shop: ['shop', '商店'],
  shouchong: ['ingot', '首充'],
  feisheng: ['fluffy-cloud', '飞升'],
  feisheng2: ['angel-wings', '登仙'],
  xuanshang: ['scroll-unfurled', '悬赏'],
  yaoqing: ['share', '邀请'],
  zongmen: ['hall', '宝库'],
  add_to_desktop: ['smartphone', '桌面'],
  subscribe: ['ringing-bell', '订阅'],
  svip: ['imperial-crown', 'SVIP'],
  mail: ['envelope', '邮件'],
  friends: ['pair', '好友'],
  paihangbang: ['trophy-cup', '排行'],
  zudui: ['flying-flag', '组队'],
  yezhan: ['crossed-swords', '野战'],
  boss: ['dragon-head', 'BOSS'],
  richang: ['stitchedBook', '日常'],
  juzhan: ['vertical-banner', '决战凌霄'],
};

/**
 * Keep these names apart from those in `places`: both tables write to `atlas/main`, and when
 * `NAMES` merges them a repeated name would keep the caption from here and lose the other.
 */
const events: Entrances = {
  xianshi: ['hourglass', '限时礼包'],
  fuli: ['present', '福利'],
  jingcai: ['firework-rocket', '精彩活动'],
  xiangou: ['shiny-purse', '开服限购'],
  qiri: ['lotus', '七日'],
  tanbao: ['locked-chest', '探宝'],
  jiutian: ['fairy', '九天玄女'],
  yizuan: ['cut-diamond', '1钻钜礼'],
  touzi: ['coins', '0元投资'],
  chongzhihd: ['ingot', '充值活动'],
  fanli: ['coins', '天天返利'],
  jieri: ['asian-lantern', '节日'],
  shengdian: ['gong', '开服盛宴'],
  xianshihd: ['calendar', '限时活动'],
  jingsai: ['podium', '竞赛'],
  chaozhi: ['swap-bag', '超值礼包'],
  zhoumo: ['handheld-fan', '周末狂欢'],
  zhaocai: ['cat', '招财'],
  miaosha: ['heavy-lightning', '限时秒杀'],
};

/** What the player reads on each, by the icon's name in the table. */
export const NAMES = Object.fromEntries(
  Object.entries({ ...places, ...events }).map(([name, [, caption]]) => [`tb_${name}`, caption]),
);

/**
 * Names such as `shop`, `paimai` and `yezhan` also stand in `places` without a clash, because
 * these pictures go to `atlas/strong`.
 */
const ways = {
  baoshi: 'cut-diamond',
  chb: 'feathered-wing',
  chongzhi: 'ingot',
  cw: 'fox',
  fb: 'treasure-map',
  haoyou: 'pair',
  huodong: 'asian-lantern',
  jingjichang: 'sword-clash',
  jl: 'fairy',
  jzlx: 'vertical-banner',
  lxboss: 'sea-dragon',
  myboss: 'ogre',
  paimai: 'gavel',
  richang: 'stitchedBook',
  shjboss: 'tiger-head',
  shop: 'shop',
  sjboss: 'dragon-head',
  ttt: 'pagoda',
  vipboss: 'spiked-dragon-head',
  wudaohui: 'trophy-cup',
  xitian: 'monkey',
  xunbao: 'locked-chest',
  yezhan: 'crossed-swords',
  zhaixinlou: 'stars-stack',
  zhh: 'magic-swirl',
  zhuagui: 'ghost',
  zhuansheng: 'yin-yang',
  zhuoyao: 'wolf-head',
  zhuxian: 'mountains',
  zm: 'hall',
  zq: 'horse-head',
  zudui: 'flying-flag',
};

/**
 * The entry `mail` gives `atlas/main/tb_mail.png` with the envelope glyph and the caption 邮件.
 */
const medals = (entrances: Entrances, look: MedalLook) =>
  Object.entries(entrances).map(([name, [glyph, caption]]) =>
    entrance(`atlas/main/tb_${name}.png`, glyph, caption, look),
  );

export const pictures: Picture[] = [
  ...medals(places, 'lacquer'),
  ...medals(events, 'feast'),
  ...Object.entries(ways).map(([name, glyph]) => badge(`atlas/strong/tb_${name}.png`, glyph)),
];
