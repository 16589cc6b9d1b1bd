import { component, globalEvents, type Node, type Skeleton, tween } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { EffectName } from '#scripts/configs/general/sounds';
import { windowEvents } from '#scripts/configs/windows/windowEvents';
import { Entrance, POP_TIME, play } from '../awards/entrance';
import { LocalFooterWindowLayoutComponent } from '../common/LocalFooterWindowLayoutComponent';
import {
  type MakeoverStatusContent,
  MakeoverStatusWindowLayoutComponent,
} from './MakeoverStatusWindowLayoutComponent';

/** Seconds between two fireworks. */
const FIREWORK_INTERVAL = 0.54;
/** How far the picture of the reward comes down. */
const DROP = -70;
/** How far an amount rises while the next one takes its place. */
const RISE = 45;

/** The end of a series: the episodes appear one after another, and the crystals add up. */
@component('MakeoverCompletedWindowLayoutComponent', {
  menu: 'Windows/MakeoverCompletedWindowLayoutComponent',
})
export class MakeoverCompletedWindowLayoutComponent extends MakeoverStatusWindowLayoutComponent {
  /** Emitted by the footer's button, as the table of windows sets it up. */
  static readonly EVENT_REWARD_CLICK = windowEvents.makeoverReward;

  _fireworks: Skeleton[] = [];
  _episodeNodes: Node[] = [];
  _rewardsText: Node[] = [];
  /** Moves into the place of `_rewardAmount` with the next total. */
  _rewardAmount2: LocalisedLabel | null = null;
  private _rewardedTimes = 0;
  /** `y` of each counting label at rest. */
  #restingYs: readonly number[] = [];
  readonly #entrance = new Entrance();

  override setContent(content: MakeoverStatusContent): void {
    super.setContent(content);
    showRaw(this._rewardAmount, 0);
    this.#restingYs = this.#countingLabels.map((label) => label?.node.y ?? 0);
    this.#showRewards();
    this.#showEpisodes(content);
    const next = this.window?.getLayout('footer', LocalFooterWindowLayoutComponent)?.getControl('next')?.node;
    if (next) next.scale = 0;
    play(
      this.#entrance.pop(next, 3.93, [
        [1.1, 0.27],
        [0.9, POP_TIME],
        [1, POP_TIME],
      ]),
    );
  }

  protected _addAmount(rewardArr: readonly number[]): void {
    this._rewardedTimes++;
    const amount = rewardArr[this._rewardedTimes] ?? 0;
    const [first, second] = this.#countingLabels;
    showRaw(second, amount);
    const settle = (): void => {
      showRaw(first, amount);
      for (const [index, label] of this.#countingLabels.entries()) {
        if (label)
          Object.assign(label.node, { y: this.#restingYs[index], opacity: label === first ? 255 : 0 });
      }
    };
    if (first) tween(first.node).by(0.2, { y: RISE }).start();
    if (first) tween(first.node).to(0.2, { opacity: 0 }).start();
    if (second) tween(second.node).by(0.2, { y: RISE }).start();
    if (second) tween(second.node).to(0.2, { opacity: 255 }).call(settle).start();
  }

  /** The total of the crystals so far, and the next one, which replaces it. */
  get #countingLabels(): readonly (LocalisedLabel | null)[] {
    return [this._rewardAmount, this._rewardAmount2];
  }

  #showRewards(): void {
    const { _rubies: rubies, _sheen: sheen } = this;
    const titles = this._headersText.map((title) =>
      this.#entrance.pop(title, 0.25, [
        [1.1, 0.2],
        [0.9, 0.2],
        [1, 0.2],
      ]),
    );
    const captions = this._rewardsText.map((caption) =>
      this.#entrance.pop(caption, 1.43, [
        [1.3, 0.3],
        [0.9, 0.2],
        [1, 0.2],
      ]),
    );
    play(...titles, ...captions, this.#showAmount());
    if (rubies) tween(rubies).delay(1.66).call(sound('gems')).by(0.23, { y: DROP }).start();
    play(this.#entrance.fadeIn(rubies, 1.66, 0.13));
    if (!sheen) return;
    tween(sheen)
      .delay(1.66)
      .by(0.23, { y: DROP })
      .to(POP_TIME, { scaleX: 0.9, scaleY: 0.9 })
      .to(POP_TIME, { scaleX: 1, scaleY: 1 })
      .start();
    play(this.#entrance.pop(sheen, 1.66, [[1.1, POP_TIME]]));
  }

  async #showAmount(): Promise<void> {
    await Promise.all([
      this.#entrance.fadeIn(this._rubiesText, 1.57, 0.27),
      this.#entrance.pop(this._rubiesText, 3.6, [
        [1.3, 0.2],
        [1, 0.2],
      ]),
    ]);
  }

  #showEpisodes({ status, rewardArr }: MakeoverStatusContent): void {
    for (const [index, plate] of this._episodeNodes.entries()) {
      const isCompleted = status[index] === 'completed';
      const count = (): void => (isCompleted ? this._addAmount(rewardArr) : undefined);
      tween(plate)
        .delay(0.6 + 0.3 * index)
        .call(sound('plateAppear'))
        .to(0.3, { scaleX: 1.1, scaleY: 1.1 })
        .to(0.3, { scaleX: 1, scaleY: 1 })
        .start();
      tween(plate)
        .delay(2.4 + 0.4 * index)
        .call(count)
        .start();
      play(
        this.#entrance.pop(plate, 2.4 + 0.4 * index, [
          [0.9, POP_TIME],
          [1.05, POP_TIME],
          [1, POP_TIME],
        ]),
      );
    }
    for (const [index, { node }] of this._icons.entries()) {
      const wait = 2.24 + 0.4 * index;
      tween(node)
        .delay(wait)
        .call(sound(status[index] === 'completed' ? 'star' : 'cross'))
        .start();
      play(
        this.#entrance.fadeIn(node, wait, 0.13, [
          [0.9, 0.26],
          [1.05, POP_TIME],
          [1, POP_TIME],
        ]),
      );
    }
    for (const [index, firework] of this._fireworks.entries()) {
      const light = (): void => {
        firework.node.active = true;
        firework.setAnimation(0, 'firework', false);
      };
      // Scheduled here, as the firework's own node is inactive until then.
      this.scheduleOnce(light, 0.6 + FIREWORK_INTERVAL * index);
    }
  }
}

const sound = (name: EffectName) => (): void => {
  globalEvents.emit(InterfaceEvents.PLAY_SOUND, name);
};
