/*
 * Lays out a draw window styled as a slot machine: the highest prize and the time left above five
 * digit reels, then the log, the price and the draw button. The reel backgrounds and the moving
 * digits are separate layers that share leftOf and REEL, which keeps them aligned. Each digit
 * column has its own script, while another on the frame can address the columns as a group.
 */
import {
  Box,
  CostPill,
  Countdown,
  Digits,
  GoldButton,
  HBox,
  Image,
  Note,
  PAGE_WIDTH,
  piece,
  prefab,
  RimText,
  RuleButton,
  Script,
  Stage,
  Text,
  Window,
} from '@content/kit';
import { FORTUNE_RULE } from '@/core/const/activity/draws';
import { DrawLog } from '../draws';

/**
 * Width and height of one reel, used for its background, its column and the height of the clipping
 * box.
 */
const REEL = [104, 187] as const;
const INDICES = [0, 1, 2, 3, 4];
/**
 * The reels stand 112 apart, 8 more than their width. Reel 0 starts at 22 and reel 4 at 470,
 * ending at 574, which leaves 22 on both sides of the 596 wide frame.
 */
const leftOf = (reel: number) => 22 + 112 * reel;

/**
 * Called straight from map as a plain function, so it takes the reel number and not a props
 * object. The prefab for the digits is handed to the script on the column, and boxDigits starts
 * out empty.
 */
const Digit = (reel: number) => (
  <Box id="columns" at={[leftOf(reel), 0, ...REEL]}>
    <Script
      of="game/module/activity/act36/Act36NumListScript"
      itemPrefab={prefab('prefab/activity/act36/Act36NumItem')}
    />
    <Box id="boxDigits" size={REEL} />
  </Box>
);

/**
 * The clipping box cuts off digits above or below the reels; without it they would be drawn over
 * the frame. The frame hangs 50 below the 700 high stage, which is why the log starts at 762.
 */
export default (
  <Window title="招财进宝" script="game/module/activity/act36/Act36MainScript">
    <Box at={[18, 58, PAGE_WIDTH, 1100]}>
      <Stage picture="bg_zhaocai.png" height={700}>
        <HBox at={[0, 78, PAGE_WIDTH, 70]} gap={8} align="center" justify="center">
          <RimText text="最高可得" fontSize={32} stroke={3} />
          <Digits id="fontMost" skin={piece('digits-power')} />
          <RimText text="元宝" fontSize={32} stroke={3} />
        </HBox>
        <Image skin={piece('pill')} size={[340, 36]} centerX={0} y={150}>
          <HBox inset={0} gap={6} align="center" justify="center">
            <Text text="活动剩余时间:" fontSize={20} />
            <Countdown id="countdown" fontSize={20} stroke={0} />
          </HBox>
        </Image>
        <Image
          id="reels"
          skin="atlas/activity/pic_reels.png"
          size={[596, 227]}
          centerX={0}
          bottom={-50}
          script="game/module/activity/act36/Act36AnimationScript"
        >
          {INDICES.map(reel => (
            <Image skin="atlas/activity/pic_reel.png" at={[leftOf(reel), 20, ...REEL]} />
          ))}
          <Box at={[0, 20, 596, REEL[1]]} clip>
            {INDICES.map(Digit)}
          </Box>
        </Image>
      </Stage>
      <DrawLog item="prefab/activity/act36/Act36LogItem" y={762} height={144} />
      <Note id="labelNote" fontSize={22} centerX={0} y={920} />
      <CostPill id="cost" size={[220, 40]} centerX={0} y={962} />
      <GoldButton id="btnDraw" plate="l" caption="招 财" centerX={0} bottom={0} />
      <RuleButton ruleId={FORTUNE_RULE} at={[70, 1050]} />
    </Box>
  </Window>
);
