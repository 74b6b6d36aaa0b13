/*
 * Declares the monster attack map screen and battle-fail popup. The map row passes WITHOUT_MAIN_UI
 * itself, not a copy, as it adds no keys.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { mapScreen, popup, WITHOUT_MAIN_UI } from '../location';

const { MonsterAttack } = LocationIds;

export default defineTables({
  cfgLocation: [
    mapScreen(MonsterAttack.MonsterAttackMapUIView, 'monsterattack/MonsterAttackMapUIView', {
      typeParam: WITHOUT_MAIN_UI,
    }),
    popup(MonsterAttack.MonsterAttackBattleFailView, 'monsterattack/MonsterAttackBattleFailView'),
  ],
});
