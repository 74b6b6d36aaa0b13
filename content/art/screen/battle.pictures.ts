/*
 * Draws what a battle shows around its fighters: result headings, short words, bars, runner frames
 * and buttons. Small helpers each turn a name and a few values into a Picture, and the list at the
 * end calls them for every name. The headings measure their text first and fit the board to it, so
 * a longer text widens the board but not the picture, which stays 560 wide.
 */
import { solid, sparkle } from '../icon/paint';
import { gold2, gold3, gold4, ink8, ink9, qualities, rose4, rose6 } from '../pen/colours';
import { textWidth } from '../pen/letters';
import { linear, radial, type Stop } from '../pen/paint';
import { circle, d, ellipse, line, mirrored, path, place, rect, repeat } from '../pen/svg';
import { type Picture, picture } from '../picture';
import { type BarColour, bar, barTrack } from '../ui/bar';
import { greatButton } from '../ui/button';
import { entrance } from '../ui/medal';
import { plaque } from '../ui/ornament';
import { fadingGold } from '../ui/panel';
import { stamped, tick } from '../ui/sign';
import { brushTitle, tagged, titleBoard, titleCloud } from '../ui/title';
import { inks, word, words } from '../ui/word';

export const about = 'Battles and their results: headings, words, the run bar, buttons';

const battle = (name: string) => `atlas/battle/${name}.png`;

/** The heading of a good end: a lacquer board between gold clouds, in a burst of light. */
function triumph(path: string, text: string): Picture {
  // The text is measured at 54 in the brush face, the size at which brushTitle draws it. The two
  // have to change together or the board no longer fits. The 96 leaves 48 on either side.
  const width = textWidth(text, 54, 'brush', 9) + 96;
  // Drawn around (0, 0) because mirrored needs the axis in the middle: one cloud and two sparkles
  // are given for the right and appear on both sides.
  const draw = () =>
    ellipse(
      0,
      0,
      280,
      80,
      radial([
        ['#FFE7A8', 0.75],
        ['#FFC964', 0],
      ]),
    ) +
    mirrored(
      place(width / 2 + 4, -14, titleCloud()) +
        sparkle(width / 2 + 30, -38, 12) +
        sparkle(width / 2 - 30, -58, 7),
    ) +
    titleBoard(0, 0, width, 84) +
    brushTitle(0, 18, text, 54);
  // Moves the drawing to the middle of the picture, half of 560 by 160.
  return picture(path, [560, 160], () => place(280, 80, draw()));
}

/** The heading of a bad end: the same board in ash, with no light. */
function defeat(at: string, text: string): Picture {
  const width = textWidth(text, 54, 'brush') + 120;
  // Laid out in picture coordinates, unlike triumph. From 38 and with a height of 84 the board is
  // centred on y 80, where the words are set.
  const board = plaque(280 - width / 2, 38, width, 84, 18);
  // Both strokes follow one outline. The pale one of 3 lies on the dark one of 7 and leaves 2 of
  // dark on each side.
  const draw = () =>
    path(board, linear(['#566066', '#262D32']), { stroke: ink9, width: 7 }) + line(board, '#9AA6A8', 3);
  return picture(
    at,
    [560, 160],
    () => draw() + words(280, 80, text, { size: 54, face: 'brush', ink: inks.ash }),
  );
}

/** A ground for one line of text that fades toward both ends. */
function band(name: string, [width, height]: [number, number], colour: string): Picture {
  // Full strength holds from 0.22 to 0.78 of the width, so text should stay in that middle part.
  // On a band 560 wide that is from about 123 to 437.
  const fade: Stop[] = [
    [colour, 0],
    [colour, 0.92, 0.22],
    [colour, 0.92, 0.78],
    [colour, 0],
  ];
  // Two lines, each 2 high, flush with the top and the bottom. On a band 44 high they start at 0
  // and 42.
  const edges = () => repeat(2, i => rect(0, i * (height - 2), width, 2, fadingGold()));
  return picture(
    battle(name),
    [width, height],
    () => rect(0, 0, width, height, linear(fade, 'right')) + edges(),
  );
}

/** The frame of a runner on the run bar: its pointer shows down for attackers, up for defenders. */
function runner(number: number): Picture {
  // Maps 1 to 12 onto the qualities 1 to 6 twice over: 7 gives 1 again and 12 gives 6. Entry 0 is
  // never used here.
  const { light, body } = qualities[((number - 1) % 6) + 1]!;
  // Numbers up to 6 get the lower pointer, the rest the upper one. Both tips stay 2 inside the
  // picture's 68.
  const pointer =
    number <= 6
      ? path('M21 55L28 66L35 55Z', '#58B39D', { stroke: ink9, width: 2 })
      : path('M21 13L28 2L35 13Z', '#E8583C', { stroke: ink9, width: 2 });
  // The pointer is painted first so that the ring covers its flat base. The centre of the ring is
  // left open, and the dark stroke of 7 shows as an edge around the coloured one of 4.
  return picture(
    battle(`pic_kuang${number}`),
    [56, 68],
    () =>
      pointer +
      circle(28, 34, 23, 'none', { stroke: ink9, width: 7 }) +
      circle(28, 34, 23, 'none', { stroke: linear([light, body]), width: 4 }),
  );
}

/** Round whoever has arrived. Drawn, since a filter would cost a pass of its own in every frame of a battle. */
const runnerGlow = () =>
  circle(
    40,
    40,
    40,
    radial([
      ['#ffff00', 1, 0.66],
      ['#ffff00', 0],
    ]),
  );

/**
 * Nine strokes, from 60 to 500 in steps of 55, cut the bar into ten nearly equal parts. The
 * diamond at the right end is centred on x 546 and painted last, over the end of the fill.
 */
const runBar = () =>
  barTrack(4, 8, 552, 16) +
  rect(8, 12, 544, 8, linear([ink8, '#2F8C7D', gold2], 'right'), { radius: 4 }) +
  line(
    repeat(9, i => d`M${60 + i * 55} 11v10`),
    ink9,
    2,
  ) +
  path('M546 1L559 16L546 31L533 16Z', linear([gold2, gold3]), { stroke: ink9, width: 2 });

/** The groove of a fighter's life and energy. */
const fighterBars = () =>
  rect(0.5, 0.5, 75, 16, ink9, { radius: 3, stroke: gold4, width: 1 }) +
  rect(2, 2, 72, 8, ink8, { radius: 1 }) +
  rect(2, 11, 72, 4, ink8, { radius: 1 });

/** Without round ends, so that the last sliver of life still has its shape. */
const filling = (name: string, colour: BarColour) =>
  picture(battle(name), [16, 8], () => bar(-12, 0, 40, 8, colour));

const passedRoom = () =>
  circle(32, 32, 28, linear([rose4, rose6]), { stroke: gold2, width: 2.5 }) + tick(19, 22, 26, gold2, 6);

/**
 * The keys are file names and go through battle unchanged; the values are the words painted.
 * Renaming a key renames the picture.
 */
const triumphs = {
  wz_tiaozhancg: '挑战成功',
  wz_end1: '通关成功',
  wz_zhuabucg: '捕捉成功',
  wz_petget: '获得宠物',
  wz_huobanhd: '获得伙伴',
  wz_srget: '稀有伙伴',
  wz_ssrget: '传说伙伴',
  wz_huodejl: '获得奖励',
  wz_jishajl: '击杀奖励',
  wz_gongluecg: '攻略成功',
  wz_woyaobq: '我要变强',
};
const defeats = { wz_end2: '通关失败', wz_zhuabusb: '捕捉失败', wz_gongluesb: '攻略失败' };

/**
 * Results that lie outside the battle folder pass their full path instead of using battle. Runners
 * and rooms count from 1, hence i + 1, and the nine rooms are the same drawing under nine names.
 * In the boss words the key becomes part of the path, so lx gives wz_lxBOSS.
 */
export const pictures: Picture[] = [
  ...Object.entries(triumphs).map(([name, text]) => triumph(battle(name), text)),
  ...Object.entries(defeats).map(([name, text]) => defeat(battle(name), text)),
  triumph('texture/bigImage/bg_clear.png', '战斗胜利'),
  triumph('texture/bigImage/bg_huode.png', '恭喜获得'),
  defeat('texture/bigImage/bg_fail.png', '战斗失败'),
  ...Object.entries({ lx: '凌霄BOSS', sjin: '神禁BOSS', syuan: '深渊BOSS' }).map(([key, name]) =>
    word(`atlas/boss/wz_${key}BOSS.png`, name, { size: 40 }),
  ),
  word(battle('wz_baoji'), '暴击', { size: 54, face: 'brush', ink: inks.crit }),
  word(battle('wz_zhiming'), '致命', { size: 54, face: 'brush', ink: inks.fatal }),
  word(battle('wz_dikang'), '抵抗', { size: 54, face: 'brush', ink: inks.mist }),
  band('pic_skillname', [240, 44], '#12303A'),
  band('pic_kill1', [560, 64], '#6B1F1A'),
  band('pic_kill2', [560, 64], '#1B564E'),
  picture(battle('pic_paotiao'), [562, 32], runBar),
  picture(battle('pic_kuang_glow'), [80, 80], runnerGlow),
  picture(battle('pic_bars'), [76, 17], fighterBars),
  filling('p9g_hp_own', 'jade'),
  filling('p9g_hp_foe', 'red'),
  filling('p9g_energy', 'gold'),
  ...Array.from({ length: 12 }, (_, i) => runner(i + 1)),
  ...Array.from({ length: 9 }, (_, i) => picture(battle(`pic_longgong${i + 1}`), [64, 64], passedRoom)),
  entrance(battle('tb_tiaoguo'), 'fast-forward-button', '跳过'),
  entrance(battle('tb_fuhuo'), 'lotus', '复活'),
  entrance(battle('tb_shenhai'), 'oyster-pearl', '祝福'),
  picture(
    battle('tb_kaizhan'),
    [132, 132],
    () => greatButton(66, 63) + words(66, 62, '开战', { size: 44, face: 'brush' }),
  ),
  stamped('atlas/maincopy/pic_w_clear.png', '已通关'),
  tagged('atlas/maincopy/wz_new.png', '新章', 'rose'),
  picture('atlas/maincopy/tb_w_box.png', [72, 72], () =>
    solid({ glyph: 'locked-chest', stuff: 'gold' }, 36, 34, 62),
  ),
];
