import { bundles, Component, component, definePrefab, memorySource, node } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { rooms } from '#scripts/configs/meta/rooms';
import { MetaHelper } from './metaHelper';

@component('roomMetaComponent')
class Room extends Component {
  roomConfig = -1;
}
@component('baseItemMetaComponent')
class Item extends Component {
  itemConfigId = -1;
  applied = false;
}

const { itemsConfig, itemGroups, items } = config.meta;
const furniture = Object.values(itemsConfig).filter(
  ({ rooms: places, group }) => places.includes(rooms.officeParty) && group !== itemGroups.character,
);
const [chair, table] = [furniture[0]!, furniture[1]!];

const bundle = () => ({
  room: definePrefab(() => node({ components: [new Room()] })),
  'item-default': definePrefab(() => node({ components: [new Item()] })),
  [`items/${items[chair.configId]}`]: definePrefab(() => node({ name: 'chair' })),
});

let helper: MetaHelper;
beforeEach(() => {
  bundles.setSource(memorySource({ 'room-officeParty': bundle() }));
  helper = new MetaHelper();
});
afterEach(() => bundles.setSource(null));

test('a room that uses the assets of another one keeps its own id', async () => {
  // The prefab's own -1 stays in the room that owns the assets.
  const roomOf = async (id: number) => (await helper.getRoom(id)).getComponent(Room)?.roomConfig;
  expect([await roomOf(rooms.officeParty), await roomOf(rooms.officePartyNew)]).toEqual([
    -1,
    rooms.officePartyNew,
  ]);
  expect(helper.loaded.bundles).toEqual(['room-officeParty']);
});

test('furniture is created with its id and the given properties; its views are listed by id', async () => {
  const progress = vi.fn();
  await helper.loadItems(rooms.officeParty, [chair.configId, table.configId], progress);
  // For each item, the bundle is one part and the prefab the other.
  expect(progress.mock.lastCall).toEqual([4, 4]);
  const made = await helper.getItem(rooms.officeParty, chair.configId, { applied: true });
  expect(made.getComponent(Item)).toMatchObject({ itemConfigId: chair.configId, applied: true });
  expect((await helper.getItemView(rooms.officeParty, chair.configId)).name).toBe('chair');
  const views = await helper.getItemsViews(rooms.officeParty, [chair.configId]);
  expect(Object.keys(views)).toEqual([String(chair.configId)]);
});

test('a released room is removed from memory and can be loaded again', async () => {
  await helper.loadRoom(rooms.officeParty);
  await helper.loadItem(rooms.officeParty, chair.configId);
  await helper.releaseRoom(rooms.officeParty);
  expect([helper.loaded.roomsPrefabs, helper.loaded.itemsPrefabs]).toMatchObject([
    { [rooms.officeParty]: null },
    { [chair.configId]: null },
  ]);
  expect(bundles.get('room-officeParty')!.has('room')).toBe(false);
  expect(await helper.loadRoom(rooms.officeParty)).toBeDefined();
});

test('a failed load says what failed and can be tried again', async () => {
  await expect(helper.loadRoom(rooms.museum)).rejects.toThrow('error load bundle ');
  bundles.setSource(memorySource({ 'room-museum': {} }));
  await expect(helper.loadRoom(rooms.museum)).rejects.toThrow('error load resource ');
  bundles.setSource(memorySource({ 'room-museum': bundle() }));
  expect((await helper.getRoom(rooms.museum)).getComponent(Room)).toBeDefined();
});
