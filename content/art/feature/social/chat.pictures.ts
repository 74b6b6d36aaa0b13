/*
 * Draws a coloured tag for each listed chat channel and a banner of two large figures under a
 * speech bubble. The figures are set at y 150, far below the usual foot line, so that only their
 * upper parts show.
 */
import { solid } from '../../icon/paint';
import { gold2, ink9, paper1 } from '../../pen/colours';
import { lettering } from '../../pen/letters';
import { linear } from '../../pen/paint';
import { path } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, player } from '../../place/actors';
import { banner, type Motif } from '../../place/scenery';

export const about = 'The chat: its banner and the signs of its channels';

/**
 * A rectangle with cut corners, kept 1 away from the edges of the 56 by 26 picture to leave room
 * for the outline.
 */
const TAG = 'M5 1H51L55 5V21L51 25H5L1 21V5Z';

/**
 * The number goes only into the file name, so the list may skip one.
 */
const channel = (number: number, name: string, colours: [string, string]) =>
  picture(
    `atlas/chat/tb_chat${number}.png`,
    [56, 26],
    () =>
      path(TAG, linear(colours), { stroke: gold2, width: 1.2 }) +
      lettering(28, 20, name, { size: 19, fill: paper1, rim: ink9, rimWidth: 1.5 }),
  );

/** Cut off by the lower edge. */
const gossips: Motif = () =>
  actor(player(1013), { x: -96, y: 150, size: 1.6 }) +
  actor(player(1021), { x: 96, y: 150, size: 1.6 }) +
  solid({ glyph: 'chat-bubble', stuff: 'paper' }, 0, -136, 76);

export const pictures: Picture[] = [
  banner('bg_chat.jpg', 'jade', gossips, 130),
  channel(1, '系统', ['#C4503C', '#842A20']),
  channel(3, '世界', ['#2F9C84', '#1B6258']),
  channel(4, '跨服', ['#3F82C4', '#24507C']),
  channel(5, '宗门', ['#B9822E', '#7A5120']),
];
