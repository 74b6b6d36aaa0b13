/*
 * Completes the shared box row with a claim button at its right.
 */
import { GoldButton } from '@content/kit';
import { BoxRow, sectScript } from '../../view/sect/pieces';

export default (
  <BoxRow script={sectScript('sub/SectBoxItemScript')}>
    <GoldButton id="btnClaim" plate="s" caption="领取" right={20} centerY={2} />
  </BoxRow>
);
