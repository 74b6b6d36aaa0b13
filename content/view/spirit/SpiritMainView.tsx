/*
 * Opens the spirit's level-up panel, which runs a script of its own, in a plain window.
 */
import { Window } from '@content/kit';
import { levelUp } from './levelUp';

export default (
  <Window title="精灵" script="game/module/spirit/SpiritMainView">
    {levelUp}
  </Window>
);
