/*
 * Builds the fashion cell from the shared look layout.
 */
import { lookCell } from './lookCell';

export default lookCell('game/module/attire/FashionItemScript');
