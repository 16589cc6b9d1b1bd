import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import type { MergeItemDefinitions } from '#scripts/legacy/components/services/MergeItemDefinition';
import { MergeHelper } from '#scripts/legacy/components/services/mergeHelper';

/** Opens a player's record. `definitions` describes the items of the board; most tests need none. */
export async function openPlayer(stored: SavedData = {}, definitions: MergeItemDefinitions = {}) {
  const opened = await openRecord({ id: 'anna', ...stored });
  const { record: userStorage } = opened;
  Object.assign(opened.services, {
    userStorage,
    mergeHelper: new MergeHelper(),
    MergeEntitiesConfig: definitions,
  });
  return { ...opened, userStorage };
}
