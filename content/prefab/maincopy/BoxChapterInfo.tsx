import { Image, ink, Lacquer, type PropsOf, RedDot, RimText, Script, Text } from '@content/kit';

export const ChapterSign = (props: PropsOf<typeof Image>) => (
  <Lacquer id="chapterInfo" size={[200, 80]} {...props}>
    <Script of="game/module/maincopy/MainCopyChapterInfoScript" />
    <Image skin="atlas/maincopy/tb_scroll.png" at={[10, 10, 60, 60]} />
    <RimText id="labelChapter" fontSize={28} color={ink.title} at={[70, 8, 120, 36]} align="center" shrink />
    <Text id="labelStage" fontSize={20} at={[70, 44, 120, 26]} align="center" />
    <RedDot redId={100001} right={-2} />
  </Lacquer>
);

export default <ChapterSign />;
