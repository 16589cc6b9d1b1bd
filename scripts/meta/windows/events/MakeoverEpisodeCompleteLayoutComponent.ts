import { component, type Node } from '@quorvane/stage';
import { DelayAnimation } from '#scripts/animations/sequences';
import { Entrance, play } from '../awards/entrance';
import { CompletionLayoutComponent } from './CompletionLayoutComponent';

/** Shown at the end of an episode. The parts of the page appear one after another. */
@component('MakeoverEpisodeCompleteLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/MakeoverEpisodeCompleteLayoutComponent',
})
export class MakeoverEpisodeCompleteLayoutComponent extends CompletionLayoutComponent {
  _headerHolder: Node | null = null;
  _rewardLabelHolder: Node | null = null;
  _rewardBackgroundHolder: Node | null = null;
  /** Its children are the rewards. */
  _rewardsHolder: Node | null = null;
  _buttons: Node[] = [];
  readonly #entrance = new Entrance();

  /** `CompletionWindowAction` opens the window without calling `setContent`. */
  override start(): void {
    this.setContent();
  }

  override setContent(): void {
    const { _headerHolder: header, _rewardLabelHolder: caption, _rewardBackgroundHolder: paper } = this;
    for (const node of [header, caption]) if (node) node.scale = 0;
    if (paper) Object.assign(paper, { scale: 0.65, opacity: 0 });
    for (const node of [this._rewardsHolder, ...this._buttons]) if (node) node.opacity = 0;
    play(
      this.#entrance.pop(header, 0.894, [
        [1.1, 0.231],
        [1, 0.175],
      ]),
      this.#entrance.pop(caption, 0.993, [
        [1.1, 0.198],
        [1, 0.175],
      ]),
      this.#entrance.fadeIn(paper, 0.993, 0.198, [[1, 0.198]]),
      this.#bringIn(),
    );
  }

  async #bringIn(): Promise<void> {
    const { _rewardsHolder: row } = this;
    await new DelayAnimation({ targetNode: this.node, duration: 0.891 }).run();
    if (!this.isValid) return;
    for (const [index, reward] of (row?.children ?? []).entries()) {
      const { scale } = reward;
      reward.opacity = 0;
      const steps = [1.1, 0.95, 1].map((share) => [share * scale, 0.132] as const);
      play(
        this.#entrance.fadeIn(reward, 0.066 * index, 0.198),
        this.#entrance.pop(reward, 0.066 * (index + 1), steps),
      );
    }
    if (row) row.opacity = 255;
    for (const [index, button] of this._buttons.entries()) {
      Object.assign(button, { scale: 0, opacity: 255 });
      const bounce = [
        [1.15, 0.231],
        [1.05, 0.155],
        [0.95, 0.165],
        [1, 0.165],
      ] as const;
      play(this.#entrance.pop(button, 0.109 + 0.188 * index, bounce));
    }
  }
}
