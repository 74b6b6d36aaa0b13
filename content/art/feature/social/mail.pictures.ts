/*
 * Sets a messenger bird with an envelope opposite a greeting townsman, and adds the small marks of
 * the mailbox.
 */
import { solid } from '../../icon/paint';
import { pavilion } from '../../land/house';
import { place, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, pet, townsman } from '../../place/actors';
import { banner, type Motif } from '../../place/scenery';
import { badge } from '../../ui/medal';

export const about = 'The mailbox: its banner, sealed and read letters, and the mark of an attachment';

/** Letters come with a green bird, as the saying goes. */
const messenger: Motif = () =>
  actor(pet(20017), { x: -70, y: -40, size: 0.84, turned: true }) +
  solid({ glyph: 'envelope', stuff: 'paper' }, -132, -62, 56) +
  actor(townsman(3009), { x: 94, does: 'hails' });

/**
 * The two states of a letter differ in glyph as well as in medal, so they can be told apart
 * without colour. The attachment mark is a bare glyph without a medal.
 */
export const pictures: Picture[] = [
  banner('bg_mail.jpg', 'azure', messenger, 220, { afar: () => place(70, 0, pavilion(), scaled(0.9)) }),
  badge('atlas/chat/tb_mail0.png', 'envelope'),
  badge('atlas/chat/tb_mail1.png', 'scroll-unfurled', 'grey'),
  picture('atlas/chat/tb_fujian.png', [52, 52], () => solid({ glyph: 'present', stuff: 'ruby' }, 26, 25, 44)),
];
