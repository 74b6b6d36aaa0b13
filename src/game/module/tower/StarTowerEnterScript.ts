/*
 * Shows the player's progress in the star tower, the next rewards and the ranking. refreshView
 * draws the progress twice: first from the tower service, then from the player's score once the
 * ranking has come. Both go through #showProgress, which derives the group of floors and the
 * rewards from one number of cleared floors. The start button and the automatic challenge share
 * the same fight.
 */
import { TowerTab } from '@/core/const/adventure/tower';
import { LocationIds } from '@/core/const/LocationIds';
import { RankType } from '@/core/const/social/social';
import { StarTowerServiceEvents } from '@/core/events/adventure/StarTowerServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, nodes } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';
import { climb } from './climb';
import { AutoChallengeScript } from './sub/AutoChallengeScript';
import { StarLeaderScript } from './sub/StarLeaderScript';
import { StarSlotScript } from './sub/StarSlotScript';
import { TowerEnterBaseScript } from './TowerEnterBaseScript';

const fight = () => climb(TowerTab.Star);

/** The tab of the star tower: four floors at a time, the next milestone and the three who are highest. */
export class StarTowerEnterScript extends TowerEnterBaseScript {
  btnStart = node(Node);
  btnPassed = node(Node);
  boxAuto = node(AutoChallengeScript);
  boxRank = node(Node);
  leaders = nodes(StarLeaderScript);
  labelRank = node(Node);
  slots = nodes(StarSlotScript);
  labelRewardTitle = node(Label);
  milestone = node(MaterialIconSimpleScript);
  labelMilestone = node(Label);

  override onEnable(): void {
    this.onClick(this.btnStart, fight);
    this.onClick(this.labelRank, () =>
      LocationUtil.shared.showLocationView(LocationIds.Tower.TongTianTowerRankView, {
        rankId: RankType.Startower,
      }),
    );
    this.followPower(ServiceCenter.starTowerService, StarTowerServiceEvents.UpdatePower);
  }

  override refreshView(): void {
    const { starTowerService: tower } = ServiceCenter;
    this.btnStart.visible = !tower.isEnd;
    this.btnPassed.visible = tower.isEnd;
    // Stays hidden until a ranking with at least one entry arrives, so an earlier one isn't seen
    // meanwhile.
    this.boxRank.visible = false;
    // So that the tab is whole while the list is on its way, or if it never comes.
    this.#showProgress(tower.isEnd ? tower.towerId : tower.towerId - 1);
    tower.getTowerPower(tower.towerId);
    void this.#showRanks();
    // The callback writes the choice back to the service, where the next refreshView reads it.
    this.boxAuto.show(tower.autoBattle, isOn => Object.assign(tower, { autoBattle: isOn }), fight);
  }

  async #showRanks(): Promise<void> {
    const { rankService } = ServiceCenter;
    // Asks for as many places as there are leader nodes. If no list comes back, the progress
    // already drawn stands.
    const list = await this.whileEnabled(rankService.queryRank(RankType.Startower, 1, this.leaders.length));
    if (!list) return;
    const { ranks, mine } = list;
    this.boxRank.visible = ranks.length > 0;
    // Walks the nodes and not the ranks: with two ranks and three nodes, the third is given
    // undefined.
    for (const [place, leader] of this.leaders.entries()) leader.show(ranks[place]);
    this.#showProgress(mine?.score ?? 0);
  }

  #showProgress(cleared: number): void {
    const floors = ServiceCenter.cfgService.copyContainer.getAllStarToweDefine();
    // With 6 floors cleared, index 6 is the seventh floor, the next to fight. Once all are
    // cleared, the index is held at the last floor.
    const index = Math.min(cleared, floors.length - 1);
    const next = floors[index];
    // The number of the first floor in the group: with four slots and index 6 it is 6 - 2 + 1 = 5,
    // so the slots show floors 5 to 8.
    const first = index - (index % this.slots.length) + 1;
    for (const [place, slot] of this.slots.entries()) slot.show(first + place, cleared, next.id);
    this.labelRewardTitle.text = LANG('copy.startower.tips', next.id);
    this.rewards.updateReward(next.reward);
    this.labelMilestone.text = next.show ?? '';
    if (next.item) this.milestone.updataView(next.item);
  }
}
