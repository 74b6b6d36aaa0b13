/*
 * Holds an empty row, centred above the bottom of the screen, together with the button prefab that
 * the script is given to fill it.
 */
import { HBox, prefab, Screen, Script } from '@content/kit';
import { fieldsFor } from './pieces';

export default (
  <Screen id="QuickControlButtons">
    <Script
      of="game/module/main/QuickControlButtonsScript"
      buttonPrefab={prefab('prefab/core/main/QuickCatchButtonPrefab')}
      {...fieldsFor('HBoxContainer')}
    />
    <HBox id="HBoxContainer" centerX={0} bottom={315} height={100} gap={16} />
  </Screen>
);
