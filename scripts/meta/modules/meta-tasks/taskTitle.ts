import type { TextKey } from '#assets/locales/TextKey';
import type { MetaTask, RoomRecord } from '#scripts/configs/meta/roomRecord';
import { textKeys } from '#scripts/configs/textKeys';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';

type Titled = Pick<MetaTask, 'name' | 'taskId'>;

/**
 * Returns the locale key of a task's title in its room. Many rooms share a task's name, and some have better
 * words for it.
 */
export function taskTitle({ configId }: Pick<RoomRecord, 'configId'>, { name, taskId }: Titled): TextKey {
  const keyInRoom = textKeys.roomTask(configId, taskId);
  return languageHelper.get(keyInRoom) ? keyInRoom : name;
}
