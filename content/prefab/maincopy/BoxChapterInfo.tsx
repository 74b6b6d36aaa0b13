import { Image, ink, Lacquer, RedDot, RimText, Text } from '@content/kit';

export default (
  <Lacquer size={[232, 60]} script="game/module/maincopy/MainCopyChapterInfoScript">
    <Image skin="atlas/maincopy/tb_scroll.png" at={[12, 8, 44, 44]} />
    <RimText id="labelChapter" fontSize={26} color={ink.title} x={58} centerY={-1} />
    <Text id="labelStage" fontSize={20} right={16} centerY={0} />
    <RedDot redId={100001} right={undefined} x={-8} top={-4} />
  </Lacquer>
);
