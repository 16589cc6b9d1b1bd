import { Action, type ActionManager, type ActionOptions } from '@quorvane/playrig';
import type { MergeItemDefinitions } from '#scripts/legacy/components/services/MergeItemDefinition';
import { MergeEntitiesConfig } from '#scripts/merge-game/configs/MergeEntitiesConfig';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import type { EventGameManager } from '../../modules/events/EventGameManager';

export interface TryShowEventProgressInfoWindowActionOptions extends ActionOptions {
  actionManager: Pick<ActionManager, 'run'>;
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
  windowsHelper: Pick<WindowsHelper, 'isWindowOpened'>;
  /** The item on the board. */
  entity?: { type: string } | null;
}

const definitions: MergeItemDefinitions = MergeEntitiesConfig;

/** Shows an event's progress when the player asks for it on one of its items, if that has an info button. */
export class TryShowEventProgressInfoWindowAction extends Action<TryShowEventProgressInfoWindowActionOptions> {
  override async run(): Promise<void> {
    const { actionManager, eventGameManager, windowsHelper, entity } = this.options;
    const { event, hasEventInfoDecorator } = definitions[entity?.type ?? ''] ?? {};
    if (windowsHelper.isWindowOpened() || !event || !hasEventInfoDecorator) return;
    const action = eventGameManager.getEventByName(String(event))?.config.showProgressWindowAction;
    if (action) await actionManager.run(action);
  }
}
