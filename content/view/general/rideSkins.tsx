/*
 * Builds the window in which the skins of a mount or of wings are looked through, activated and
 * put on. The kind selects title, script, picture and the height of the list. The stage shows a
 * skin with its name and two totals, followed by its values, the scrolling list of skins and a
 * bottom row for cost and buttons.
 */
import {
  Box,
  Glass,
  GoldButton,
  HBox,
  Image,
  ItemIcon,
  ink,
  Markup,
  PAGE_WIDTH,
  PropertyRows,
  Text,
  VirtualList,
  Window,
} from '@content/kit';
import { SKIN_CELL } from '@content/prefab/general/WingIcon';
import type { RideKind } from '@/services/mount/RideRules';
import { NameBoard, RideStage } from './rideParts';

/**
 * The rows set how tall the list is, not how many skins it holds.
 */
const FACES = {
  mount: {
    title: '坐骑幻化',
    script: 'game/module/general/mount/GeneralMountHuanHua',
    picture: 'bg_mount.jpg',
    rows: 4,
  },
  // A cut row tells that more follow.
  wing: {
    title: '翅膀幻化',
    script: 'game/module/general/wing/GeneralWingHuanHua',
    picture: 'bg_wings.jpg',
    rows: 3.6,
  },
};

/**
 * Caption and value are centred together, so the pair stays in the middle as the number grows.
 * Only the value has an id. The two totals stand at 8 and 316, which leaves 8 between boxes of
 * 300.
 */
const Total = ({ id, caption, x }: { id: string; caption: string; x: number }) => (
  <HBox at={[x, 0, 300, 44]} gap={8} align="center" justify="center">
    <Text text={caption} fontSize={22} color={ink.quietOnLacquer} />
    <Text id={id} bold color={ink.heading} />
  </HBox>
);

/** The skins of the mount or the wings. */
export function rideSkins(kind: RideKind) {
  const { title, script, picture, rows } = FACES[kind];
  // The bottom row holds pieces for different states of a skin on the same ground: btnShow,
  // imageShown and labelGrade are all centred around y 1068 to 1096, where they also meet boxCost
  // and btnActivate. Showing them all at once would pile them up. The list height is rounded
  // because 3.6 rows need not come to a whole number.
  return (
    <Window id="RideSkins" title={title} script={script}>
      <RideStage picture={picture} height={470} at={[18, 58]}>
        <NameBoard at={[34, 30]} />
        <Glass at={[16, 414, PAGE_WIDTH - 32, 44]}>
          <Total id="labelOwnedCount" caption="已激活数:" x={8} />
          <Total id="labelOwnedPower" caption="皮肤总战力:" x={316} />
        </Glass>
      </RideStage>
      <PropertyRows id="values" rows={3} columns={2} at={[18, 536]} />
      <VirtualList
        id="skins"
        item="prefab/general/WingIcon"
        cell={SKIN_CELL}
        columns={2}
        gap={[8, 4]}
        at={[18, 712, PAGE_WIDTH, Math.round(rows * SKIN_CELL[1]) + 12]}
      />
      <Box id="boxCost" at={[34, 1068, 360, 90]}>
        <ItemIcon id="iconCost" size={[84, 84]} y={3} showName={false} showCount={false} />
        <Text text="激活条件" fontSize={20} color={ink.quietOnLacquer} at={[100, 10]} />
        <HBox at={[100, 42, 260, 36]} gap={12} align="center">
          <Text id="labelCostName" bold />
          <Markup id="textCost" wrap={false} bold />
        </HBox>
      </Box>
      <GoldButton id="btnActivate" plate="l" caption="激 活" at={[400, 1068]} />
      <GoldButton id="btnShow" plate="l" caption="幻 化" centerX={0} y={1068} />
      <Image id="imageShown" skin="atlas/general/tb_yihuanhua.png" centerX={0} y={1072} />
      <Text id="labelGrade" fontSize={26} bold color={ink.heading} centerX={0} y={1096} />
    </Window>
  );
}
