import { WindowComponent } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import type { AnimationManager } from '#scripts/animations/AnimationManager';
import { Animations } from '#scripts/configs/constants/Animations';
import { ShowAwardsWindowAction, type ShowAwardsWindowActionOptions } from './ShowAwardsWindowAction';

export interface ShowAuthAwardsWindowActionOptions extends ShowAwardsWindowActionOptions {
  animationManager: Pick<AnimationManager, 'run'>;
}

/** Seconds from one reward to the next. */
const REWARD_INTERVAL = 0.15;

/** The gift for signing in. The rewards appear one after another, and then the footer. */
export class ShowAuthAwardsWindowAction extends ShowAwardsWindowAction<ShowAuthAwardsWindowActionOptions> {
  protected override _configureWindow(window: WindowComponent): void {
    super._configureWindow(window);
    const [header, footer] = ['header', 'footer'].map((key) => this._layout?.getKeyNode(key) ?? null);
    const rewards = [...(this._layout?.getRewardNodes() ?? [])];
    for (const node of [...rewards, header, footer]) if (node) node.active = false;
    window.events.once(WindowComponent.EVENT_SHOWN, () => {
      const play = (...[key, options]: Parameters<AnimationManager['run']>): void => {
        this.options.animationManager.run(key, options).catch(reportError);
      };
      for (const [index, target] of rewards.entries())
        play(Animations.Show, { target, time: 0.4, amplitude: 0.25, startDelay: index * REWARD_INTERVAL });
      if (header) play(Animations.ShowWithBounce, { target: header, amplitude: 0.6 });
      if (footer) play(Animations.Show, { target: footer, time: 1, amplitude: 0, startDelay: 1 });
    });
  }
}
