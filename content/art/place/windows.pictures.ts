import { solid } from '../icon/paint';
import { cloudBank, crane } from '../land/cloud';
import { burner, drum, flagPole, furnace, stall } from '../land/furniture';
import { archway, hall, pagoda, pavilion, shop } from '../land/house';
import { range, skyline } from '../land/mountain';
import { imperial } from '../land/roof';
import { broadTree, foliage, pine } from '../land/tree';
import { crystals } from '../land/wild';
import { mix, type Stuff } from '../pen/colours';
import { clip, linear, radial } from '../pen/paint';
import { circle, clipped, ellipse, mirrored, path, place, rect, scaled } from '../pen/svg';
import { type Picture, picture } from '../picture';
import { cutCorners } from '../ui/ornament';

export const about =
  'Pictures inside windows: tall stages with a pedestal, and banners with room for words on the left';

/** Top of the sky, mist and rock. */
const airs = {
  jade: ['#2B666E', '#EDE8CF', '#5F9F99'],
  dawn: ['#9A5A4C', '#FBE6C0', '#B98268'],
  dusk: ['#2E2F5C', '#D9C6DC', '#6E6A9E'],
  azure: ['#24507C', '#DDEEF0', '#5F94B4'],
  ember: ['#4A1A1C', '#F0B88C', '#8E4438'],
} as const;
type Air = keyof typeof airs;

const width = 656;

/** Sky, a glow at `focus`, peaks and clouds. */
function scenery(air: Air, height: number, focus: number, seed: number): string {
  const [sky, mist, rock] = airs[air];
  const peaks = skyline({
    from: 10,
    to: width + 40,
    tops: [height * 0.22, height * 0.52],
    seed,
    width: 40 + height * 0.16,
  }).filter(peak => Math.abs(peak.x - focus) > 120);
  const puffs = Math.min(76, height * 0.15);
  return (
    rect(0, 0, width, height, linear([sky, [mix(sky, mist, 0.45), 1, 0.35], [mist, 1, 0.8]])) +
    circle(
      focus,
      height * 0.5,
      height * 0.6,
      radial([
        ['#FFF6D8', 0.9],
        ['#FFF1C9', 0.4, 0.5],
        ['#FFF1C9', 0],
      ]),
    ) +
    range({
      peaks,
      foot: height * 0.92,
      tone: { rock, mist, shade: 0.14, sunlit: 0.12, scrub: 9 },
      sun: focus,
    }) +
    cloudBank(-80, height - puffs * 2.1, width + 160, {
      colour: mix(mist, '#FFFFFF', 0.35),
      height: puffs,
      seed,
      shade: rock,
    }) +
    cloudBank(-80, height - puffs * 1.1, width + 160, {
      colour: mix(mist, rock, 0.18),
      height: puffs,
      seed: seed + 1,
      shade: rock,
    })
  );
}

const pedestal = (half: number) =>
  ellipse(0, half * 0.06, half, half * 0.23, '#6F978B') +
  ellipse(0, 0, half, half * 0.23, '#E9E9D6', { stroke: '#8FAF9F', width: 2 }) +
  ellipse(0, 0, half * 0.86, half * 0.185, 'none', { stroke: '#C9A45A', width: 1.6 });

/** What stands in the picture, on (0, 0) and about 200 high. */
type Motif = () => string;
const sized =
  (size: number, draw: () => string): Motif =>
  () =>
    place(0, 0, draw(), scaled(size));
const emblem =
  (glyph: string, stuff: Stuff): Motif =>
  () =>
    solid({ glyph, stuff }, 0, -96, 180);
const nothing: Motif = () => '';

/** JPEG has no see-through corners, so only the others are cut. */
function framed(file: string, height: number, draw: () => string): Picture {
  const cut = () => clipped(clip(path(cutCorners(0, 0, width, height, 12), '#000')), draw());
  return picture(`texture/bigImage/${file}`, [width, height], file.endsWith('.png') ? cut : draw);
}

const stage = (file: string, air: Air, motif: Motif) =>
  framed(file, 560, () => scenery(air, 560, 328, file.length) + place(328, 380, pedestal(156) + motif()));

const banner = (file: string, air: Air, motif: Motif) =>
  framed(
    file,
    220,
    () =>
      scenery(air, 220, 520, file.length) +
      place(380, 44, crane(), 'scale(.5)') +
      place(520, 190, pedestal(130) + motif(), 'scale(.8)'),
  );

const arena: Motif = () => mirrored(place(70, 0, flagPole(''), 'scale(.9)')) + drum();
const chest = emblem('open-treasure-chest', 'gold');
const ingot = emblem('ingot', 'gold');
const gift = emblem('present', 'ruby');
const lantern = emblem('asian-lantern', 'fire');
const dragon = emblem('dragon-head', 'ruby');
const peachTree = sized(1.6, () => broadTree(foliage.peach));

export const pictures: Picture[] = [
  stage('bg_ring.png', 'jade', nothing),
  stage('bg_qianghua.png', 'jade', furnace),
  stage('bg_qianghua2.png', 'dawn', furnace),
  stage('bg_xilian.png', 'azure', sized(1.3, burner)),
  stage('bg_baoshi.png', 'dusk', nothing),
  stage('bg_wing.png', 'azure', nothing),
  stage('bg_level1.png', 'dawn', nothing),
  stage('bg_shizhuang.jpg', 'jade', nothing),
  stage(
    'bg_zaohuan.jpg',
    'jade',
    sized(0.56, () => archway('召唤')),
  ),
  stage('bg_youqing.jpg', 'dawn', peachTree),
  stage(
    'bg_gaoji.jpg',
    'dusk',
    sized(0.56, () => archway('仙缘', imperial)),
  ),
  stage('bg_xuanwu.png', 'azure', emblem('turtle', 'jade')),
  stage('bg_pantaoyan.png', 'dawn', peachTree),
  stage('bg_tanbao.png', 'dusk', chest),
  stage('bg_zhaocai.png', 'dawn', emblem('cat', 'gold')),
  stage('bg_shouchong.png', 'ember', chest),
  stage(
    'bg_moneytree.jpg',
    'dawn',
    sized(2.2, () => broadTree(foliage.ginkgo)),
  ),
  stage('bg_wdh1.jpg', 'ember', sized(1.3, arena)),
  stage('bg_zzcard.jpg', 'ember', emblem('token', 'gold')),
  stage('bg_yhcard.jpg', 'azure', emblem('token', 'jade')),
  banner(
    'bg_fb_cl.png',
    'jade',
    sized(2, () => crystals('#6CD4EE')),
  ),
  banner(
    'bg_fb_jy.png',
    'dusk',
    sized(0.34, () => pagoda(5)),
  ),
  banner(
    'bg_shop.jpg',
    'jade',
    sized(0.62, () => shop('珍宝阁', '#2B6F6A')),
  ),
  banner(
    'bg_mall1.png',
    'jade',
    sized(1.2, () => stall('#C8503A', ['#F2A08C', '#F2CF68', '#93C486'])),
  ),
  banner(
    'bg_kaifusd.jpg',
    'dawn',
    sized(1.2, () => stall('#D29A41', ['#E2603E', '#86DCC0', '#C3ABE6'])),
  ),
  banner('bg_chongzhi.png', 'dawn', emblem('cut-diamond', 'water')),
  banner('bg_vipboss.jpg', 'ember', dragon),
  banner('pic_sybossbg1.png', 'jade', emblem('tiger-head', 'jade')),
  banner('pic_sybossbg2.png', 'dusk', emblem('sea-dragon', 'amethyst')),
  banner('pic_sybossbg3.png', 'ember', dragon),
  banner('pic_jjc.jpg', 'dawn', arena),
  banner('bg_zhanbao.jpg', 'ember', arena),
  banner('bg_flower.png', 'dawn', emblem('lotus', 'plum')),
  banner('bg_huodong.jpg', 'dawn', lantern),
  banner('bg_festival.png', 'ember', lantern),
  banner('bg_weekend1.jpg', 'jade', sized(0.8, pavilion)),
  banner('bg_weekend2.jpg', 'dawn', gift),
  banner('bg_weekend3.jpg', 'dusk', chest),
  banner('bg_leichong.jpg', 'ember', ingot),
  banner('bg_dlyl.jpg', 'jade', gift),
  banner('bg_xxhl.jpg', 'dawn', chest),
  banner('bg_xxdh.jpg', 'azure', emblem('gourd', 'gold')),
  banner('bg_xxlc.jpg', 'dusk', ingot),
  banner('bg_xstz.jpg', 'ember', emblem('crossed-swords', 'steel')),
  banner('banner_rongyao.jpg', 'dawn', () => hall({ half: 100, made: imperial })),
  picture(
    'texture/bigImage/bg_none.png',
    [280, 220],
    () =>
      place(120, 180, pine(), 'scale(1.3)') +
      place(220, 60, crane(), 'scale(.7)') +
      cloudBank(20, 136, 240, { height: 48 }),
  ),
];
