import { expect, test } from 'vitest';
import { config } from '#scripts/configs/config';
import { getMetaTaskIconPath } from '#scripts/legacy/components/services/assetNames';
import { taskIconSets } from './taskIcons';

test('every task of every room has a picture where the task list looks for it', () => {
  const rooms = Object.values(config.meta.roomsConfig);
  const tasks = rooms.flatMap(({ tasks, openNewRoom }) => [
    ...Object.values(tasks),
    ...(openNewRoom ? [openNewRoom] : []),
  ]);
  const icons = new Set(tasks.map(({ icon }) => getMetaTaskIconPath(icon)));
  const drawn = taskIconSets().flatMap(({ pictures = {} }) => Object.keys(pictures));
  expect(icons.size).toBeGreaterThan(0);
  expect([...icons].filter((path) => !drawn.includes(path))).toEqual([]);
});
