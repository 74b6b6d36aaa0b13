import { Box, type Children, Image, prefab, Screen, Script } from '@content/kit';
import { Layer } from '../../prefab/scene/elementLayers';

interface Props {
  dim: number;
  ground?: string;
  /** What lies behind the fighters, so that it covers nobody's face or words. */
  children?: Children;
}

/** The dimmed map, the ground and the fighters' layers; a script binds it with `field = node(BattleFieldScript)`. */
export const BattleField = ({ dim, ground, children }: Props) => (
  <Screen id="field">
    <Script of="game/module/battle/BattleFieldScript" elementPrefab={prefab('prefab/battle/BattleElement')} />
    <Box id="SpriteMask" fill="#000000" alpha={dim} inset={-120} touch="catch" />
    {children}
    <Box id="Main" size={[0, 0]} touch="none">
      <Image id="imageBg" skin={ground} anchor={[0.5, 0.5]} />
      <Layer id="AvatarShaderLayer" />
      <Layer id="AvatarDownLayer" />
      <Layer id="AvatarMiddleLayer">
        <Script of="framework/core/DisplaySortScript" sortFrameRate={3} />
      </Layer>
      <Layer id="AvatarUpLayer" />
      <Layer id="AvatarEffectLayer" />
      <Layer id="AvatarHpBarLayer" />
      <Layer id="AvatarNameLayer" />
      <Layer id="SkillEffectLayer" />
      <Layer id="AirLayer" />
    </Box>
  </Screen>
);
