import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, type ProgressBar, type Tween, tween } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { CountdownTimerComponent } from '../../components/CountdownTimerComponent';
import { setShown } from '../../components/helpers/setShown';
import type { DailyTasksContent } from './DailyTasksContent';
import type { DailyTasksTaskComponent } from './DailyTasksTaskComponent';
import { dailyTaskEvents } from './dailyTaskEvents';
import { ExtraIcons } from './extraIcons';

export interface DailyTasksOptions extends LayoutOptions {
  task?: LayoutOptions;
  /** The layout that shows one reward. */
  reward?: LayoutOptions;
}

const FILLING_SECONDS = 0.25;

/** The tasks of the day, and the reward for all of them. */
@component('DailyTasksWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/DailyTasks/DailyTasksWindowLayoutComponent',
})
export class DailyTasksWindowLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_GET_REWARD_CLICK = dailyTaskEvents.GET_REWARD_CLICK;
  static readonly EVENT_GET_REWARD_CLICK_FINISHED = dailyTaskEvents.GET_REWARD_CLICK_FINISHED;
  static readonly EVENT_GET_FINAL_REWARD_CLICK = dailyTaskEvents.GET_FINAL_REWARD_CLICK;

  _progressLabel: LocalisedLabel | null = null;
  _progressBar: ProgressBar | null = null;
  /** The amount of the reward for all tasks. */
  _reward: LocalisedLabel | null = null;
  _timer: CountdownTimerComponent | null = null;
  /** Holds the rows. */
  _layout: Node | null = null;
  _cup: Node | null = null;
  _money: Node | null = null;
  _mergeItem: Node | null = null;
  /** The button that takes the reward for all tasks. */
  _getReward: Node | null = null;
  /** Stands in the button's place until all tasks are done. */
  _hint: Node | null = null;
  /** Empty until the player takes that reward, which flies from here. */
  _rewardHolder: Node | null = null;
  _extraRewardHolder: Node | null = null;
  readonly #rows: DailyTasksTaskComponent[] = [];
  readonly #extras = new ExtraIcons();
  #filling: Tween<ProgressBar> | null = null;

  override setContent({ tasks, reward, extraReward, dailyTasksDateEnd }: DailyTasksContent): void {
    const { task = {}, reward: icon = {} } = this.getOptions() as DailyTasksOptions;
    const list = this._layout;
    if (!list?.isValid) return;
    for (const [index, row] of tasks.entries()) {
      this.#rows[index] ??= this._instantiateLayout<DailyTasksTaskComponent>(list, task);
      this.#rows[index].setContent(row);
    }
    const done = tasks.filter(({ isComplete, isRewarded }) => isComplete && isRewarded).length;
    showRaw(this._progressLabel, `${done}/${tasks.length}`);
    this.#fill(tasks.length > 0 ? done / tasks.length : 0);
    if (this._reward) this.setReward(reward);
    this.#extras.show(extraReward, (extra) =>
      this._instantiateLayout(this._extraRewardHolder ?? this.node, icon, { reward: extra }),
    );
    setShown(done === tasks.length, this._getReward);
    setShown(done < tasks.length, this._hint);
    this._timer?.setTargetDate(dailyTasksDateEnd);
  }

  /** Shows the first reward that has a picture here; it stands for all. */
  setReward(rewards: readonly ShownReward[]): void {
    const icons: Record<number, Node | null> = {
      [resourcesEnum.money]: this._money,
      [resourcesEnum.cup]: this._cup,
      [resourcesEnum.mergeItem]: this._mergeItem,
    };
    const shown = rewards.find(({ type }) => type in icons);
    if (!shown) return;
    const icon = icons[shown.type];
    if (icon) icon.active = true;
    if (shown.type !== resourcesEnum.mergeItem) showRaw(this._reward, `+${shown.amount}`);
  }

  /** The button calls it by name. */
  onGetFinalReward(): void {
    const click = { rewardHolder: this._rewardHolder, extraReward: this.#extras.animated };
    this.tellWindow(dailyTaskEvents.GET_FINAL_REWARD_CLICK, click);
  }

  /** Animates the bar only when it grows. */
  #fill(share: number): void {
    const bar = this._progressBar;
    if (!bar) return;
    this.#filling?.stop();
    this.#filling = null;
    if (share > bar.progress) this.#filling = tween(bar).to(FILLING_SECONDS, { progress: share }).start();
    else bar.progress = share;
  }
}
