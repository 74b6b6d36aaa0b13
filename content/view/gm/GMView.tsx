/*
 * Builds the console for GM commands: one is picked from a list or typed, given parameters and
 * sent, and the answer appears in a field that cannot be edited.
 */
import { DarkButton, Dropdown, Field, GoldButton, Image, ink, Note, Popup, piece, Text } from '@content/kit';

/**
 * Left edge of the inputs, beside captions that start at 44.
 */
const LEFT = 170;
/**
 * Ends the inputs at 610, in line with the result field, which runs from 44 over 566.
 */
const WIDTH = 440;

/**
 * Give it a y 16 below the top of a one-line input to line them up, as 88 goes with 72.
 */
const Caption = ({ text, y }: { text: string; y: number }) => (
  <Text text={text} bold color={ink.heading} at={[44, y]} />
);

/**
 * The popup's own close control is turned off, so btnClose has to do that work.
 */
export default (
  <Popup title="GM" close={false} size={[656, 860]} script="game/module/gm/GMMainScript">
    <Caption text="命令列表" y={88} />
    <Dropdown
      id="comboCmds"
      skin={piece('panel-input')}
      caption="请选择"
      captionSize={24}
      captionColor={ink.onLacquer}
      visibleRows={50}
      at={[LEFT, 72, WIDTH, 62]}
    >
      <Image skin={piece('arrow-drop')} right={16} centerY={0} />
    </Dropdown>
    <Caption text="描述" y={154} />
    <Text id="labelDesc" wrap fontSize={22} leading={4} at={[LEFT + 4, 156, WIDTH - 8, 110]} />
    <Caption text="CMD" y={292} />
    <Field id="inputCmd" maxLength={32} at={[LEFT, 276, WIDTH, 62]} />
    <Caption text="参数" y={368} />
    <Field id="inputParam" maxLength={200} at={[LEFT, 352, WIDTH, 62]} />
    <Note id="labelParam" at={[LEFT + 12, 420]} />
    <Field
      id="textResult"
      prompt="返回消息"
      multiline
      editable={false}
      fontSize={22}
      at={[44, 462, 566, 266]}
    />
    <DarkButton id="btnClose" caption="关闭" at={[44, 752]} />
    <DarkButton id="btnClear" caption="清除" at={[239, 752]} />
    <GoldButton id="btnSend" caption="发送" at={[434, 752]} />
  </Popup>
);
