import { instantiate } from '@quorvane/stage';
import { expect, test } from 'vitest';
import { config } from '#scripts/configs/config';
import type { FurnishedRoom } from '#scripts/configs/meta/furnishedRooms';
import { rooms } from '#scripts/configs/meta/rooms';
import { characterItemMetaComponent } from '#scripts/legacy/components/meta/items/characterItemMetaComponent';
import { RoomEvents } from '#scripts/legacy/components/meta/RoomEvents';
import { done } from '#scripts/legacy/components/room-scene/room.fixture';
import { type Actor, idOf } from '#scripts/legacy/components/stories/actors';
import { counterOf } from '#scripts/legacy/components/stories/counter';
import { stories } from '#scripts/legacy/components/stories/stories';
import { finished, openStory } from '#scripts/legacy/components/stories/story.fixture';
import { tutorialMetaHelper } from '#scripts/legacy/components/stories/tutorialMetaHelper';
import type { RoomDesign } from './art/design';
import { furnished } from './roomModules';
import { visits } from './visits';

const designs = import.meta.glob<{ design: RoomDesign }>('../room-*/art/design.ts', { eager: true });

const roomOf = (path: string) => path.replace(/^.*room-(\w+).*$/, '$1') as FurnishedRoom;

const designers = ['Doravi', 'Robin'];

/** Plays the story, and returns the steps with which each actor comes and leaves, as `visits` lists them. */
async function watch(room: FurnishedRoom, actors: readonly Actor[], owners: readonly string[]) {
  const story = stories[room];
  const game = await openStory(room, finished(room));
  game.invite();
  const here = new Map(actors.map((actor) => [idOf(actor), owners.includes(actor)]));
  const set = (isShown: boolean, { specificCharacters }: { specificCharacters?: number[] } = {}): void => {
    for (const id of here.keys())
      if (!specificCharacters?.length || specificCharacters.includes(id)) here.set(id, isShown);
  };
  game.listen(RoomEvents.SHOW_CHARACTERS, set);
  for (const id of here.keys()) {
    // Creates the character in `game.cast`.
    game.emit('roomCharacters:getCharacter', id, () => {});
    const showCharacter = (isShown: boolean): void => set(isShown, { specificCharacters: [id] });
    Object.assign(game.cast[id]!, { showCharacter });
  }
  /** Who is there before each step. Before the first one there is no counter yet. */
  const seen: [step: number, here: boolean[]][] = [[0, [...here.values()]]];
  for (let check = 0; check < Object.keys(story.steps).length; check++) {
    tutorialMetaHelper.checkerEnabled(true);
    tutorialMetaHelper.checkTutorial();
    // The next step waits, so that those who leave a little after this one have gone.
    tutorialMetaHelper.checkerEnabled(false);
    await game.tell(200);
    seen.push([counterOf(story), [...here.values()]]);
  }
  game.close();
  return Object.fromEntries(
    actors.map((actor, i) => {
      const changes = seen.filter(([, all], at) => all[i] !== (at > 0 && seen[at - 1]![1][i]));
      const steps = changes.map(([step]) => step);
      if (!designers.includes(actor)) return [actor, steps];
      // From the last step on, designers are always there.
      const end = Math.max(...Object.keys(story.steps).map(Number));
      const early = steps.filter((step) => step < end);
      return [actor, early.length % 2 === 0 ? [...early, end] : early];
    }),
  );
}

/** Rooms whose guests wait elsewhere during the decorating, or come as the room's `content.ts` says. */
const withoutVisits: readonly FurnishedRoom[] = [
  'artistGarden',
  'artistGirlroom',
  'richladyKitchen',
  'sheikhGarden',
  'sheikhRoom',
  'captainJetty',
  'christmasCourtyard',
  'chilloutXmas',
  'gardenParty',
  'officeParty',
];

const roomsWithVisits = Object.entries(designs)
  .map(([path, { design }]) => [roomOf(path), design] as const)
  .filter(([room]) => !withoutVisits.includes(room));

test.each(roomsWithVisits)(
  '%s: `visits` lists the steps with which the story makes characters come and leave',
  async (room, { people, guests = {} }) => {
    // The chalet's `content.ts` says when Robin is there.
    const owners = Object.keys(people).filter((name) => room !== 'chaletInside' || name !== 'Robin');
    const always = Object.fromEntries(
      designers.filter((name) => owners.includes(name)).map((name) => [name, [0]]),
    );
    const unseen = Object.fromEntries(Object.keys(guests).map((name) => [name, []]));
    const expected = { ...unseen, ...always, ...visits[room] };
    const actors = [...new Set([...Object.keys(expected), ...owners])] as Actor[];
    expect(await watch(room, actors, owners)).toEqual(expected);
  },
);

test.each([
  // The player meets him in the scene of the first task.
  ['desertHouse', 'Hakim', { roomTutorialStep: 2, tasks: done(1) }],
  ['surferTerrace', 'Kiana', { roomTutorialStep: 1 }],
  ['surferWedding', 'Surfer', { roomTutorialStep: 1 }],
] as const)('%s: %s is in the room from the first talk on', async (room, name, state) => {
  const game = await openStory(room, state);
  const people = instantiate((await furnished[room]()).room).getComponentsInChildren(
    characterItemMetaComponent,
  );
  const person = people.find(({ itemConfigId }) => itemConfigId === idOf(name))!;
  person.initCharInRoom();
  expect(person.node.active).toBe(true);
  game.close();
});

test.each(Object.entries(designs))(
  '%s: the profile of the room lists every character in it',
  (path, { design }) => {
    const { itemsConfig = {} } = config.meta.roomsConfig[rooms[roomOf(path)]];
    // The characters in `itemsConfig` come from `roomProfiles`.
    const people = Object.keys({ ...design.people, ...design.guests }) as Actor[];
    expect(people.filter((name) => !itemsConfig[idOf(name)])).toEqual([]);
  },
);
