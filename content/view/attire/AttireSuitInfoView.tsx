/*
 * Shows one suit in a popup: the figure on a stage, then its description and the places it comes
 * from.
 */
import { footOf, GrowingPopup, Heading, ItemSources, Nested, PAGE_WIDTH, Stage, Text } from '@content/kit';
import Exhibit from '@content/prefab/rank/SystemRankShowPrefab';

/**
 * Spread into the headings and the description, so they share one left edge with 10 free on either
 * side of the page width.
 */
const TEXT = { x: 10, width: PAGE_WIDTH - 20 };

/**
 * The 480 given to `footOf` must equal the stage's height, or the figure no longer stands at the
 * foot that belongs to this stage.
 */
export default (
  <GrowingPopup
    title=""
    titleId="labelName"
    anyWords
    width={PAGE_WIDTH + 40}
    script="game/module/attire/AttireSuitInfoScript"
  >
    <Stage picture="bg_bujian.jpg" height={480} power>
      <Nested of={Exhibit} id="exhibit" at={[PAGE_WIDTH / 2, footOf(480)]} />
    </Stage>
    <Heading text="基础信息" {...TEXT} />
    <Text id="labelDes" wrap leading={6} {...TEXT} />
    <Heading text="获取途径" {...TEXT} />
    <ItemSources id="sources" width={PAGE_WIDTH} />
  </GrowingPopup>
);
