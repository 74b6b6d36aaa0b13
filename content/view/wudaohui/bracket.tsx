import {
  Box,
  Glass,
  IconButton,
  Image,
  ink,
  Nested,
  PAGE_WIDTH,
  Portrait,
  piece,
  RimText,
  Row,
  Text,
} from '@content/kit';
import Operate from '@content/prefab/wudaohui/WudaohuiOperatePrefab';
import { scriptOf } from './parts';

const ROUNDS = ['8强赛', '4强赛', '半决赛', '总决赛'];
const COLUMN = PAGE_WIDTH / ROUNDS.length;
const NAME = { width: 150, height: 62, pitch: 84, top: 102 };
/** On the left half: where the names end, then where the two sides of each round meet. */
const JOINTS = [NAME.width, 182, 226, 262, PAGE_WIDTH / 2];
const LINE = 4;

const indexes = (count: number) => Array.from({ length: count }, (_, index) => index);
const sidesOf = (round: number) => 16 >> round;

/** Where a side of a round begins. The first half of the sides is on the left, the second mirrors it. */
function startOf(round: number, side: number) {
  const half = Math.max(1, sidesOf(round) / 2);
  const isLeft = side < half;
  return {
    x: isLeft ? JOINTS[round] : PAGE_WIDTH - JOINTS[round],
    y: NAME.top + ((side % half) + 0.5) * (8 / half) * NAME.pitch,
  };
}

const jointOf = (round: number, match: number) => startOf(round + 1, match);

/** A side's way to its match: across, then up or down. */
function Way({ id, round, side, fill }: { id?: string; round: number; side: number; fill: string }) {
  const [from, to] = [startOf(round, side), jointOf(round, side >> 1)];
  return (
    <Box id={id} size={[0, 0]} touch="none">
      <Box fill={fill} at={[Math.min(from.x, to.x), from.y - LINE / 2, Math.abs(to.x - from.x), LINE]} />
      <Box
        fill={fill}
        at={[to.x - LINE / 2, Math.min(from.y, to.y) - LINE / 2, LINE, Math.abs(to.y - from.y) + LINE]}
      />
    </Box>
  );
}

const allWays = ROUNDS.flatMap((_, round) => indexes(sidesOf(round)).map(side => ({ round, side })));

/** The knockout of sixteen. Names, winners' lines and report buttons each stand in the order of the bracket, round by round. */
export const bracket = (
  <Box id="knockout" inset={0} active={false} script={scriptOf('WudaohuiKnockoutInfoScript')}>
    <Glass inset={0} />
    <Box id="schedule" size={[PAGE_WIDTH, 92]} script={scriptOf('sub/WudaohuiScheduleScript')}>
      <Box id="imageSelect" fill="#E8BA5A33" at={[0, 6, COLUMN, 80]} />
      {ROUNDS.map((caption, round) => [
        <Text
          text={caption}
          bold
          color={ink.heading}
          at={[round * COLUMN, 14]}
          width={COLUMN}
          align="center"
        />,
        <Text
          id="labelTimes"
          text="未开启"
          fontSize={22}
          at={[round * COLUMN, 50]}
          width={COLUMN}
          align="center"
        />,
      ])}
    </Box>
    {allWays.map(way => (
      <Way {...way} fill="#3F6663" />
    ))}
    {allWays.map(way => (
      <Way id="winnerLines" {...way} fill="#F2CF68" />
    ))}
    {indexes(16).map(side => (
      <Row
        id="plates"
        at={[
          side < 8 ? 8 : PAGE_WIDTH - NAME.width,
          startOf(0, side).y - NAME.height / 2,
          NAME.width - 8,
          NAME.height,
        ]}
      >
        <Text
          id="names"
          color={ink.onPaper}
          fontSize={22}
          bold
          inset={[0, 8, 4, 8]}
          align="center"
          valign="middle"
          shrink
        />
      </Row>
    ))}
    {ROUNDS.flatMap((_, round) =>
      indexes(sidesOf(round) / 2).map(match => {
        const { x, y } = jointOf(round, match);
        return (
          <IconButton id="reportButtons" skin="atlas/jjc/medal-report.png" size={[48, 50]} at={[x, y]} />
        );
      }),
    )}
    <Image skin={piece('fx-glow')} size={[240, 240]} centerX={0} y={56} touch="none" />
    <Portrait id="imageKing" centerX={0} y={120} />
    <RimText id="labelKing" color={ink.title} centerX={0} y={238} />
    <Nested of={Operate} id="operate" />
  </Box>
);
