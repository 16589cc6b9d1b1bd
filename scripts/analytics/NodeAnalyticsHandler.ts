import type { ActionId, ActionManager } from '@quorvane/playrig';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import type { AnalyticsRecord, IAnalyticsHandler } from './AnalyticsHandler';

export interface NodeAnalyticsHandlerOptions {
  actionManager: Pick<ActionManager, 'run'>;
  /** Key of the action that sends events. */
  action: ActionId;
  windowsHelper: Pick<WindowsHelper, 'getCurrentWindowKey'>;
}

/** Reports taps on buttons, with the window they are in. */
export class NodeAnalyticsHandler implements IAnalyticsHandler {
  private readonly options: NodeAnalyticsHandlerOptions;

  constructor(options: NodeAnalyticsHandlerOptions) {
    this.options = options;
  }

  /** The tap doesn't wait for its report. */
  async handle(record: AnalyticsRecord): Promise<void> {
    if (record.type !== 'node') return;
    const eventData = { ...record, currentWindow: this.options.windowsHelper.getCurrentWindowKey() };
    this.report(eventData).catch((error: unknown) => console.warn('Tap not reported:', error));
  }

  private async report(eventData: object): Promise<void> {
    const { actionManager, action } = this.options;
    await actionManager.run(action, { eventName: 'game:node', eventData });
  }
}
