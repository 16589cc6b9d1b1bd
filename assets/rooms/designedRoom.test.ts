import { Button, globalEvents, globals, instantiate, make, type Node, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import { TREE } from '#assets/room-christmasCourtyard/art/design';
import { config } from '#scripts/configs/config';
import type { FurnishedRoom } from '#scripts/configs/meta/furnishedRooms';
import { itemLayers, itemPlaces } from '#scripts/configs/meta/itemVocabulary';
import { metaItemsEnum } from '#scripts/configs/meta/metaItemsEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import type { baseItemMetaComponent } from '#scripts/legacy/components/meta/items/baseItemMetaComponent';
import { characterItemMetaComponent } from '#scripts/legacy/components/meta/items/characterItemMetaComponent';
import { itemMetaComponent } from '#scripts/legacy/components/meta/items/itemMetaComponent';
import { itemsManagerMetaComponent } from '#scripts/legacy/components/meta/items/itemsManagerMetaComponent';
import { itemTaskAnimationMetaComponent } from '#scripts/legacy/components/meta/items/taskAnimations/itemTaskAnimationMetaComponent';
import { RoomEvents } from '#scripts/legacy/components/meta/RoomEvents';
import { christmasCourtyardSnowballFightMetaComponent } from '#scripts/legacy/components/meta/rooms/christmasCourtyardSnowballFightMetaComponent';
import { cleanerRoomMetaComponent } from '#scripts/legacy/components/meta/rooms/cleanerRoomMetaComponent';
import { deactivateItemsOnStartMetaComponent } from '#scripts/legacy/components/meta/rooms/deactivateItemsOnStartMetaComponent';
import { MakeoverEvents } from '#scripts/legacy/components/room-scene/rooms/MakeoverEvents';
import { makeoverBlinkMetaComponent } from '#scripts/legacy/components/room-scene/rooms/makeoverBlinkMetaComponent';
import { makeoverPodiumMetaComponent } from '#scripts/legacy/components/room-scene/rooms/makeoverPodiumMetaComponent';
import { richLadyBathSceneMetaComponent } from '#scripts/legacy/components/room-scene/rooms/richLadyBathSceneMetaComponent';
import { roomNeutralHidderTaskMetaComponent } from '#scripts/legacy/components/room-scene/rooms/roomNeutralHidderTaskMetaComponent';
import { JunkyardSceneMetaComponent } from '#scripts/meta/components/rooms/JunkyardSceneMetaComponent';
import { firstOf } from './decoratedRoom';
import { LoadedWithRoom } from './LoadedWithRoom';
import { OldFurniture } from './OldFurniture';
import { furnished } from './roomModules';
import type { Places } from './thingView';

const open = async (key: FurnishedRoom): Promise<Node> => instantiate((await furnished[key]!()).room);

/** Returns the visible ones among the parts that tasks add or remove, when these tasks are done. */
async function seen(key: FurnishedRoom, ...done: number[]): Promise<Node[]> {
  const tasks = Object.fromEntries(done.map((id) => [id, { completed: true, rewarded: true }]));
  const room = await open(key);
  const cleaner = room.getComponent(cleanerRoomMetaComponent)!;
  Object.assign(cleaner, { room: { uid: '1', configId: rooms[key], tasks } });
  await cleaner.checkTaskCompletion();
  const parts = cleaner.taskFurnitureItems.flatMap(({ taskItemNodes }) => taskItemNodes);
  // Parts that appear and disappear are in a node of their own.
  const isHolder = ({ children }: Node) => children.some((child) => parts.includes(child));
  const isHeld = ({ parent }: Node) => parent !== null && parts.includes(parent) && !parent.active;
  return parts.filter((part) => part.active && !isHolder(part) && !isHeld(part));
}

/** In these rooms the player dresses one person, and nobody else is visible. */
const isMakeover = (key: FurnishedRoom): boolean => key.startsWith('makeover');

test.each((Object.keys(furnished) as FurnishedRoom[]).filter((key) => !isMakeover(key)))(
  '%s can be built without a screen, with its designers in it',
  async (key) => {
    const people = (await open(key)).getComponentsInChildren(characterItemMetaComponent);
    // At a party they wear something else, and have other names.
    const names = people.map(({ itemUid }) => itemUid.replace('Party_Office_', ''));
    expect(names).toEqual(expect.arrayContaining(['Character_Doravi', 'Character_Robin']));
  },
);

/** Returns what moves on a piece of furniture or clothing, or null if nothing does. */
const movingOn = (place: Places[string] | undefined, variant = 1): Node | null =>
  typeof place === 'object' && 'layer' in place && place.moving
    ? node({ children: place.moving(variant).nodes })
    : null;

test.each((Object.keys(furnished) as FurnishedRoom[]).filter(isMakeover))(
  '%s can be built without a screen, and the face in it blinks, but never twice in a row',
  async (key) => {
    const { room, places } = await furnished[key]();
    expect(instantiate(room).getComponentInChildren(itemsManagerMetaComponent)).not.toBeNull();
    const blink = movingOn(places['Makeup'])?.getComponentInChildren(makeoverBlinkMetaComponent);
    expect(blink?.eyes?.loop).toBe(false);
  },
);

test('a hall without a first cleaning becomes clean task by task', async () => {
  const found = (await seen('castleHall')).length;
  const begun = (await seen('castleHall', 1)).length;
  const cleaned = (await seen('castleHall', 1, 2, 3, 4)).length;
  expect(begun).toBeLessThan(found);
  // The cobweb, the statue, the old vase and the armour have tasks of their own.
  expect(cleaned).toBe(4);
  expect((await seen('castleHall', 1, 2, 3, 4, 10, 15, 16, 26)).length).toBe(0);
});

/**
 * Returns the tasks that show or hide a part of the room. A part of furniture only counts once the player has
 * chosen that furniture: the old one doesn't have it.
 */
async function changesOf(key: FurnishedRoom): Promise<Set<number>> {
  const { room, places } = await furnished[key]();
  const { taskFurnitureItems } = instantiate(room).getComponent(cleanerRoomMetaComponent)!;
  const tasks = Object.entries(config.meta.roomsConfig[rooms[key]].tasks);
  const onFurniture = Object.entries(places).flatMap(([thing, place]) => {
    const holder = movingOn(place);
    if (!holder) return [];
    const { group } = firstOf(key, thing);
    const [choice = 0] = tasks.find(([, { itemsGroups }]) => itemsGroups.includes(group)) ?? [];
    const steps = [
      ...holder
        .getComponentsInChildren(roomNeutralHidderTaskMetaComponent)
        .flatMap((part) => part.hideIfHasNextGroups),
      ...holder.getComponentsInChildren(itemTaskAnimationMetaComponent).flatMap((part) => part.taskParts),
    ];
    return steps.filter(({ requiredTaskId }) => requiredTaskId > Number(choice));
  });
  return new Set([...taskFurnitureItems, ...onFurniture].map(({ requiredTaskId }) => requiredTaskId));
}

/** Paid work whose task shows or hides no part of the room. The player sees this in the story instead. */
const playedByStory: Partial<Record<FurnishedRoom, Record<number, string>>> = {
  surferWedding: {
    29: 'the couple stands below the arch',
    30: 'both raise their lanterns',
    41: 'everybody dances',
    43: 'the guests say goodbye',
  },
  chaletInside: {
    11: 'Doravi and Rirov find out that the chest is warm',
    32: 'the record plays, and the light goes out',
    36: 'the fire burns again',
  },
  castleCourtyard: { 27: 'the bell swings' },
  castleHall: { 23: 'the armour moves' },
  castleBathroom: { 32: 'bathers and foam come into the pool', 34: 'they leave it' },
  castleKitchen: { 35: 'everybody waits for the cake' },
  farmCompetition: { 12: 'the horse is clean from then on' },
  junkyard: { 30: 'the ribbon hangs there', 31: 'it is cut' },
  amusementPark: { 30: 'rockets rise' },
  williamCafe: { 32: 'the critic leaves' },
  observatory: { 23: 'everybody looks through the telescope' },
  hotelRoom: { 22: 'the gift opens' },
  genderParty: { 30: 'the smoke bombs go off' },
};

test.each(Object.keys(furnished) as FurnishedRoom[])('players see what they pay for in %s', async (key) => {
  const changes = await changesOf(key);
  const unseen = Object.entries(config.meta.roomsConfig[rooms[key]].tasks).filter(
    ([id, { price = 0, notSpending, itemsGroups, icon, actionId }]) =>
      price > 0 &&
      !notSpending &&
      itemsGroups.length === 0 &&
      icon !== 'talk_icon' &&
      // Every other action cleans the room or plays a scene.
      actionId === 'checkTaskCompletion' &&
      !changes.has(Number(id)),
  );
  expect(unseen.map(([id]) => id)).toEqual(Object.keys(playedByStory[key] ?? {}));
});

/** The task of the Sheikh's room that buys a new bed. */
const BED_TASK = 6;

test.each<
  [what: string, done: number[], events: ('FITTING_START' | 'ITEM_APPLIED' | 'FITTING_CANCEL')[], boolean]
>([
  ['is there before its task', [], [], true],
  ['makes room for one on trial', [], ['FITTING_START'], false],
  ['comes back when nothing was bought', [], ['FITTING_START', 'FITTING_CANCEL'], true],
  [
    'never comes back when the new one is put into storage',
    [],
    ['FITTING_START', 'ITEM_APPLIED', 'FITTING_CANCEL'],
    false,
  ],
  ['is gone at the next visit, although the new one is in storage', [BED_TASK], [], false],
])('an old bed %s', async (_, done, events, isSeen) => {
  const stage = createStage();
  const tasks = Object.fromEntries(done.map((id) => [id, { completed: true }]));
  globals.currentRoom = { uid: '1', configId: rooms.sheikhRoom, tasks };
  const { group } = firstOf('sheikhRoom', 'Bed');
  const old = (await open('sheikhRoom')).getComponentsInChildren(OldFurniture);
  const bed = old.find(({ successor }) => successor === group)!.node;
  bed.removeFromParent();
  stage.canvas.addChild(bed);
  for (const event of events) {
    globalEvents.emit(RoomEvents[event], { config: { group } } as baseItemMetaComponent);
    await stage.play(1);
  }
  expect(bed.children[0]!.activeInHierarchy).toBe(isSeen);
  stage.destroy();
  globals.currentRoom = undefined;
});

test('an old telescope stays in front of the new bed behind it, whichever the player tries', async () => {
  const stage = createStage();
  globals.currentRoom = { uid: '1', configId: rooms.captainCabin };
  const { group } = firstOf('captainCabin', 'Telescope');
  const old = (await open('captainCabin')).getComponentsInChildren(OldFurniture);
  const telescope = old.find(({ successor }) => successor === group)!.node;
  telescope.removeFromParent();
  stage.canvas.addChild(telescope);
  const place = { layer: itemLayers.movingLayer, isInStorage: () => false, getSortPoint: () => -100 };
  for (let look = 1; look <= 2; look++) {
    const bed = { ...place, node: node({ zIndex: 1000 * place.layer + 3 }) };
    stage.canvas.addChild(bed.node);
    const manager = { placedItems: { bed } } as unknown as itemsManagerMetaComponent;
    globalEvents.emit(RoomEvents.ITEMS_SORTED, manager);
    expect(stage.canvas.children.at(-1)).toBe(telescope);
    bed.node.destroy();
  }
  stage.destroy();
  globals.currentRoom = undefined;
});

test('the cake is in the oven from the task that puts it there to the one that takes it out', async () => {
  const until = (last: number) => Array.from({ length: last }, (_, i) => i + 1);
  const before = (await seen('castleKitchen', ...until(33))).length;
  expect((await seen('castleKitchen', ...until(34))).length).toBe(before + 1);
  expect((await seen('castleKitchen', ...until(36))).length).toBe(before);
});

test('the air conditioner blows once the task that turns it on is done', async () => {
  const isBlowing = async (...done: number[]) =>
    (await seen('fitnessRoom', ...done)).some(({ name }) => name === 'breeze');
  expect([await isBlowing(18), await isBlowing(18, 19)]).toEqual([false, true]);
});

test.each([
  ['stands in the pots before the fountain runs', 1, [15, 16], false],
  ['falls from pot to pot once it runs', 1, [15, 16, 17], true],
  ['has no pots to fall from in another look', 2, [15, 16, 17], false],
])("the desert fountain's water %s", async (_, variant, done, isFalling) => {
  const stage = createStage();
  const tasks = Object.fromEntries(done.map((id) => [id, { completed: true }]));
  globals.currentRoom = { uid: '1', configId: rooms.desertHouse, tasks };
  const { places } = await furnished.desertHouse();
  const water = stage.canvas.addChild(movingOn(places['FountainTop'], variant)!);
  globalEvents.emit(RoomEvents.ITEMS_UPDATED, { placedItems: {} } as itemsManagerMetaComponent);
  await stage.play(1);
  const falls = water.getComponentInChildren(roomNeutralHidderTaskMetaComponent)?.node;
  expect(Boolean(falls?.activeInHierarchy && falls.opacity > 0)).toBe(isFalling);
  stage.destroy();
  globals.currentRoom = undefined;
});

test('the ribbon of the junkyard is hidden, uncut or cut, as the story has left it', async () => {
  const ribbonAt = async (roomTutorialStep: number) => {
    const stage = createStage();
    globals.currentRoom = { uid: 'room', configId: rooms.junkyard, roomTutorialStep };
    const ribbons = (await open('junkyard')).getComponentInChildren(LoadedWithRoom)!.node;
    ribbons.removeFromParent();
    const behaviour = make(JunkyardSceneMetaComponent, { _ribbonsNode: ribbons });
    stage.canvas.addChild(node({ components: [behaviour] })).addChild(ribbons);
    stage.advance(0.1);
    const shown = ribbons.children.filter(({ active }) => active).map(({ name }) => name);
    stage.destroy();
    globals.currentRoom = undefined;
    return shown;
  };
  expect([await ribbonAt(19), await ribbonAt(20), await ribbonAt(21)]).toEqual([
    [],
    ['uncutRibbon'],
    ['cutRibbon'],
  ]);
});

test('a room scales its parent to twice the size, and back when it is destroyed', async () => {
  const parent = node({ children: [await open('artistGirlroom')] });
  const measure = parent.children[0]!.getComponent('roomMeasure')!;
  measure.onLoad?.();
  expect(parent.scale).toBe(2);
  measure.onDestroy?.();
  expect(parent.scale).toBe(1);
});

test('what lies on a piece of furniture is drawn in front of it, however high it lies', async () => {
  const { places } = await furnished.castleHall();
  const depthOf = (thing: string) => {
    const place = places[thing];
    if (typeof place !== 'object' || !('layer' in place)) throw new Error(`${thing} has no place of its own`);
    return place.y + place.foot;
  };
  expect(depthOf('SofaPillows')).toBeLessThan(depthOf('Sofa'));
});

test.each([
  ['out at sea', 5, 900],
  ['at the jetty', 6, 200],
])('the yacht lies %s after %i tasks', async (_, count, x) => {
  const tasks = Object.fromEntries(Array.from({ length: count }, (_, i) => [i + 1, { completed: true }]));
  globals.currentRoom = { uid: '1', configId: rooms.captainJetty, tasks };
  const all = (await open('captainJetty')).getComponentsInChildren('yachtMooring');
  for (const one of all) one.onLoad?.();
  expect(all.map(({ node }) => node.x)).toEqual([x]);
});

test.each([
  [1, ['Doravi', 'Robin']],
  [7, ['Doravi', 'Robin', 'Margo', 'Amber']],
  [10, ['Doravi', 'Robin']],
  [14, ['Doravi', 'Robin', 'Margo', 'Amber', 'Eve']],
])('a player at step %i of the theatre’s story meets %j', async (roomTutorialStep, expected) => {
  globals.currentRoom = { uid: '1', configId: rooms.oldTheatre, roomTutorialStep, firstCleanComplete: true };
  const people = (await open('oldTheatre')).getComponentsInChildren(characterItemMetaComponent);
  for (const one of people) one.initCharInRoom();
  const present = people.filter(({ node }) => node.active).map(({ itemUid }) => itemUid);
  expect(present).toEqual(expected.map((name) => `Character_${name}`));
});

test.each([
  [[], ['Dirty_1']],
  // `Makeup_0` is a face without make-up.
  [[1], ['Body_1', 'Acne_1', 'Makeup_0', 'Towel_1', 'HeadTowel_1']],
  [
    [1, 2],
    ['Body_1', 'Makeup_0', 'Towel_1', 'HeadTowel_1', 'Mask_1'],
  ],
])('after the tasks %j of the makeover the character wears %j', async (done, worn) => {
  const tasks = Object.fromEntries(done.map((id) => [id, { completed: true }]));
  globals.currentRoom = { uid: '1', configId: rooms.makeoverRoom1, tasks };
  const layers = (await open('makeoverRoom1')).getComponent(deactivateItemsOnStartMetaComponent)!;
  layers.onLoad();
  globalEvents.offOwner(layers);
  globals.currentRoom = undefined;
  const seen = layers.itemsToDeactivateOnStart.filter(({ itemNode }) => itemNode?.active);
  expect(seen.map(({ itemNode }) => itemNode?.name).sort()).toEqual(
    worn.map((layer) => `Makeover_${layer}`).sort(),
  );
});

test("the first task in the girl's room removes all old things that no furniture replaces", async () => {
  expect((await seen('artistGirlroom')).length).toBeGreaterThan(5);
  expect(await seen('artistGirlroom', 1)).toHaveLength(0);
});

test('a towel is hidden while the person wears hair or underwear that the player has chosen', async () => {
  const room = await open('makeoverRoom1');
  const towels = ['Makeover_Towel_1', 'Makeover_HeadTowel_1'].map(
    (name) => room.getComponentsInChildren(itemMetaComponent).find(({ itemUid }) => itemUid === name)!.node,
  );
  const hiders = towels.map((towel) => towel.getComponent('makeoverTowel')!);
  for (const hider of hiders) hider.onLoad?.();
  const wear = (...names: (keyof typeof metaItemsEnum)[]): number[] => {
    const placedItems = names.map((name) => ({ itemConfigId: metaItemsEnum[name] }));
    globalEvents.emit(RoomEvents.BEFORE_UPDATE_ITEMS, { placedItems } as never);
    return towels.map(({ opacity }) => opacity);
  };
  expect(wear('Makeover_Body_1')).toEqual([255, 255]);
  expect(wear('Makeover_Underwear_2')).toEqual([0, 255]);
  expect(wear('Makeover_Underwear_2', 'Makeover_Hair_3')).toEqual([0, 0]);
  room.destroy();
});

test.each(['makeoverRoom2', 'makeoverRudurRoom2'] as const)(
  'at the end of %s the dressed person and the podium are beside the window with the prize',
  async (key) => {
    const stage = createStage();
    const room = await open(key);
    // As on a phone, where the room is enlarged.
    room.scale = 2;
    const begin = room.getComponent('makeoverPodiumStage')!;
    begin.onLoad?.();
    globalEvents.emit(MakeoverEvents.START_PODIUM);
    const { items, itemsPosition, podiumBackground, dirty } = room.getComponent(makeoverPodiumMetaComponent)!;
    const podium = podiumBackground!.find('stage')!;
    expect(dirty!.parent).toBe(podium);
    const places = [items!.parent!.toWorld(itemsPosition), podiumBackground!.toWorld(podium.position)];
    // The window takes up to 560 of this, and a screen at least 960.
    const middle = stage.canvas.toWorld({ x: 0, y: 0 }).x;
    expect(places.map(({ x }) => Math.round(x - middle))).toEqual([770, 770]);
    room.destroy();
    stage.destroy();
  },
);

test('taps above a turtle reach the bench behind it', async () => {
  const all = (await open('surferIsland')).getComponentsInChildren(characterItemMetaComponent);
  const [turtle, person] = ['Character_Turtle', 'Character_Doravi'].map(
    (name) => all.find(({ itemUid }) => itemUid === name)!.viewComponent!.hitboxes!.children[0]!.height,
  );
  expect(turtle).toBeLessThan(person! / 3);
});

test('the candles in the bathroom darken everything else', async () => {
  const { shade } = (await open('richladyBathroom')).getComponentInChildren(richLadyBathSceneMetaComponent)!;
  expect(shade?.requiredTaskId).toBe(22);
});

test('the toys of the winter fair hang on the tree, in different places', async () => {
  const manager = (await open('christmasCourtyard')).getComponentInChildren(itemsManagerMetaComponent)!;
  manager.prepareItemsPlaces();
  const ownBoundaries = { x: -8, y: -8, width: 16, height: 16 };
  const toy = { config: { places: [itemPlaces.front] }, ownBoundaries } as unknown as baseItemMetaComponent;
  const spots = Array.from({ length: 20 }, () => manager.findItemPlacePoint(toy) || { x: 0, y: 0 });
  expect(new Set(spots.map(({ x, y }) => `${x} ${y}`)).size).toBeGreaterThan(5);
  // The ground lies below these limits, and the houses beside them.
  expect(spots.filter(({ x, y }) => y < 30 || y > 180 || Math.abs(x - TREE[0]) > 50)).toEqual([]);
});

test('the snowball fight has a button to throw with', async () => {
  const fight = (await open('christmasCourtyard')).getComponentInChildren(
    christmasCourtyardSnowballFightMetaComponent,
  )!;
  const [press] = fight.interfaceNode!.getComponent(Button)!.clickEvents;
  expect(press).toMatchObject({ target: fight.node, handler: 'onPlayButton' });
  expect(fight.counterLabel).not.toBeNull();
});
