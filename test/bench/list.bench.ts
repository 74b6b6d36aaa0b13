import { kitAtlas, serveFiles } from '@test/support/engineFiles';
import { GamePool } from '@/core/GamePool';
import { Box, clock, host, Label, loadPicture, type Node, node, Panel, registry, Template } from '@/engine';
import type { NodeDescription } from '@/engine/description';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { BenchCase, Contest } from './bench';
import { paintlessRenderer } from './paintlessRenderer';

const ROWS = Array.from({ length: 1000 }, (_, index) => `第${index + 1}名 青云子`);
const VISIBLE = 12;
const WIDTH = 656;
const CELL_HEIGHT = 90;
const ROW_STEP = 100;
/** A little less than twelve steps, so that the list holds twelve items wherever it stands. */
const HEIGHT = VISIBLE * ROW_STEP - CELL_HEIGHT - 1;
/** A frame of a brisk throw. */
const SCROLL_STEP = 37;
const SCROLL_RANGE = (ROWS.length - VISIBLE) * ROW_STEP;

class RowItem extends ListItemBase<string> {
  title = node(Label);

  override updateItem(): void {
    this.title.text = this.data;
  }
}

const parts: NodeDescription[] = [
  { type: 'Image', props: { skin: 'dot.png', width: WIDTH, height: CELL_HEIGHT } },
  { type: 'Image', props: { skin: 'dot.png', x: 8, y: 8, width: 74, height: 74 } },
  { type: 'Label', props: { name: 'title', x: 100, y: 30, fontSize: 26 } },
];
const templateOf = (path: string, child: NodeDescription[]) =>
  new Template(path, { requires: [], root: { type: 'Box', child } });
const cellPrefab = templateOf('Cell.prefab', parts);
const itemPrefab = templateOf('RowItem.prefab', [{ type: 'Script', runtime: 'bench/RowItem' }, ...parts]);

function openList(): Panel {
  const panel = new Panel();
  panel.setSize(WIDTH, HEIGHT);
  panel.addChild(new Box()).name = 'containerBox';
  const measures = { itemPrefab, itemWidth: WIDTH, itemHeight: CELL_HEIGHT };
  panel.addScript(new CustomListScript<string>(), measures).setParam(ROWS);
  panel.becomeStage();
  return panel;
}

function openCells(): Box {
  const box = new Box();
  box.setSize(WIDTH, HEIGHT);
  box.clip = true;
  for (let count = 0; count < VISIBLE; count++) box.addChild(cellPrefab.create());
  drawCells(box, 0);
  box.becomeStage();
  return box;
}

/** Each of the twelve cells serves every twelfth row, so only one text changes when a row comes in. */
function drawCells(box: Box, scrolled: number): void {
  const first = Math.floor(scrolled / ROW_STEP);
  for (let row = first; row < first + VISIBLE; row++) {
    const cell = box.children[row % VISIBLE];
    cell.y = row * ROW_STEP - scrolled;
    (cell.children[2] as Label).text = ROWS[row];
  }
}

/** `build` gets what ends a frame, for either side. */
async function contest(build: (frame: (root: Node) => void) => Contest): Promise<Contest> {
  const { read } = host;
  serveFiles(kitAtlas());
  await loadPicture('dot.png');
  host.read = read;
  registry.register('bench/RowItem', RowItem);
  const renderer = await paintlessRenderer();
  return build(root => {
    clock.step();
    renderer.render(root);
  });
}

export default [
  {
    name: 'list of 1,000 rows: open',
    goal: 1.3,
    prepare: () =>
      contest(frame => {
        const show = (root: Node) => {
          frame(root);
          root.destroy();
          // Each opening is a first one: the pool would spare the list what the reference must do.
          GamePool.shared.clear();
        };
        return { ours: () => show(openList()), reference: () => show(openCells()) };
      }),
  },
  {
    name: 'list of 1,000 rows: one scroll step',
    goal: 1.3,
    prepare: () =>
      contest(frame => {
        const list = openList();
        const cells = openCells();
        let scrolled = 0;
        return {
          ours() {
            list.value = (list.value + SCROLL_STEP) % SCROLL_RANGE;
            frame(list);
          },
          reference() {
            scrolled = (scrolled + SCROLL_STEP) % SCROLL_RANGE;
            drawCells(cells, scrolled);
            frame(cells);
          },
          finish() {
            list.destroy();
            cells.destroy();
          },
        };
      }),
  },
] satisfies BenchCase[];
