/** `npm run picture`: takes the README's picture anew. */
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { Playground, SCREENS } from '@test/support/browser';
import buildTestPage from '@test/support/testPage';
import { LocationIds } from '@/core/const/LocationIds';
import { ensureChromium } from '../chromium';
import { rebuildContent } from '../develop/rebuildContent';
import { writeWhole } from '../files';
import { inProject } from '../project';
import { type Pose, Studio } from '../shot/Studio';

const FILE = 'docs/game.webp';
const CELL = { width: 360, height: 639, gap: 6 };
const QUALITY = 65;

const { Battle, General, Sect } = LocationIds;
const POSES: Partial<Pose>[] = [
  { as: 'lv30' },
  { id: Battle.CoreBattleUI, sample: 'boss', taps: ['1500'] },
  { id: General.GeneralView },
  { id: Sect.SectMainView },
];

ensureChromium();
await rebuildContent();
const removePage = await buildTestPage();
const playground = await Playground.open();
try {
  const studio = await Studio.open(playground, SCREENS.design);
  const step = CELL.width + CELL.gap;
  const canvas = createCanvas(POSES.length * step - CELL.gap, CELL.height);
  const pen = canvas.getContext('2d');
  pen.imageSmoothingQuality = 'high';
  for (const [index, pose] of POSES.entries()) {
    await studio.arrange({ as: 'rich', gm: [], taps: [], ...pose });
    const picture = await loadImage(await studio.player.shot(`picture-${index + 1}`));
    pen.drawImage(picture, index * step, 0, CELL.width, CELL.height);
  }
  writeWhole(inProject(FILE), await canvas.encode('webp', QUALITY));
  console.log(FILE);
} finally {
  await playground.close();
  removePage();
}
