import { Action, type ActionOptions } from '@quorvane/playrig';
import { config } from '#scripts/configs/config';
import type { MergeGameData, SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { MergeItemDefinitions } from '#scripts/legacy/components/services/MergeItemDefinition';
import { MergeEntitiesConfig } from '#scripts/merge-game/configs/MergeEntitiesConfig';
import type { EventGame } from '../../modules/events/EventGame';
import type { EventGameManager } from '../../modules/events/EventGameManager';

export interface UpdateEventGameMergeItemsActionOptions extends ActionOptions {
  userStorage: Pick<UserStorage, 'getMergeGames' | 'checkInventoryMergeItems' | 'save'>;
  eventGameManager: Pick<EventGameManager, 'getEventByName' | 'gameEvents'>;
  /** If omitted, every event that isn't active. */
  eventName?: string;
  /** If omitted, every board. */
  mergeGameKey?: string;
}

const definitions: MergeItemDefinitions = MergeEntitiesConfig;

/** Removes the items of ended events from the boards, turns them into others, or keeps them, as defined. */
export class UpdateEventGameMergeItemsAction extends Action<UpdateEventGameMergeItemsActionOptions> {
  override async run(): Promise<void> {
    const { userStorage, mergeGameKey } = this.options;
    const ended = new Set(this.findEnded().map(({ eventName }) => eventName));
    if (ended.size === 0) return;
    for (const [key, board] of Object.entries(userStorage.getMergeGames())) {
      if (board?.inited && (!mergeGameKey || key === mergeGameKey)) cleanBoard(board, ended);
    }
    // Also takes the removed items out of the current board's inventory. `save` then stores everything.
    userStorage.checkInventoryMergeItems(false);
    userStorage.save();
  }

  private findEnded(): readonly Pick<EventGame, 'eventName' | 'isActive'>[] {
    const { eventGameManager, eventName } = this.options;
    const events = eventName ? [eventGameManager.getEventByName(eventName)] : eventGameManager.gameEvents;
    return events.filter((event) => event != null).filter(({ isActive }) => !isActive);
  }
}

function cleanBoard({ items = {} }: MergeGameData, ended: ReadonlySet<string>): void {
  for (const [uid, item] of Object.entries(items)) if (!convertOrKeep(item, ended)) delete items[uid];
}

/**
 * Turns an item of an ended event into its successor, if it has one. Returns false if the item must be
 * removed instead, as must one that the game no longer knows.
 */
function convertOrKeep(item: SavedMergeItem | null | undefined, ended: ReadonlySet<string>): boolean {
  const name = item?.id ? config.merge.items[item.id] : undefined;
  const definition = name === undefined ? undefined : definitions[name];
  if (!item || !definition) return false;
  if (!ended.has(String(definition['event']))) return true;
  if (definition['removeOnEndEvent']) return false;
  const successor = String(definition['convertOnEndEvent']);
  const id = config.merge.items[successor];
  if (typeof id !== 'number' || !definitions[successor]) return true;
  item.id = id;
  // Only the old item's components are reset; it stays in its cell.
  if (item.state?.components) item.state.components = {};
  return true;
}
