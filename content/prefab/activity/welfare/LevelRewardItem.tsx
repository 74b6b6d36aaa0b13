/*
 * Extends the wide claim row with a blessing as an extra reward; its caption and icon are both
 * centred on x 374.
 */
import { ClaimRow, Image, ItemIcon, ink, PaperText, piece } from '@content/kit';

export default (
  <ClaimRow wide script="game/module/activity/welfare/LevelRewardItemScript">
    <Image skin={piece('tb_add')} at={[290, 82, 30, 30]} />
    <PaperText
      text="永恒祝福"
      fontSize={20}
      bold
      color={ink.accentOnPaper}
      at={[324, 28, 100, 26]}
      align="center"
    />
    <ItemIcon id="blessing" at={[337, 60, 74, 74]} showName={false} />
  </ClaimRow>
);
