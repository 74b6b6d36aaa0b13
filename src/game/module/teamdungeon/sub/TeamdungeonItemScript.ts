/*
 * Draws the card of a team copy from its config row and the list of passed copies. updateItem runs
 * again at TeamdungeonQuerry, because a copy passed in the meantime changes the reward on a card
 * already shown. Selection changes only the dimming.
 */
import type { TeamDungeonDefine } from '@/config/rows/copy';
import { onLacquer } from '@/core/const/palette';
import { TeamdungeonEvents } from '@/core/events/adventure/TeamdungeonEvents';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChoiceItemBase } from '../../kit/ChoiceItemBase';
import { MaterialListScript } from '../../material/MaterialListScript';

const REWARDS = 2;

/** The card of one team copy, with the reward of its next clear. */
export class TeamdungeonItemScript extends ChoiceItemBase<TeamDungeonDefine> {
  imageGround = node(Image);
  labelName = node(Label);
  labelReward = node(Label);
  rewards = node(MaterialListScript);
  boxDim = node(Node);

  override onEnable(): void {
    this.listen(ServiceCenter.teamdungeonService, TeamdungeonEvents.TeamdungeonQuerry, this.updateItem);
  }

  override updateItem(): void {
    const { id, name, type, show, firstreward } = this.data.cfgData;
    const isCleared = ServiceCenter.teamdungeonService.getPassIds().includes(id);
    // An id among the passed ones gets the items of show, any other those of firstreward; the
    // caption and its colour below follow the same flag and have to agree with it.
    const items = ServiceCenter.cfgService.recoveryContainer.getShownItems(isCleared ? show : firstreward);
    this.imageGround.skin = `atlas/teamdungeon/pic_modal${type}.png`;
    this.labelName.text = name;
    this.labelReward.text = isCleared ? LANG('teamdungeon.tongguan') : LANG('teamdungeon.first');
    this.labelReward.color = isCleared ? onLacquer.text : onLacquer.good;
    // Items past the second are left out; a shorter list goes through whole.
    this.rewards.updataMaterials(items.slice(0, REWARDS));
  }

  override setSelected(selected: boolean): void {
    super.setSelected(selected);
    this.boxDim.visible = !selected;
  }
}
