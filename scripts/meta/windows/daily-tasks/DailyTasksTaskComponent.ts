import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, type ProgressBar, reportError } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { setShown } from '../../components/helpers/setShown';
import type { ResourceIconLayoutComponent } from '../rewards/ResourceIconLayoutComponent';
import type { DailyTaskRow } from './DailyTasksContent';
import { dailyTaskEvents } from './dailyTaskEvents';
import { ExtraIcons } from './extraIcons';

/** One task of the day. */
@component('DailyTasksTaskComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/DailyTasks/DailyTasksTaskComponent',
})
export class DailyTasksTaskComponent extends WindowLayoutComponent {
  _progressLabel: LocalisedLabel | null = null;
  _progressBar: ProgressBar | null = null;
  _description: LocalisedLabel | null = null;
  _ruby: Node | null = null;
  _energy: Node | null = null;
  _money: Node | null = null;
  _trophy: Node | null = null;
  _completeMark: Node | null = null;
  _rewardHolder: Node | null = null;
  /** The button that takes the reward. */
  _getReward: Node | null = null;
  _extraRewardHolder: Node | null = null;
  /** False while a tap on the reward is being handled, so that another one doesn't count. */
  isCanGetReward = true;
  #taskIndex = 0;
  #reward: ResourceIconLayoutComponent | null = null;
  readonly #extras = new ExtraIcons();

  override setContent(row: DailyTaskRow): void {
    const { isComplete, isRewarded, currentCount, neededCount, resource, reward, extraReward } = row;
    const isCollected = isComplete && isRewarded;
    const count = Math.min(currentCount, neededCount);
    this.#taskIndex = row.taskIndex;
    showRaw(this._progressLabel, `${count}/${neededCount}`);
    if (this._progressLabel) this._progressLabel.node.active = !isCollected;
    if (this._progressBar) this._progressBar.progress = count / neededCount;
    this._description?.setString(row.description);
    const icons = { crystal: this._ruby, energy: this._energy, money: this._money, cup: this._trophy };
    if (resource) for (const [name, icon] of Object.entries(icons)) setShown(name === resource, icon);
    if (!isCollected && reward) this.#reward ??= this.#addIcon(this._rewardHolder, reward);
    this.#extras.show(extraReward, (extra) => this.#addIcon(this._extraRewardHolder, extra));
    setShown(isCollected, this._completeMark);
    setShown(isComplete && !isRewarded, this._getReward);
  }

  /** The button calls it by name. */
  onGetReward(): void {
    const { window } = this;
    if (!this.isCanGetReward || !window) return;
    this.isCanGetReward = false;
    window.events.once(dailyTaskEvents.GET_REWARD_CLICK_FINISHED, () => {
      this.isCanGetReward = true;
    });
    const click = {
      taskIndex: this.#taskIndex,
      reward: this.#reward?.getAnimatedReward(),
      extraReward: this.#extras.animated,
    };
    window.events.emit(dailyTaskEvents.GET_REWARD_CLICK, click).catch(reportError);
  }

  #addIcon(holder: Node | null, reward: ShownReward): ResourceIconLayoutComponent {
    const { reward: icon = {} } = this.getOptions() as { reward?: LayoutOptions };
    return this._instantiateLayout(holder ?? this.node, icon, { reward });
  }
}
