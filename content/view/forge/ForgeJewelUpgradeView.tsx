/*
 * Shows how jewels merge into the next level: three slots in a row, an arrow and the result above
 * them, then the properties before and after, the number to make, the cost and the button.
 */
import {
  AutoBuy,
  Box,
  CostPill,
  Counter,
  GoldButton,
  Image,
  Note,
  Popup,
  PropertyRows,
  piece,
  RedDot,
  RimText,
  Stage,
  Text,
} from '@content/kit';
import { JewelIcon } from '@content/prefab/equip/jewels';
import { Effect } from '@content/prefab/equip/pieces';
import { texts } from '@content/text/equipment/jewel.text';

/**
 * With this anchor, a position gives the middle of a picture, so pictures of different sizes can
 * share a point.
 */
const MIDDLE = [0.5, 0.5] as const;

/**
 * The slots share one id and come in the order left, right, middle, so the third is the large one
 * at 328. The quarter turn makes the arrow point up, from the slots at 350 to the result at 130.
 * effectMerge sits in a box without size on the result's own middle, so the scale of 1.3 enlarges
 * it about that point; moving the result means moving the rays and this box too.
 */
export default (
  <Popup
    id="ForgeJewelUpgradeView"
    script="game/module/forge/ForgeJewelUpgradeScript"
    title="宝石升级"
    size={[692, 1010]}
  >
    <Stage picture="bg_baoshi.png" at={[18, 58]}>
      <Image skin={piece('fx-rays')} at={[328, 130, 280, 280]} anchor={MIDDLE} />
      <Image skin={piece('arrow-next')} at={[328, 252]} anchor={MIDDLE} rotation={-Math.PI / 2} scale={1.3} />
      <JewelIcon id="slots" at={[138, 350]} anchor={MIDDLE} />
      <JewelIcon id="slots" at={[518, 350]} anchor={MIDDLE} />
      <JewelIcon id="slots" side={104} at={[328, 350]} anchor={MIDDLE} />
      {[231, 425].map(x => (
        <Image skin={piece('tb_add')} at={[x, 350, 40, 40]} anchor={MIDDLE} />
      ))}
      <JewelIcon id="nextIcon" side={128} at={[328, 130]} anchor={MIDDLE} />
      <Box at={[328, 130, 0, 0]} scale={1.3}>
        <Effect id="effectMerge" file="tisheng" />
      </Box>
      <Box id="boxCrit" at={[328, 250, 0, 0]} />
      <Image skin={piece('band-tip')} size={[640, 48]} centerX={0} bottom={26}>
        <RimText text={texts['forge.jewelcomposedes']} centered />
      </Image>
    </Stage>
    <Note text="当前属性" fontSize={22} at={[206, 626]} width={150} align="center" />
    <Note text="下级属性" fontSize={22} at={[410, 626]} width={150} align="center" />
    <PropertyRows id="values" rows={1} at={[18, 660]} />
    <Text text="数量" at={[96, 766]} />
    <Counter tens={false} width={360} centerX={0} y={748} />
    <Text text="消耗" at={[96, 836]} />
    <CostPill id="cost" centerX={0} y={832} />
    <GoldButton id="btnUpgrade" plate="l" caption="升级" centerX={0} y={890}>
      <RedDot id="imageRed" redId={100135} right={4} top={-6} />
    </GoldButton>
    <AutoBuy id="autoBuy" at={[488, 878]} />
  </Popup>
);
