import type { WindowComponent } from '@quorvane/playrig';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { EventGameStorageAdapter } from '../../../modules/events/EventState';
import { MakeoverCompletedWindowLayoutComponent } from '../../../windows/events/MakeoverCompletedWindowLayoutComponent';
import {
  type EpisodeStatus,
  MakeoverStatusWindowLayoutComponent,
} from '../../../windows/events/MakeoverStatusWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';
import { payOrClose, withIcons, withoutTouches } from './takingRewards';

export interface ShowMakeoverStatusWindowActionOptions extends BaseWindowActionOptions {
  eventStorageAdapter: Pick<EventGameStorageAdapter, 'load'>;
  /** The episodes in their order. */
  eventsNames: readonly string[];
  /** Crystals by the number of completed episodes, starting with none. */
  rewards: readonly number[];
  /** Called after the payment, even if there was nothing to pay. */
  cb?: () => unknown;
  /** Marks the series as paid, even if it pays nothing. The mark is saved together with the crystals. */
  onPaid?: () => unknown;
  /** The room that the player leaves. */
  eventRoomId?: number;
}

/** Shows how the episodes of a makeover have ended. After the last one, it also has a button that pays. */
export class ShowMakeoverStatusWindowAction extends BaseWindowAction<ShowMakeoverStatusWindowActionOptions> {
  static readonly CALLER_REWARD = Symbol('ShowMakeoverStatusWindowAction.CALLER_REWARD');
  static readonly CALLER_BACK_TO_LAST_ROOM = Symbol(
    'ShowMakeoverStatusWindowAction.CALLER_BACK_TO_LAST_ROOM',
  );

  protected override _configureWindow(window: WindowComponent): void {
    const { eventsNames, rewards } = this.options;
    const status = eventsNames.map((name) => this.statusOf(name));
    const amount = rewards[status.filter((one) => one === 'completed').length] ?? 0;
    const layout = window.getLayout('content', MakeoverStatusWindowLayoutComponent);
    layout?.setContent({ status, reward: amount, rewardArr: rewards });
    window.events.once(MakeoverCompletedWindowLayoutComponent.EVENT_REWARD_CLICK, () =>
      this.take(window, layout, amount),
    );
  }

  private statusOf(eventName: string): EpisodeStatus {
    const { completed, ended } = this.options.eventStorageAdapter.load(eventName);
    if (completed) return 'completed';
    return ended ? 'failed' : 'inProgress';
  }

  private async take(
    window: WindowComponent,
    layout: MakeoverStatusWindowLayoutComponent | null,
    amount: number,
  ): Promise<void> {
    const { cb, onPaid, eventRoomId } = this.options;
    await withoutTouches(async () => {
      if (amount > 0) {
        layout?.rewardFade();
        await payOrClose(this, window, ShowMakeoverStatusWindowAction.CALLER_REWARD, {
          reward: withIcons([{ type: resourcesEnum.crystal, amount }], [layout?.getRewardNode() ?? null]),
          rewardSource: 'makeover',
          save: true,
          onPaid,
          jump: true,
          scaleFactor: 1,
          scaleFactorEnd: 0.4,
          speedFactor: 1,
        });
      } else await onPaid?.();
      await cb?.();
      await this.closeWindow(window);
    });
    await this.caller?.run(ShowMakeoverStatusWindowAction.CALLER_BACK_TO_LAST_ROOM, { eventRoomId });
  }
}
