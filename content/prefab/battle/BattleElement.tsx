/*
 * Lays out a fighter on the battlefield: the figure's layers, a bar plate with buff rows, and a
 * name. The root has no size, so its children are placed from the fighter's origin. Scripts on the
 * root handle behaviour, animation and the floating effects.
 */
import { Box, HBox, Image, prefab, RimText, refs, Script } from '@content/kit';
import { figureLayers, Layer } from '../scene/elementLayers';

/**
 * Width of the bar plate; the fills derive theirs from it.
 */
const WIDTH = 76;
/**
 * Kept on both sides, so a fill is 72 wide (76 - 2 × 2).
 */
const RIM = 2;
const BUFF_SCALE = 0.72;

/**
 * The plate's 17 is 2 of rim, 8 of health, 1 of gap, 4 of energy and 2 of rim.
 */
const Bar = ({ id, skin, y, height }: { id: string; skin: string; y: number; height: number }) => (
  <Image id={id} skin={`atlas/battle/${skin}.png`} x={RIM} y={y} height={height}>
    <Script of="framework/ui/CustomProgressBar" width={WIDTH - 2 * RIM} />
  </Image>
);

/**
 * The names in refs must match the layer ids, so renaming AvatarHpBar or AvatarName here means
 * changing both places.
 */
export default (
  <Box size={[0, 0]} touch="none" runtime="game/module/battle/runtime/BattleElementRuntime">
    {figureLayers}
    <Layer id="AvatarHpBar">
      <Image id="boxBar" skin="atlas/battle/pic_bars.png" size={[WIDTH, 17]} centerX={0} bottom={130}>
        <Bar id="hpBar" skin="p9g_hp_own" y={RIM} height={8} />
        <Bar id="energyBar" skin="p9g_energy" y={11} height={4} />
        <HBox id="boxBuffBottom" at={[-2, -21]} scale={BUFF_SCALE} />
        <HBox id="boxBuffTop" at={[-2, -42]} scale={BUFF_SCALE} />
      </Image>
    </Layer>
    <Layer id="AvatarName">
      <RimText id="labelName" literal fontSize={20} centerX={0} y={6} />
    </Layer>
    <Script
      of="game/module/map/element/SynchroPosScript"
      nodes={refs(
        'AvatarShadow',
        'AvatarDown',
        'AvatarMiddle',
        'AvatarUp',
        'AvatarEffect',
        'AvatarHpBar',
        'AvatarName',
      )}
    />
    <Script of="game/module/battle/element/BattleBehaviorScript" />
    <Script of="game/module/battle/element/BattleMovieClipScript" />
    <Script
      of="game/module/battle/element/BattleExpressScript"
      hurtPrefab={prefab('prefab/battle/HurtFont')}
      skillPrefab={prefab('prefab/battle/BattleSkillLabel')}
      buffPrefab={prefab('prefab/battle/BattleBuffLabel')}
      talkPrefab={prefab('prefab/battle/BattleTalkPrefab')}
    />
  </Box>
);
