import { Component, component } from '@quorvane/stage';
import { playTween } from '#scripts/animations/NodeAnimation';

/** The letter or the present, shown and hidden as a whole. */
@component('GameBirthdayPartComponent', { menu: 'Windows/GameBirthday/GameBirthdayPartComponent' })
export class GameBirthdayPartComponent extends Component {
  override onLoad(): void {
    this.node.active = false;
  }

  async animateShow(): Promise<void> {
    Object.assign(this.node, { scale: 0.8, opacity: 0, active: true });
    await playTween(this.node, (motion) =>
      motion
        .to(0.4, { scaleX: 1.2, scaleY: 1.2, opacity: 255 }, { easing: 'easeOut' })
        .to(0.2, { scaleX: 1, scaleY: 1 }, { easing: 'easeIn' }),
    );
  }

  async animateHide(): Promise<void> {
    await playTween(this.node, (motion) =>
      motion
        .to(0.2, { scaleX: 1.2, scaleY: 1.2 }, { easing: 'easeIn' })
        .to(0.4, { scaleX: 0.8, scaleY: 0.8, opacity: 0 }, { easing: 'easeOut' }),
    );
    if (this.isValid) this.node.active = false;
  }
}
