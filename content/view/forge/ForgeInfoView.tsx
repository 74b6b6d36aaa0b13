/*
 * Shows one stage of the master bonus: its icon, state and progress at the top, the present and
 * next properties side by side on paper, and the power at the foot.
 */
import { HBox, Image, ink, Paper, Popup, piece, RimText, Text } from '@content/kit';
import { PropertyBlock } from '@content/prefab/equip/pieces';

/**
 * The glow and the icon share a middle near 87 across and 115 down, so they must move together.
 * imageTop is the picture that upgradePage uses for the highest grade; it stands in the same row
 * as the arrow and blockNext.
 */
export default (
  <Popup id="ForgeInfoView" script="game/module/forge/ForgeInfoScript" title="大师加成" size={[620, 500]}>
    <Image skin={piece('fx-glow')} at={[2, 30, 170, 170]} alpha={0.6} />
    <Image id="imageIcon" at={[36, 62, 102, 105]} />
    <HBox at={[160, 70]} height={44} gap={16} align="center">
      <RimText id="labelStage" fontSize={32} color={ink.heading} />
      <Text id="labelState" bold />
    </HBox>
    <HBox at={[160, 120]} height={34} gap={10} align="center">
      <Text id="labelGoal" />
      <Text id="labelProgress" color={ink.quietOnLacquer} />
    </HBox>
    <Paper at={[20, 186, 580, 226]}>
      <HBox inset={[20, 0, 0, 0]} gap={8} justify="center">
        <PropertyBlock id="blockNow" width={240} />
        <Image id="imageArrow" skin={piece('arrow-next')} y={96} />
        <PropertyBlock id="blockNext" width={240} />
        <Image id="imageTop" skin="atlas/general/tb_manjie.png" y={40} />
      </HBox>
    </Paper>
    <RimText id="labelPower" fontSize={28} color={ink.heading} centerX={0} bottom={30} />
  </Popup>
);
