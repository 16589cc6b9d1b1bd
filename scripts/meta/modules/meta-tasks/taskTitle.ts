import { config } from '#scripts/configs/config';
import type { MetaTask, RoomRecord } from '#scripts/configs/meta/roomRecord';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';

type Titled = Pick<MetaTask, 'name' | 'taskId'>;

/** Locale key of what a task is called in its room. Many rooms share a task's name, and some have better words. */
export function taskTitle({ configId }: Pick<RoomRecord, 'configId'>, { name, taskId }: Titled): string {
  const own = `${config.meta.rooms[configId]}.${taskId}`;
  return languageHelper.get(own) ? own : name;
}
