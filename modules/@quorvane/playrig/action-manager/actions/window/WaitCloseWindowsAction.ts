import type { WindowManager } from '../../../ui/window-manager';
import { Action, type ActionOptions } from '../../Action';

/** Waits until no window is open. */
export class WaitCloseWindowsAction extends Action {
  private readonly windowManager: WindowManager | null;

  constructor({
    windowManager = null,
    ...options
  }: ActionOptions & { windowManager?: WindowManager | null }) {
    super(options);
    this.windowManager = windowManager;
  }

  override async run(): Promise<void> {
    await this.windowManager?.whenClosed();
  }
}
