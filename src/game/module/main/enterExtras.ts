/** What two of the entrances show besides their icon: a bubble, and the time that an offer has left. */
import { ActId, ActType } from '@/core/const/activity/activity';
import { DateUtil } from '@/core/util/DateUtil';
import { daysAndClock } from '@/core/util/daysAndClock';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Image, type Label, type Node, timers } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';

/** The parts of the entrance that an extra belongs to. */
export interface Entrance {
  readonly node: Node;
  readonly labelName: Label;
  open(): void;
}

export interface EnterExtra {
  /** What it has added to the layers; the entrance shows, hides and destroys these with its own nodes. */
  readonly nodes: readonly Node[];
  /** The entrance has taken its place. */
  update(): void;
}

const FIRST_CHARGE_ENTRANCE = 20103;
const LIMITED_ENTRANCE = 20118;
const FIRST_CHARGE_TIP_MS = 30 * DateUtil.TimeMinute;

export function extraOf(id: number, entrance: Entrance): EnterExtra | undefined {
  if (id === FIRST_CHARGE_ENTRANCE) return new FirstChargeTip(entrance);
  return id === LIMITED_ENTRANCE ? new LimitedOffer(entrance) : undefined;
}

/** Urges a player who has never paid, for half an hour. The offer itself doesn't end, so no time is shown. */
class FirstChargeTip implements EnterExtra {
  nodes: Node[] = [];

  constructor(private readonly entrance: Entrance) {}

  update(): void {
    const offer = ServiceCenter.activityService.getActivityDataByActId(ActId.Act17);
    if (!offer || offer.act7?.time) {
      this.#remove();
      return;
    }
    const msLeft = offer.openTime + FIRST_CHARGE_TIP_MS - ServerTimeUtil.now();
    if (msLeft <= 0) return;
    if (this.nodes.length === 0) this.#create(msLeft);
    const { node: icon } = this.entrance;
    const [tip] = this.nodes;
    tip.position.set(tip.width / 2, icon.y - icon.height / 2 - tip.height / 2 + 15);
  }

  #create(msLeft: number): void {
    const tip = addBubble(this.entrance, 'atlas/main/pic_tip.png');
    Object.assign(tip, { anchorX: 0.5, anchorY: 0.5 });
    timers.once(tip, msLeft, () => this.#remove());
    this.nodes = [tip];
  }

  #remove(): void {
    for (const part of this.nodes.splice(0)) part.destroy();
  }
}

/** The time left for the limited packs, and a bubble until the player has looked at them. */
class LimitedOffer implements EnterExtra {
  readonly nodes: Node[] = [];

  constructor(private readonly entrance: Entrance) {
    this.#countToNextEnd();
  }

  update(): void {
    const { node: icon, labelName } = this.entrance;
    labelName.y += 10;
    if (!openPacks().includes(ActId.Act21801) || !ServiceCenter.activityService.actLimitTipsState) {
      this.nodes.pop()?.destroy();
      return;
    }
    this.nodes[0] ??= addBubble(this.entrance, 'atlas/main/pic_tip2.png');
    const [tip] = this.nodes;
    tip.position.set(icon.x + icon.width / 2, icon.y - tip.height / 2);
  }

  #countToNextEnd(): void {
    const ends = openPacks().flatMap(
      actId => ServiceCenter.activityService.getActivityDataByActId(actId)?.endTime ?? [],
    );
    if (ends.length > 0)
      countToDeadline(this.entrance.labelName, Math.min(...ends), () => this.#countToNextEnd());
  }
}

const openPacks = () => ServiceCenter.activityService.getActIdsByActTypeId(ActType.ActType27);

function addBubble(entrance: Entrance, skin: string): Image {
  const bubble = Object.assign(new Image(), { skin });
  bubble.onClick(entrance, entrance.open);
  entrance.node.parent?.addChild(bubble);
  return bubble;
}

/** It ends a tick after the deadline, so that the last second is seen; or with the label. */
function countToDeadline(label: Label, deadline: number, onEnd: () => void): void {
  let lastTick = ServerTimeUtil.now();
  timers.every(label, DateUtil.TimeSecond, function tick() {
    if (lastTick >= deadline) {
      timers.clear(label, tick);
      onEnd();
      return;
    }
    lastTick = ServerTimeUtil.now();
    label.text = daysAndClock(Math.max(deadline - lastTick, 0) / DateUtil.TimeSecond);
  });
}
