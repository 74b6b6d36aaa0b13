import { solid } from '../../icon/paint';
import { type Picture, picture } from '../../picture';
import { banner, emblem } from '../../place/scenery';
import { badge } from '../../ui/medal';

export const about = 'The mailbox: its banner, sealed and read letters, and the mark of an attachment';

export const pictures: Picture[] = [
  banner('bg_mail.jpg', 'azure', emblem('envelope', 'paper')),
  badge('atlas/chat/tb_mail0.png', 'envelope'),
  badge('atlas/chat/tb_mail1.png', 'scroll-unfurled', 'grey'),
  picture('atlas/chat/tb_fujian.png', [52, 52], () => solid({ glyph: 'present', stuff: 'ruby' }, 26, 25, 44)),
];
