/*
 * Lays the sect boss fight's display over the map: remaining time, a ranking of four rows and
 * three lines about the player's own sect. The countdown fills its time into `{p0}`.
 */
import { AutoTicks, BossBar, Countdown, EventScreen, FieldRanks, Glass, InspireButton } from '@content/kit';

export default (
  <EventScreen id="SectBossMapUIView" script="game/module/boss/SectBossMapUIScript">
    <BossBar>
      <Glass at={[192, 106, 220, 44]}>
        <Countdown id="labelSubTime" pattern="剩余时间 {p0}" centered />
      </Glass>
    </BossBar>
    <FieldRanks id="ranks" title="宗门伤害" rows={4} own={['本宗排名', '本宗伤害', '参与人数']} />
    <InspireButton id="inspireImage" />
    <AutoTicks />
  </EventScreen>
);
