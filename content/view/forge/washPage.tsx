/*
 * Lays out the washing page: a ring of pieces on top, and beneath it a panel with a tip and two
 * buttons under a heading about where to obtain things. EquipWashScript drives the page.
 */
import { Box, bigPicture, Image, ink, MedalButton, Page, PaperNote, PaperText } from '@content/kit';
import { WashPanel } from '@content/prefab/equip/washPanel';
import { texts } from '@content/text/equipment/forge.text';
import { PieceRing } from './pieceRing';

/**
 * The ring is 440 high and the panel starts at 452, which leaves a gap of 12. The two buttons
 * stand at 248 and 408, 80 to either side of x 328.
 */
export const washPage = (
  <Page script="game/module/forge/EquipWashScript">
    <PieceRing picture="bg_xilian.png" height={440} middleY={196} />
    <WashPanel y={452}>
      <Image skin={bigPicture('bg_none.png')} size={[216, 170]} centerX={0} y={20} />
      <PaperText text={texts.equip_wash_tips} fontSize={26} bold centerX={0} y={200} />
      <Box fill={`${ink.quietOnPaper}40`} left={60} right={60} y={256} height={2} />
      <PaperNote text="获取途径" centerX={0} y={268} />
      <MedalButton
        id="btnGodEquip"
        skin="atlas/general/tb_shenzhuang.png"
        caption="打造神装"
        at={[248, 360]}
      />
      <MedalButton id="btnBoss" skin="atlas/strong/tb_vipboss.png" caption="挑战BOSS" at={[408, 360]} />
    </WashPanel>
  </Page>
);
