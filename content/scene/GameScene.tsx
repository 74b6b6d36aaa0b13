import { Box, Image, ref, Scene, Screen, Script } from '@content/kit';
import { LayerType } from '@/core/const/views';
import { fieldsFor } from '../view/main/pieces';

const layers = Object.values(LayerType).filter(name => typeof name === 'string');

/** Its curled edge reaches this far over the middle of the screen, so that the two leave no gap. */
const OVERLAP = 260;
const cloud = {
  size: [1200, 1720],
  anchor: [1, 0.5],
  centerY: 0,
} as const;

/** Every map comes out of it while it loads and fades in. */
const MIST = '#7FA8A0';

export default (
  <Scene size={[720, 1278]} script="framework/adapter/AdapterScene">
    <Script of="game/module/GameLayerScript" layer={ref('Layer')} />
    <Script of="game/module/LineWatchScript" />
    <Script of="game/module/GameMainScript" openCloudScript={ref('BoxOpen')} />
    <Box fill={MIST} inset={0} touch="none" />
    <Screen id="Layer">
      {layers.map(name => (
        <Screen id={name} />
      ))}
    </Screen>
    <Box id="BoxOpen" inset={0} visible={false}>
      <Script of="game/module/main/OpenCloudEffect" {...fieldsFor('BoxLeft', 'BoxRight')} />
      <Box id="BoxLeft" top={0} bottom={0}>
        <Image id="cloudLeft" {...cloud} right={-OVERLAP} />
      </Box>
      <Box id="BoxRight" top={0} bottom={0}>
        <Image id="cloudRight" {...cloud} x={-OVERLAP} scaleX={-1} />
      </Box>
    </Box>
  </Scene>
);
