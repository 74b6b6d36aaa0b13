/*
 * Lays out the treasure map's overlay: a panel at the top with the formation, its blessing and the
 * rewards, a plan of nine places beside it, and the action buttons near the bottom. The plan has
 * its own script, while the rest answers to the script of the screen. Both groups are 704 wide and
 * centred, so their inner positions count from the same left edge.
 */
import {
  Box,
  Glass,
  IconButton,
  Image,
  ink,
  Markup,
  piece,
  RedDot,
  RewardGrid,
  RimText,
  RuleButton,
  Screen,
  Text,
} from '@content/kit';
import { RuleTipsId } from '@/core/const/battle/battle';

/**
 * Distance between neighbouring places on the plan, across and down.
 */
const STEP = 66;
/**
 * Centres of the nine places, row by row from the upper left. Place 5 is in column 2 of row 1, at
 * 44 + 132 = 176 and 48 + 66 = 114.
 */
const PLACES = Array.from({ length: 9 }, (_, place) => [
  44 + STEP * (place % 3),
  48 + STEP * Math.floor(place / 3),
]);
/**
 * Indexes into PLACES, counted from 0: the middle at (110, 114) and the lower right corner at
 * (176, 180).
 */
const CHEST_PLACES = [4, 8];

/** A square around a place of the plan. */
const around = (place: number, size: number, lift = 0) =>
  [PLACES[place][0] - size / 2, PLACES[place][1] - size / 2 - lift, size, size] as const;

/**
 * Later pictures cover earlier ones, so a passed mark hides the chest of its place. chests has two
 * entries, and chests[1] belongs to place 8, whereas passedMarks and arrows are indexed by place.
 * Their pictures count from 1. An arrow is lifted by 28: at place 4 it covers 94 to 126 across and
 * 70 to 102 down, above the centre.
 */
const plan = (
  <Glass id="plan" at={[484, 0, 220, 220]} script="game/module/treasure/PalacePlanScript">
    <Image skin="atlas/fuben/pic_plan.png" inset={0} />
    {CHEST_PLACES.map(place => (
      <Image id="chests" skin="atlas/maincopy/tb_w_box.png" at={around(place, 48)} />
    ))}
    {PLACES.map((_, place) => (
      <Image id="passedMarks" skin={`atlas/battle/pic_longgong${place + 1}.png`} at={around(place, 52)} />
    ))}
    {PLACES.map((_, place) => (
      <Image id="arrows" skin="atlas/fuben/tb_here.png" at={around(place, 32, 28)} />
    ))}
  </Glass>
);

/**
 * boxWayOn lies over the middle of btnStart and takes no touch. The captions of the formation and
 * the blessing are left empty for the script.
 */
export default (
  <Screen id="TreasureMapUIView" script="game/module/treasure/TreasureMapUIViewScript">
    <Box size={[704, 220]} centerX={0} top={140}>
      <Glass at={[0, 0, 476, 220]}>
        <RimText id="labelFormation" fontSize={28} color={ink.title} at={[18, 12]} />
        <Image skin={piece('pill')} size={[120, 34]} right={14} y={14}>
          <Text text="敌方生效" fontSize={20} color={ink.badOnLacquer} centered />
        </Image>
        <Markup id="textBlessing" fontSize={22} leading={4} at={[18, 58]} width={440} />
        <RewardGrid
          id="rewards"
          line="horizontal"
          cell={68}
          gap={[6, 0]}
          showName={false}
          at={[18, 134, 450, 68]}
        />
      </Glass>
      {plan}
    </Box>
    <Box size={[704, 140]} centerX={0} bottom={232} touch="through">
      <RuleButton ruleId={RuleTipsId.Treasure} caption="玩法说明" at={[56, 86]} />
      <IconButton id="btnStart" skin="atlas/battle/tb_kaizhan.png" at={[352, 70, 132, 132]} />
      <Glass id="boxWayOn" size={[312, 52]} centerX={0} y={56} touch="none">
        <Text text="点击传送阵，前往下一座宫殿" fontSize={22} color={ink.title} centered />
      </Glass>
      <IconButton id="btnRelive" skin="atlas/battle/tb_fuhuo.png" at={[552, 84]}>
        <RedDot redId={300232} right={2} top={0} />
      </IconButton>
      <IconButton id="btnWishes" skin="atlas/battle/tb_shenhai.png" at={[652, 84]} />
    </Box>
  </Screen>
);
