import { describe, expect, test } from 'vitest';
import { resourcesEnum } from '../general/resourcesEnum';
import { itemGroups } from '../meta/itemGroups';
import type { MetaTask } from '../meta/roomRecord';
import { rooms } from '../meta/rooms';
import { chapters } from '../meta/storyRooms';
import { type DecoratedRoom, roomTaskLists } from './roomTaskLists';

const lists = Object.entries(roomTaskLists);
const tasksOf = (room: DecoratedRoom): MetaTask[] => Object.values(roomTaskLists[room].tasks);
const runsAction = (task: MetaTask) => task.actionId !== undefined || task.actionName !== undefined;
const experience = (task: MetaTask) =>
  task.rewards.find(({ type }) => type === resourcesEnum.experiencePoint)?.amount ?? 0;
const commonDivisor = (a: number, b: number): number => (b === 0 ? a : commonDivisor(b, a % b));

describe.each(lists)('%s', (_, { tasks }) => {
  const all = Object.values(tasks);

  test('numbers its tasks and groups without a gap', () => {
    expect(Object.keys(tasks)).toEqual(all.map((__, index) => String(index + 1)));
    let group = 0;
    for (const { name, tasksGroupId } of all) {
      expect([group, group + 1], name).toContain(tasksGroupId);
      group = tasksGroupId;
    }
    expect(all[0].tasksGroupId).toBe(1);
  });

  test('has only tasks that either place an item or run an action, each with a reward', () => {
    const groups: number[] = Object.values(itemGroups);
    for (const task of all) {
      expect(task.itemsGroups, task.name).toHaveLength(runsAction(task) ? 0 : 1);
      if (runsAction(task)) expect(task.price, task.name).toBeTypeOf('number');
      expect(groups, task.name).toEqual(expect.arrayContaining(task.itemsGroups));
      expect(task.rewards, task.name).not.toHaveLength(0);
      for (const { type, amount, mergeItemId } of task.rewards) {
        expect(amount, task.name).toBeGreaterThan(0);
        expect(mergeItemId !== undefined, task.name).toBe(type === resourcesEnum.mergeItem);
      }
    }
  });

  test('gives two tasks for the same item separate places', () => {
    for (const task of all) {
      const same = all.filter(({ itemsGroups }) => itemsGroups[0] === task.itemsGroups[0]);
      if (task.itemsGroups.length === 0 || same.length === 1) {
        expect(task.spawnPoint, task.name).toBeUndefined();
        continue;
      }
      // Both are offered together, under the same title.
      expect(new Set(same.map(({ tasksGroupId, name }) => `${tasksGroupId} ${name}`)).size).toBe(1);
      expect(same.map(({ spawnPoint }) => spawnPoint?.at(-1))).toEqual(['1', '2']);
    }
  });
});

// Finds most typing errors in prices and experience.
test('from the eighth story room on, experience depends on the room’s place and the price', () => {
  const story = lists
    .filter(([, list]) => list.openNewRoomTask)
    .map(([room]) => room as DecoratedRoom)
    .sort((a, b) => rooms[a] - rooms[b]);
  const advice = 'New rooms come at the end of the story: see assets/rooms/README.md';
  expect(story, advice).toEqual(chapters.flatMap((chapter) => Object.keys(chapter)));
  for (const [place, room] of [...story.entries()].slice(7)) {
    const tasks = tasksOf(room);
    const unit = 10 * place;
    expect(tasks.map(experience).reduce(commonDivisor), room).toBe(unit);
    for (const task of tasks.filter(runsAction))
      expect(experience(task), `${room} ${task.name}`).toBe(unit * Math.floor((task.price ?? 0) / 100));
  }
});
