/*
 * Lays out the first edition of the pass window and adds the road of stages to its task page. The
 * places are worked out once; the lines, points and labels are all drawn from them, so they keep
 * to the same order. The road goes into `PassWindow` as a child.
 */
import { Box, GoldButton, Image, PAGE_WIDTH, Panel, piece, Stage, Text } from '@content/kit';
import { SOARING_STAGES } from '@/core/const/activity/soaring';
import { PassWindow, UNDER_TABS } from './passWindow';

const ROAD_HEIGHT = 696;
/**
 * Sideways distance between neighbouring stages. The slope of the lines relies on it being the
 * same throughout.
 */
const STEP = 112;
/**
 * Kept free before the first stage and after the last.
 */
const MARGIN = 100;
/** The road climbs and falls through these heights. */
const HEIGHTS = [470, 290, 100, 260, 450, 270, 90, 280];

/**
 * The heights start over after eight stages: the first is at (100, 470), the second at (212, 290),
 * and the ninth is back at 470.
 */
const places = Array.from({ length: SOARING_STAGES }, (_, index) => ({
  x: MARGIN + STEP * index,
  y: HEIGHTS[index % HEIGHTS.length],
}));

/**
 * One line fewer than stages. Skipping the first place makes `index` point at the one before `to`.
 */
const lines = places.slice(1).map((to, index) => {
  const from = places[index];
  // Set by its middle and turned about it. From (100, 470) to (212, 290) the middle is (156, 380)
  // and the angle is -58 degrees, since y grows downwards.
  return (
    <Image
      id="roadLines"
      at={[(from.x + to.x) / 2, (from.y + to.y) / 2, 120, 16]}
      anchor={[0.5, 0.5]}
      angle={Math.round((Math.atan2(to.y - from.y, STEP) * 180) / Math.PI)}
    />
  );
});

/**
 * Starts hidden, as it fills the room under the tabs that the task list also uses. Lines come
 * first so that the points cover their ends.
 */
const road = (
  <Stage
    id="road"
    picture="bg_xukong.jpg"
    height={ROAD_HEIGHT}
    y={UNDER_TABS}
    visible={false}
    script="game/module/soaring/SoaringPosuixukong"
  >
    <Panel id="roadPanel" axis="horizontal" at={[4, 0, PAGE_WIDTH - 8, 590]}>
      <Box size={[2 * MARGIN + STEP * (SOARING_STAGES - 1), 590]}>
        {lines}
        {places.map(({ x, y }) => (
          <Image id="roadPoints" at={[x - 66, y - 46, 132, 116]} />
        ))}
        {places.map(({ x, y }) => (
          <Image skin={piece('tag-ink')} at={[x - 50, y + 48, 100, 30]} touch="none">
            <Text id="roadLabels" fontSize={22} bold centered />
          </Image>
        ))}
      </Box>
    </Panel>
    <GoldButton id="imgBattleBtn" plate="l" caption="战 斗" centerX={0} bottom={14} />
    <Image id="imgPassed" skin="atlas/maincopy/pic_w_clear.png" centerX={0} bottom={20} />
  </Stage>
);

/**
 * The last tab's red id stands outside the run counted from 300502, because the second edition
 * takes 300509 to 300514.
 */
export default (
  <PassWindow
    script="game/module/soaring/SoaringMainView"
    taskScript="game/module/soaring/SoaringTaskView"
    picture="bg_feisheng.jpg"
    firstRedId={300502}
    lastTab={{ caption: '破碎虚空', redId: 300515 }}
  >
    {road}
  </PassWindow>
);
