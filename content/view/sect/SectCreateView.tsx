import {
  Box,
  CostPill,
  Field,
  GoldButton,
  Heading,
  Image,
  Note,
  Popup,
  piece,
  Script,
  Text,
} from '@content/kit';
import { SECT_FLAGS } from '@/core/const/sect/sect';
import { SectFlag, sectPicture, sectScript } from './pieces';

export default (
  <Popup title="创建宗门" height={690} script={sectScript('SectCreateScript')}>
    <Heading text="宗门旗帜" at={[36, 66, 528, 32]} />
    <Image skin={piece('fx-glow')} at={[-4, 84, 230, 230]} alpha={0.6} />
    <SectFlag at={[44, 116]} scale={1.4} />
    <Box id="colours" at={[212, 138, 352, 130]} script="framework/ui/CustomRadioGroup">
      {SECT_FLAGS.map((flag, index) => (
        <Image skin={piece('check-off')} at={[index * 90 + 18, 92, 38, 38]}>
          <Script of="framework/ui/CustomRadio" skinSelect={piece('check-on')} />
          <Image skin={sectPicture(`pic_qizhi${flag}`)} at={[-15, -92, 68, 85]} touch="catch" />
        </Image>
      ))}
    </Box>
    <Text text="宗门名称：" fontSize={26} at={[44, 334]} />
    <Field id="inputName" prompt="最多6个字" maxLength={6} at={[186, 318, 370, 64]} />
    <Text text="宗门旗号：" fontSize={26} at={[44, 418]} />
    <Field id="inputFlagName" maxLength={1} align="center" at={[186, 402, 110, 64]} />
    <Note text="(旗号只能使用一个汉字)" at={[312, 422]} />
    <CostPill id="cost" centerX={0} y={510} />
    <GoldButton id="btnCreate" plate="l" caption="创建" centerX={0} bottom={34} />
  </Popup>
);
