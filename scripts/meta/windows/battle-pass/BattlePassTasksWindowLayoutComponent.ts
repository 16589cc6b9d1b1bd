import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import type { CountdownTimerComponent } from '../../components/CountdownTimerComponent';
import { setShown } from '../../components/helpers/setShown';
import type { BattlePassTaskContent } from './BattlePassTaskComponent';

export interface BattlePassTasksWindowContent {
  permanentTasks: readonly BattlePassTaskContent[];
  dailyTasks: readonly BattlePassTaskContent[];
  /** When new daily tasks come. */
  dailyTasksDateEnd?: Date;
}

interface Options extends LayoutOptions {
  permanentTask?: LayoutOptions;
  dailyTask?: LayoutOptions;
}

/** Lists the tasks that bring points for a battle pass. */
@component('BattlePassTasksWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/BattlePass/BattlePassTasksWindowLayoutComponent',
})
export class BattlePassTasksWindowLayoutComponent extends WindowLayoutComponent {
  _dailyTasksTimer: CountdownTimerComponent | null = null;
  _permanentTasksLayout: Node | null = null;
  /** Tutorials point at its first task. */
  _dailyTasksLayout: Node | null = null;

  override setContent(content: BattlePassTasksWindowContent): void {
    const { permanentTasks, dailyTasks, dailyTasksDateEnd } = content;
    const { permanentTask, dailyTask } = this.getOptions() as Options;
    if (dailyTasksDateEnd) this._dailyTasksTimer?.setTargetDate(dailyTasksDateEnd);
    else setShown(false, this._dailyTasksTimer?.node);
    this.#list(this._permanentTasksLayout, permanentTask, permanentTasks);
    this.#list(this._dailyTasksLayout, dailyTask, dailyTasks);
  }

  #list(root: Node | null, row: LayoutOptions = {}, tasks: readonly BattlePassTaskContent[]): void {
    if (!root) return;
    this._clearRoot(root);
    for (const task of tasks) this._instantiateLayout(root, row, task);
  }
}
