import { WindowComponent } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { HudEvents } from '#scripts/common/HudEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { runAction } from '#scripts/common/runAction';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { RoomEvents } from '#scripts/legacy/components/meta/RoomEvents';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import type { MetaTasksManager } from '../../modules/meta-tasks/MetaTasksManager';
import type { TaskListEntry } from '../../modules/meta-tasks/TaskList';
import { MetaTaskComponent } from '../../windows/meta-tasks/MetaTaskComponent';
import { MetaTasksWindowLayoutComponent } from '../../windows/meta-tasks/MetaTasksWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';
import { metaTasksContent } from './metaTasksContent';

type Tasks = Pick<
  MetaTasksManager,
  | 'canExecuteTask'
  | 'executeTask'
  | 'getCurrentRoomConfig'
  | 'getCurrentRoomState'
  | 'getNextRoomStatus'
  | 'openNewRoom'
  | 'syncCurrentRoomTasks'
>;

export interface ShowMetaTasksWindowActionOptions extends BaseWindowActionOptions {
  metaTasksManager: Tasks;
  windowsHelper: BaseWindowActionOptions['windowsHelper'] & Pick<WindowsHelper, 'lockInterfaceShowing'>;
}

/** Shows what is to be done in the room, and starts what the player chooses. */
export class ShowMetaTasksWindowAction extends BaseWindowAction<ShowMetaTasksWindowActionOptions> {
  static readonly CALLER_NO_RESOURCE = Symbol('ShowMetaTasksWindowAction.CALLER_NO_RESOURCE');
  static readonly CALLER_CHANGE_SCENE = Symbol('ShowMetaTasksWindowAction.CALLER_CHANGE_SCENE');

  private readonly tasks: Tasks;
  /** True from when the window is shown until the player leaves it, in whatever way. */
  private _windowCanClose = false;
  /** The room that the window offers if no new one can be opened. It is open, but has tasks left. */
  private unfinishedRoomId: number | undefined;

  constructor(options: ShowMetaTasksWindowActionOptions) {
    super({ handleEventClose: false, ...options });
    this.tasks = options.metaTasksManager;
  }

  protected override _prepareWindow(window: WindowComponent): void {
    super._prepareWindow(window);
    window.events.on(WindowComponent.EVENT_CLOSE, () => this.leave(window));
  }

  protected override _configureWindow(window: WindowComponent): void {
    const layout = window.getLayout('content', MetaTasksWindowLayoutComponent);
    window.events.once(WindowComponent.EVENT_SHOWN, () => this._onWindowShown(window));
    const content = metaTasksContent(this.tasks);
    this.unfinishedRoomId = content.unfinishedRoomId;
    layout?.setContent(content);
  }

  protected _onWindowShown(window: WindowComponent): void {
    const { EVENT_OPEN_NEW_ROOM } = MetaTasksWindowLayoutComponent;
    window.events.on(MetaTaskComponent.EVENT_CLICK, ({ task }: { task: TaskListEntry }) =>
      this.start(window, task),
    );
    window.events.once(EVENT_OPEN_NEW_ROOM, () => this.openNewRoom(window));
    window.getLayout('content', MetaTasksWindowLayoutComponent)?.showTasks();
    this._windowCanClose = true;
  }

  /** Updates the marks for tasks, and brings back the people, whom the button for tasks has hidden. */
  protected _onClose(): void {
    globalEvents.emit(RoomEvents.UPDATE_MARKERS);
    globalEvents.emit(InterfaceEvents.TASKS_LIST_NEW_MARK);
    globalEvents.emit(RoomEvents.HIDE_CHARACTERS, false);
  }

  protected async _changeScene(): Promise<void> {
    await this.caller?.run(ShowMetaTasksWindowAction.CALLER_CHANGE_SCENE);
  }

  private async start(window: WindowComponent, task: TaskListEntry): Promise<void> {
    if (!this._windowCanClose) return;
    if (!this.tasks.canExecuteTask(task)) {
      const { type: resource, amount: price } = task.taskPrice ?? {};
      await this.caller?.run(ShowMetaTasksWindowAction.CALLER_NO_RESOURCE, { resource, price });
      return;
    }
    const { isActionTask, taskConfig, taskPrice } = task;
    // Furniture is paid for only once it has been chosen.
    if (isActionTask && taskPrice && !taskConfig.notSpending)
      globalEvents.emit(HudEvents.SPENDING, taskPrice.type, taskPrice.amount);
    // The task needs the screen without the interface.
    this.options.windowsHelper.lockInterfaceShowing();
    await this.leave(window);
    // So far, no task leads to another scene.
    if (await this.tasks.executeTask(task)) await this._changeScene();
  }

  private async openNewRoom(window: WindowComponent): Promise<void> {
    if (!(await this.leave(window))) return;
    const { unfinishedRoomId } = this;
    if (unfinishedRoomId !== undefined) {
      // Despite its name, `eventRoomId` takes any room. `writeToStorage` would unlock it, but it is open.
      await runAction(ACTIONS.OPEN_ROOM, { eventRoomId: unfinishedRoomId, writeToStorage: false });
    } else if (await this.tasks.openNewRoom({})) await this._changeScene();
  }

  /** Only once: a second tap must not pay for a second task. */
  private async leave(window: WindowComponent): Promise<boolean> {
    if (!this._windowCanClose) return false;
    this._windowCanClose = false;
    await this.closeWindow(window);
    this._onClose();
    return true;
  }
}
