/*
 * Builds a preview popup for models: a model id is typed in and imported, then an action is chosen
 * and played, once or in a loop.
 */
import {
  Box,
  CheckBox,
  DarkButton,
  Dropdown,
  Field,
  GoldButton,
  Image,
  ink,
  Paper,
  Popup,
  piece,
  Script,
  Text,
} from '@content/kit';

/**
 * boxShow has no size and marks the point where the model stands, in the middle of the paper and
 * 40 above its lower edge. The paper clips, so a large model does not cover the fields.
 */
export default (
  <Popup title="模型预览" size={[640, 900]} script="game/module/gm/AvataTestScript">
    <Paper at={[28, 64, 584, 540]} clip>
      <Box id="boxShow" at={[292, 500, 0, 0]}>
        <Script of="framework/avatar/MovieClipScript" action="stand" loop />
      </Box>
    </Paper>
    <Text text="模型ID" at={[36, 640]} />
    <Field id="inputId" at={[148, 624, 330, 64]} fontSize={22} prompt="avatar_def_1001" />
    <DarkButton id="btnImport" plate="s" caption="导入" at={[492, 629]} />
    <Text text="动作类型" at={[36, 724]} />
    <Dropdown
      id="listActions"
      skin={piece('panel-input')}
      at={[148, 708, 330, 64]}
      captionSize={24}
      captionColor={ink.onLacquer}
      visibleRows={50}
    >
      <Image skin={piece('arrow-drop')} right={16} centerY={0} />
    </Dropdown>
    <CheckBox id="checkLoop" caption="循环播放" at={[148, 804]} />
    <GoldButton id="btnPlay" caption="播放" at={[432, 792]} />
  </Popup>
);
