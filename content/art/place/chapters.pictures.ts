/*
 * Paints the long background on which chapters are chosen, cut into four panels, and a small
 * floating isle for each landscape. Every panel draws the whole scroll and shifts it left by its
 * own number of widths, so hills, cranes and road run on across the seams. That works only while
 * the scroll comes out the same each time it is drawn.
 */
import { landscapes } from '@content/map/landscapes';
import { mapRes } from '@content/map/places';
import { CHAPTERS, placeOfChapter } from '@content/table/adventure/storyChapters';
import { cloudBank, crane } from '../land/cloud';
import { range, rockTones, skyline } from '../land/mountain';
import { ink9, mix } from '../pen/colours';
import { linear } from '../pen/paint';
import { ellipse, path, place, rect, repeat, scaled } from '../pen/svg';
import { type Picture, picture } from '../picture';

export const about =
  'The scroll of chapters: four pictures side by side, and an isle of each landscape to stand on them';

const [panel, height] = [720, 1000];

/** Mountains behind mountains over the whole scroll, pale enough to carry the isles. */
function scroll(): string {
  const width = 4 * panel;
  const layer = (i: number) => {
    // The feet lie at 380, 590, 800 and 1010, and later layers cover earlier ones; the last foot
    // is just below the edge at 1000.
    const foot = 380 + i * 210;
    const peaks = skyline({ from: 20, to: width, tops: [foot - 300, foot - 150], seed: i + 4, width: 210 });
    return (
      range({ peaks, foot, tone: rockTones.far }) +
      cloudBank(-150, foot - 110, width + 300, { seed: i + 1, height: 80, colour: '#F1F0DE' })
    );
  };
  const cranes = repeat(7, i => place(200 + i * 410, 70 + (i % 3) * 30, crane(), 'scale(.7)'));
  return (
    rect(0, 0, width, height, linear(['#86BAAE', ['#EDEBD2', 1, 0.3], '#D9E6D2'])) +
    repeat(4, layer) +
    cranes +
    road()
  );
}

/** Stepping stones from each chapter to the next. */
function road(): string {
  const stones = 13;
  return repeat(CHAPTERS.length - 1, chapter => {
    const [from, to] = [placeOfChapter(chapter), placeOfChapter(chapter + 1)];
    const [dx, dy] = [to.x - from.x, to.y - from.y];
    return repeat(stones, stone => {
      // The share runs from 0 to 12/13 and never reaches 1, because the next stretch begins with a
      // stone at that chapter.
      const share = stone / stones;
      // The road bows sideways by up to 14% of the distance, to alternate sides. Going 100 to the
      // right from chapter 0, the middle sags by about 14; the next stretch would rise.
      const swing = Math.sin(share * Math.PI) * (chapter % 2 ? 0.14 : -0.14);
      const [x, y] = [from.x + dx * share + dy * swing, from.y + 24 + dy * share - dx * swing];
      return ellipse(x, y, 8, 5.5, '#FFF6C9', { stroke: '#8A6A3A', width: 2 });
    });
  });
}

function isle(landscape: (typeof landscapes)[keyof typeof landscapes]): string {
  // A landscape has to offer at least two tall things and one landmark, or drawing its isle
  // throws.
  const { air, ground, tall, landmarks } = landscape();
  return place(
    100,
    124,
    path('M-84 0L-66 30L-40 38L-24 62L2 72L20 52L48 42L62 24L84 0Z', mix(air.rock, ink9, 0.15)) +
      path('M6 0L2 72L20 52L48 42L62 24L84 0Z', mix(air.rock, ink9, 0.4)) +
      ellipse(0, 0, 86, 24, ground, { stroke: mix(ground, '#FFF6C9', 0.4), width: 2 }) +
      tall[0]!.draw(-50, -4, scaled(0.32)) +
      tall[1]!.draw(54, -2, scaled(-0.27)) +
      landmarks[0]!.draw(2, 12, scaled(0.34)),
  );
}

export const pictures: Picture[] = [
  ...[0, 1, 2, 3].map(i => ({
    ...picture(`texture/bigImage/bg_maincopy_${i + 1}.jpg`, [panel, height], () =>
      place(-i * panel, 0, scroll()),
    ),
    // All four are in memory at once.
    density: 1.125,
  })),
  ...Object.entries(landscapes).map(([land, landscape]) =>
    picture(`atlas/maincopy/pic_chapter_${mapRes[land as keyof typeof landscapes]}.png`, [200, 200], () =>
      isle(landscape),
    ),
  ),
];
