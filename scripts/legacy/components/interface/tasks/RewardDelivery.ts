import {
  type Component,
  globalEvents,
  type Node,
  type Prefab,
  reportError,
  type Vec2,
} from '@quorvane/stage';
import { busy } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import { HudEvents } from '#scripts/common/HudEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { SpeedUp } from '#scripts/common/SpeedUp';
import { firstAnswer, pauseWith } from '#scripts/common/waits';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { metaHelper } from '../../services/metaHelper';
import { isSet } from '../isGameBusy';
import { payOnce } from './payTask';
import { type FlightPlan, flyRewards } from './rewardFlight';
import { makeRewardIcons } from './rewardIcons';

/** A task of the room with what it pays. */
export interface PaidTask {
  rewards?: readonly RewardRecord[];
}

/** Where the rewards come from. */
export interface RewardStart {
  startNode?: Node | null;
  /** Whether `startNode` is furniture on the floor, which the rewards can jump out of. */
  isBottomLayerItem?: boolean;
}

interface Style extends Pick<FlightPlan, 'flightSeconds' | 'jumpSeconds'> {
  /** Pays before the flights, so that the room doesn't wait for them. */
  paysFirst: boolean;
}

/** Seconds that items of the interface may take to appear. */
const SHOW_TIMEOUT = 3;
/** Seconds for which the counters stay highlighted once everything has landed. */
const HIGHLIGHT_DURATION = 0.5;

export const worldPlaceOf = (node: Node): Vec2 => node.toWorld({ x: 0, y: 0 });

/** Shows items of the interface, even while characters talk. */
export function bringIntoSight(component: Component, items: readonly string[]): Promise<unknown> {
  return firstAnswer({
    waiter: component,
    event: InterfaceEvents.SHOW,
    limit: SHOW_TIMEOUT,
    question: (onEnd) => [{ force: true, items, silent: true, onEnd }],
  });
}

/** Pays the rewards of tasks and lets them fly to their counters. */
export class RewardDelivery {
  private readonly unpaid = new Set<() => void>();
  /** While the room waits for the flights, a tap speeds them up. Otherwise it would rush what the tap opens. */
  private readonly haste = new SpeedUp(() => !this.style.paysFirst || isSet(GameFlags.UPDATING_ROOM_STATE));

  constructor(
    private readonly owner: Component,
    private readonly style: Style,
  ) {}

  /** `notePaid` is called once, whatever happens. */
  deliver(
    { rewards = [] }: PaidTask,
    { startNode, isBottomLayerItem }: RewardStart,
    look: { trail: Prefab | null; toCenter?: boolean },
    notePaid?: () => void,
  ): void {
    const pay = payOnce(rewards, notePaid);
    if (rewards.length === 0) {
      pay();
      return;
    }
    this.unpaid.add(pay);
    const start = startNode?.isValid ? startNode : null;
    const usualEntrance = start && isBottomLayerItem ? 'jumpOut' : 'grow';
    const plan: FlightPlan = {
      ...this.style,
      from: worldPlaceOf(start ?? this.owner.node),
      entrance: look.toCenter ? 'center' : usualEntrance,
      trail: look.trail,
    };
    busy
      .during(GameFlags.TASK_REWARDS_FLYING, () => this.fly(rewards, plan, pay))
      .catch(reportError)
      .finally(() => this.settle(pay));
  }

  /** Pays what is still unpaid when the scene is destroyed. */
  end(): void {
    this.haste.end();
    for (const pay of this.unpaid) this.settle(pay);
  }

  private settle(pay: () => void): void {
    this.unpaid.delete(pay);
    pay();
  }

  private async fly(rewards: readonly RewardRecord[], plan: FlightPlan, pay: () => void): Promise<void> {
    const { owner } = this;
    const icons = await makeRewardIcons(rewards, owner);
    if (!owner.isValid) return;
    const counters = [...new Set(rewards.map(({ type }) => metaHelper.getInterfaceItemName(type)))];
    globalEvents.emit(InterfaceEvents.HIGHLIGHT, true, counters);
    const shown = bringIntoSight(owner, counters);
    if (this.style.paysFirst) {
      // The room goes on meanwhile, and may hide the interface.
      globalEvents.emit(HudEvents.LOCK, counters);
      // The counters must not show the new amounts before the icons arrive.
      globalEvents.emit(InterfaceEvents.PAUSE_COUNTERS, true);
      this.settle(pay);
    }
    this.haste.begin(owner.node);
    try {
      await shown;
      await flyRewards(icons, plan);
    } finally {
      if (this.style.paysFirst) globalEvents.emit(InterfaceEvents.PAUSE_COUNTERS, false);
      if (owner.isValid) await pauseWith(owner, HIGHLIGHT_DURATION);
      this.haste.end();
      globalEvents.emit(InterfaceEvents.HIGHLIGHT, false, counters);
      if (this.style.paysFirst) globalEvents.emit(HudEvents.UNLOCK, counters);
    }
  }
}
