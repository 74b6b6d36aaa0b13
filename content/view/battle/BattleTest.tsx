/*
 * Gives the battle test script a screen with one caption.
 */
import { ink, RimText, Screen } from '@content/kit';

export default (
  <Screen script="game/module/battle/test/BattleTestScript">
    <RimText text="战斗测试" fontSize={26} color={ink.heading} centerX={80} y={104} />
  </Screen>
);
