/*
 * Asks the player to confirm raising an attire's level, showing the old and new level, the changed
 * values and the cost.
 */
import {
  DarkButton,
  GoldButton,
  HBox,
  Heading,
  Image,
  ink,
  Popup,
  PropertyRows,
  piece,
  Text,
} from '@content/kit';
import { EitherCost } from '@content/prefab/attire/pieces';

/**
 * The blocks are placed by fixed numbers: values from 156, the cost heading at 388, the cost at
 * 432 and the buttons at 504. More than four value rows would need the lower blocks and the
 * popup's height of 610 moved along.
 */
export default (
  <Popup title="外观升级" width={660} height={610} script="game/module/attire/AttireUpgradeScript">
    <Heading text="升级预览" at={[30, 62]} width={600} />
    <HBox at={[0, 100, 660, 48]} gap={24} align="center" justify="center">
      <Text id="labelLevel" fontSize={32} bold />
      <Image skin={piece('arrow-next')} />
      <Text id="labelNextLevel" fontSize={32} bold color={ink.goodOnLacquer} />
    </HBox>
    <PropertyRows id="values" rows={4} width={620} at={[20, 156]} />
    <Heading text="升级消耗" at={[30, 388]} width={600} />
    <EitherCost centerX={0} y={432} />
    <DarkButton id="btnCancel" caption="取消" at={[110, 504]} />
    <GoldButton id="btnConfirm" caption="确定" at={[374, 504]} />
  </Popup>
);
