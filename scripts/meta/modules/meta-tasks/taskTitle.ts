import type { TextKey } from '#assets/locales/TextKey';
import type { MetaTask, RoomRecord } from '#scripts/configs/meta/roomRecord';
import { textKeys } from '#scripts/configs/textKeys';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';

type Titled = Pick<MetaTask, 'name' | 'taskId'>;

/** Locale key of what a task is called in its room. Many rooms share a task's name, and some have better words. */
export function taskTitle({ configId }: Pick<RoomRecord, 'configId'>, { name, taskId }: Titled): TextKey {
  const own = textKeys.roomTask(configId, taskId);
  return languageHelper.get(own) ? own : name;
}
