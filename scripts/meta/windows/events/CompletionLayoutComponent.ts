import type { EventKey } from '@quorvane/corebits';
import { type IconComponent, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { ExtendedButtonControlComponent } from '../../components/ExtendedButtonControlComponent';
import { RewardsSetComponent } from '../../components/RewardsSetComponent';
import type { PageOptions } from './PageOptions';

interface CompletionOptions extends PageOptions {
  /** Replaces the text of the reward button, such as when it also leads to the board. */
  receive?: TextKey | null;
}

/** Shown when an event or chapter begins, reaches a stage or ends: a message, the rewards and the buttons. */
@component('CompletionLayoutComponent', { menu: 'Ruzid/Common/Windows/Layouts/CompletionLayoutComponent' })
export class CompletionLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_REWARD_CLICK = Symbol();
  static readonly EVENT_SHARE_CLICK = Symbol();
  static readonly EVENT_BACK_TO_LAST_ROOM = Symbol();

  _headerTitle: Node | null = null;
  _headerTitleLocale: TextKey | '' = '';
  /** The value for the title's placeholder. */
  _headerTitleFormat = '';
  _message: LocalisedLabel | null = null;
  _emblem: IconComponent | null = null;
  /** The ribbon behind the title, in the colours that go with the emblem. */
  _ribbon: IconComponent | null = null;
  _rewardsNode: Node | null = null;
  _rewardsSetNode: Node | null = null;
  _rewardButton: ExtendedButtonControlComponent | null = null;
  _shareButton: ExtendedButtonControlComponent | null = null;
  /** Shown instead of the reward button when the player has failed. */
  _failContinue: ExtendedButtonControlComponent | null = null;

  override initialize(options: CompletionOptions = {}): void {
    super.initialize(options);
    const { title, text, emblem, receive } = options;
    if (receive && this._rewardButton) this._rewardButton.label = receive;
    if (title) this._headerTitleLocale = title;
    if (text) this._message?.setString(text);
    if (emblem) for (const icon of [this._emblem, this._ribbon]) icon?.setIcon(emblem);
  }

  override onLoad(): void {
    const { EVENT_REWARD_CLICK, EVENT_SHARE_CLICK, EVENT_BACK_TO_LAST_ROOM } = CompletionLayoutComponent;
    if (this._headerTitle) this.setHeader();
    this.#tellClicks(this._rewardButton, EVENT_REWARD_CLICK);
    this.#tellClicks(this._shareButton, EVENT_SHARE_CLICK);
    this.#tellClicks(this._failContinue, EVENT_BACK_TO_LAST_ROOM);
  }

  get rewardsSetComponent(): RewardsSetComponent | null {
    return this._rewardsSetNode?.getComponent(RewardsSetComponent) ?? null;
  }

  setReward(rewards: readonly ShownReward[]): void {
    const hasRewards = rewards.length > 0;
    if (this._rewardsNode) {
      this._rewardsNode.active = hasRewards;
      this.rewardsSetComponent?.setReward(rewards);
    }
    // Without rewards, the button mustn't ask the player to take them.
    if (!hasRewards && this._rewardButton) this._rewardButton.label = 'continue';
  }

  setShareButtonVisibility(visible: boolean): void {
    if (this._shareButton) this._shareButton.node.active = visible;
  }

  setHeader(): void {
    const labels = this._headerTitle?.getComponentsInChildren<LocalisedLabel>('languageTranslator') ?? [];
    for (const label of labels) label.setString(this._headerTitleLocale, [this._headerTitleFormat]);
  }

  #tellClicks(button: ExtendedButtonControlComponent | null, event: EventKey): void {
    button?.events.on(ExtendedButtonControlComponent.EVENT_CLICK, () => this.tellWindow(event));
  }
}
