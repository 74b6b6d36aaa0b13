/*
 * Assembles a figure on the map from the shared body layers, a life bar layer and a name layer,
 * stacked in that order. The box has no size, so its origin is where the feet stand and "bottom"
 * counts upward from there. Three scripts then get their nodes through refs, so an id renamed here
 * must change in its ref too.
 */
import { Box, HBox, Image, prefab, RimText, ref, refs, Script, VBox } from '@content/kit';
import { figureLayers, Layer } from './elementLayers';

const BAR_WIDTH = 92;
/**
 * Rim on each side of the bar: the fill is 92 - 2 * 2 = 88 wide and 14 - 2 * 2 = 10 high.
 */
const BAR_RIM = 2;

/**
 * The name stack is held by its bottom edge, so added lines grow upward, away from the head.
 */
export default (
  <Box size={[0, 0]} touch="none" runtime="game/module/map/runtime/SceneElementRuntime">
    {figureLayers}
    <Layer id="AvatarHp">
      <Image
        id="ImageHpBg"
        skin="atlas/scene/p9g_jd_jzls0.png"
        size={[BAR_WIDTH, 14]}
        centerX={0}
        bottom={146}
      >
        <Image id="ImageHpBar" skin="atlas/scene/p9g_jd_jzls1.png" x={BAR_RIM} y={BAR_RIM} height={10}>
          <Script of="framework/ui/CustomProgressBar" width={BAR_WIDTH - 2 * BAR_RIM} />
        </Image>
      </Image>
    </Layer>
    <Layer id="AvatarName">
      <VBox id="VBoxTop" align="center" gap={-3} centerX={0} bottom={158}>
        <Image id="ImageNpcTitle" />
        <RimText id="LabelZongMen" literal font="Microsoft YaHei" fontSize={18} color="#6dedf5" />
        <HBox id="HBoxName" align="center" gap={2}>
          <Image id="ImageXianZun" />
          <RimText id="LabelName" literal fontSize={20} color="#b7ff20" />
        </HBox>
        <Image id="ImageNpcName" />
      </VBox>
    </Layer>
    <Script
      of="game/module/map/element/SynchroPosScript"
      nodes={refs('AvatarShadow', 'AvatarDown', 'AvatarMiddle', 'AvatarUp', 'AvatarEffect')}
    />
    <Script of="game/module/map/element/ElementBehaviorScript" />
    <Script
      of="game/module/map/element/ElementExpressScript"
      boxTop={ref('VBoxTop')}
      imageNpcTitle={ref('ImageNpcTitle')}
      labelZongMen={ref('LabelZongMen')}
      boxName={ref('HBoxName')}
      imageXianZun={ref('ImageXianZun')}
      labelName={ref('LabelName')}
      imageNpcName={ref('ImageNpcName')}
      imageHpBg={ref('ImageHpBg')}
      hpBar={ref('ImageHpBar')}
      talkPrefab={prefab('prefab/battle/BattleTalkPrefab')}
    />
  </Box>
);
