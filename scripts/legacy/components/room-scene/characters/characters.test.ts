import { globalEvents, globals, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { rooms } from '#scripts/configs/meta/rooms';
import { characterItemMetaComponent } from '../../meta/items/characterItemMetaComponent';
import { itemsManagerMetaComponent } from '../../meta/items/itemsManagerMetaComponent';
import { itemViewMetaComponent } from '../../meta/items/itemViewMetaComponent';
import { roomMetaComponent } from '../../meta/rooms/roomMetaComponent';
import type { RoomKey } from '../currentRoom';
import { openRoom, type TestRoom } from '../room.fixture';
import { roomCharactersAnimationsMetaComponent } from './roomCharactersAnimationsMetaComponent';

let game: TestRoom;
afterEach(() => game.close());

const animations = Object.fromEntries(
  ['idle', 'wave', 'approve', 'sweep1', 'sweep2', 'clean', 'trim'].map((name) => [name, { length: 1 }]),
);

function person(itemUid: string, itemConfig: number, fields: Partial<characterItemMetaComponent> = {}) {
  const characterSpine = make(Skeleton, { skeletonData: new SkeletonData({ animations }) });
  const body = node({ name: 'room', components: [characterSpine] });
  const viewComponent = make(itemViewMetaComponent, { room: body });
  const character = make(characterItemMetaComponent, {
    itemUid,
    itemConfig,
    preInstalled: true,
    characterSpine,
    ...fields,
  });
  character.viewComponent = viewComponent;
  node({ components: [character], children: [node({ components: [viewComponent], children: [body] })] });
  return character;
}

/** `more` creates the people who are here besides Robin, Doravi and an owner. */
async function enter(key: RoomKey, more = (): characterItemMetaComponent[] => []) {
  game = await openRoom(key);
  const robin = person('Character_Robin', 2, { isDesigner: true, isRoomOwner: true });
  const doravi = person('Character_Doravi', 1, { isDesigner: true, isRoomOwner: true });
  const owner = person('Character_Amber', 3, { isRoomOwner: true });
  const others = more();
  const everybody = [robin, doravi, owner, ...others];
  const itemsParent = node({ children: everybody.map((one) => one.node) });
  const manager = make(itemsManagerMetaComponent, { itemsParent, itemsPlacesParent: node() });
  const spots = (name: string, ...places: number[]) =>
    node({ name, children: places.map((x) => node({ x, y: 1 })) });
  const room = node({
    components: [make(roomMetaComponent, { roomConfig: rooms[key] })],
    children: [
      node({ components: [manager], children: [itemsParent] }),
      spots('cleaningSpots', 10, 20, 30, 40),
      spots('endSpots', 100, 200),
      spots('highFiveSpot', 300),
    ],
  });
  const characters = game.add(roomCharactersAnimationsMetaComponent);
  game.stage.canvas.addChild(node({ scale: 0.5, children: [room] }));
  await game.play(0.5);
  return { robin, doravi, owner, others, characters };
}

test('characters hide for a while and come back, unless the player has hidden them', async () => {
  vi.useFakeTimers();
  try {
    await enter('officeStudio');
    const updates = game.listen('roomCharacters:update');
    // Returns after how many milliseconds the callback came.
    const change = async (hide: boolean): Promise<number> => {
      const start = Date.now();
      let end = -1;
      globalEvents.emit('roomCharacters:hide', hide, () => {
        end = Date.now() - start;
      });
      await vi.advanceTimersByTimeAsync(1000);
      return end;
    };
    expect(await change(false)).toBe(0);
    expect([await change(true), globals.hideRoomCharacters, await change(true)]).toEqual([300, true, 0]);
    expect([await change(false), globals.hideRoomCharacters]).toEqual([300, false]);
    // As when the player hides them.
    globals.hideRoomCharacters = true;
    expect([await change(true), await change(false), globals.hideRoomCharacters]).toEqual([0, 0, true]);
    expect(updates).toHaveBeenCalledTimes(2);
  } finally {
    vi.useRealTimers();
  }
});

test('one character leaves while the others stay, and the caller is told', async () => {
  const { owner, robin } = await enter('officeStudio');
  const told = vi.fn();
  const options = { specificCharacters: [owner.itemConfigId], isInstant: true };
  globalEvents.emit('roomCharacters:show', false, options, told);
  await game.play(0.5);
  expect([owner.node.active, robin.node.active, told.mock.calls.length]).toEqual([false, true, 1]);
});

test('all visible characters wave, and a character can be found by its id', async () => {
  const { characters, owner, robin } = await enter('officeStudio');
  owner.node.active = false;
  const greeted = vi.fn();
  characters.tryGreetings(greeted);
  await game.play(0.5);
  expect([robin.getCurrentAnimationName(), greeted.mock.calls.length]).toEqual(['wave', 0]);
  await game.play(1);
  expect(greeted).toHaveBeenCalledTimes(1);
  const found = vi.fn();
  // Nobody has the id 99.
  for (const id of [robin.itemConfigId, 99]) globalEvents.emit('roomCharacters:getCharacter', id, found);
  expect(found.mock.calls).toEqual([[robin]]);
});

test('after sweeping the yard, Robin and Doravi give a high five and take their final places', async () => {
  const { robin, doravi, owner } = await enter('officeFrontYard');
  const effects = game.listen('playParticle', ({ onEnd }: { onEnd(): void }) => onEnd());
  const onEnd = vi.fn();
  globalEvents.emit('roomCharacters:startCleaning', { onEnd });
  await game.play(0.5);
  expect([robin.node.x, doravi.node.x]).toEqual([10, 20]);
  expect([robin, doravi].map((one) => one.getCurrentAnimationName())).toEqual(['sweep1', 'clean']);
  await game.play(1);
  expect([robin.getCurrentAnimationName(), doravi.node.opacity, owner.node.active]).toEqual([
    'sweep2',
    0,
    false,
  ]);
  await game.play(1.5);
  // The high-five spot and the effect's own scale, at half size like the room. In the yard it is mirrored.
  expect(effects).toHaveBeenCalledWith(
    expect.objectContaining({
      name: 'charactersHighFive',
      pos: { x: 150, y: 0.5 },
      scaleX: -0.32,
      scaleY: 0.32,
    }),
  );
  expect(onEnd).toHaveBeenCalledTimes(1);
  expect(
    [robin, doravi].map(({ data, node }) => [data?.scaleX, data?.scaleRatio, node.x, node.opacity]),
  ).toEqual([
    [1, 1.1, 200, 255],
    [-1, 1.1, 100, 255],
  ]);
});

test.each<[RoomKey, seconds: number]>([
  ['officeStudio', 4],
  ['richladyGarden', 4],
  ['officeChillout', 4],
  ['richladyBathroom', 4],
  ['artistGirlroom', 4],
  ['richladyKitchen', 2],
  ['sheikhRoom', 4],
  ['artistGarret', 4],
  ['desertHouse', 7],
  ['rudurCafe', 2],
  ['treehouse', 5],
  ['chaletInside', 2],
  ['captainCabin', 1],
  ['hotelRoom', 1],
])('the cleaning of "%s" ends with Robin and Doravi visible', async (key, seconds) => {
  const { robin, doravi } = await enter(key);
  const onEnd = vi.fn();
  globalEvents.emit('roomCharacters:startCleaning', { onEnd });
  await game.play(seconds);
  expect(onEnd).toHaveBeenCalledTimes(1);
  expect([robin, doravi].map(({ node }) => [node.active, node.opacity])).toEqual([
    [true, 255],
    [true, 255],
  ]);
});

test('Robin also cleans a room that he has left in the story', async () => {
  const { robin } = await enter('richladyBathroom');
  Object.assign(robin, { isAlwaysHidden: true });
  robin.node.active = false;
  const onEnd = vi.fn();
  globalEvents.emit('roomCharacters:startCleaning', { onEnd });
  await game.play(4);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('the camel watches the cleaning of its house, and only those who were there before come back', async () => {
  // Whether these two are here depends on the story.
  const byStory = { isRoomOwner: true, isDesigner: true, stateSystem: true };
  const { owner, others } = await enter('desertHouse', () => [
    person('Character_Camel', config.meta.items.Character_Camel, { ...byStory, activeOnLoad: true }),
    person('Character_Hakim', config.meta.items.Character_Hakim, byStory),
  ]);
  const present = () => [owner, ...others].map(({ node }) => node.active);
  expect(present()).toEqual([true, true, false]);
  const onEnd = vi.fn();
  globalEvents.emit('roomCharacters:startCleaning', { onEnd });
  await game.play(1);
  expect(present()).toEqual([false, true, false]);
  await game.play(6);
  expect([onEnd.mock.calls.length, present()]).toEqual([1, [true, true, false]]);
});
