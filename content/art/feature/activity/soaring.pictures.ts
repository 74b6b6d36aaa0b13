import { solid } from '../../icon/paint';
import { cloudBank } from '../../land/cloud';
import { hall } from '../../land/house';
import { imperial } from '../../land/roof';
import { gold1, gold2, ink9 } from '../../pen/colours';
import { circle, place, repeat, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { banner, emblem, stage } from '../../place/scenery';
import { type MedalLook, mark, medal } from '../../ui/medal';

export const about = 'The soaring pass: its gate of heaven, its card and the road through the void';

const heavensGate = () =>
  place(-10, -14, hall({ half: 120, name: '南天门', made: imperial }), scaled(0.6)) +
  cloudBank(-140, -40, 260, { height: 50 });

const point = (file: string, look: MedalLook, glyph: string) =>
  picture(
    `atlas/vip/${file}.png`,
    [132, 116],
    () => cloudBank(6, 62, 120, { height: 40 }) + medal(66, 46, 40, look) + mark(glyph, 66, 46, 48),
  );

const steps = (file: string, colour: string) =>
  picture(`atlas/vip/${file}.png`, [120, 16], () =>
    repeat(6, step => circle(10 + 20 * step, 8, 5.5, colour, { stroke: ink9, width: 2 })),
  );

export const pictures: Picture[] = [
  banner('bg_feisheng.jpg', 'azure', heavensGate, 240),
  banner('bg_feisheng2.jpg', 'dawn', heavensGate, 240),
  banner('bg_feishengling.jpg', 'dusk', emblem('token', 'amethyst')),
  banner('bg_xukong.jpg', 'dusk', () => cloudBank(-190, -40, 360, { height: 90 }), 696),
  stage('bg_feishengka.jpg', 'dusk', emblem('token', 'amethyst'), 480),
  picture('atlas/vip/tb_feishengling.png', [64, 64], () =>
    solid({ glyph: 'token', stuff: 'amethyst' }, 32, 32, 58),
  ),
  point('pic_guan0', 'lacquer', 'pagoda'),
  point('pic_guan1', 'feast', 'crossed-swords'),
  steps('pic_fsline0', gold1),
  steps('pic_fsline1', gold2),
];
