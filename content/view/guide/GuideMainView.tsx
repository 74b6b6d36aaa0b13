/*
 * Builds the layer that guides the player, with dark boxes to cover the screen, a pointing
 * animation and arrow prefabs handed to the script.
 */
import { Box, prefab, Screen, Script } from '@content/kit';

/**
 * The side becomes part of the path, so "Up" gives prefab/guide/GuideUpPrefab.
 */
const arrow = (side: string) => prefab(`prefab/guide/Guide${side}Prefab`);

/**
 * The dark boxes start hidden and without size. Once laid out they catch touches, while boxAnchor
 * lets them pass.
 */
export default (
  <Screen id="GuideMainView">
    <Script
      of="game/module/guide/GuideMainScript"
      prefabArrawUp={arrow('Up')}
      prefabArrawDown={arrow('Down')}
      prefabArrawLeft={arrow('Left')}
      prefabArrawRight={arrow('Right')}
      prefabArrawCenter={arrow('Center')}
    />
    <Screen id="boxMain">
      {['boxTop', 'boxLeft', 'boxRight', 'boxBottom'].map(id => (
        <Box id={id} size={[0, 0]} fill="#000000" alpha={0.5} touch="catch" visible={false} />
      ))}
      <Box id="boxAnchor" size={[0, 0]} touch="none" visible={false}>
        <Box id="boxPoint" size={[0, 0]} active={false}>
          <Script of="framework/avatar/MovieClipScript" skin="dragonbone/common/shouzhi.sk" loop />
        </Box>
      </Box>
    </Screen>
  </Screen>
);
