/*
 * Builds the welcome popup with a banner, a greeting and the button that starts the game.
 */
import { GoldButton, Image, Paper, PaperText, Popup, TopBanner } from '@content/kit';

/**
 * The line break sets the two sentences apart, and longer ones still wrap.
 */
const WELCOME = '五指山下妖气冲天，山民不得安生。\n道友既已踏上仙途，便从眼前这一战开始吧！';

/**
 * imageLead ends at 396, flush with the foot of the banner.
 */
export default (
  <Popup title="初入仙途" size={[692, 700]} close={false} script="game/module/guide/FirstGuideViewScript">
    <TopBanner picture="bg_chushan.jpg" at={[18, 56]} height={340} />
    <Image id="imageLead" skin="texture/icon/half/Half_4.png" at={[30, 66, 330, 330]} />
    <Paper at={[18, 402, 656, 160]}>
      <PaperText
        text={WELCOME}
        fontSize={26}
        leading={14}
        align="center"
        wrap
        x={20}
        width={616}
        centerY={-2}
      />
    </Paper>
    <GoldButton id="btnStart" plate="l" caption="开始游戏" centerX={0} bottom={26} />
  </Popup>
);
