/*
 * One large chart is painted in layers: sea, ripples, dotted passages, islands, then the boat,
 * clouds and crane. The positions of the islands come from the shared table, while their looks are
 * listed here in the same order and matched by index. Passages are drawn between neighbours in
 * that table, so its order is also the boat's route.
 */
import { ISLANDS } from '@content/table/adventure/islands';
import { crane, scrollCloud } from '../../land/cloud';
import { boat } from '../../land/furniture';
import { bamboo, bareTree, broadTree, foliage, pine, willow } from '../../land/tree';
import { boulder, coral, crystals, ripples } from '../../land/wild';
import { gold2, gold3, mix } from '../../pen/colours';
import { linear } from '../../pen/paint';
import { dice } from '../../pen/random';
import { circle, ellipse, place, rect, repeat, scaled } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, pet } from '../../place/actors';

export const about = 'The chart of the pet islands';

const [WIDTH, HEIGHT] = [656, 1000];
/**
 * Also the divisor for the spacing, so a higher number gives denser dots over the same way.
 */
const DOTS_A_PASSAGE = 12;

/** In the order of the islands. */
const looks = (): [ground: string, large: string, small: string][] => [
  ['#EAD6A0', willow(), coral('#F08C84')],
  ['#8CC48C', bamboo(2), broadTree(foliage.green)],
  ['#E0A888', broadTree(foliage.maple), coral('#E8604E')],
  ['#DCECF4', pine(foliage.snow), crystals('#B4E8F8')],
  ['#6478A0', actor(pet(20019), { size: 0.8 }), bareTree('#28304C')],
];

/**
 * The darker ellipse has the size of the ground but lies 14 lower, and the strip that shows
 * beneath looks like the island's side. The wider white one, at a fifth of full opacity, leaves a
 * pale rim of 20 at either end. The seed goes to the boulder alone.
 */
const island = ([ground, large, small]: ReturnType<typeof looks>[number], seed: number) =>
  ellipse(0, 14, 142, 52, '#FFFFFF33') +
  ellipse(0, 14, 122, 42, mix(ground, '#0B171C', 0.35)) +
  ellipse(0, 0, 122, 42, ground) +
  place(-66, -4, boulder(mix(ground, '#0B171C', 0.3), ground, seed), scaled(0.7)) +
  place(0, -2, large, scaled(0.95)) +
  place(70, 4, small, scaled(0.65));

/** The boat's way from each island to the next. */
const passages = () =>
  ISLANDS.slice(1)
    .map(({ at: [x, y] }, index) => {
      // slice(1) shifts the indexes by one, so ISLANDS[index] is the island before the one being
      // visited: at index 0 the way leads from the first to the second.
      const [fromX, fromY] = ISLANDS[index].at;
      // Dot 0 lies on the starting island and dot 11 at 11/12 of the way, one step short of the
      // next, where the following passage begins. On a way of 120 the dots are 10 apart.
      return repeat(DOTS_A_PASSAGE, dot =>
        circle(
          fromX + ((x - fromX) * dot) / DOTS_A_PASSAGE,
          fromY + ((y - fromY) * dot) / DOTS_A_PASSAGE,
          4,
          gold2,
        ),
      );
    })
    .join('');

function chart(): string {
  // Ripples draw x, y and scale from this one seeded source, in that order. An added draw would
  // rearrange the ripples after it.
  const roll = dice(74);
  // Made once and placed twice, at different scales.
  const cloud = scrollCloud('#FFFDF4', gold3);
  // The order is the order of painting: the islands have to follow the passages, so that they
  // cover the dots that lie on them. The looks and the table must fit: a look without an island at
  // its index would fail when its position is read, and an island without a look would get dots
  // but no ground.
  return (
    rect(0, 0, WIDTH, HEIGHT, linear(['#1C3458', '#2C6C94', '#58BCC0'])) +
    repeat(70, () => place(roll(0, WIDTH), roll(0, HEIGHT), ripples('#BCE8EC'), scaled(roll(0.7, 1.4)))) +
    passages() +
    looks()
      .map((look, index) => place(...ISLANDS[index].at, island(look, index + 1)))
      .join('') +
    place(470, 900, boat(), scaled(0.9)) +
    place(50, 330, cloud, scaled(0.7)) +
    place(610, 500, cloud, scaled(0.6)) +
    place(440, 130, crane(), scaled(0.7))
  );
}

/**
 * The chart goes in as a function, so its text is not built when this list is made.
 */
export const pictures: Picture[] = [picture('texture/bigImage/bg_xuanwu.jpg', [WIDTH, HEIGHT], chart)];
