import { AutoTicks, EventScreen } from '@content/kit';
import { Outcome, Tally } from './fields';
import { warScript } from './pieces';

export default (
  <EventScreen script={warScript('JZLXMassAttackMapUIScript')}>
    <Tally caption="剩余守卫：" size={[240, 96]} />
    <AutoTicks revive={false} />
    <Outcome />
  </EventScreen>
);
