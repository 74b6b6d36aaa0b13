/*
 * Lays out the main window of a race: a horizontal strip of races, a banner with the time left,
 * three brackets of places with their rewards, the player's own standing, and a personal goal with
 * its claim button. Positions are fixed numbers counted from the window's top, so a part that
 * grows must push down those below it. Texts given here are first values, and the script reaches
 * the parts by their ids.
 */
import {
  Box,
  Countdown,
  DarkButton,
  FeastBanner,
  GoldButton,
  HBox,
  Image,
  ink,
  Lacquer,
  Markup,
  MedalButton,
  PAGE_WIDTH,
  Paper,
  PaperText,
  piece,
  RedDot,
  RewardGrid,
  RimText,
  RuleButton,
  Script,
  Text,
  VirtualList,
  Window,
} from '@content/kit';
import { PARTNER_RACE } from '@/core/const/activity/competition';

/**
 * Leaving out `placesId` marks the first place and brings in the medal; leaving out `nameId` drops
 * the leader's line and centres the places.
 */
interface BracketProps {
  place: number;
  /** Names of the labels of its places, and of whoever leads it. */
  placesId?: string;
  nameId?: string;
}

/** The medal is the first one's alone; the others share their places. */
const Bracket = ({ place, placesId, nameId }: BracketProps) => {
  // Words start at 106 to clear the medal, which spans 24 to 88; without a medal they start at 30.
  const wordsX = placesId ? 30 : 106;
  // `place` counts from 1, as it also picks the skin and the grid's id. Place 1 lies at 332 + 118
  // = 450, and place 3 at 686, ending at 796, above the strip at 808. The name's width is 356 -
  // `wordsX`, so 250 beside the medal and 326 without it; both end at 356, 18 before the rewards.
  return (
    <Box at={[18, 332 + place * 118, PAGE_WIDTH, 110]}>
      <Image skin={`atlas/common/p9g_ph${place}.png`} inset={[0, 0, -4, 0]} />
      {!placesId && <Image skin="atlas/jjc/tb_rank1.png" size={[64, 70]} x={24} centerY={2} />}
      <PaperText id={placesId} text="第1名" fontSize={26} bold x={wordsX} centerY={nameId ? -18 : 0} />
      {nameId !== undefined && (
        <PaperText
          id={nameId}
          color={ink.accentOnPaper}
          at={[wordsX, 58, 356 - wordsX, 32]}
          valign="middle"
          shrink
        />
      )}
      <RewardGrid
        id={`materialList${place}`}
        line="horizontal"
        cell={80}
        gap={[10, 0]}
        showName={false}
        at={[374, 15, 270, 80]}
      />
    </Box>
  );
};

/**
 * Without `captionId` the caption has no id and keeps the text given here; with one, the script
 * can reword it.
 */
const Mine = ({ y, captionId, valueId }: { y: number; captionId?: string; valueId: string }) => (
  <HBox at={[26, y]} height={34} align="center">
    <Text id={captionId} text="我的排名：" />
    <Text id={valueId} bold color={ink.heading} />
  </HBox>
);

/**
 * `boxAward` and `labelAllOver` share the lower part of the sheet, so showing both draws the words
 * over the award. The grid in the sheet is `materialList4`, following the brackets' 1 to 3.
 */
export default (
  <Window title="开服竞赛" close="imgClose1" script="game/module/competition/CompetitionView">
    <VirtualList
      id="races"
      item="prefab/competition/CompetitionItem"
      sign="competitionItem"
      cell={[110, 112]}
      gap={[9, 0]}
      shift={6}
      horizontal
      at={[18, 52, PAGE_WIDTH, 120]}
    />
    <FeastBanner
      picture="banner_jingsai1.jpg"
      pictureId="imgLogo"
      note={'群雄逐鹿，一日定高下，\n前二十名皆有重赏！'}
      at={[18, 180]}
    >
      <Box at={[22, 202, 280, 40]}>
        <Image skin={piece('pill')} inset={0} />
        <HBox inset={0} gap={10} align="center" justify="center">
          <RimText id="labelTimeCaption" text="剩余时间" fontSize={20} stroke={0} bold={false} />
          <Countdown id="labelTime" fontSize={20} stroke={0} />
        </HBox>
      </Box>
      <MedalButton
        id="imgChaoZhi"
        skin="atlas/activity/tb_jingsai_gift.png"
        caption="超值礼包"
        at={[604, 204]}
      >
        <Box id="spriteEffect" at={[40, 34, 0, 0]} scale={0.75}>
          <Script of="framework/avatar/MovieClipScript" skin="dragonbone/common/yuanxing.sk" loop />
        </Box>
      </MedalButton>
      <RuleButton id="imageTips" ruleId={PARTNER_RACE.ruleId} at={[604, 64]} />
    </FeastBanner>
    <Bracket place={1} nameId="labelFirstName" />
    <Bracket place={2} placesId="labelSecond" nameId="labelSecondName" />
    <Bracket place={3} placesId="labelThird" />
    <Lacquer at={[18, 808, PAGE_WIDTH, 104]}>
      <Mine y={16} valueId="labelMyRank" />
      <Mine y={54} captionId="labelMyTips" valueId="labelMyValue" />
      <DarkButton id="labelLookRank" caption="查看排行" plate="s" width={140} right={22} centerY={0} />
    </Lacquer>
    <Paper at={[18, 922, PAGE_WIDTH, 234]}>
      <PaperText text="个人目标" font="Brush" fontSize={36} color={ink.accentOnPaper} at={[26, 18]} />
      <DarkButton id="labelRewardLook" caption="奖励查看" plate="s" width={140} right={22} y={18} />
      <Box id="boxAward" inset={[68, 0, 0, 0]} touch="through">
        <Markup id="htmlAimValue" at={[28, 4]} width={400} scale={1.25} />
        <RewardGrid
          id="materialList4"
          line="horizontal"
          gap={[14, 0]}
          showName={false}
          at={[28, 48, 330, 96]}
        />
        <GoldButton id="imgGet" right={22} y={62}>
          <RedDot id="imgRed" right={2} top={-6} />
        </GoldButton>
      </Box>
      <PaperText id="labelAllOver" fontSize={30} bold color={ink.goodOnPaper} centerX={0} y={124} />
    </Paper>
  </Window>
);
