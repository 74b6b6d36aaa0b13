/*
 * Lets a sect set the battle power from which applications are approved automatically.
 */
import { Field, GoldButton, ink, Popup, Text } from '@content/kit';
import { HIGHEST_APPLY_POWER } from '@/core/const/sect/sect';
import { sectScript } from './pieces';

/**
 * The field takes as many digits as the highest allowed power has, so a limit of 9999 would allow
 * four. The unit beside it is ten thousand: 30 typed stands for 300000.
 */
export default (
  <Popup title="申请设置" height={360} script={sectScript('SectApplySetScript')}>
    <Text text="满足以下条件自动批准" fontSize={26} color={ink.heading} centerX={0} y={80} />
    <Text text="战力>" fontSize={28} at={[122, 158]} />
    <Field
      id="input"
      text="0"
      numeric
      maxLength={String(HIGHEST_APPLY_POWER).length}
      align="center"
      at={[214, 144, 200, 64]}
    />
    <Text text="万" fontSize={28} at={[428, 158]} />
    <GoldButton id="btnOk" caption="确定" width={220} centerX={0} bottom={34} />
  </Popup>
);
