/*
 * Puts the first player of a rank list on display. EXHIBITS says, per list, which extra data to
 * ask for and how to draw it; a list without an entry shows the player's own figure. The name
 * comes with the answer to the query, and each answer is checked against a counter, since the list
 * may have changed by then.
 */
import { HeroKind } from '@/config/rows/hero';
import { RankType } from '@/core/const/social/social';
import { Label, node, Script } from '@/engine';
import type { PlayerFlags, PlayerInfo } from '@/services/player/PlayerInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CommonPlayerShowPrefabScript } from '../common/CommonPlayerShowPrefabScript';
import { SystemRankShowPrefabScript } from './SystemRankShowPrefabScript';

interface Exhibit {
  /**
   * Added to the nickname in the query, so show finds its data in the owner it is given.
   */
  asks: PlayerFlags;
  /** How far it floats above the pedestal. */
  lift?: number;
  show(figure: SystemRankShowPrefabScript, owner: PlayerInfo): void;
}

/** The lists that are about something other than the player. */
const EXHIBITS: Partial<Record<RankType, Exhibit>> = {
  [RankType.HeroPower]: {
    asks: { heros: true },
    show: (figure, owner) => figure.updateHero(bestPartnerOf(owner)),
  },
  [RankType.PetPower]: { asks: { pet: true }, show: (figure, { pet }) => figure.updatePet(pet?.id) },
  [RankType.SpiritPower]: {
    asks: { superSpirit: true },
    lift: 40,
    show: (figure, { superSpirit }) => figure.updateSprite(superSpirit?.id),
  },
  [RankType.MountPower]: {
    asks: { mount: true },
    show: (figure, { mount }) => figure.updateMount(mount?.skinShow),
  },
  [RankType.WingPower]: {
    asks: { wing: true },
    show: (figure, { wing }) => figure.updateWing(wing?.skinShow),
  },
};

/** The first of a rank list on the pedestal: the name, and the player or what the list is about. */
export class RankLeaderScript extends Script {
  labelFirst = node(Label);
  playerShow = node(CommonPlayerShowPrefabScript);
  rankShow = node(SystemRankShowPrefabScript);

  /** Rises with every change, so that a late answer shows nothing. */
  #showing = 0;

  show(list: RankType, uid: string | undefined): void {
    // Counted even when there is no uid, so that emptying the pedestal also voids answers still
    // under way.
    const showing = ++this.#showing;
    const isWanted = () => showing === this.#showing && !this.destroyed;
    // Cleared at once, or the leader of the previous list would stand there until the answer
    // comes.
    this.labelFirst.text = '';
    this.playerShow.node.visible = false;
    this.rankShow.node.visible = false;
    if (!uid) return;
    const exhibit = EXHIBITS[list];
    const exhibitOf = (owner: PlayerInfo | undefined) => {
      if (!owner || !isWanted()) return;
      this.labelFirst.text = owner.nick;
      this.rankShow.node.visible = exhibit !== undefined;
      // Set for each exhibit, because the node is reused: a lift of 40 gives y = -40, and a list
      // without one goes back to 0.
      this.rankShow.node.y = -(exhibit?.lift ?? 0);
      exhibit?.show(this.rankShow, owner);
    };
    // For a list without an exhibit the spread adds nothing, and the nickname alone is asked for.
    ServiceCenter.playerService.queryPlayer(uid, { nick: true, ...exhibit?.asks }, exhibitOf, true);
    if (exhibit) return;
    this.playerShow.updatePlayerByUid(uid, () => {
      // Shown once the figure is ready, and only if no later call of show has replaced it.
      if (isWanted()) this.playerShow.node.visible = true;
    });
  }
}

/** The later one among equals. */
function bestPartnerOf({ heros }: PlayerInfo): number | undefined {
  const rows = ServiceCenter.cfgService.materialContainer;
  // The filter makes a new array, so the sort leaves the player's own list in its order. A hero
  // without a row passes as a partner.
  const partners = (heros?.heros ?? []).filter(
    ({ id }) => rows.getHeroDefine(id)?.cfgData.stype !== HeroKind.Lead,
  );
  // The sort is ascending and stable: of the powers 5, 9, 9 the third is taken. Without partners
  // the result is undefined.
  return partners.sort((a, b) => a.power - b.power).at(-1)?.id;
}
