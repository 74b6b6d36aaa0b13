/*
 * Builds the talent page: a scrolling field of talents on a stage, with the total level, the
 * points left and two buttons below. The field starts empty, and the script is handed the prefab
 * for its cells.
 */
import {
  Box,
  DarkButton,
  GoldButton,
  HBox,
  IconButton,
  Image,
  ink,
  Page,
  Panel,
  piece,
  prefab,
  RedDot,
  Script,
  Stage,
  Text,
} from '@content/kit';

/**
 * The field is 1780 tall in a stage of 740, so it has to scroll. The inset of labelPoints keeps
 * the number clear of its neighbours: 52 on the left for an icon ending at 48, and 44 on the right
 * for a button that takes 42.
 */
export const talentPage = (
  <Page>
    <Script
      of="game/module/general/talent/GeneralTalentScript"
      cellPrefab={prefab('prefab/general/BoxTalentItem')}
    />
    <Stage picture="bg_talent.jpg" height={740}>
      <Panel id="panelTalents" inset={[4, 0, 4, 0]} axis="vertical" wheel={false}>
        <Box id="boxTalents" size={[656, 1780]} />
      </Panel>
    </Stage>
    <Image skin={piece('pill')} at={[24, 752, 280, 44]}>
      <HBox inset={0} gap={10} align="center" justify="center">
        <Text text="天赋等级" color={ink.quietOnLacquer} fontSize={22} />
        <Text id="labelTotal" bold />
      </HBox>
    </Image>
    <Image skin={piece('pill')} at={[352, 752, 280, 44]}>
      <Image id="imagePoints" at={[4, 0, 44, 44]} />
      <Text id="labelPoints" bold inset={[0, 44, 0, 52]} align="center" valign="middle" shrink />
      <IconButton id="btnAddPoints" skin={piece('btn-add')} size={[40, 40]} right={2} centerY={0} />
    </Image>
    <DarkButton id="btnReset" caption="天赋重置" at={[76, 816]} />
    <GoldButton id="btnAuto" plate="l" caption="自动加点" at={[360, 806]}>
      <RedDot redId={100203} right={8} top={-2} />
    </GoldButton>
  </Page>
);
