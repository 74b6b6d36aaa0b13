/*
 * Builds the popup shown after a city is taken: the city's name, the holding sect, the player's
 * score and rank, then one block for each reward grid passed in. The popup grows with the number
 * of grids.
 */
import { Box, HBox, Image, ink, RewardGrid, RimText } from '@content/kit';
import { Banner, ClaimButton } from '../common/banner';
import { warScript } from './pieces';

/**
 * Used for the popup's height and for each block's place, so both stay in step: two grids give 440
 * + 372 = 812, with blocks at 310 and 496.
 */
const GRID_HEIGHT = 186;

const Fact = ({ caption, id }: { caption: string; id: string }) => (
  <HBox gap={6} align="center">
    <RimText text={caption} fontSize={24} bold={false} />
    <RimText id={id} fontSize={26} color={ink.goodOnLacquer} />
  </HBox>
);

/**
 * The id is the grid's, and the heading names a picture in atlas/battle. With a height of 40 that
 * picture becomes 140 by 40 and moves up to -18; without one it keeps its own size and place.
 */
type Grid = [id: string, heading: string, height?: number];

/** The popup that closes a won city battle. */
export const capturePopup = (script: string, ...grids: Grid[]) => (
  <Banner
    height={440 + grids.length * GRID_HEIGHT}
    title="atlas/battle/wz_gongluecg.png"
    script={warScript(script)}
  >
    <RimText id="labCityName" fontSize={38} color={ink.title} centerX={0} y={156} />
    <HBox left={0} right={0} y={214} justify="center">
      <Fact caption="占领宗门：" id="labSectName" />
    </HBox>
    <HBox left={0} right={0} y={256} gap={48} justify="center">
      <Fact caption="我的积分:" id="labUserScore" />
      <Fact caption="我的排名:" id="labUserRank" />
    </HBox>
    {grids.map(([id, heading, height], index) => (
      <Box left={0} right={0} y={310 + index * GRID_HEIGHT} height={GRID_HEIGHT}>
        <Image
          skin={`atlas/battle/${heading}.png`}
          centerX={0}
          {...(height && { size: [3.5 * height, height], y: -18 })}
        />
        <RewardGrid id={id} centerX={0} y={52} gap={[40, 0]} height={96} middle onLacquer />
      </Box>
    ))}
    <ClaimButton id="btnClose" captionId="labelBtn" />
  </Banner>
);
