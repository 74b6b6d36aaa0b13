/*
 * Draws the signs, buttons and labels of the main screen, the joystick, the cloud curtain and some
 * pieces for the scene. Local helpers fix a layout once, and the exported list calls them with a
 * name, a glyph and a caption. Each helper works in the coordinates of its own canvas, so a canvas
 * size and the numbers inside its drawing must change together. The table of officers is spread
 * into the same list, three pictures to a row.
 */
import { solid } from '../icon/paint';
import { cloudBank } from '../land/cloud';
import { gold2, gold3, gold5, ink8, ink9, paper1, paper2, shadow } from '../pen/colours';
import { lettering, textWidth } from '../pen/letters';
import { linear, radial } from '../pen/paint';
import { brushLine, circle, d, ellipse, path, place, rect, repeat } from '../pen/svg';
import { type Picture, picture, piece } from '../picture';
import { bar, barTrack } from '../ui/bar';
import { greatButton } from '../ui/button';
import { socket } from '../ui/frame';
import { badge, entrance, mark, markFills, medal } from '../ui/medal';
import { goldRim } from '../ui/ornament';
import { stamped } from '../ui/sign';
import { tagged } from '../ui/title';
import { word, words } from '../ui/word';

export const about = 'The main screen and the map: bottom bar, finder, joystick, clouds, small signs';

/**
 * Takes the bare name; folder and ending are added here, so 'btn-chat' becomes
 * 'atlas/main/btn-chat.png'.
 */
const main = (name: string) => `atlas/main/${name}.png`;

/**
 * The glyph sits at height 37, above the middle of the canvas, to leave the foot to the caption at
 * 86.
 */
const barButton = (name: string, glyph: string, caption: string) =>
  picture(main(`bar-${name}`), [100, 104], () => mark(glyph, 50, 37, 66) + words(50, 86, caption));

/**
 * The disc's underlay has radius 64 about 66,67 and so spans 2 to 130 across and 3 to 131 down,
 * just inside 132 by 136. The glyph stands 5 above the disc's centre because the caption at 112 is
 * laid over the disc itself.
 */
const greatBarButton = (name: string, glyph: string, caption: string) =>
  picture(
    main(`bar-${name}`),
    [132, 136],
    () =>
      greatButton(66, 63) +
      mark(glyph, 66, 58, 72, { fill: markFills.carved(), rim: gold2, rimWidth: 0, light: '#FFFBEA' }) +
      words(66, 112, caption, { size: 30 }),
  );

/**
 * The fill thickens from 0.15 at the centre to 0.55 at the rim, which keeps the map visible in the
 * middle. The chevrons are drawn about the origin, so they must stay inside place(): it puts the
 * origin at 100,100, and the quarter turns then run round the ring's centre.
 */
const joystickRing = () =>
  circle(
    100,
    100,
    94,
    radial([
      [ink8, 0.15],
      [ink8, 0.55],
    ]),
    { stroke: gold3, width: 2.5 },
  ) +
  circle(100, 100, 86, 'none', { stroke: gold3, width: 1.2, strokeOpacity: 0.5 }) +
  place(
    100,
    100,
    repeat(4, i => brushLine('M-9-66L0-75L9-66', gold2, 3.4, { transform: `rotate(${i * 90})` })),
  );

/** A bubble whose tail points down at its left, to an entrance. */
function hint(name: string, text: string): Picture {
  // Measured at size 18, the size the lettering below uses; change both together. A text 90.2 wide
  // gives 91 + 28 = 119, about 14 free on either side.
  const width = Math.ceil(textWidth(text, 18, 'serif')) + 28;
  // Lower edge of the bubble's body. The tail goes 11 further, to 47, and the canvas ends at 50.
  const foot = 36;
  // Runs clockwise from the upper left, and the tail takes the lower edge between 40 and 24. The
  // width must therefore be at least 50, or the lower edge would double back before it reaches the
  // tail.
  const shape = d`M10 2H${width - 10}q8 0 8 8V${foot - 8}q0 8-8 8H40L24 ${foot + 11}V${foot}H10q-8 0-8-8V10q0-8 8-8Z`;
  const bubble = () => path(shape, linear(['#A65B45', '#5E2620']), { stroke: gold2, width: 2 });
  return picture(
    main(name),
    [width, foot + 14],
    () => bubble() + lettering(width / 2, 26, text, { size: 18, fill: paper1 }),
  );
}

/** One of the two curtains that close over a change of map; the curled edge is on the right. */
function curtain(): string {
  // Sixteen banks step down by 104, from -70 to 1490, and start left of the canvas at -200. The
  // lengths go 1240, 1360, 1320, 1280 and repeat, which keeps the right edge uneven. Each bank has
  // its own seed, and one in three, beginning with the first, takes the greener tone.
  const banks = repeat(16, i =>
    cloudBank(-200, i * 104 - 70, 1240 + ((i * 7) % 4) * 40, {
      height: 150,
      seed: i + 1,
      colour: i % 3 ? '#F6F4E4' : '#E3EDDC',
    }),
  );
  // The paper goes under the banks and closes the gaps between them; it stops at 940 of 1200, so
  // that the clouds alone form the right edge.
  return rect(0, 0, 940, 1720, paper2) + banks;
}

/** The city's people of office: their sign in the finder, and office and name over their heads. */
const officers: Record<string, [glyph: string, office: string, name: string]> = {
  zaohuan: ['magic-swirl', '召唤', '接引仙子'],
  fuben: ['treasure-map', '副本', '老村长'],
  zongmen: ['hall', '宗门', '守山道童'],
  tiaozhan: ['pagoda', '挑战', '镇塔天兵'],
  jjc: ['crossed-swords', '竞技场', '擂台教头'],
  huodong: ['asian-lantern', '活动', '百草药师'],
  xuanwu: ['turtle', '玄武岛', '渡海渔翁'],
  paimai: ['gavel', '拍卖', '钱掌柜'],
};

/**
 * An officer's key yields three paths: 'fuben' gives npc_fuben2, npc_fuben_title and
 * npc_fuben_name. The entry for 'xianren' is written out because it has a title and a name here
 * but no badge. The curtain is copied with a density of 0.75 added, since picture() is not given
 * one. The shadow ellipse keeps 0.3 of its strength as far as 0.7 of its reach and then fades to
 * nothing, which avoids a hard edge. The scene's bar, 28 by 10, is 2 smaller each way than its
 * track.
 */
export const pictures: Picture[] = [
  barButton('role', 'meditation', '角色'),
  barButton('forge', 'sword-smithing', '锻造'),
  barButton('partner', 'pair', '伙伴'),
  barButton('pet', 'fox', '宠物'),
  barButton('bag', 'swap-bag', '背包'),
  greatBarButton('battle', 'crossed-swords', '出战'),
  greatBarButton('city', 'hall', '主城'),
  ...Object.entries(officers).flatMap(([key, [glyph, office, name]]) => [
    badge(main(`npc_${key}2`), glyph),
    tagged(main(`npc_${key}_title`), office, 'gold', 20),
    word(main(`npc_${key}_name`), name, { size: 20 }),
  ]),
  tagged(main('npc_xianren_title'), '仙缘', 'gold', 20),
  word(main('npc_xianren_name'), '神秘仙人', { size: 20 }),
  badge(main('btn-chat'), 'chat-bubble'),
  entrance(main('tb_huoban2'), 'pair', '伙伴'),
  entrance(main('tb_chongwu2'), 'fox', '宠物'),
  entrance(main('tb_zhuangbei'), 'sword-smithing', '装备'),
  entrance(main('tb_baoshi'), 'cut-diamond', '宝石'),
  picture(
    main('pic_boss'),
    [116, 120],
    () =>
      medal(58, 56, 52, 'feast') + mark('dragon-head', 58, 52, 66) + words(58, 102, '挑战首领', { size: 24 }),
  ),
  picture(main('tb_m_xingbiao'), [96, 96], () => solid({ glyph: 'wheelbarrow', stuff: 'wood' }, 48, 46, 72)),
  word(main('wz_zhuoyao'), '捉妖'),
  word(main('wz_zhuagui'), '抓鬼'),
  word(main('wz_m_xingbiao'), '行镖'),
  tagged(main('tb_zzcard0'), '至尊卡', 'ink', 22),
  tagged(main('tb_zzcard1'), '至尊卡', 'gold', 22),
  tagged(main('wz_syz'), '使用中', 'jade'),
  tagged(main('wz_whd'), '未获得'),
  hint('pic_tip', '首充送豪礼'),
  hint('pic_tip2', '限时特惠'),
  picture(main('pic_yaogan'), [200, 200], joystickRing),
  picture(main('pic_yaogan2'), [80, 82], () => medal(40, 39, 36) + mark('yin-yang', 40, 39, 44)),
  { ...picture('texture/bigImage/cloud.png', [1200, 1720], curtain), density: 0.75 },

  picture('atlas/scene/pic_shadow.png', [96, 36], () =>
    ellipse(
      48,
      18,
      48,
      18,
      radial([
        [shadow, 0.38],
        [shadow, 0.3, 0.7],
        [shadow, 0],
      ]),
    ),
  ),
  picture('atlas/scene/p9g_jd_jzls0.png', [32, 14], () => barTrack(1, 1, 30, 12), [0, 8, 0, 8]),
  picture('atlas/scene/p9g_jd_jzls1.png', [28, 10], () => bar(0, 0, 28, 10, 'red'), [0, 8, 0, 8]),
  piece('pic_jineng', [104, 106], () => socket(3, 2, 98)),
  piece(
    'p9g_head5',
    [104, 106],
    () =>
      circle(52, 52, 50, goldRim(), { stroke: gold5, width: 1.5 }) +
      circle(52, 52, 45, ink8, { stroke: ink9, width: 2 }),
  ),

  stamped('atlas/common/pic_yilingqu3.png', '已领取'),
  stamped('atlas/common/tb_yilingqu.png', '已领取'),
  stamped('atlas/battle/pic_yilingqu.png', '已领取'),
  stamped('atlas/common1/pic_yilingqu4.png', '已领取'),
  stamped('atlas/common1/pic_yigou2.png', '已购买'),
  stamped('atlas/common1/pic_yidui.png', '已兑换'),
  stamped('atlas/common/pic_yikaiqi.png', '已开启', '#2E8B45'),
];
