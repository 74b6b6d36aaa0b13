/*
 * Lays the boss fight's controls over the map: the boss's bar with a shield gauge, the damage
 * ranking, and buttons for inspiring, rewards and revival.
 */
import {
  BossBar,
  EventScreen,
  FIELD,
  FieldRanks,
  Glass,
  IconButton,
  Image,
  InspireButton,
  ProgressBar,
} from '@content/kit';

/**
 * The shield gauge starts hidden and has to be shown by the script. The two buttons at 124 and 224
 * share one height, measured from `FIELD.bottom`, so they move along with the field's lower edge.
 */
export default (
  <EventScreen id="BossMapUIView" script="game/module/boss/BossMapUIScript">
    <BossBar>
      <Glass id="bossSkillBox" at={[100, 106, 312, 46]} visible={false}>
        <Image skin="atlas/boss/wz_jihuohudun.png" x={10} centerY={0} />
        <ProgressBar id="bossSkillImage" colour="blue" width={173} right={12} centerY={0} />
      </Glass>
    </BossBar>
    <FieldRanks id="ranks" own={['我的伤害', '我的排名']} />
    <InspireButton id="inspireImage" />
    <IconButton
      id="rewardImage"
      skin="atlas/boss/tb_jishajiangli.png"
      left={124}
      bottom={FIELD.bottom + 26}
    />
    <IconButton id="reviveImage" skin="atlas/battle/tb_fuhuo.png" left={224} bottom={FIELD.bottom + 26} />
  </EventScreen>
);
