/*
 * Lays out the island map of the sect war. The sky picture carries the main hall and one city for
 * each entry of CITY_SITES, with the boss box, the rules and the log button over them, and the
 * raid panel hangs below. The tree holds only layout and fixed captions; the window, each city,
 * the boss box and the panel name their own scripts, which find their parts by id.
 */
import { CITY_SITES, HALL_SITE, ISLAND_HEIGHT } from '@content/art/place/warIslands';
import {
  Box,
  Countdown,
  GoldButton,
  HBox,
  ink,
  MedalButton,
  PAGE_WIDTH,
  Paper,
  PaperNote,
  PaperText,
  Portrait,
  ProgressBar,
  type PropsOf,
  RedDot,
  RimText,
  Window,
} from '@content/kit';
import { Clash, MIDDLE, NamePlate, SectFlag, Sky, WarRules, warPicture, warScript } from './pieces';

/**
 * The point in the sky picture on which a city stands, not the corner of its box.
 */
type Site = readonly [x: number, y: number];

/**
 * Turns a site into the corner of a 200 by 190 box: a site of [300, 400] puts the box at [200,
 * 290]. Since box is spread last, a caller can replace the place or the script. The flag and the
 * clash stand outside spriteMask and after it, so they are drawn over the name plate and don't
 * depend on that inner box.
 */
const City = ({
  site: [x, y],
  name,
  children,
  ...box
}: { site: Site; name?: string } & PropsOf<typeof Box>) => (
  <Box at={[x - 100, y - 110, 200, 190]} script={warScript('sub/JZLXCityInfoItemScript')} {...box}>
    <Box id="spriteMask" inset={0}>
      <NamePlate id="labCityName" text={name} centerX={0} y={138}>
        {children}
      </NamePlate>
    </Box>
    <SectFlag at={[-18, 126]} />
    <Clash at={[100, 96]} />
  </Box>
);

const figure = { bold: true, color: ink.accentOnPaper };

/**
 * The sky starts at 58 and is ISLAND_HEIGHT high, so 68 + ISLAND_HEIGHT leaves a gap of 10 below
 * it; change both together. Each caption shares an HBox with its figure, so "/30" follows
 * labDefNum however wide the number gets.
 */
const RaidPanel = () => (
  <Box
    id="boxMassInfo"
    at={[18, 68 + ISLAND_HEIGHT, PAGE_WIDTH, 170]}
    script={warScript('sub/JZLXMassInfoScript')}
  >
    <Paper inset={0} />
    <PaperText id="labServiceName" fontSize={32} bold at={[28, 18, 370, 46]} valign="middle" shrink />
    <HBox at={[28, 74]} align="center">
      <PaperText text="繁荣度：" fontSize={22} />
      <PaperText id="labScore" {...figure} />
    </HBox>
    <HBox at={[216, 74]} align="center">
      <PaperText text="守卫人数：" fontSize={22} />
      <PaperText id="labDefNum" {...figure} />
      <PaperText id="labDefMax" text="/30" fontSize={22} />
    </HBox>
    <PaperText id="labDefPower" fontSize={22} at={[28, 116]} />
    <Box at={[416, 12, 220, 146]}>
      <PaperText id="labMassNum" bold color={ink.goodOnPaper} size={[220, 34]} {...MIDDLE} />
      <PaperNote id="labDes" fontSize={24} inset={0} {...MIDDLE} />
      <GoldButton id="imageBtn" captionId="labBtnDes" width={204} centerX={0} />
    </Box>
  </Box>
);

const Boss = () => (
  <Box id="BoxBoss" at={[14, 14, 120, 166]} script={warScript('JZLXBossInfoScript')}>
    <Portrait id="imageBossIcon" x={4} />
    <RimText text="守护BOSS" fontSize={20} color={ink.title} centerX={0} y={88} touch="none" />
    <ProgressBar id="imageProgress" colour="red" width={120} height={18} y={118} />
    <Countdown id="labBossSubTime" fontSize={20} centerX={0} y={138} />
  </Box>
);

/**
 * The city boxes all carry the id cityInfoItems and come in the order of CITY_SITES, so reordering
 * that list changes which city stands where. Only the hall has a fixed name and a red dot.
 */
export default (
  <Window title="决战凌霄" close="imageBack" script={warScript('JZLXCityMainScript')}>
    <Sky file="bg_jzlx_island.jpg" at={[18, 58, PAGE_WIDTH, ISLAND_HEIGHT]}>
      <City id="cityLXInfoItem" site={HALL_SITE} name="凌霄殿">
        <RedDot redId={620001} right={-2} top={-10} />
      </City>
      {CITY_SITES.map(site => (
        <City id="cityInfoItems" site={site} />
      ))}
      <Boss />
      <WarRules at={[598, 62]} />
      <MedalButton id="imageLog" skin={warPicture('medal-log')} caption="日志" at={[598, 164]} />
    </Sky>
    <RaidPanel />
  </Window>
);
