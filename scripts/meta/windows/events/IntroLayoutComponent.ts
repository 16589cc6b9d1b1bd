import { type IconComponent, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { RewardsSetComponent } from '../../components/RewardsSetComponent';
import type { PageOptions } from './PageOptions';

/** The gift with which an event begins. */
@component('IntroLayoutComponent', { menu: 'Ruzid/Common/Windows/Layouts/IntroLayoutComponent' })
export class IntroLayoutComponent extends WindowLayoutComponent {
  /** The player has tapped the button that takes the gift. */
  static readonly EVENT_START = Symbol();

  /** Hidden until `setReward`. */
  _rewardsNode: Node | null = null;
  _rewardsSetNode: Node | null = null;
  _title: LocalisedLabel | null = null;
  _message: LocalisedLabel | null = null;
  /** In the colours of the event. */
  _ribbon: IconComponent | null = null;

  override initialize(options: PageOptions = {}): void {
    super.initialize(options);
    const { title, text, emblem } = options;
    if (title) this._title?.setString(title);
    if (text) this._message?.setString(text);
    if (emblem) this._ribbon?.setIcon(emblem);
  }

  get rewardsSetComponent(): RewardsSetComponent | null {
    return this._rewardsSetNode?.getComponent(RewardsSetComponent) ?? null;
  }

  setReward(rewards: readonly ShownReward[]): void {
    if (!this._rewardsNode) return;
    this._rewardsNode.active = true;
    this.rewardsSetComponent?.setReward(rewards);
  }

  onStart(): void {
    this.tellWindow(IntroLayoutComponent.EVENT_START);
  }
}
