/*
 * Builds the scene that the player walks in: a camera box that holds the ground and, above it, a
 * stack of layers for figures, names and effects. Two scripts sit on the root and reach the nodes
 * through `ref`, and a third on `MapLayer` handles the small map and its tiles.
 */
import { Box, Image, prefab, ref, Screen, Script } from '@content/kit';
import { LoadGroup } from '@/core/const/LoadGroup';

/** Figures are hit by their rectangles, so every touch goes to the ground. */
const ElementLayer = (props: Parameters<typeof Box>[0]) => <Box size={[0, 0]} touch="none" {...props} />;

/**
 * The order of siblings is the order of drawing: tiles cover the small map, names lie over figures
 * and effects over names. Only the middle layer has a sorting script. The fields are written out
 * by hand because names such as `avatarShadow` for `AvatarShaderLayer` do not follow from the ids;
 * `MapLayer` serves two fields, `subFaceScript` and `mapLayer`.
 */
export default (
  <Screen>
    <Script of="game/module/map/CameraScript" cameraNode={ref('Camera')} subFaceScript={ref('MapLayer')} />
    <Script
      of="game/module/map/MapSceneScript"
      cameraNode={ref('Camera')}
      mapLayer={ref('MapLayer')}
      effectClick={ref('EffectClick')}
      avatarShadow={ref('AvatarShaderLayer')}
      avatarDown={ref('AvatarDownLayer')}
      avatarMiddel={ref('AvatarMiddleLayer')}
      avatarUp={ref('AvatarUpLayer')}
      avatarEffect={ref('AvatarEffectLayer')}
      avatarName={ref('AvatarNameLayer')}
      sceneElementPrefab={prefab('prefab/scene/SceneElement')}
      joysticksPrefab={prefab('prefab/scene/JoysticksPrefab')}
      findPathPrefab={prefab('prefab/scene/FindPathPrefab')}
    />
    <Box id="Camera">
      <Box id="MapLayer">
        <Script
          of="game/module/map/MapSubfaceScript"
          smallMapImage={ref('SmallMapLayer')}
          tileLayer={ref('MapTileLayer')}
        />
        <Image id="SmallMapLayer" />
        <Box id="MapTileLayer" inset={0} touch="none" />
      </Box>
      <ElementLayer id="EffectClick" visible={false}>
        <Script
          of="framework/avatar/MovieClipScript"
          skin="dragonbone/common/dianji.sk"
          group={LoadGroup.CommonEffect}
          loop
        />
      </ElementLayer>
      <ElementLayer id="AvatarShaderLayer" />
      <ElementLayer id="AvatarDownLayer" />
      <ElementLayer id="AvatarMiddleLayer">
        <Script of="framework/core/DisplaySortScript" sortFrameRate={5} />
      </ElementLayer>
      <ElementLayer id="AvatarUpLayer" />
      <ElementLayer id="AvatarNameLayer" />
      <ElementLayer id="AvatarEffectLayer" />
    </Box>
  </Screen>
);
