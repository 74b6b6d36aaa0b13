/*
 * Shows a ring of equipment pieces and, 12 below it, the jewel holes of the chosen one.
 */
import { Page, RedDot } from '@content/kit';
import { JewelHoles } from '@content/prefab/equip/jewels';
import { Effect } from '@content/prefab/equip/pieces';
import { PieceRing } from './pieceRing';

/**
 * Positions 0 to 7 take the red dots 100122 to 100129, and the holes go on from 100130.
 */
export const jewelPage = (
  <Page script="game/module/forge/ForgeJewelScript">
    <PieceRing
      picture="bg_baoshi.png"
      height={560}
      middleY={270}
      onCell={position => [<RedDot redId={100122 + position} />, <Effect id="effectPart" file="tupo" />]}
    />
    <JewelHoles
      y={572}
      holeScript="game/module/forge/ForgeJewelItemScript"
      effect="tisheng"
      firstRedId={100130}
      oneKeyRedId={100133}
    />
  </Page>
);
