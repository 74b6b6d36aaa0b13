import { ink, Lacquer, RedDot, RimText, Text } from '@content/kit';

/** It takes the place of the city's NPC finder, the only one that the entrances leave free. */
export default (
  <Lacquer size={[124, 68]} script="game/module/maincopy/MainCopyChapterInfoScript">
    <RimText id="labelChapter" fontSize={25} color={ink.title} centerX={0} y={7} />
    <Text id="labelStage" fontSize={19} centerX={0} y={38} />
    <RedDot redId={100001} right={undefined} x={-8} top={-4} />
  </Lacquer>
);
