/*
 * Builds the screen laid over a boss fight, with a countdown in the boss bar, a damage ranking and
 * the buttons.
 */
import {
  AutoTicks,
  BossBar,
  Countdown,
  EventScreen,
  FIELD,
  FieldRanks,
  Glass,
  InspireButton,
} from '@content/kit';
import { RewardButton } from './fields';
import { warScript } from './pieces';

/**
 * RewardButton is placed from FIELD.bottom, so it moves along when the field does.
 */
export default (
  <EventScreen script={warScript('JZLXBossMapUIScript')}>
    <BossBar>
      <Glass at={[104, 106, 120, 44]}>
        <Countdown id="labSubTime" fontSize={24} centered />
      </Glass>
    </BossBar>
    <FieldRanks id="ranks" title="伤害排行" rows={4} own={['我的排名', '我的伤害']} />
    <InspireButton id="imageInspire" />
    <RewardButton left={112} bottom={FIELD.bottom + 18} />
    <AutoTicks />
  </EventScreen>
);
