/*
 * Lays out the popup for founding a sect: a gate picture with the name and flag on it, then the
 * choice of flag colour, the fields for name and flag letter, the cost and the button. The colours
 * form a radio group through attached scripts, and the window script works with the named parts.
 */
import {
  Box,
  CostPill,
  Field,
  GoldButton,
  Image,
  ink,
  Label,
  Lacquer,
  Note,
  PAGE_WIDTH,
  Popup,
  type PropsOf,
  piece,
  Script,
  Stage,
  Text,
} from '@content/kit';
import { SECT_FLAGS } from '@/core/const/sect/sect';
import { SectFlag, sectPicture, sectScript } from './pieces';

/**
 * Left edge of the colours and both fields, which lines them up beside the captions.
 */
const FIELDS = 158;
/**
 * Width and height of one colour tile; the tiles step by 108 + 16, so index 2 lies at 248.
 */
const COLOUR = [108, 108] as const;

/**
 * The given props come last, so a caller may replace the default size or x.
 */
const Caption = (text: PropsOf<typeof Text>) => <Text fontSize={26} x={22} {...text} />;

/**
 * The width adds 18 on each side of the stage. Each tile carries its own radio script inside the
 * group, in the order of SECT_FLAGS, so that order decides which flag an index means.
 */
export default (
  <Popup title="创建宗门" width={PAGE_WIDTH + 36} height={930} script={sectScript('SectCreateScript')}>
    <Stage picture="bg_cjzm.jpg" height={380} at={[18, 60]}>
      <Lacquer size={[232, 58]} centerX={0} y={108}>
        <Label
          id="labelGate"
          fontSize={30}
          bold
          color={ink.title}
          inset={[4, 14, 8, 14]}
          align="center"
          valign="middle"
          shrink
          literal
        />
      </Lacquer>
      <SectFlag scale={1.46} at={[258, 172]} />
    </Stage>
    <Box at={[18, 456, PAGE_WIDTH, 300]}>
      <Caption text="宗门旗帜" y={38} />
      <Box id="colours" x={FIELDS} height={COLOUR[1]} script="framework/ui/CustomRadioGroup">
        {SECT_FLAGS.map((flag, index) => (
          <Image skin={piece('panel-lacquer-plain')} size={COLOUR} x={index * (COLOUR[0] + 16)} touch="catch">
            <Script of="framework/ui/CustomRadio" skinSelect={piece('panel-row-ready')} />
            <Image skin={sectPicture(`pic_qizhi${flag}`)} size={[68, 85]} centerX={0} centerY={-2} />
          </Image>
        ))}
      </Box>
      <Caption text="宗门名称：" y={140} />
      <Field id="inputName" prompt="最多6个字" maxLength={6} at={[FIELDS, 124, 480, 64]} />
      <Caption text="宗门旗号：" y={220} />
      <Field id="inputFlagName" maxLength={1} align="center" at={[FIELDS, 204, 108, 64]} />
      <Note text="(旗号只能使用一个汉字)" at={[FIELDS + 124, 224]} />
    </Box>
    <CostPill id="cost" centerX={0} y={744} />
    <GoldButton id="btnCreate" plate="l" caption="创建" centerX={0} bottom={40} />
  </Popup>
);
