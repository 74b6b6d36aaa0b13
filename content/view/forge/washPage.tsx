import {
  Box,
  bigPicture,
  Image,
  ink,
  MedalButton,
  Page,
  PaperNote,
  PaperText,
  piece,
  RimText,
  Stage,
} from '@content/kit';
import { EquipIcon } from '@content/prefab/equip/pieces';
import { WashPanel } from '@content/prefab/equip/washPanel';
import { texts } from '@content/text/forge.text';
import { ring } from './ring';

const MIDDLE = [0.5, 0.5] as const;

export const washPage = (
  <Page script="game/module/forge/EquipWashScript">
    <Stage picture="bg_xilian.png" height={440}>
      <Image skin={piece('fx-rays')} at={[328, 196, 300, 300]} anchor={MIDDLE} />
      <EquipIcon id="chosenIcon" side={124} at={[328, 196]} anchor={MIDDLE} />
      <Image id="boxName" skin={piece('band-tip')} size={[260, 42]} centerX={0} y={274} visible={false}>
        <RimText id="labelChosen" fontSize={26} centered />
      </Image>
      {ring(220, [262, 162]).map(at => (
        <EquipIcon id="cells" side={92} at={at} anchor={MIDDLE} />
      ))}
      <Image id="imageMarker" skin={piece('frame-select')} size={[116, 116]} anchor={MIDDLE} touch="none" />
      <Image id="imageGliding" size={[100, 100]} anchor={MIDDLE} touch="none" />
    </Stage>
    <WashPanel y={452}>
      <Image skin={bigPicture('bg_none.png')} size={[216, 170]} centerX={0} y={20} />
      <PaperText text={texts.equip_wash_tips} fontSize={26} bold centerX={0} y={200} />
      <Box fill={`${ink.quietOnPaper}40`} left={60} right={60} y={256} height={2} />
      <PaperNote text="获取途径" centerX={0} y={268} />
      <MedalButton
        id="btnGodEquip"
        skin="atlas/general/tb_shenzhuang.png"
        caption="打造红装"
        at={[248, 360]}
      />
      <MedalButton id="btnBoss" skin="atlas/strong/tb_vipboss.png" caption="挑战BOSS" at={[408, 360]} />
    </WashPanel>
  </Page>
);
