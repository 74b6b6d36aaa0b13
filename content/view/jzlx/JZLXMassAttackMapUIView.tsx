/*
 * A battle screen with a countdown, a tally of guards and the outcome.
 */
import { AutoTicks, EventScreen } from '@content/kit';
import { Outcome, Tally } from './fields';
import { warScript } from './pieces';

/**
 * The undefined centerX cancels Tally's own centring, so that left takes effect.
 */
export default (
  <EventScreen script={warScript('JZLXMassAttackMapUIScript')}>
    <Tally caption="剩余守卫：" size={[176, 96]} centerX={undefined} left={8} />
    <AutoTicks revive={false} />
    <Outcome />
  </EventScreen>
);
