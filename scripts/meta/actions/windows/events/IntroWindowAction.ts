import type { WindowComponent } from '@quorvane/playrig';
import { IntroLayoutComponent } from '../../../windows/events/IntroLayoutComponent';
import { EventWindowAction, type EventWindowActionOptions } from './eventWindowActions';
import { payOrClose, withIcons, withoutTouches } from './takingRewards';

export interface IntroWindowActionOptions extends EventWindowActionOptions {
  /** Called when the rewards have been paid. */
  cb?: () => unknown;
  /** Marks the rewards as paid; the mark is saved together with them. */
  onPaid?: () => unknown;
}

/** The param that marks the gift as paid. It is reset when the event starts again. */
const PAID = 'isIntroRewardReceived';

/** Introduces an event and pays its first gift. Opened again, the window shows no gift. */
export class IntroWindowAction extends EventWindowAction<IntroWindowActionOptions> {
  static readonly GIVE_REWARD = Symbol('IntroWindowAction.GIVE_REWARD');

  protected override _configureWindow(window: WindowComponent): void {
    const layout = window.getLayout('content', IntroLayoutComponent);
    const { eventGame } = this;
    const rewards = (!eventGame?.getParam(PAID) && eventGame?.config.introReward) || [];
    layout?.setReward(rewards);
    const reward = withIcons(rewards, layout?.rewardsSetComponent?.getRewardNodes() ?? []);
    window.events.once(IntroLayoutComponent.EVENT_START, () =>
      withoutTouches(async () => {
        await payOrClose(this, window, IntroWindowAction.GIVE_REWARD, {
          reward,
          scaleFactor: 1.3,
          speedFactor: 0.8,
          onPaid: async () => {
            // `false`, as this is saved together with the rewards.
            eventGame?.setParam(PAID, true, false);
            await this.options.onPaid?.();
          },
        });
        await this.options.cb?.();
        await this.closeWindow(window);
      }),
    );
  }
}
