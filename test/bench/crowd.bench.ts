import { chainSkeleton, kitAtlas, serveFiles } from '@test/support/engineFiles';
import { Container, Sprite, Text, type Texture } from 'pixi.js';
import { Box, clock, host, Image, Label, loader, loadPicture, Skeleton } from '@/engine';
import type { BenchCase } from './bench';
import { paintlessRenderer } from './paintlessRenderer';

const IMAGES = 500;
const LABELS = 60;
const FIGURES = 200;
const BONES = 8;
const FRAME_MS = 1000 / 60;

const times = <T>(count: number, make: (index: number) => T) =>
  Array.from({ length: count }, (_, index) => make(index));

function walk(crowd: Container): void {
  for (const member of crowd.children) member.x = (member.x + 1) % 720;
}

function ourCrowd(): Box {
  const crowd = new Box();
  crowd.addChild(
    ...times(IMAGES, y => Object.assign(new Image(), { skin: 'dot.png', y })),
    ...times(LABELS, y => Object.assign(new Label(), { text: `道友${y}`, y })),
    ...times(FIGURES, y => Object.assign(new Skeleton(), { url: 'chain.sk', action: 'swing', y })),
  );
  crowd.setSize(720, 1278);
  crowd.becomeStage();
  return crowd;
}

/** Figures are containers within containers, turned by hand. */
function bareCrowd(texture: Texture): { crowd: Container; bones: Container[] } {
  const crowd = new Container();
  const bones: Container[] = [];
  crowd.addChild(
    ...times(IMAGES, y => new Sprite({ texture, y, roundPixels: true })),
    ...times(LABELS, y => new Text({ text: `道友${y}`, y, style: { fontSize: 20 }, roundPixels: true })),
  );
  for (let y = 0; y < FIGURES; y++) {
    let parent = crowd.addChild(new Container({ y }));
    for (let link = 0; link < BONES; link++) {
      parent = parent.addChild(new Container({ x: 30, children: [new Sprite({ texture, anchor: 0.5 })] }));
      bones.push(parent);
    }
  }
  return { crowd, bones };
}

export default [
  {
    name: 'crowd: 500 images, 60 labels, 200 figures, a frame',
    goal: 1.1,
    async prepare() {
      const { read } = host;
      serveFiles({ ...kitAtlas(), 'chain.sk': chainSkeleton(BONES) });
      await loader.load('chain.sk');
      const bare = bareCrowd((await loadPicture('dot.png'))!);
      const crowd = ourCrowd();
      const renderer = await paintlessRenderer();
      let time = 0;
      return {
        ours() {
          walk(crowd);
          clock.step(FRAME_MS);
          renderer.render(crowd);
        },
        reference() {
          walk(bare.crowd);
          time = (time + FRAME_MS) % 1000;
          for (const bone of bare.bones) bone.angle = (90 * time) / 1000;
          renderer.render(bare.crowd);
        },
        finish() {
          crowd.destroy();
          bare.crowd.destroy({ children: true });
          host.read = read;
        },
      };
    },
  },
] satisfies BenchCase[];
