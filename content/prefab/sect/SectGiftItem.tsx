/*
 * Uses the shared box row as it is, with its own script.
 */
import { BoxRow, sectScript } from '../../view/sect/pieces';

export default <BoxRow script={sectScript('sub/SectGiftItemScript')} />;
