import { expect, test } from 'vitest';
import { resourcesEnum } from '../general/resourcesEnum';
import type { DecoratedRoom } from '../roomTasksMetaConfigs/roomTaskLists';
import { itemFeatures, itemPlaces, panelFeatures } from './itemVocabulary';
import { metaConfig } from './metaConfig';
import { metaItemsEnum } from './metaItemsEnum';
import type { RoomItemDefinition, RoomRecord } from './roomRecord';
import { chapters } from './storyRooms';

const { rooms, roomsConfig, items, itemsConfig, itemGroups } = metaConfig;
const records: RoomRecord[] = Object.values(roomsConfig);
const room = (key: DecoratedRoom) => roomsConfig[rooms[key]];
const offered = (record: RoomRecord, group: number): RoomItemDefinition[] =>
  Object.values(record.itemsConfig ?? {}).filter((item) => item.group === group);

test('every room has its record, its name and its numbered tasks', () => {
  expect(records.map(({ name }) => name)).toEqual(Object.keys(rooms));
  for (const { name, tasks } of records)
    expect(
      Object.values(tasks).map(({ taskId }) => String(taskId)),
      name,
    ).toEqual(Object.keys(tasks));
});

test('every item has one name and one id', () => {
  expect(Object.keys(items)).toHaveLength(Object.keys(itemsConfig).length);
  for (const [name, id] of Object.entries(metaItemsEnum)) {
    expect(items[id]).toBe(name);
    expect(itemsConfig[id].configId).toBe(id);
  }
});

// Saved rooms refer to their furniture by these ids.
test.each([
  ['Character_Doravi', 1],
  ['House_Sheikh_Room_ClosedPortrait_1', 203],
  ['Makeover2_HeadTowel', 323],
  ['House_Christmas_Courtyard_Toy_20', 420],
  ['House_Studio_Office_Armchair_0', 20_090],
  ['House_Studio_Office_Table_0', 20_100],
  ['House_Studio_Office_Walls_1', 20_041],
  ['Makeover_Bottom_0', 261_010],
  ['Makeover2_Underwear_6', 351_086],
  ['House_Babies_Room_TeddyBear_3', 791_213],
])('%s keeps the id %i', (name, id) => {
  expect(items).toHaveProperty([name], id);
});

test('whatever a task asks for can be chosen in its room, at one price', () => {
  for (const record of records)
    for (const task of Object.values(record.tasks))
      for (const group of task.itemsGroups) {
        const choice = offered(record, group);
        const where = `${record.name} ${task.name}`;
        expect(choice.length, where).toBeGreaterThanOrEqual(3);
        expect(new Set(choice.map(({ cost }) => cost)).size, where).toBe(1);
        expect(choice[0].cost, where).toBeGreaterThan(0);
        expect(
          choice.every(({ shopGroups }) => shopGroups.length > 0),
          where,
        ).toBe(true);
        expect(choice[0].isLocked, where).toBe(0);
        // Otherwise the player could neither accept nor reject the item, and would be stuck.
        expect(
          choice.every(({ features }) => features.some((feature) => panelFeatures.includes(feature))),
          where,
        ).toBe(true);
      }
});

test('a second chair that a task asks for does not replace the first, as a new facade would', () => {
  const [chair] = offered(room('artistGarden'), itemGroups.chair);
  const [facade] = offered(room('artistGarden'), itemGroups.facadeCovering);
  expect(chair.features).not.toContain(itemFeatures.singletonInHisGroup);
  expect(facade.features).toContain(itemFeatures.singletonInHisGroup);
});

test('the variants of furniture that hangs from the ceiling are shown at the lower edge', () => {
  const hanging = Object.values(itemsConfig).filter(({ places }) => places.includes(itemPlaces.top));
  const hidden = hanging.filter(({ features }) => !features.includes(itemFeatures.forceBottomMinishop));
  expect(hanging.length).toBeGreaterThan(0);
  expect(hidden.map(({ configId }) => items[configId])).toEqual([]);
});

test('in rooms with event levels, furniture asks for the level of its task and spends nothing', () => {
  for (const key of ['officeParty', 'officePartyNew', 'gardenParty', 'makeoverRudurRoom2'] as const)
    for (const { itemsGroups, price } of Object.values(room(key).tasks))
      for (const group of itemsGroups)
        expect(offered(room(key), group)[0]).toMatchObject({
          cost: price,
          notSpending: true,
          freeModeCost: 0,
        });
});

test('the story leads from the first room to the last, each opened by the one before', () => {
  const visited: string[] = [];
  let record: RoomRecord | undefined = roomsConfig[0];
  while (record) {
    visited.push(String(record.name));
    expect(record.rank).toBe(visited.length);
    expect(record.openNewRoom, record.name).toBeDefined();
    const next: RoomRecord | undefined = roomsConfig[record.nextRoomId ?? -1];
    if (next) expect(next.needCompleteTasksInRoomsToOpen).toEqual([record.configId]);
    record = next;
  }
  expect(visited).toEqual(chapters.flatMap((chapter) => Object.keys(chapter)));
});

test('rooms outside the story have no place in its order, and all but two of them belong to events', () => {
  const outside = records.filter(({ rank }) => rank === undefined);
  expect(outside).toHaveLength(14);
  for (const { name, nextRoomId, openNewRoom, eventRoom } of outside) {
    expect([nextRoomId, openNewRoom], name).toEqual([undefined, undefined]);
    expect(Boolean(eventRoom), name).toBe(!['officeTrophy', 'richladyBedroom'].includes(String(name)));
  }
});

test('the last room of each chapter but the final one has a completion reward, and no other room has', () => {
  const last = records.filter(({ chapter, nextRoomId }) => {
    const next = roomsConfig[nextRoomId ?? -1];
    return next && next.chapter !== chapter;
  });
  const rewarded = records.filter(({ completionWindowReward }) => completionWindowReward?.length);
  expect(rewarded.map(({ name }) => name)).toEqual(last.map(({ name }) => name));
  expect(rewarded.map(({ name }) => name)).toEqual([
    'captainJetty',
    'surferWedding',
    'rudurGallery',
    'oldTheatre',
    'musicBar',
  ]);
});

test('a star for the Christmas tree costs crystals and gives new year points', () => {
  const star = itemsConfig[metaItemsEnum.House_Christmas_Courtyard_Star_1];
  expect(star).toMatchObject({ group: itemGroups.christmasStar, resource: resourcesEnum.crystal });
  expect(star.points).toBeGreaterThan(0);
});
