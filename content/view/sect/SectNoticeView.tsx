/*
 * Lets the sect notice be edited in a field of several lines, limited to LONGEST_SECT_NOTICE.
 */
import { DarkButton, Field, GoldButton, Popup } from '@content/kit';
import { LONGEST_SECT_NOTICE } from '@/core/const/sect/sect';
import { sectScript } from './pieces';

/**
 * The buttons are shifted 130 to either side of the middle; at a width of 220 that leaves a gap of
 * 40.
 */
export default (
  <Popup title="修改公告" height={460} script={sectScript('SectNoticeScript')}>
    <Field
      id="input"
      prompt="点击输入公告"
      multiline
      maxLength={LONGEST_SECT_NOTICE}
      at={[36, 72, 528, 260]}
    />
    <DarkButton id="btnCancel" caption="取消" width={220} centerX={-130} bottom={30} />
    <GoldButton id="btnOk" caption="确定" width={220} centerX={130} bottom={30} />
  </Popup>
);
