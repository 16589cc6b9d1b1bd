import { Action, type ActionOptions } from '@quorvane/playrig';
import { director, globalEvents, globals, reportError } from '@quorvane/stage';
import { StorageViewAnimation } from '#scripts/animations/StorageViewAnimation';
import { ActionEvents } from '#scripts/common/ActionEvents';
import { busy } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import { HudEvents } from '#scripts/common/HudEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { RewardMergeGameKeyResolver } from '#scripts/common/rewards/rewardTargets';
import { service } from '#scripts/common/services';
import { askScene, pause } from '#scripts/common/waits';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { MergeGameManager } from '#scripts/merge-game/game/MergeGameManager';
import type { EventBarComponent } from '#scripts/merge-game/panels/event-bar/EventBarComponent';
import type { GivenReward } from './AddRewardToStorageAction';
import { type RewardFlight, RewardFlights, type RewardFlightsOptions } from './RewardFlights';

export interface GiveRewardActionOptions extends ActionOptions, RewardFlightsOptions {
  reward?: readonly GivenReward[];
  /** For statistics; the event bar scrolls to the event of that name. */
  rewardSource?: string;
  /** True by default. If false, the rewards are only stored with the record's next save. */
  save?: boolean;
  /** Marks the rewards as paid; the mark is saved together with them. */
  onPaid?: () => unknown;
  /** The rewards have been paid already. */
  onlyAnimation?: boolean;
  /**
   * Whether to hide the counters again that were shown for the flights; true by default. A function is asked
   * when everything has landed.
   */
  hideInterface?: boolean | (() => boolean);
  /** Whether the counters and buttons are drawn above windows during the flights; true by default. */
  highlightRewardTargets?: boolean | null;
  /** If false, the action ends when the rewards are paid, while they still fly. */
  waitAnimation?: boolean | null;
  mergeGameKeyResolver: Pick<RewardMergeGameKeyResolver, 'resolve'>;
  mergeGameManager: Pick<MergeGameManager, 'getCurrentGameKey'>;
}

/** How long the new amounts are shown, in milliseconds. */
const VIEWING_TIME = 500;

/** Pays rewards and flies their icons to the counters and buttons where the player finds them. */
export class GiveRewardAction extends Action<GiveRewardActionOptions> {
  static readonly ADD_REWARD_TO_STORAGE = Symbol('GiveRewardAction.ADD_REWARD_TO_STORAGE');

  private readonly rewards: readonly GivenReward[];
  private readonly flights: RewardFlights;

  constructor(options: GiveRewardActionOptions) {
    super(options);
    this.rewards = options.reward ?? [];
    this.flights = new RewardFlights(options, (reward) => this.isForOtherBoard(reward));
  }

  override async run(): Promise<void> {
    if (this.rewards.length === 0) {
      await this.options.onPaid?.();
      return;
    }
    const items = this.rewards.map((reward) =>
      service('metaHelper').getInterfaceItemName(reward.type, this.isForOtherBoard(reward)),
    );
    if (this.options.rewardNodesToCanvas)
      for (const reward of this.rewards) this.flights.moveToCanvas(reward);
    const flights = await this.pay();
    // Dialogs wait for this flag: the buttons shown for the flights would cover them.
    const show = busy.during(GameFlags.REWARDS_FLYING, () => this.present(items, flights));
    if (this.options.waitAnimation ?? true) await show;
    else show.catch(reportError);
  }

  private isForOtherBoard(reward: GivenReward): boolean {
    const { mergeGameKeyResolver, mergeGameManager } = this.options;
    return mergeGameKeyResolver.resolve(reward) !== mergeGameManager.getCurrentGameKey();
  }

  /** Pays the rewards with the counters paused until the icons arrive. */
  private async pay(): Promise<(RewardFlight | null)[]> {
    globalEvents.emit(InterfaceEvents.PAUSE_COUNTERS, true);
    try {
      if (!this.options.onlyAnimation) await service('userStorage').inOneSave(() => this.storeAll());
      return this.rewards.map((reward) => this.flights.prepare(reward));
    } catch (error) {
      globalEvents.emit(InterfaceEvents.PAUSE_COUNTERS, false);
      // An icon that has left its window would stay on the screen for ever.
      if (this.options.rewardNodesToCanvas)
        for (const { animatedNode } of this.rewards) animatedNode?.destroy();
      throw error;
    }
  }

  private async storeAll(): Promise<void> {
    await Promise.all(this.rewards.map((reward) => this.store(reward)));
    await this.options.onPaid?.();
  }

  /** Falls back on the game's own action, as a custom `caller` may lack this slot. */
  private async store(reward: GivenReward): Promise<void> {
    const { save = true, rewardSource } = this.options;
    const slot = GiveRewardAction.ADD_REWARD_TO_STORAGE;
    const options = { reward, save, rewardSource };
    if (this.caller?.has(slot)) await this.caller.run(slot, options);
    else await service('ActionManager').run(ACTIONS.ADD_REWARD_TO_STORAGE, options);
  }

  private async present(items: readonly string[], flights: readonly (RewardFlight | null)[]): Promise<void> {
    const { highlightRewardTargets } = this.options;
    const highlight = (isOn: boolean): void => {
      if (highlightRewardTargets ?? true) globalEvents.emit(InterfaceEvents.HIGHLIGHT, isOn, items);
    };
    const change = (event: typeof InterfaceEvents.SHOW | typeof InterfaceEvents.HIDE): Promise<void> =>
      askScene(event, (onEnd) => [{ force: true, items, silent: true, onEnd }]);

    const { scene } = director;
    const isInWindow = globals[GameFlags.WINDOW_IS_OPEN];
    const shown = change(InterfaceEvents.SHOW);
    // Locked at once, because a dialog that starts meanwhile hides everything it can.
    globalEvents.emit(HudEvents.LOCK, items);
    try {
      await shown;
      await Promise.all([this.scrollEventBar(), ...this.rewards.map(scrollStorage)]);
      if (director.scene === scene) highlight(true);
      await this.flights.play(flights);
    } finally {
      globalEvents.emit(InterfaceEvents.PAUSE_COUNTERS, false);
      await pause(VIEWING_TIME);
      // Another scene has an interface of its own, in which nothing was changed.
      if (director.scene === scene) {
        // If the window has been closed meanwhile, the player needs the interface.
        const isWindowGone = isInWindow && !globals[GameFlags.WINDOW_IS_OPEN];
        if (!isWindowGone && this.shouldHideInterface()) await change(InterfaceEvents.HIDE);
        highlight(false);
        globalEvents.emit(HudEvents.UNLOCK, items);
      }
      globalEvents.emit(ActionEvents.REWARDS_GIVEN);
    }
  }

  private shouldHideInterface(): boolean {
    const { hideInterface = true } = this.options;
    return typeof hideInterface === 'function' ? hideInterface() : hideInterface;
  }

  private async scrollEventBar(): Promise<void> {
    const { rewardSource } = this.options;
    const panel = rewardSource && service('metaHelper').getInterfaceItemNodeByName('eventInfo');
    if (panel) await panel.getComponent<EventBarComponent>('EventBarComponent')?.scrollTo(rewardSource);
  }
}

function scrollStorage({ type }: GivenReward): Promise<unknown> {
  const flyTo = service('metaHelper').getResourceInterfaceItemNode(type);
  return new StorageViewAnimation({ action: 'scroll', flyTo }).run();
}
