/*
 * Shows the whole theatre of the sect war on one picture: the hall on top, three islands below it
 * and the player's own island, larger, at the bottom. Slot draws all four islands from a look
 * number and gives each the same script, while the window's script stands over them. The
 * countdown, the reward and shop buttons and the rules lie on the same picture.
 */
import { OVERVIEW_HEIGHT } from '@content/art/place/warIslands';
import {
  Box,
  Countdown,
  HBox,
  Image,
  ink,
  MedalButton,
  PAGE_WIDTH,
  Portrait,
  type PropsOf,
  piece,
  RedDot,
  RimText,
  Window,
} from '@content/kit';
import { Clash, MIDDLE, NamePlate, SectFlag, Sky, WarRules, warPicture, warScript } from './pieces';

/** An island, with its name and prosperity across its rock. */
function Slot({ look, children, ...box }: { look: number } & PropsOf<typeof Box>) {
  // Look 0 is the player's own island and picks the larger measures throughout; it also names the
  // picture, so look 2 loads pic_island2.
  const isOwn = look === 0;
  // The box is 384 by 330 for the own island and 218 by 220 for the rest, and the plate and the
  // score pill move down with it, from 130 to 226 and from 177 to 280. The own island gets no
  // Clash, so a script on it can't count on finding boxBattleEffect. Children come last and are
  // drawn over the island.
  return (
    <Box size={isOwn ? [384, 330] : [218, 220]} script={warScript('sub/JZLXServiceInfoItemScript')} {...box}>
      <Box id="imageCityIcon" inset={0}>
        <Image skin={warPicture(`pic_island${look}`)} />
        <NamePlate id="labServiceName" size={isOwn ? [240, 50] : [200, 44]} centerX={0} y={isOwn ? 226 : 130}>
          <Image id="imageRed" skin={piece('tb_reddot')} size={[28, 28]} right={-2} top={-10} />
        </NamePlate>
        <Image id="labScoreBg" skin={piece('pill')} size={[164, 34]} centerX={0} y={isOwn ? 280 : 177}>
          <RimText text="繁荣度" fontSize={18} stroke={0} color={ink.quietOnLacquer} x={16} centerY={0} />
          <RimText id="labScore" stroke={0} color={ink.goodOnLacquer} inset={[0, 10, 0, 72]} {...MIDDLE} />
        </Image>
      </Box>
      {!isOwn && <Clash at={[109, 70]} />}
      {children}
    </Box>
  );
}

/**
 * The three other islands share the id JZLXServiceItems and are told apart by their order, while
 * the own one has an id of its own. The hall's red dot uses the same redId as the hall on the city
 * map, so the two must change together.
 */
export default (
  <Window title="决战凌霄" close="imageBack" script={warScript('JZLXServiceMainScript')}>
    <Sky file="bg_jzlx.jpg" at={[18, 58, PAGE_WIDTH, OVERVIEW_HEIGHT]}>
      <Image skin={piece('pill')} size={[330, 40]} centerX={0} y={16}>
        <HBox inset={0} gap={8} align="center" justify="center">
          <RimText text="活动倒计时:" stroke={0} />
          <Countdown id="labSubTime" stroke={0} />
        </HBox>
      </Image>
      <Image id="imageLXD" skin={warPicture('pic_hall')} at={[98, 96, 460, 330]}>
        <NamePlate text="凌霄殿" size={[160, 50]} centerX={0} y={234}>
          <RedDot redId={620001} right={-2} top={-10} />
        </NamePlate>
        <SectFlag at={[92, 226]} />
        <Clash id="hallClash" at={[230, 170]} />
      </Image>
      <Slot id="JZLXServiceItems" look={1} at={[4, 420]} />
      <Slot id="JZLXServiceItems" look={2} at={[219, 500]} />
      <Slot id="JZLXServiceItems" look={3} at={[434, 420]} />
      <Slot id="UserJZLXServiceItem" look={0} at={[136, 744]}>
        <Portrait id="imgHeadIcon" at={[14, 212]} scale={0.66} touch="none" />
      </Slot>
      <MedalButton id="imageReward" skin={warPicture('medal-reward')} caption="繁荣奖励" at={[60, 934]} />
      <MedalButton id="imageShop" skin={warPicture('medal-shop')} caption="凌霄商店" at={[60, 1040]} />
      <WarRules at={[596, 1040]} />
    </Sky>
  </Window>
);
