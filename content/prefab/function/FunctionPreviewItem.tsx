/*
 * One function in the list of those that open later, with its condition, title and reward. A
 * second row in the "ready" state lies over the plain one, and the reward carries its claim effect
 * and dot in "boxClaim", which starts inactive and is switched as a whole.
 */
import { Box, Image, ItemIcon, PaperNote, PaperText, RedDot, Row, Script } from '@content/kit';
import { LoadGroup } from '@/core/const/LoadGroup';
import { EffectRes } from '@/core/const/ResPath';

/**
 * The condition is set from the right so that it grows leftwards: it ends 136 from the edge, at
 * 520, and keeps 24 free before the reward at 544. The box around the effect has no size, which
 * puts the origin of the clip in the middle of the reward.
 */
export default (
  <Box size={[656, 128]} script="game/module/functionopen/FunctionPreviewItemScript">
    <Row inset={0} />
    <Row id="imageReady" state="ready" inset={0} />
    <Image id="imageIcon" at={[20, 18, 88, 88]} />
    <PaperText id="labelName" fontSize={26} bold at={[126, 26]} />
    <PaperText id="labelCondition" fontSize={20} right={136} y={31} />
    <PaperNote id="labelTitle" fontSize={22} at={[126, 70]} />
    <Box id="boxReward" at={[544, 21, 82, 82]}>
      <ItemIcon id="rewardIcon" size={[82, 82]} showName={false} />
      <Box id="boxClaim" inset={0} active={false}>
        <Box size={[0, 0]} centered touch="none">
          <Script
            of="framework/avatar/MovieClipScript"
            skin={EffectRes.AwardsReciveRes}
            group={LoadGroup.CommonEffect}
            loop
          />
        </Box>
        <RedDot visible />
      </Box>
    </Box>
    <Image id="imageStamp" skin="atlas/common/pic_yikaiqi.png" right={18} centerY={-2} />
  </Box>
);
